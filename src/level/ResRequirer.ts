import { ResUtils } from '../catalogue/ResUtils.ts';
import { AudioManager } from '../core/AudioManager.ts';
import { ImageManager } from '../core/ImageManager.ts';
import { Component } from '../engine/component.ts';
import { type Clip, FrameAnimation } from '../engine/frameAnimation.ts';
import { Node } from '../engine/node.ts';
import { picturesIn, type Sheet } from '../engine/pictures.ts';
import { Sprite } from '../engine/sprite.ts';
import { addressOf, isSettled, textures } from '../engine/textures.ts';

type Target = Sprite | Node;

const spriteOf = (target: Target) => (target instanceof Node ? target.get(Sprite)! : target);

/**
 * Whatever shows pictures of its own: levels, panels and screens. Its whole sheet is fetched from the start, and it
 * becomes ready when all of that is here; a picture that can't be had keeps nobody waiting.
 */
export class ResRequirer extends Component {
  /** The name of its scene or panel, which the loader hands over: no minifier can change it. */
  levelName = '';
  /** The sheet that was drawn for it. */
  pictures: Sheet = {};
  /** Where the pictures of all screens and levels lie. */
  readonly resUtils = ResUtils;
  readonly audioManager = AudioManager;
  /** Its node tells this once, with the component as the data. */
  readonly onAllUsefulResDownloadedStartFunction = 'allUsefulResDownloaded';
  /** The pictures of each frame animation, by its name. */
  readonly usefulAnimations: Record<string, readonly string[]> = {};

  private readonly useful = new Set<string>();
  private awaitsPictures = false;

  start() {
    this.onStart?.();
    this.awaitsPictures = true;
    for (const url of this.usefulPictures) textures.ask(url, this.becomeReady);
    this.becomeReady();
  }

  /** Called before the first frame. */
  onStart?(): void;
  /** Called once, when all pictures are here. */
  onReady?(): void;

  isAllUsefulResHasData() {
    return this.usefulPictures.every(isSettled);
  }

  /** One more picture that it can't do without; calls back when it is here, or can't be had. */
  setNetWorkFrameTexture(url: string, callback = () => {}) {
    this.useful.add(url);
    textures.ask(
      url,
      this.whileHere(() => {
        callback();
        this.becomeReady();
      }),
    );
  }

  /** Shows a picture in the picture's own size. */
  setNetWorkTexture2D(url: string, target: Target) {
    ImageManager.instance.setNetWorkTexture2D(url, target);
  }

  /** Shows a picture in the size that the target has. */
  setNetWorkSpriteImage(url: string, target: Target) {
    spriteOf(target).picture = url;
  }

  displayNetWorkSpriteImageWithUrl(url: string, target: Target) {
    this.setNetWorkSpriteImage(url, target);
  }

  displayNetWorkSpriteImage(target: Target, url: string) {
    this.setNetWorkSpriteImage(url, target);
  }

  displayNetWorkFrame(sprite: Sprite, url: string) {
    this.setNetWorkSpriteImage(url, sprite);
  }

  setNetWorkAnimationFrames(name: string, urls: readonly string[]) {
    this.usefulAnimations[name] = urls;
    for (const url of urls) this.setNetWorkFrameTexture(url);
  }

  /** Gives the target an animation that it can play whenever it is to. */
  addNetWorkAnimation(target: Target, name: string, clip: Partial<Clip> = {}) {
    const { node } = spriteOf(target);
    const animation = node.get(FrameAnimation) ?? node.attach(new FrameAnimation());
    animation.set(name, { frames: this.usefulAnimations[name], ...clip });
    return animation;
  }

  playNetWorkAnimation(target: Target, name: string, clip?: Partial<Clip>, how?: Partial<Clip>) {
    const animation = this.addNetWorkAnimation(target, name, clip);
    animation.play(name, how);
    return animation;
  }

  private get usefulPictures() {
    return [...picturesIn(this.pictures).map(addressOf), ...this.useful];
  }

  private becomeReady = this.whileHere(() => {
    if (!this.awaitsPictures || !this.isAllUsefulResHasData()) return;
    this.awaitsPictures = false;
    this.onReady?.();
    this.node.emit(this.onAllUsefulResDownloadedStartFunction, this);
  });
}
