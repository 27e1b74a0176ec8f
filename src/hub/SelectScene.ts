import { click } from '../core/AudioManager.ts';
import { enterChapter } from '../core/chapters.ts';
import { LevelOrderManager } from '../core/LevelOrderManager.ts';
import { bound } from '../engine/bind.ts';
import { Label } from '../engine/label.ts';
import { type Grid, layout } from '../engine/layout.ts';
import { PageView } from '../engine/pageView.ts';
import { node, type Plan } from '../engine/plan.ts';
import { openScene } from '../engine/scenes.ts';
import { ResRequirer } from '../level/ResRequirer.ts';
import { sorry, Toast } from '../utils/Toast.ts';
import { tuneChapters } from './entry.ts';
import { levelTile, type State } from './items.ts';

/** Chooses a level in two steps: first the group in which it stands, then the level itself. */
export abstract class SelectScene extends bound({ heading: Label, groups: PageView, levels: PageView }, ResRequirer) {
  onStart() {
    const { Instance, AudioName } = this.audioManager;
    tuneChapters();
    Instance.playMusicWX(AudioName.bg);
    this.showGroups();
  }

  protected abstract showGroups(): void;

  /** Whether the player may play this level of the current chapter. */
  protected abstract isUnlocked(level: number): boolean;

  /** Cards below each other, at first the page of one of them; who comes back finds the page that he has left. */
  protected showCards(heading: string, cards: Plan[], first: number) {
    this.heading.text = heading;
    const { page, pages } = this.groups;
    this.fill(this.groups, cards, 3, { columns: 1, spacing: 40 }, pages.length ? page * 3 : first);
  }

  /** The levels of the current chapter from one to another. */
  protected showLevels(min: number, max: number) {
    this.heading.text = LevelOrderManager.getCurrentLevelOrderTitle();
    const tiles = Array.from({ length: Math.max(0, max - min + 1) }, (_, index) => {
      const level = min + index;
      return levelTile(level, this.stateOf(level), () => this.play(level));
    });
    // Where the player has just been, if that is among them.
    const last = LevelOrderManager.getCurrentGameCurrentLevel();
    this.fill(this.levels, tiles, 16, { columns: 4, spacing: [16, 24] }, last <= max ? last - min : 0);
  }

  private fill(view: PageView, items: Plan[], onPage: number, grid: Grid, first: number) {
    const { width, height } = view.view;
    const pages = Array.from({ length: Math.ceil(items.length / onPage) }, (_, page) =>
      node(
        `page_${page + 1}`,
        { size: [width, height] },
        layout(
          'items',
          { ...grid, anchor: [0.5, 1], at: [0, height / 2] },
          ...items.slice(page * onPage, (page + 1) * onPage),
        ),
      )(this.pictures),
    );
    view.fill(pages, Math.max(0, Math.floor(first / onPage)));
    for (const each of [this.groups, this.levels]) each.node.active = each === view;
  }

  private stateOf(level: number): State {
    if (!this.isUnlocked(level)) return 'locked';
    return LevelOrderManager.getCurrentGameWonLevels().includes(level) ? 'won' : 'open';
  }

  private play(level: number) {
    if (!this.isUnlocked(level)) return Toast.show('通过前一关就能解锁');
    const { Instance, AudioName } = this.audioManager;
    const order = LevelOrderManager.getCurrentLevelOrder();
    order.disableSetMapRealTime();
    Instance.playEffectWX(AudioName.clickOut);
    const chapter = LevelOrderManager.getCurrentStartType();
    // Until it comes, the player may have looked into another chapter.
    openScene(order.getLevelClassFileByLevel(level)!, fault => (fault ? sorry(fault, chapter) : enterChapter(chapter)));
  }

  /** One step back, from the levels to the groups and from those to the hub. */
  onBackSmartClickEventHandle() {
    click();
    if (this.levels.node.active) this.showGroups();
    else openScene('StartScene');
  }
}
