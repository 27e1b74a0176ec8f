import { type Chapter, chapters, enterChapter, LevelOrderTitle, named } from '../core/chapters.ts';
import { GameConfig } from '../core/GameConfig.ts';
import { isRanked, LevelOrderManager } from '../core/LevelOrderManager.ts';
import { OnlineConfig } from '../core/OnlineConfig.ts';
import { ProductConfig } from '../core/ProductConfig.ts';
import type { Component } from '../engine/component.ts';
import { host } from '../host/host.ts';
import { AwemeUtil } from '../utils/AwemeUtil.ts';
import { isFound, isOff, isReleased, markFound } from './hiddenChapters.ts';
import type { NewLevelOrderLocker } from './NewLevelOrderLocker.ts';
import { openPanel } from './putOver.ts';

const { Instance: memory } = GameConfig;
const { Instance: online, Status } = OnlineConfig;

/** A control says where it leads: "LevelOrder10" is the tenth chapter, without a number it is the first. */
export function chapterOf(customEventData: string): Chapter {
  const found = /^LevelOrder(?:(\d+)|$)/.exec(customEventData || 'LevelOrder');
  const chapter = chapters.find(each => each === Number(found?.[1] ?? 1));
  if (found && chapter) return chapter;
  console.error(`无效的customEventData:${customEventData}`);
  return 1;
}

/** While a game is tested, nothing in it is locked. */
export const allIsOpen = ProductConfig.WXEnableDebug || ProductConfig.isTmpForQuenbyHessel;

const lastLevel = (chapter: Chapter) => memory[named('getLastLevel', chapter)]();
const levelCount = (chapter: Chapter) => GameConfig[named('LevelCount', chapter)];

/** Whether the player has won its last level. */
const isThrough = (chapter: Chapter) => lastLevel(chapter) > levelCount(chapter);

/** What has to be won before a chapter opens by itself; the one without levels is passed over. */
const chapterBefore = (chapter: Chapter) =>
  [...chapters].reverse().find(each => each < chapter && levelCount(each) > 0);

function isEarned(chapter: Chapter) {
  const before = chapterBefore(chapter);
  return before !== undefined && isThrough(before) && !online.adVideoToUnlockLevelOrder;
}

/** What is missing on the way to a locked chapter. */
export function progressBefore(chapter: Chapter) {
  const before = chapterBefore(chapter);
  if (!before) return '';
  const title = `「${LevelOrderTitle[before]}」`;
  if (isOff(before)) return `${title}还没开放`;
  if (!isFound(before)) return `${title}还藏在首页，找找看`;
  const count = levelCount(before);
  const won = memory[named('getWonLevels', before)]().filter(level => level <= count);
  return `${title}已通过 ${won.length}/${count} 关`;
}

/** What to say to whoever has come to the end of a chapter, and the next one that he may play; without one, the way leads home. */
export function farewell(chapter: Chapter): { says: string; next?: Chapter } {
  if (!isThrough(chapter)) return { says: '' };
  const next = chapters.find(
    each => each > chapter && levelCount(each) > 0 && isOpen(each) && !isThrough(each) && !isOff(each),
  );
  if (!next) return { says: '最后一关过啦，真厉害！' };
  const title = `「${LevelOrderTitle[next]}」`;
  if (!isFound(next)) return { says: `最后一关过啦！${title}藏在首页` };
  const place = isRanked(next) ? '视频专区' : '';
  return { says: `最后一关过啦！去${place}玩${title}`, next };
}

export const isOpen = (chapter: Chapter) => allIsOpen || lastLevel(chapter) > 0 || isEarned(chapter);

/** The player may choose the first level of the chapter from now on. */
export const unlockChapter = (chapter: Chapter) => memory[named('setLastLevel', chapter)](1);

/**
 * The chapters go by what is tuned now. Which of them have come to light or opened with that stay so, whatever is said
 * later; what opens them is known once the network has told.
 */
export function tuneChapters() {
  LevelOrderManager.updateGameLevelCount();
  chapters.filter(isReleased).forEach(markFound);
  if (online.status === Status.OnMarket) chapters.filter(isEarned).forEach(unlockChapter);
}

export function openChapter(chapter: Chapter) {
  unlockChapter(chapter);
  enterChapter(chapter);
}

/**
 * Lets the player into a chapter, or says what opens it; one of the two is called. Whoever has to follow the game's
 * account for it is led there.
 */
export function askToEnter(
  screen: Component,
  chapter: Chapter,
  onOK: () => void,
  onFail = () => {},
  follow = () => AwemeUtil.openUserProile({}),
) {
  const enter = () => {
    openChapter(chapter);
    onOK();
  };
  if (isForFollowers(chapter)) return askFollower(screen.whileHere(enter), onFail, follow);
  if (isOpen(chapter)) return enter();
  offerChapter(screen, chapter);
  onFail();
}

/** Says what opens a locked chapter. */
export function offerChapter(
  screen: Component,
  chapter: Chapter,
  prepare: (locker: NewLevelOrderLocker) => void = () => {},
) {
  const offer = (locker: NewLevelOrderLocker) => {
    prepare(locker);
    locker.lockType = chapter;
  };
  openPanel(screen, 'NewLevelOrderLocker', offer);
}

/** In one app, some chapters are for those who follow the game's account. */
const isForFollowers = (chapter: Chapter) =>
  !allIsOpen &&
  !online.adVideoToUnlockLevelOrder &&
  chapter !== 1 &&
  AwemeUtil.isSupprot() &&
  online[named('followDouyinToUnlockLevelOrder', chapter)];

/** Whoever doesn't follow the account yet is invited to. */
function askFollower(onOK: () => void, onFail: () => void, follow: () => void) {
  const invite = () =>
    host.dialog(
      { content: '关注抖音号即可开始', confirm: '确定', cancel: '取消' },
      { success: ({ confirm }) => confirm && follow() },
    );
  AwemeUtil.checkFollowSate({
    success({ hasFollowed }) {
      if (hasFollowed) return onOK();
      invite();
      onFail();
    },
    fail: onFail,
  });
}
