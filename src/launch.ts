import './utils/AnalyticsQuenby.ts';
import { backUpProgress, restoreProgress } from './core/backup.ts';
import { LevelOrders } from './core/LevelOrder.ts';
import { ProductConfig } from './core/ProductConfig.ts';
import { later } from './engine/later.ts';
import { host, isByteDance, isWeChatForm } from './host/host.ts';

/** What happens once, before the first scene and after the game knows its store and its host. */
export function launch() {
  if (isWeChatForm())
    console.log(`微信小游戏的版本号为${ProductConfig.WXReleaseVersion},请自行修改保证后台版本号并与本地保持一致`);
  if (ProductConfig.WXEnableDebug && isByteDance())
    later(1, () =>
      host.dialog({ title: '警告', content: '这是测试版，仅用于测试，如要提审发布，请让开发重新打包正式版' }),
    );

  if (isByteDance()) {
    restoreProgress();
    host.onHide(backUpProgress);
  }
  for (const order of Object.values(LevelOrders)) order.begin();
}
