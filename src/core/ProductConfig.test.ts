/*
 * Loads the configuration afresh under two environments and compares what follows from each. The
 * environment has to be set before loading, because ProductConfig chooses its fields while it is
 * evaluated.
 */
import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => {
  vi.resetModules();
});

async function build() {
  // Without this, the second build would get the modules cached by the first. For the same reason
  // the imports stand inside the function.
  vi.resetModules();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const { ProductConfig } = await import('./ProductConfig.ts');
  const { OnlineConfig } = await import('./OnlineConfig.ts');
  const { GameConfig } = await import('./GameConfig.ts');
  (await import('./settleStore.ts')).settleStore();
  return { ProductConfig, onMarket: OnlineConfig.Instance.status, keys: GameConfig.Instance.getPropTipsCard() };
}

test('a test build has keys for everyone and heeds only the files for all games and levels', async () => {
  const common = {
    OnlineConfigKeyForPlatform: './control/config.json',
    OnlineConfigLevelConfigKey: expect.stringMatching('level_config.json$'),
  };
  expect(await build()).toMatchObject({
    ProductConfig: { ...common, OnlineConfigKey: expect.any(String), OnlineConfigLevelOrder10Key: expect.any(String) },
    onMarket: 0,
    keys: 0,
  });
  vi.stubEnv('VITE_TEST_BUILD', '1');
  const tested = await build();
  expect(tested).toMatchObject({ ProductConfig: common, onMarket: 1, keys: 9999 });
  // toMatchObject ignores surplus fields, so absence needs checks of its own.
  expect(tested.ProductConfig).not.toHaveProperty('OnlineConfigKey');
  expect(tested.ProductConfig).not.toHaveProperty('OnlineConfigLevelOrder10Key');
});
