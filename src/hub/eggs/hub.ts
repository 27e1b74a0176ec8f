import { type Chapter, named } from '../../core/chapters.ts';
import { GameConfig } from '../../core/GameConfig.ts';
import { OnlineConfig } from '../../core/OnlineConfig.ts';
import { isThere } from '../../core/recruits.ts';
import { WifeID } from '../grow/wive.ts';
import { button, hero, hold, house, pavilion, type Spot } from '../holding.ts';
import type { StartScene } from '../StartScene.ts';
import { give, recruited, tamed } from './give.ts';
import { type Grip, hideBehind } from './uncover.ts';

const { Instance: memory } = GameConfig;
const { Instance: online, Status } = OnlineConfig;

/** Some secrets can be switched off from outside. */
export const eggsAreOn = () => online.status === Status.OnMarket && online.useEasterEgg;

interface Secret {
  id: number;
  /** It can be found once this level of the chapter is won; 0 is when the chapter is open. */
  chapter: Chapter;
  level?: number;
  words?: string;
}

const isDue = ({ id, chapter, level = 0 }: Secret) => memory[named('getLastLevel', chapter)]() > level && !isThere(id);

/** Things on which the player rests a finger each, and who comes then. */
const held: (Secret & { spots: Spot[]; after?: number })[] = [
  { spots: [hero, house], id: 14, chapter: 2 },
  { spots: [button(12), house], id: 42, chapter: 12, level: 10, words: recruited },
  { spots: [button(14), pavilion], id: 43, chapter: 14, level: 10, words: recruited },
  { spots: [button(14), button(15)], id: 44, chapter: 15, level: 12, words: recruited },
  { spots: [button(16), hero], id: 45, chapter: 16, level: 13, words: recruited },
  { spots: [button(16), house], id: 46, chapter: 16, level: 9, words: recruited },
  { spots: [button(17), pavilion], id: 49, chapter: 17, level: 12, words: recruited },
  { spots: [button(18), hero], id: 51, chapter: 18, level: 12, words: recruited },
  { spots: [button(19)], after: 0.5, id: 52, chapter: 19, words: tamed },
  { spots: [button(19), house], id: 53, chapter: 19, level: 10, words: tamed },
];

/** Things that can be pulled aside, and who hides behind them. */
const covers: (Secret & Grip & { cover: Spot; isOn?: () => boolean })[] = [
  { cover: house, fingers: 2, id: 24, chapter: 5 },
  { cover: pavilion, after: 0.5, id: 50, chapter: 18, words: recruited },
  { cover: button(17), after: 0.5, far: 20, id: 48, chapter: 17, words: recruited },
  { cover: hero, far: 30, strict: true, id: WifeID.StartSceneGrowSystemMoveHero, chapter: 2, isOn: eggsAreOn },
];

/** Lets the player find the companions who hide on the hub. */
export function hideCompanions(hub: StartScene) {
  for (const { spots, after, ...secret } of held)
    hold(spots, { after })(hub, () => {
      const found = isDue(secret);
      if (found) give(secret.id, secret.words);
      return found;
    });
  for (const { cover, isOn = () => true, ...secret } of covers) {
    const who = () => (isOn() && isDue(secret) ? secret.id : undefined);
    hideBehind(hub, () => cover(hub), { ...secret, who, found: id => give(id, secret.words) });
  }
}
