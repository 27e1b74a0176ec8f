import type { Picture } from '../../engine/pictures.ts';
import { addressOf } from '../../engine/textures.ts';
import { make, openLayer } from './layers.ts';
import pictures from './pictures.svg';
import styles from './samples.css?inline';

document.head.append(make('style', {}, styles));

const VIDEO_SECONDS = 5;

const mark = () => make('span', { className: 'mark' }, '示例广告');
const picture = (name: string) => make('img', { className: name, src: addressOf(pictures[name] as Picture), alt: '' });
const scene = () => make('div', { className: 'scene' }, mark(), picture('snail'), picture('gift'));

/** A snail on its way to a gift: whoever stays until it is there has earned the reward. */
export async function playVideo() {
  const way = scene();
  const words = make('p', { role: 'timer' });
  const { answer, close } = openLayer('sample', [way, words], { '': '提前离开，不要奖励' });

  let left = VIDEO_SECONDS;
  function show() {
    words.textContent = `再看 ${left} 秒就能得到奖励`;
    way.style.setProperty('--way', String(1 - (left - 1) / VIDEO_SECONDS));
  }
  const clock = setInterval(() => {
    if (document.hidden) return;
    left--;
    if (left > 0) show();
    else close('earned');
  }, 1000);
  requestAnimationFrame(show);

  const earned = (await answer) === 'earned';
  clearInterval(clock);
  return earned;
}

export function showInterstitial() {
  openLayer('sample', [scene(), make('p', {}, '广告会出现在这里')], { '': '关闭' });
}

const banner = make('div', { className: 'banner' }, mark(), '慢慢想，不着急', picture('snail'));

export function showBanner(on: boolean) {
  if (on) document.body.append(banner);
  else banner.remove();
}
