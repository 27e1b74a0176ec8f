import { call, fadeTo, on, repeat, scaleTo, sequence, together, turnBy, wait } from '../../engine/actions.ts';
import { bound, maybe } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { events } from '../../engine/events.ts';
import { Node } from '../../engine/node.ts';
import { Pastime } from '../../engine/pastimes.ts';
import type { Placing } from '../../engine/plan.ts';
import { Sprite } from '../../engine/sprite.ts';
import { adorn } from '../../panels/pieces.ts';
import { addressAt, figure, type Looks, part, show, sway } from './figures.ts';
import { type Build, evenly, WifeDataArr } from './wifeData.ts';

const folder = 'common/GrowSystem/wife';

const TURN = 'turn';
const GLEAM = 'gleam';

/** One of the companions. */
export class wifeManager extends bound(
  {
    body: Node,
    foot: Node,
    head: Node,
    footLight1: maybe(Node),
    footLight2: maybe(Node),
    headLight: maybe(Node),
  },
  Component,
) {
  /** Who it is; −1 as long as it is nobody. */
  id = -1;
  /** Something of her can be seen. */
  firstResLoaded = false;
  /** Called then. */
  onSeen = () => {};
  /** What begins whenever she appears. */
  private movements: (() => void)[] = [];

  private get parts() {
    const { foot, head, footLight1, footLight2, headLight } = this;
    return [foot, head, footLight1, footLight2, headLight].filter(part => part !== undefined);
  }

  getWifeHeadPath = (id: number) => `${folder}/wife_${id}_1`;
  getWifeFootPath = (id: number) => `${folder}/wife_${id}_2`;
  getWifeHeadLightPath = (id: number) => `${folder}/wife_${id}_3`;
  getWifeFootLightPath = (id: number) => [`${folder}/wife_${id}_4-1`, `${folder}/wife_${id}_4-2`];

  /** Shows somebody; the switches say what may move, and which lights there are. */
  init(id: number, shake = true, rotateLight = true, footLight = true, footAnim = true) {
    this.id = id;
    this.body.scale = evenly(id);
    for (const part of this.parts) part.get(Sprite)!.picture = '';
    this.dress(this.build);
    if (this.headLight) this.headLight.active = rotateLight;
    for (const light of [this.footLight1, this.footLight2]) if (light) light.active = footLight;
    this.movements = [
      ...(shake ? [this.shakeHead] : []),
      ...(rotateLight ? [this.rotateHeadLight] : []),
      ...(footLight ? [this.showFootLight] : []),
      ...(footAnim ? [this.showFootAnim] : []),
    ];
    if (this.node.alive) this.onEnable();
  }

  private get build() {
    return WifeDataArr[this.id - 1];
  }

  onEnable() {
    for (const begin of this.movements) begin.call(this);
  }

  onDisable() {
    for (const part of this.parts) part.stop();
  }

  private dress({ anchor, neck, headLight: halo, footLights }: Build) {
    const { id, foot, head, headLight, footLight1, footLight2 } = this;
    const whole: Looks[number][] = [[foot, this.getWifeFootPath(id)]];
    if (anchor && neck) {
      [head.anchorX, head.anchorY] = anchor;
      head.moveTo(...neck);
      whole.push([head, this.getWifeHeadPath(id)]);
    }
    this.show(whole);
    if (halo && headLight) {
      headLight.moveTo(...halo);
      this.show([[headLight, this.getWifeHeadLightPath(id)]]);
    }
    if (footLights && footLight1 && footLight2) {
      footLight1.moveTo(...footLights.light1Pos);
      footLight2.moveTo(...footLights.light2Pos);
      const [one, other] = this.getWifeFootLightPath(id);
      this.show([
        [footLight1, one],
        [footLight2, other],
      ]);
    }
  }

  private show(looks: Looks) {
    const { id } = this;
    show(
      this,
      looks,
      () => id === this.id,
      () => {
        this.firstResLoaded = true;
        this.onSeen();
      },
    );
  }

  shakeHead() {
    if (this.build.neck) sway(this.head);
  }

  rotateHeadLight() {
    const { headLight } = this;
    if (!headLight) return;
    headLight.stop(TURN);
    adorn(headLight, repeat(turnBy(3, 360)), TURN);
  }

  /** The light on the ground stays; the one above it comes and goes. */
  showFootLight() {
    const { footLight1, footLight2: beam } = this;
    if (!footLight1 || !beam) return;
    beam.stop(GLEAM);
    beam.opacity = beam.scaleY = 0;
    const goes = together(sequence(fadeTo(0.8, 0), wait(0.4)), scaleTo(1.2, 1, 0));
    const comes = together(sequence(wait(0.4), fadeTo(0.8, 255)), scaleTo(1.2, 1, 1));
    beam.run(repeat(sequence(goes, wait(0.4), comes, wait(1.2))), GLEAM);
  }

  showFootAnim() {
    if (this.build.footAnimation && !this.foot.get(Pastime)) this.foot.attach(new Pastime(() => this.beat(3), true));
  }

  /** A dragon beats its tail for about so many seconds. */
  beat(seconds: number) {
    const { frameNum, frameInterval } = this.build.footAnimation!;
    const first = this.getWifeFootPath(this.id);
    const frames = Array.from({ length: frameNum }, (_, index) => addressAt(index ? `${first}-${index + 1}` : first));
    const sprite = this.foot.get(Sprite)!;
    const show = (frame: string) =>
      sequence(
        call(() => (sprite.picture = frame)),
        wait(frameInterval),
      );
    return on(this.foot, repeat(sequence(...frames.map(show)), Math.round(seconds / frameNum / frameInterval)));
  }

  /** From now on the event "clickWife" tells when a finger lands on her, as soon as she is there as a whole. */
  openTouch() {
    const isSeen = (part: Node) => !!part.get(Sprite)!.picture;
    const tell = () => {
      const { id, foot, head, build } = this;
      if (isSeen(foot) && (isSeen(head) || !build.neck)) events.emit('clickWife', { id });
    };
    for (const part of [this.foot, this.head]) part.on('touchstart', tell);
  }

  /** Somebody whom the player doesn't know yet is a mere shadow. */
  setBlackTexture() {
    for (const part of this.parts) part.color = '#000000';
  }
  setNormalTexture() {
    for (const part of this.parts) part.color = '#ffffff';
  }
}

interface Lights {
  /** Turns behind the head. */
  headLight?: boolean;
  /** One lies on the ground, the other rises from it. */
  footLights?: boolean;
}

/** She stands on the lower edge of her box. */
export const companion = (name: string, { headLight, footLights, ...placing }: Placing & Lights = {}) =>
  figure(
    wifeManager,
    name,
    { size: [60, 136], anchor: [0.5, 0], ...placing },
    part(
      'body',
      {},
      ...(headLight ? [part('headLight')] : []),
      ...(footLights ? [part('footLight1'), part('footLight2', { anchor: [0.5, 0] })] : []),
      part('foot', { anchor: [0.5, 0] }),
      part('head'),
    ),
  );
