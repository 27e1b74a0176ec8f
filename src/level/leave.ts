import { LevelOrderManager } from '../core/LevelOrderManager.ts';
import { comingScene, openScene, stage } from '../engine/scenes.ts';
import { sorry } from '../utils/Toast.ts';

/** Out of a level, to where the next one is chosen. If that can't be had, the hub is at hand. */
export function leaveLevel() {
  const level = stage();
  const goHome = () => {
    if (stage() === level && !comingScene()) openScene('StartScene');
  };
  openScene(LevelOrderManager.getCurrentSelectScene(), fault => fault && sorry(fault, undefined, goHome));
}
