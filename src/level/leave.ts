import { LevelOrderManager } from '../core/LevelOrderManager.ts';
import { openScene } from '../engine/scenes.ts';
import { sorry, waitHere } from '../utils/Toast.ts';

/** Out of a level, to where the next one is chosen. If that can't be had, the hub is at hand. */
export function leaveLevel() {
  const isWaiting = waitHere();
  const goHome = () => {
    if (isWaiting()) openScene('StartScene');
  };
  openScene(LevelOrderManager.getCurrentSelectScene(), fault => fault && sorry(fault, undefined, goHome));
}
