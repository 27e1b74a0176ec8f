/*
 * Keeps the ranking of two weeks, the ids of the player's own films and the award's state in
 * GameConfig's store. Getters read the store anew on each call, so nothing here has to be kept in
 * step with it. What they find is checked on the way out: a rank without id or list becomes an
 * empty one, and entries that are no records are dropped.
 */
import { asRecord, fitted } from '../core/forms.ts';
import { GameConfig } from '../core/GameConfig.ts';

/** One film that players shared. */
export interface RankedVideo {
  video_id: string | number;
  title: string;
  /** How many liked it. */
  zan: number;
}

export interface Rank {
  rank_id: string | number;
  data: RankedVideo[];
}

const Key = {
  Top50VideoAward: 'Top50VideoAward',
  Top50VideoIDArr: 'Top50VideoIDArr',
  Top50VideoRankData: 'Top50VideoRankData',
};

const { Instance: memory } = GameConfig;

/**
 * The string '0' is truthy, so rank() passes this on as it is; a missing id or the number 0 would
 * give -1.
 */
const empty: Rank = { rank_id: '0', data: [] };
const stored = (): Record<string, unknown> =>
  asRecord(memory.getObjectItem(Key.Top50VideoRankData)) ?? { date: '', week_rank: empty, last_week_rank: empty };

/** What can't be read of a film's data is left empty. */
const film = ({ video_id, ...data }: RankedVideo): RankedVideo => ({
  video_id,
  ...fitted({ title: '', zan: 0 }, data),
});

function rank(week: 'week_rank' | 'last_week_rank'): Rank {
  const { rank_id, data } = (stored()[week] ?? {}) as Partial<Rank>;
  return rank_id && Array.isArray(data)
    ? { rank_id, data: data.filter(asRecord).map(film) }
    : { rank_id: -1, data: [] };
}

/** The week's most liked films, and which of them are the player's own. */
export const TopVideoConfig = {
  getCurrentDate(now = new Date()) {
    const twoDigits = (number: number) => String(number).padStart(2, '0');
    // Months count from 0, so March is 2 and becomes '03'.
    return [now.getFullYear(), twoDigits(now.getMonth() + 1), twoDigits(now.getDate())].join('-');
  },

  Instance: {
    setTop50VideoRankData(record: { date?: unknown; week_rank?: unknown; last_week_rank?: unknown }) {
      // An incomplete record is only logged, and the ranking stored before stays.
      if (record.date && record.week_rank && record.last_week_rank)
        memory.setObjectItem(Key.Top50VideoRankData, record);
      else console.log('top50 Video 数据不完整');
    },
    getTop50Video_date: () => String(stored().date ?? ''),
    getTop50Video_curRank: () => rank('week_rank'),
    getTop50Video_lastRank: () => rank('last_week_rank'),

    /** Whether the award has been received. */
    getTop50VideoAward: () => !!memory.getIntItem(Key.Top50VideoAward),
    setTop50VideoAward: (settled: boolean) => memory.setIntItem(Key.Top50VideoAward, Number(settled)),

    getTop50VideoIDArr(): (string | number)[] {
      const found = memory.getObjectItem(Key.Top50VideoIDArr);
      return Array.isArray(found) ? found : [];
    },
    // Ids may be numbers or strings, so 7 and '7' count as the same film.
    isOwn: ({ video_id }: RankedVideo) =>
      TopVideoConfig.Instance.getTop50VideoIDArr().some(id => String(id) === String(video_id)),
    pushTop50VideoIDArr(id: string | number) {
      memory.setObjectItem(Key.Top50VideoIDArr, [...TopVideoConfig.Instance.getTop50VideoIDArr(), id]);
    },
  },
};
