import { levelCountOf } from './chapters.ts';
import { grow, type Step } from './grow.ts';
import { household } from './household.ts';
import { progress } from './progress.ts';
import { candidates } from './recruits.ts';

const after = <Own extends Step>(steps: Own[], step: Own): Own | undefined => steps[step.nextId - 1];

/** The highest step that the levels won so far have opened. */
function reached<Own extends Step>(steps: Own[], step = steps[0]): Own {
  const next = after(steps, step);
  return next && next.level < progress.getLastLevel() ? reached(steps, next) : step;
}

const ladders = [
  { steps: grow.nameData, deed: '晋升' },
  { steps: grow.buildData, deed: '买房' },
  { steps: grow.wifeData, deed: '招贤' },
];

/** What the player's progress in chapter 1 allows now, and what comes next. */
export const judgeUpgrade = {
  getLastData: () => ({
    hero: reached(grow.nameData).id,
    house: reached(grow.buildData).id,
    wifenum: reached(grow.wifeData).wifenum,
  }),

  canUpGradeHero: () => household.getCurrentHeroID() < judgeUpgrade.getLastData().hero,
  canUpGradeHouse: () => household.getCurrentHouseID() < judgeUpgrade.getLastData().house,
  canUpGradeWife: () => household.getWifeInfo().count < judgeUpgrade.getLastData().wifenum && candidates().count > 0,
  canUpGradeAnyOne: () =>
    judgeUpgrade.canUpGradeHero() || judgeUpgrade.canUpGradeHouse() || judgeUpgrade.canUpGradeWife(),

  /** Each house and each place for a companion is announced once. */
  shouldTipsUpGradeHouse: () => household.didTipsHouseID(judgeUpgrade.getLastData().house),
  tippedLastUpGradeHouse: () => household.setCurrentHouseIDTips(judgeUpgrade.getLastData().house),
  shouldTipsUpGradeWife: () => household.didTipsWifeNum(judgeUpgrade.getLastData().wifenum),
  tippedLastUpGradeWife: () => household.setWifeNumTipsKey(judgeUpgrade.getLastData().wifenum),

  getTipsLabel() {
    const [next] = ladders
      .map(({ steps, deed }) => ({ deed, level: after<Step>(steps, reached<Step>(steps))?.level ?? Infinity }))
      .filter(({ level }) => level <= levelCountOf(1))
      .sort((one, other) => one.level - other.level);
    if (next) return { tipsString: `还有${next.level + 1 - progress.getLastLevel()}关可以${next.deed}` };
    return { tipsString: judgeUpgrade.canUpGradeAnyOne() ? '再升级一下，就圆满了' : '官位、宅院、贤才都已圆满' };
  },
};
