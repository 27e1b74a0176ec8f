/*
 * Overwrites the methods of the shared Analytics object as soon as it is imported, so callers keep
 * their reference and need no setup. Its reports go through one function to the kit, and levels
 * share a single start time.
 */
import { OlbricAd } from '../host/OlbricAd.ts';
import { Analytics, type AnalyticsEvent, type ShareInfo } from './Analytics.ts';

const PREFIX = '【分析统计-Quenby】　';

const now = () => Date.now() / 1000;
/**
 * A stage that ends without a levelStart is timed from the loading of this module.
 */
let stageStart = now();

function event(record: AnalyticsEvent) {
  console.log(`${PREFIX}将上报事件：${JSON.stringify(record)}`);
  // The action isn't passed on; it appears only in the log.
  OlbricAd.getInstance().reportAnalytics(record.eventId, record.extra);
}

const endStage = (stage: string, status: 1 | 2, failed_times: number) =>
  event({
    eventId: 'user_action',
    action: 'end_stage',
    extra: { stage, status, cost_t: now() - stageStart, failed_times },
  });

/** From here on every report goes to the ad kit. */
Object.assign(Analytics, {
  event,
  levelStart(stage) {
    stageStart = now();
    event({ eventId: 'Chapter', extra: { [stage]: 1 } });
  },
  // A failure counts at least once, so 0 or a missing number becomes 1, whereas a success may have
  // 0.
  levelFail: (stage, info) => endStage(stage, 2, info.failFrequency || 1),
  levelSuccess: (stage, info) => endStage(stage, 1, info.failFrequency || 0),
  levelRecordVideoShare(stage, info: ShareInfo = {}) {
    info.successFrequency ||= 1;
    info.failFrequency ||= 0;
    event({
      eventId: 'user_action',
      action: 'stage_video_share',
      extra: { stage, success_times: info.successFrequency, failed_times: info.failFrequency },
    });
  },
  isImplemented: () => true,
} satisfies Partial<typeof Analytics>);

// Later, as main.ts tells.
queueMicrotask(() => console.log(`${PREFIX}AnalyticsQuenby 模块接口已实现`));
