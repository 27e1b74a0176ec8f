import { type Chapter, LevelOrderTitle, named } from '../core/chapters.ts';
import { GameConfig } from '../core/GameConfig.ts';
import { LevelOrderManager } from '../core/LevelOrderManager.ts';
import { ProductConfig } from '../core/ProductConfig.ts';
import { isOpen, offerChapter, openChapter } from './entry.ts';
import { groupCard } from './items.ts';
import { SelectScene } from './SelectScene.ts';

const levelOrderTypes = ProductConfig.LevelOrderTypeForVideoTop50 as Chapter[];

/** The chapters whose films are ranked. Who may enter one may play all of its levels. */
export class LevelOrderSelectSceneV2 extends SelectScene {
  protected isUnlocked() {
    return true;
  }

  protected showGroups() {
    const cards = levelOrderTypes.map((chapter, index) =>
      groupCard(
        `levelOrderItem_${index + 1}`,
        LevelOrderTitle[chapter],
        `共 ${GameConfig[named('LevelCount', chapter)]} 关`,
        isOpen(chapter) ? 'open' : 'locked',
        () => this.choose(chapter),
      ),
    );
    this.showCards('', cards, levelOrderTypes.indexOf(LevelOrderManager.getCurrentStartType()));
  }

  private choose(chapter: Chapter) {
    if (isOpen(chapter)) {
      openChapter(chapter);
      return this.showLevels(1, LevelOrderManager.getCurrentGameLevelCount());
    }
    offerChapter(this, chapter, locker => {
      locker.autoLoadLevelSelectSceneV2 = false;
      locker.describe.text = '通过之前关卡\n自动解锁';
    });
  }
}
