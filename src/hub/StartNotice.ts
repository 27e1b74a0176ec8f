import { fadeOut, remove, sequence } from '../engine/actions.ts';
import { Component } from '../engine/component.ts';

/** Seconds in which it can be read at leisure. */
const READING = 8;

/** What somebody on the hub says to whoever is new to this version. */
export class StartNotice extends Component {
  start() {
    this.after(READING, () => this.node.run(sequence(fadeOut(0.3), remove())));
  }
}
