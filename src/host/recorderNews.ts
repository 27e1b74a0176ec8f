import type { Emitter } from '../engine/events.ts';
import type { Recorder } from './host.ts';

type Listening = Pick<Recorder, 'onStart' | 'onPause' | 'onResume' | 'onStop' | 'onError'>;

/** What a recorder says goes out as news under these names. */
export const hearing = (news: Emitter): Listening => ({
  onStart: listener => news.on('start', listener),
  onPause: listener => news.on('pause', listener),
  onResume: listener => news.on('resume', listener),
  onStop: listener => news.on('stop', listener),
  onError: listener => news.on('error', listener),
});
