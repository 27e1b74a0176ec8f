/*
 * Compares what the player has written with the codes from exchange.ts and loads the dragon that
 * belongs to it. Each refusal has its own notice and leaves the text standing.
 */
import { click } from '../../core/AudioManager.ts';
import { LevelOrderTitle } from '../../core/chapters.ts';
import { bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { EditBox } from '../../engine/editBox.ts';
import { Panel } from '../../engine/panel.ts';
import { Toast } from '../../utils/Toast.ts';
import { loadPrefab } from '../grow/wive.ts';
import { canExchange, exchanges } from './exchange.ts';

/** Here the player writes the codes that bring dragons. */
export class LevelExchange extends bound({ editBox: EditBox }, Component) {
  onClickButtonOK() {
    const { text } = this.editBox;
    if (!text) return Toast.show('请先输入兑换码');
    // The code has to match exactly, capitals and blanks included. An empty text has been turned
    // away before.
    const found = exchanges().find(({ code }) => code === text);
    if (!found) return Toast.show('兑换码错误或无法识别');
    const { id, chapter, isOpen, isThere } = found;
    if (!isOpen) return Toast.show(`未达到解锁条件，\n请先解锁${LevelOrderTitle[chapter]}`);
    if (isThere) return Toast.show('您已兑换过这一只坐骑了，\n不能重复兑换');
    loadPrefab(id, { onReceived: this.awaitNext });
  }

  private awaitNext = this.whileHere(() => {
    this.editBox.text = '';
    // Stays open while another dragon can be had: after 54, the player may go on with the code for
    // 55.
    if (!canExchange()) this.close();
  });

  onClickButtonCE() {
    click();
    // The first click empties the field, and a second one closes the panel.
    if (this.editBox.text) this.editBox.text = '';
    else this.close();
  }

  onClickButtonClose() {
    click();
    this.close();
  }

  /** Whoever only puts the keyboard away keeps what is written. */
  onClickBeside() {
    if (!this.editBox.text) this.onClickButtonClose();
  }

  private close() {
    this.node.get(Panel)!.close();
  }
}
