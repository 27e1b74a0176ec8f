import { grow, reachable, type Step } from './grow.ts';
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

/** The level that opens the step above this one, if there is one. */
const levelAbove = (steps: Step[], id: number) => after(steps, steps[id - 1])?.level;

function recruited() {
  const { count, IDArray } = household.getWifeInfo();
  return Math.max(count, IDArray.length);
}
const nextPlace = () => reachable(grow.wifeData).find(({ wifenum }) => wifenum > recruited());

/** What comes next for what the player has, and the level that opens it. */
const deeds = [
  {
    deed: '晋升',
    // Whoever leaves him in his stone frees him by winning.
    level: () => (household.getCurrentHeroID() ? levelAbove(grow.nameData, household.getCurrentHeroID()) : 1),
  },
  { deed: '买房', level: () => levelAbove(grow.buildData, household.getCurrentHouseID()) },
  { deed: '招贤', level: () => (candidates().count ? nextPlace()?.level : undefined) },
];

/** 0 when that level is won already. */
const winsUntil = (level: number) => Math.max(0, level - progress.getLastLevel() + 1);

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
    const deedsAhead = deeds
      .map(({ deed, level }) => ({ deed, level: level() ?? Infinity }))
      .filter(({ level }) => levelAt(level, 1))
      .map(({ deed, level }) => ({ deed, wins: winsUntil(level) }))
      .sort((one, other) => one.wins - other.wins);
    // What can be done now has a button of its own.
    const next = deedsAhead.find(({ wins }) => wins > 0) ?? deedsAhead[0];
    if (!next) return { tipsString: '官位、宅院、贤才都已圆满' };
    return { tipsString: next.wins ? `还有${next.wins}关可以${next.deed}` : `现在就可以${next.deed}` };
  },
};
