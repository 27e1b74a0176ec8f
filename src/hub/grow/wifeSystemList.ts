/*
 * Fills a scroll view with one box for each listed companion and colours the figures by whether
 * the player has them. The boxes are built at the first opening and kept, so later openings only
 * colour them anew.
 */
import { AudioManager } from '../../core/AudioManager.ts';
import { callEgg } from '../../core/eggs.ts';
import { grow } from '../../core/grow.ts';
import { isThere } from '../../core/recruits.ts';
import { hide } from '../../engine/actions.ts';
import { bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { label } from '../../engine/label.ts';
import { Panel } from '../../engine/panel.ts';
import type { Sheet } from '../../engine/pictures.ts';
import { ScrollView } from '../../engine/scrollView.ts';
import { sprite } from '../../engine/sprite.ts';
import { ink } from '../../panels/pieces.ts';
import { NotAllowCompensateAndShowInWifeSystemList } from './wifeData.ts';
import { companion, wifeManager } from './wifeManager.ts';

const listed = grow.wife.filter(({ id }) => !NotAllowCompensateAndShowInWifeSystemList.includes(id));

/**
 * The picture of somebody stands where the companion will, until she is seen. For id 54, evenly()
 * gives 84 / 84 = 1, so the smaller size has to come from here: 0.66 instead of 1.05.
 */
const box = (id: number, name: string) =>
  sprite(
    `box_${id}`,
    'box',
    {},
    sprite('somebody', 'somebody', { at: [0, -62], anchor: [0.5, 0] }),
    companion('wife', { at: [0, -62], scale: id < 54 ? 1.05 : 0.66 }),
    label('Label', name, { ...ink, fontSize: 26, bold: true, at: [0, -84], size: [140, 34] }),
  );

/** Everybody whom one can meet; whoever hasn't been met yet is a shadow. */
export class wifeSystemList extends bound({ list: ScrollView }, Component) {
  pictures: Sheet = {};

  /** Also when somebody has come meanwhile. It is as it was left. */
  onClickToShow() {
    const { Instance, AudioName } = AudioManager;
    Instance.playEffectWX(AudioName.clickOut);
    this.node.active = true;
    // Empty content marks the first opening. Building again later would double the boxes.
    const { content } = this.list;
    if (!content.children.length) for (const { id, name } of listed) this.add(id, name);
    for (const figure of content.getAllBelow(wifeManager))
      if (isThere(figure.id)) figure.setNormalTexture();
      else figure.setBlackTexture();
  }

  /**
   * onSeen is set before init, which starts the loading that calls it. It may be called again
   * after the placeholder is gone, hence the "?.". With all four switches off, the figure stands
   * still.
   */
  private add(id: number, name: string) {
    const wifeBoxNode = this.list.content.add(box(id, name)(this.pictures));
    const figure = wifeBoxNode.getBelow(wifeManager)!;
    figure.onSeen = () => wifeBoxNode.find('somebody')?.destroy();
    figure.init(id, false, false, false, false);
    callEgg('WifeSystemList_ConsecutiveClick5Num', 'onLoadWifeBoxRes', {
      wifeSystemListComp: this,
      wifeBoxNode,
      wifeManager: figure,
    });
  }

  /**
   * Hides the panel, since onClickToShow wakes this same node and counts on its boxes.
   */
  onClickClose() {
    this.node.get(Panel)!.close(hide());
  }
}
