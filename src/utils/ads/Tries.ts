import { later } from '../../engine/later.ts';

const MOST = 10;

/** After a failure the next try comes a second later; after ten in a row that failed too, none does. */
export class Tries {
  private failures = 0;

  constructor(private readonly again: () => void) {}

  failed() {
    this.failures++;
    if (this.failures <= MOST) later(1, this.again);
  }

  succeeded() {
    this.failures = 0;
  }
}
