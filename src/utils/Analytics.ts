/*
 * Gives callers one object to report to, and decides by chance whether a run is sampled. Until an
 * adapter overwrites its methods, reports end as console errors. The rate lives in the store,
 * while the decision lives in memory.
 */
import { store } from '../engine/store.ts';

export interface AnalyticsEvent {
  eventId: string;
  extra: Record<string, unknown>;
  action?: string;
}

interface StageInfo {
  failFrequency?: number;
}

export interface ShareInfo extends StageInfo {
  successFrequency?: number;
}

const SAMPLING_RATE = 'Brel.DsSdk.Analytics.SamplingRate';
const PREFIX = '【分析统计】　';

/** Of this run: made at the first question, and kept. */
let sampled: boolean | undefined;

const missing = (operation: string) =>
  console.error(
    `${PREFIX}不能调用${operation}，因为${operation}未接入分析统计平台实现，请先导入其对应分析统计平台的实现代码文件`,
  );

/** What screens and levels report to. Where the reports go is decided by the adapter that takes its place. */
export const Analytics = {
  event: (_event: AnalyticsEvent) => missing('event'),
  levelStart: (_stage: string) => missing('levelStart'),
  levelFail: (_stage: string, _info: StageInfo) => missing('levelFail'),
  levelSuccess: (_stage: string, _info: StageInfo) => missing('levelSuccess'),
  levelRecordVideoShare: (_stage: string, _info?: ShareInfo) => missing('levelRecordVideoShare'),
  isImplemented: () => false,

  // The range isn't checked: 1 or more samples every run, 0 or less none. A new rate still counts
  // for this run if shouldReport has not been asked yet.
  setSamplingRate(rate: unknown) {
    if (typeof rate !== 'number' || Number.isNaN(rate)) return console.error(`${PREFIX}重置采样率(非法值)：`, rate);
    console.log(`${PREFIX}重置采样率：`, rate);
    store.setItem(SAMPLING_RATE, String(rate));
    if (sampled !== undefined) console.warn(`${PREFIX}重置的采样率将在下次启动生效`);
  },

  shouldReport() {
    if (sampled === undefined) {
      // A stored "0" is non-empty text and stays 0; only an absent, empty or unreadable rate
      // becomes 1.
      const stored = Number.parseFloat(store.getItem(SAMPLING_RATE) || '1.0');
      const rate = Number.isNaN(stored) ? 1 : stored;
      sampled = Math.random() < rate;
      console.log(`${PREFIX}采样率为`, rate, '，是否采样数据：', sampled);
    }
    return sampled;
  },
};
