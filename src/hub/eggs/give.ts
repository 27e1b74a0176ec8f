import { isByteDance } from '../../host/host.ts';
import { Toast } from '../../utils/Toast.ts';
import { loadPrefab } from '../grow/wive.ts';

/** What is said of somebody who has come. */
export const recruited = '已招募贤人';
export const tamed = '恭喜获得坐骑';

/** Somebody was found. */
export const give = (id: number, words?: string, options: Parameters<typeof loadPrefab>[1] = {}) =>
  loadPrefab(id, {
    ...options,
    onReceived(popup) {
      options.onReceived?.(popup);
      if (words && isByteDance()) Toast.show(`${words}\n在首页或藏宝阁查看`);
    },
  });
