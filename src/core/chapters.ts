/** Every chapter: how many levels it holds, and its title. */
const table = {
  1: [364, '普通模式'],
  2: [43, '老司机'],
  3: [25, '神操作'],
  4: [20, '战五渣'],
  5: [20, '智多星'],
  6: [18, '老顽童'],
  7: [19, '小诸葛'],
  8: [15, '秋名山'],
  9: [31, '紫金巅'],
  10: [18, '地狱谷'],
  11: [12, '光明顶'],
  12: [22, '凌霄阁'],
  13: [0, ' '],
  14: [15, '阿房宫'],
  15: [15, '未央宫'],
  16: [25, '尚书房'],
  17: [20, '乾清宫'],
  18: [18, '神武门'],
  19: [16, '漱芳斋'],
  20: [20, '木兰说'],
  21: [23, '哇塞女孩'],
  22: [16, '紫禁城'],
  23: [10, '姜子牙'],
  24: [12, '金銮殿'],
  25: [13, '生活太疯狂'],
  26: [16, '万圣节太疯狂'],
  27: [10, 'SCP太疯狂'],
  28: [19, '妹妹太疯狂'],
  29: [19, '灰大郎太疯狂'],
  30: [14, '美女太疯狂'],
  31: [10, '恶搞太疯狂'],
  100: [3, '单身的你'],
  101: [3, '制造机会'],
  102: [3, '整蛊情侣'],
  103: [3, '情侣趣事'],
  104: [3, '整蛊专家'],
} as const;

export type Chapter = keyof typeof table;

export const chapters = Object.keys(table).map(Number) as Chapter[];

/** The name that a thing of the first chapter has, or followed by the number of any other: `getLastLevel10`. */
export type Named<Name extends string> = Name | `${Name}${Exclude<Chapter, 1>}`;

export const named = <Name extends string>(name: Name, chapter: Chapter) =>
  (chapter === 1 ? name : name + chapter) as Named<Name>;

type EachChapter<Family> = { [Name in keyof Family & string as Named<Name>]: Family[Name] };

/** Makes the same family of things for every chapter, each under its chapter's name. */
export function eachChapter<Family extends object>(family: (chapter: Chapter) => Family) {
  const all: Record<string, unknown> = {};
  for (const chapter of chapters) {
    const things = family(chapter);
    for (const name in things) all[named(name, chapter)] = things[name];
  }
  return all as EachChapter<Family>;
}

/** Levels that open together. */
export const particularNumPerRange = 20;

export const levelCountOf = (chapter: Chapter): number => table[chapter][0];

export const LevelOrderTitle = Object.fromEntries(chapters.map(chapter => [chapter, table[chapter][1]])) as Record<
  Chapter,
  string
>;

/** The chapter that the player is in; every launch begins in the first. */
export let currentStartLevelOrder: Chapter = 1;

export function enterChapter(chapter: Chapter) {
  currentStartLevelOrder = chapter;
}
