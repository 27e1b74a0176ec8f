import { OnlineConfig } from '../../core/OnlineConfig.ts';
import { hide } from '../../engine/actions.ts';
import { bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { EditBox } from '../../engine/editBox.ts';
import { events } from '../../engine/events.ts';
import { Label } from '../../engine/label.ts';
import { lettersOf } from '../../engine/letters.ts';
import { Panel } from '../../engine/panel.ts';
import { isByteDance } from '../../host/host.ts';
import { ContentSecurityUtils } from '../../utils/ContentSecurityUtils.ts';
import { Toast } from '../../utils/Toast.ts';
import { theLevel } from '../mechanics/acts.ts';

const { Instance: online } = OnlineConfig;

/** For those without a name. */
const defaultNameArr = [...'ABCDEFGHIJ'];

/** Lets the player name the people of a story before it begins. Whoever wants to know more hears "CustomText". */
export class CustomTextLayer extends bound({ inputBoxArr: [EditBox] }, Component) {
  /** While the names are being looked over. */
  private isCheckNet = false;

  onClickCustom() {
    if (this.isCheckNet) return;
    const typed = this.inputBoxArr.map(box => box.text);
    const names = typed.map((name, index) => name || defaultNameArr[index]);
    if (!isByteDance()) this.accept(names);
    else if (!typed.some(name => name)) Toast.show('未输入自定义内容');
    else if (online.detectContentSecurityStrict) this.check(names);
    else this.acceptShort(names);
  }

  onClickDefault() {
    this.begin();
  }

  private check(names: string[]) {
    this.isCheckNet = true;
    /** The player may have begun without the names meanwhile. */
    const ifStillAsked = <Answer extends unknown[]>(act: (...answer: Answer) => void) =>
      this.whileHere((...answer: Answer) => {
        if (!this.isCheckNet) return;
        this.isCheckNet = false;
        act(...answer);
      });
    ContentSecurityUtils.detectTexts(names, {
      success: ifStillAsked(({ securities }) => {
        const offensive = names.filter((_, index) => !securities[index]);
        if (!offensive.length) return this.accept(names);
        Toast.show(`存在违规文字：\n"${offensive.map(name => `${name}\n`).join('')}"`);
      }),
      fail: ifStillAsked(() => {
        if (online.detectContentSecurityStrict) Toast.show('网络异常，请稍后重试');
        else this.acceptShort(names);
      }),
    });
  }

  /** Where nobody looks them over, names have to be short. */
  private acceptShort(names: string[]) {
    if (names.every(name => lettersOf(name).length <= 2)) this.accept(names);
    else Toast.show('角色名字不能超过两个字');
  }

  /** In the level's list "customLabel" the names take the place of the letters, wherever those stand. */
  private accept(names: string[]) {
    for (const node of theLevel().node.branch()) {
      if (!node.lists.includes('customLabel')) continue;
      const label = node.get(Label)!;
      label.text = names[defaultNameArr.indexOf(label.text)];
    }
    events.emit('CustomText', names);
    this.begin();
  }

  private begin() {
    this.isCheckNet = false;
    this.node.get(Panel)!.close(hide());
    theLevel().startRecord();
  }
}
