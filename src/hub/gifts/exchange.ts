import { type Chapter, named } from '../../core/chapters.ts';
import { GameConfig } from '../../core/GameConfig.ts';
import { OnlineConfig } from '../../core/OnlineConfig.ts';

const { Instance: memory } = GameConfig;
const { Instance: online, Status } = OnlineConfig;

/** Three dragons come to whoever has their code, once their chapter is open. */
const dragons: { id: number; chapter: Chapter }[] = [
  { id: 54, chapter: 20 },
  { id: 55, chapter: 20 },
  { id: 56, chapter: 22 },
];

/** The dragons with their codes, and how they are for the player; what is tuned meanwhile counts at once. */
export const exchanges = () =>
  dragons.map(({ id, chapter }, place) => ({
    id,
    chapter,
    code: online.levelExchangeInStartSceneV2.wifesPassword[place],
    isOpen: memory[named('getLastLevel', chapter)]() > 0,
    isThere: memory.isEasterEggWifeInfoIncludesID(id),
  }));

export const canExchange = () =>
  online.status === Status.OnMarket && exchanges().some(({ isOpen, isThere }) => isOpen && !isThere);
