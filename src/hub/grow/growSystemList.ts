/*
 * Shows the hero's ranks or the stages of his house as rows, with the reached one highlighted and
 * scrolled towards the middle. Whoever opens the panel calls fill, which builds the rows from the
 * sheet in pictures.
 */
import { GameConfig } from '../../core/GameConfig.ts';
import { grow, reachable } from '../../core/grow.ts';
import { bound } from '../../engine/bind.ts';
import { Component } from '../../engine/component.ts';
import { Label, label } from '../../engine/label.ts';
import { Panel } from '../../engine/panel.ts';
import type { Sheet } from '../../engine/pictures.ts';
import { ScrollView } from '../../engine/scrollView.ts';
import { sprite } from '../../engine/sprite.ts';
import { chalk, ink } from '../../panels/pieces.ts';

const { Instance: memory } = GameConfig;

/** What a list can show: its title, its steps, and the one that the player has reached. */
const ladders = {
  hero: { title: '官位', steps: grow.nameData, reached: memory.getCurrentHeroID },
  house: { title: '宅院', steps: grow.buildData, reached: memory.getCurrentHouseID },
};

/**
 * A step without a level, or with level 0, gets an empty label instead of a condition.
 */
const row = (name: string, level: number, isReached: boolean) => {
  const style = isReached ? chalk : ink;
  return sprite(
    'row',
    isReached ? 'row.now' : 'row.other',
    {},
    label('nameLabel', name, { ...style, fontSize: 34, bold: true, align: 'left', size: [200, 50], at: [-100, 4] }),
    label('levelLabel', level ? `完成第${level}关` : '', {
      ...style,
      fontSize: 26,
      align: 'right',
      size: [200, 50],
      at: [100, 4],
    }),
  );
};

/** All ranks of the hero, or all stages of his house, and the levels that open them. */
export class growSystemList extends bound({ list: ScrollView, words: Label }, Component) {
  pictures: Sheet = {};

  fill(ladder: keyof typeof ladders) {
    const { title, steps, reached } = ladders[ladder];
    const { list, words, pictures } = this;
    words.text = title;
    const now = reached();
    const rows = reachable<(typeof steps)[number]>(steps).map(({ id, name, level }) =>
      list.content.add(row(name, level, id === now)(pictures)),
    );
    const { view, content } = list;
    // Ids count from 1, rows from 0, and y falls downwards: a row at -600 in a view 700 high gives
    // 250. If nothing is reached yet, there is no such row and the list stays at its top.
    const middle = -(rows[now - 1]?.y ?? 0) - view.height / 2;
    // Keeps the offset within the content; when the rows are shorter than the view, the upper
    // limit is negative and 0 wins.
    list.offset = Math.max(0, Math.min(middle, content.height - view.height));
  }

  onClickClose() {
    this.node.get(Panel)!.close();
  }
}
