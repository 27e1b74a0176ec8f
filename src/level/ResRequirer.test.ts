import { expect, test, vi } from 'vitest';
import { machine } from '../engine/machine.ts';
import { node } from '../engine/plan.ts';
import { meanwhile } from '../engine/testing/meanwhile.ts';
import { frame } from '../engine/testing/play.ts';
import { openWith } from '../engine/testing/scene.ts';
import { ResRequirer } from './ResRequirer.ts';

const picture = (path: string) => ({ path, width: 100, height: 100 });

test('becomes ready once, when every picture is here or lost for good', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const arrivals: Record<string, () => void> = {};
  meanwhile(machine, {
    picture: url =>
      url.includes('lost')
        ? Promise.reject(new Error('404'))
        : new Promise(resolve => (arrivals[url] = () => resolve(picture(url)))),
  });
  const told: string[] = [];
  class Screen extends ResRequirer {
    pictures = { first: picture('first.png'), group: { second: picture('second.png') }, lost: picture('lost.png') };
    onStart() {
      this.setNetWorkFrameTexture('/extra.png', () => told.push('extra'));
    }
    onReady() {
      told.push(`ready:${this.isAllUsefulResHasData()}`);
    }
  }
  openWith(node('screen', { with: () => [new Screen()] }));
  const rest = async () => {
    await new Promise(resolve => setTimeout(resolve, 250));
    await frame();
  };
  await frame();
  for (const url of ['/first.png', '/extra.png']) arrivals[url]();
  await rest();
  expect(told).toEqual(['extra']);
  arrivals['/second.png']();
  await rest();
  await rest();
  expect(told).toEqual(['extra', 'ready:true']);
});
