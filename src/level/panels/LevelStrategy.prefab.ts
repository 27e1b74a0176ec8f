/*
 * Builds a card that offers a key for a video and ties it to LevelStrategy. The shade and the
 * card's closer share one handler, so a tap beside the card shuts it too, while the picture button
 * leads to the video.
 */
import { button, methodsOf } from '../../engine/button.ts';
import { label } from '../../engine/label.ts';
import { panel, Surprise, shade } from '../../engine/panel.ts';
import { sprite } from '../../engine/sprite.ts';
import { card, ink } from '../../panels/pieces.ts';
import type { LevelStrategy } from './LevelStrategy.ts';

const its = methodsOf<LevelStrategy>();

export default panel(
  'LevelStrategy',
  { with: () => [new Surprise()] },
  shade(its.onClickButtonClose),
  card(
    'background',
    { size: [540, 620], closes: its.onClickButtonClose },
    sprite('title', 'title', { at: [0, 306], scale: 0.9 }),
    sprite('envelop', 'envelop', { at: [0, 70] }),
    label('', '卡住了？看一段视频，\n就送你一把钥匙', { ...ink, at: [0, -112] }),
    button('btn', its.onClickButtonOpen, { picture: 'btn', at: [0, -220] }),
  ),
);
