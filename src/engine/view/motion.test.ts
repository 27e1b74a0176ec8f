import { expect, test, vi } from 'vitest';

test('an iPhone asks for its motion once, before any puzzle wants it: at the first touch that may ask', async () => {
  const page = new EventTarget();
  const requestPermission = vi.fn().mockRejectedValueOnce(new Error('it moved')).mockResolvedValue('granted');
  vi.stubGlobal('navigator', { vendor: 'Apple Computer, Inc.' });
  vi.stubGlobal('addEventListener', page.addEventListener.bind(page));
  vi.stubGlobal('DeviceMotionEvent', { requestPermission });
  const { motionSense } = await import('./motion.ts');
  motionSense(() => {});
  for (const asked of [1, 2, 2, 2]) {
    page.dispatchEvent(new Event('touchend'));
    await new Promise(resolve => setTimeout(resolve));
    expect(requestPermission).toHaveBeenCalledTimes(asked);
  }
  vi.unstubAllGlobals();
});
