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

  onLoad() {
    this.node.active = !this.isOpen;
  }
}
