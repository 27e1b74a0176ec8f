import { events } from '../engine/events.ts';
import { asRecord } from './forms.ts';

/** The ladders have changed. */
export const EventReloadedData = 'StartSceneGrowSystem.reloadedGrowData';

/** A step of a ladder: the level of chapter 1 whose end opens it, and the id of the next one, −1 where the ladder ends. */
export interface Step {
  id: number;
  level: number;
  nextId: number;
}

const ladder = <Own extends object>(steps: (Own & { level: number })[]): (Own & Step)[] =>
  steps.map((step, index) => ({ ...step, id: index + 1, nextId: index + 1 < steps.length ? index + 2 : -1 }));

/** Names, each followed by the level that opens it: '书童0 管家2'. */
const titled = (steps: string) =>
  ladder([...steps.matchAll(/(\D+?)(\d+)\s*/g)].map(([, name, level]) => ({ name, level: Number(level) })));

/**
 * What the hero may become, where he may live, how many companions he may have, and who they are. Which levels open the
 * steps is tuned in `level_config.json`, which the game ships with; these here hold until that has come.
 */
export const grow = {
  nameData: titled(`书童0 管家2 学究4 秀才6 举人10 探花15 榜眼20 状元27 芝麻官35 八品主簿42 七品知县53 六品通判65
    翰林学士76 四品知府90 吏部尚书106 内务总管126 一品太傅145 宰相170 平西侯195 镇南王230 摄政王270 亲王310
    皇上350 太上皇380`),
  buildData: titled(`破草屋0 茅草屋3 土坯房5 小木屋8 两室木屋12 青砖瓦房17 两室瓦房23 三室瓦房30 小四合院38 县衙47
    府衙57 国子监68 开封府80 顺天府95 内务府110 太傅府130 相府150 侯爵府175 郡王府200 恭王府235 金銮殿280
    乾清宫320 宁寿宫360`),
  wifeData: ladder(
    [0, 7, 13, 26, 33, 50, 72, 86, 100, 118, 140, 162, 183, 215, 243, 262, 300, 330, 355, 370, 390].map(
      (level, wifenum) => ({ level, wifenum }),
    ),
  ),
  wife: `如花 似玉 闭月 羞花 沉鱼 落雁 建宁 玉环 西施 貂蝉 昭君 虞姬 大乔 小乔 嫦娥 婉儿 甄繯 小昭 飞燕 千寻 妲己 香妃
    音梦 璎珞 美琴 深夏 弦音 白雪公主 贝儿公主 仙蒂公主 茉莉公主 艾莎公主 爱洛公主 彩夏 景子 美优 桐瑶 真琴 本樱 牛郎
    织女 祝英台 五阿哥 小燕子 尔康 紫薇 司马昭君 美娜 雅琴 菊川傲雪 慕容云朵 神犬小七 萌犬旺财 赤炎烛龙 五爪金龙
    上古青龙`
    .split(/\s+/)
    .map((name, index) => ({ id: index + 1, name })),
};

/** Those that can be reached: a ladder may end early. */
export const reachable = <Own extends Step>(steps: Own[]) =>
  steps.slice(0, steps.findIndex(({ nextId }) => nextId === -1) + 1);

/** The mark that opens the next step of each ladder, and how a warning speaks of it. */
const marked = [
  { mark: 'F', steps: grow.buildData, words: ['可买房', '个房子可升级', '后续房子'] },
  { mark: 'Q', steps: grow.wifeData, words: ['可娶妻', '个妻可娶', '后续妻'] },
  { mark: 'G', steps: grow.nameData, words: ['可升官', '个官位可升级', '后官位'] },
];

/** The levels to which a map gives this mark. */
export const levelsMarked = (map: unknown, mark: string) =>
  Object.entries(asRecord(map) ?? {})
    .filter(([level, each]) => each === mark && /^\d+$/.test(level))
    .map(([level]) => Number(level));

/** Moves the steps to the levels that a map marks; a ladder ends where its marks do. */
export function resetData(map: unknown) {
  for (const { mark, steps, words } of marked) {
    const [aim, unit, rest] = words;
    const count = steps.length - 1;
    const opening = levelsMarked(map, mark);
    for (const level of opening.slice(count))
      console.warn(`${aim}关卡配置过多，最多只有${count}${unit}，后面的配置${level}将忽略`);
    if (opening.length < count)
      console.warn(
        `${aim}关卡配置过少，有${count}${unit}，${rest}（${JSON.stringify(steps[opening.length + 1])}）不再使用`,
      );
    steps.forEach((step, index) => {
      if (index > 0) step.level = opening[index - 1] ?? step.level;
      step.nextId = index < Math.min(opening.length, count) ? step.id + 1 : -1;
    });
  }
  events.emit(EventReloadedData);
}
