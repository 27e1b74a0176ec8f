import { type Chapter, chapters, enterChapter, LevelOrderTitle, named } from '../core/chapters.ts';
import { GameConfig } from '../core/GameConfig.ts';
import { OnlineConfig } from '../core/OnlineConfig.ts';
import { ProductConfig } from '../core/ProductConfig.ts';
import type { Component } from '../engine/component.ts';
import { host } from '../host/host.ts';
import { AwemeUtil } from '../utils/AwemeUtil.ts';
import { isFound, isOff } from './hiddenChapters.ts';
import type { NewLevelOrderLocker } from './NewLevelOrderLocker.ts';
import { openPanel } from './putOver.ts';

const { Instance: memory } = GameConfig;
const { Instance: online } = OnlineConfig;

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
  return before !== undefined && isThrough(before);
}

/** What is missing on the way to a locked chapter. */
export function progressBefore(chapter: Chapter) {
  const before = chapterBefore(chapter);
  if (!before) return '';
  const title = `「${LevelOrderTitle[before]}」`;
  if (isOff(before)) return `${title}还没开放`;
  if (!isFound(before)) return `${title}还藏在首页，找找看`;
  return `${title}已通过 ${memory[named('getWonLevels', before)]().length}/${levelCount(before)} 关`;
}

/** What to say to whoever has come to the end of a chapter: where the game goes on. */
export function farewell(chapter: Chapter) {
  if (!isThrough(chapter)) return '';
  const next = chapters.find(each => each > chapter && levelCount(each) > 0 && !isThrough(each) && !isOff(each));
  if (!next) return '最后一关也过啦，真厉害！';
  return `最后一关也过啦！${isFound(next) ? `去首页玩「${LevelOrderTitle[next]}」吧` : '首页还藏着新模式，找找看'}`;
}

export const isOpen = (chapter: Chapter) =>
  allIsOpen || lastLevel(chapter) > 0 || (!online.adVideoToUnlockLevelOrder && isEarned(chapter));

/** The player may choose the first level of the chapter from now on. */
export const unlockChapter = (chapter: Chapter) => memory[named('setLastLevel', chapter)](1);

export function openChapter(chapter: Chapter) {
  unlockChapter(chapter);
  enterChapter(chapter);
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
export const isForFollowers = (chapter: Chapter) =>
  !allIsOpen &&
  !online.adVideoToUnlockLevelOrder &&
  chapter !== 1 &&
  AwemeUtil.isSupprot() &&
  online[named('followDouyinToUnlockLevelOrder', chapter)];

/** Whoever doesn't follow the account yet is invited to. */
export function askFollower(onOK: () => void, onFail: () => void, follow: () => void) {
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
