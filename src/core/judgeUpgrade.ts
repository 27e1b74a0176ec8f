import { grow, type Step } from './grow.ts';
import { household } from './household.ts';
import { levelAt } from './levelAt.ts';
import { progress } from './progress.ts';
import { candidates } from './recruits.ts';

const after = <Own extends Step>(steps: Own[], step: Own): Own | undefined => steps[step.nextId - 1];

/** The highest step that the levels won so far have opened. */
function reached<Own extends Step>(steps: Own[], step = steps[0]): Own {
  const next = after(steps, step);
  return next && next.level < progress.getLastLevel() ? reached(steps, next) : step;
}

/** The level that opens the next step, if one is left. */
const nextLevel = (steps: Step[]) => after(steps, reached(steps))?.level;

/** What can come next, and with which level. */
const deeds = [
  // Whoever leaves him in his stone frees him by winning.
  { deed: '晋升', level: () => (household.getCurrentHeroID() > 0 ? nextLevel(grow.nameData) : 1) },
  { deed: '买房', level: () => nextLevel(grow.buildData) },
  { deed: '招贤', level: () => (isSomebodyLeft() ? nextLevel(grow.wifeData) : undefined) },
];

/** Somebody could still come once all places that are open now are taken. */
const isSomebodyLeft = () => candidates().count > judgeUpgrade.getLastData().wifenum - recruited();

function recruited() {
  const { count, IDArray } = household.getWifeInfo();
  return Math.max(count, IDArray.length);
}

const winsUntil = (level: number) => Math.max(1, level - progress.getLastLevel() + 1);

/** What the player's progress in chapter 1 allows now, and what comes next. */
export const judgeUpgrade = {
  getLastData: () => ({
    hero: reached(grow.nameData).id,
    house: reached(grow.buildData).id,
    wifenum: reached(grow.wifeData).wifenum,
  }),

  canUpGradeHero: () => household.getCurrentHeroID() < judgeUpgrade.getLastData().hero,
  canUpGradeHouse: () => household.getCurrentHouseID() < judgeUpgrade.getLastData().house,
  canUpGradeWife: () => recruited() < judgeUpgrade.getLastData().wifenum && candidates().count > 0,
  canUpGradeAnyOne: () =>
    judgeUpgrade.canUpGradeHero() || judgeUpgrade.canUpGradeHouse() || judgeUpgrade.canUpGradeWife(),

  /** Each house and each place for a companion is announced once. */
  shouldTipsUpGradeHouse: () => household.didTipsHouseID(judgeUpgrade.getLastData().house),
  tippedLastUpGradeHouse: () => household.setCurrentHouseIDTips(judgeUpgrade.getLastData().house),
  shouldTipsUpGradeWife: () => household.didTipsWifeNum(judgeUpgrade.getLastData().wifenum),
  tippedLastUpGradeWife: () => household.setWifeNumTipsKey(judgeUpgrade.getLastData().wifenum),

  getTipsLabel() {
    const [next] = deeds
      .map(({ deed, level }) => ({ deed, level: level() ?? Infinity }))
      .filter(({ level }) => levelAt(level, 1))
      .sort((one, other) => one.level - other.level);
    if (next) return { tipsString: `还有${winsUntil(next.level)}关可以${next.deed}` };
    return { tipsString: judgeUpgrade.canUpGradeAnyOne() ? '再升级一下，就圆满了' : '官位、宅院、贤才都已圆满' };
  },
};
