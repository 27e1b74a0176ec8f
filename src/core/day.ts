import { savegame, today } from './savegame.ts';
import { storedTexts } from './storedTexts.ts';

const { todayRewardData: rewards, openGIdKey: groups } = savegame;

type Rewards = ReturnType<typeof rewards.get>;
type Kind = keyof Rewards;
type Reward = keyof Rewards[Kind];

/** Rewards are counted anew from the first start of a day on; days change at midnight UTC. */
export function startDay() {
  if (savegame.recordDayFrom19700101.get() === today()) return;
  rewards.reset();
  console.log('重置今日奖励数据:', rewards.get());
  savegame.recordDayFrom19700101.set(today());
}

/** What only counts for a day: rewards that were given, and groups that the game was shared with. */
export const day = {
  /** Of the whole day, of one kind of rewards, or of one reward. */
  getTodayRewardData: (...which: [] | [Kind] | [Kind, Reward]) =>
    which.reduce((data: any, name) => data[name], rewards.get()),
  getTodayRewardGetFrequency: (kind: Kind, name: Reward) => rewards.get()[kind][name].todayFrequency,
  addTodayRewardGetFrequency(kind: Kind, name: Reward, more = 1) {
    const data = rewards.get();
    data[kind][name].todayFrequency += more;
    console.log('修改今日奖励数据:', data);
    rewards.set(data);
  },

  getOpenGIdKey: groups.get,
  isInOpenGIdArray: (id: unknown) => groups.get().includes(id),
  setOpenGIdKey(id: unknown) {
    if (!groups.get().includes(id)) groups.set([...groups.get(), id]);
  },
  removeAllOpenGIdArray: () => storedTexts.setItem(groups.key, ''),

  getTodayDate: () => new Date().getDate(),
  setTodayDate: savegame.todayDate.set,
  /** On another day of the month than the last time, the groups are forgotten. */
  checkDateIsSame() {
    if (savegame.todayDate.get() === day.getTodayDate()) return;
    day.removeAllOpenGIdArray();
    savegame.todayDate.set(day.getTodayDate());
  },
};
