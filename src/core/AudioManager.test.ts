/*
 * Plays music and effects on a machine that only takes notes, and checks what reaches its
 * speakers. After a request, tick lets the promises of the sounds settle and deliverArrivals hands
 * the results on. The tests share one AudioManager with its loaded sounds and its current tune, so
 * what one test leaves behind is there in the next.
 */
import { setImmediate as tick } from 'node:timers/promises';
import { expect, test, vi } from 'vitest';
import { deliverArrivals } from '../engine/arrivals.ts';
import { quietMachine, runOn, type Speaker } from '../engine/machine.ts';
import { AudioManager } from './AudioManager.ts';

const { Instance: audio, AudioName } = AudioManager;

test('music goes on until it is stopped, effects play once, and what is lost stays silent', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const said: string[] = [];
  const speaker = (name: string) => ({
    ...quietMachine.music,
    // A sound is its path wrapped in an object, so the note shows which one was played.
    play: (sound: object, volume: number, looped: boolean) => said.push(`${name} ${sound} ${volume} ${looped}`),
    stop: () => said.push(`${name} stops`),
  });
  runOn({
    ...quietMachine,
    music: speaker('music'),
    effects: speaker('effect'),
    async sound(path) {
      if (path === AudioName.lose) throw new Error('lost');
      return Object(path);
    },
  });
  audio.playMusicWX(AudioName.bg);
  audio.playEffectWX(AudioName.win);
  audio.playEffectWX(AudioName.lose);
  await tick();
  deliverArrivals();
  // The same tune goes on, so this leaves no note; after stopMusic the next call starts it afresh.
  audio.playMusicWX(AudioName.bg);
  audio.stopMusic();
  audio.playMusicWX(AudioName.bg);
  const music = ['music stops', 'music sound/sound_bg 1 true'];
  expect(said).toEqual([...music, 'effect sound/sound_win 0.5 false', 'music stops', ...music]);
  // The music asks for the lost effect too, but without a callback, so only the player's own
  // request reports it.
  expect(console.error).toHaveBeenCalledExactlyOnceWith('playResEffect err:', new Error('lost'));
});

test('once the music is there, no effect has to be waited for', async () => {
  const play = vi.fn();
  runOn({ ...quietMachine, effects: { ...quietMachine.effects, play } });
  // Without this the tune of the first test would still count as playing, and playMusicWX would
  // return before it asks for the effects.
  audio.stopMusic();
  audio.playMusicWX(AudioName.bg);
  await tick();
  deliverArrivals();
  // No tick follows before the check, so the sound must already be at hand.
  audio.playEffectWX(AudioName.build);
  expect(play).toHaveBeenCalledOnce();
});

test('no tap sounds quite like the last one, and all else as it was written', async () => {
  const play = vi.fn<Speaker['play']>();
  runOn({ ...quietMachine, effects: { ...quietMachine.effects, play } });
  for (const path of [AudioName.click, AudioName.click, AudioName.clickOut]) audio.playEffectWX(path);
  await tick();
  deliverArrivals();
  const [one, other, written] = play.mock.calls.map(([, , , pitch]) => pitch!);
  // Each tap strays by at most a half tone, so two are at most a whole tone apart: 2 ** (2 / 12)
  // is about 1.122, which stays below 1.13. The other sound keeps pitch 1.
  expect([one === other, Math.abs(one / other - 1) < 0.13, written]).toEqual([false, true, 1]);
});
