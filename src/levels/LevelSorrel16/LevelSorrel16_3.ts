import { decoy, display, inArea, level, Node, pull, right, tapDecoy } from '../../level/words.ts';

/** From behind they are all alike. Each turns round when the boy comes to her, and the last one is it. */
export class LevelSorrel16_3 extends level({
  river: Node,
  role: Node,
  mermaid1: Node,
  mermaid2: Node,
  mermaid3: Node,
  mermaid4: Node,
}) {
  openTouch() {
    const { river, role, mermaid1, mermaid2, mermaid3, mermaid4 } = this;
    decoy(river);
    tapDecoy(role);
    pull(role, {
      along: 'x',
      within: inArea,
      moved: () => {
        for (const bather of [mermaid1, mermaid2, mermaid3, mermaid4])
          if (role.x >= bather.x) display(bather, `${bather.name}Turned`);
        if (role.x < mermaid4.x) return;
        display(role, 'role2');
        right(role);
      },
    });
  }
}
