/*
 * Shows the name and picture of the house that judgeUpgrade reports, without storing it as his.
 */
import { grow } from '../../core/grow.ts';
import { judgeUpgrade } from '../../core/judgeUpgrade.ts';
import { bound } from '../../engine/bind.ts';
import { Label } from '../../engine/label.ts';
import { GrowTips } from './GrowTips.ts';
import { houseManager } from './houseManager.ts';

/** A new house can be had. */
export class upgradeHousePrefabTips extends bound({ house: houseManager, houseName: Label }, GrowTips) {
  start() {
    const { house: id } = judgeUpgrade.getLastData();
    // Ids count from 1, so house 2 reads buildData[1].
    this.houseName.text = grow.buildData[id - 1].name;
    this.house.init(id);
  }
}
