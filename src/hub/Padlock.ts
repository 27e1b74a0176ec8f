import type { Chapter } from '../core/chapters.ts';
import { Component } from '../engine/component.ts';
import { isOpen } from './entry.ts';

/** Hangs on a chapter until it may be entered. */
export class Padlock extends Component {
  constructor(private readonly chapter: Chapter) {
    super();
  }

  get isOpen() {
    return isOpen(this.chapter);
  }

  /** Also what is tuned may open the chapter. */
  refresh() {
    this.node.active = !this.isOpen;
  }
}
