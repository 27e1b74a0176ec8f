import { events } from '../engine/events.ts';
import { ProductConfig } from './ProductConfig.ts';
import { savegame } from './savegame.ts';
import { Event } from './storedTexts.ts';

type Purse<Name extends string> = Record<`get${Name}`, () => number> &
  Record<`add${Name}`, (number: number) => void> &
  Record<`has${Name}` | `use${Name}`, (number: number) => boolean>;

/** Keys of one kind. Nobody spends what isn't there, and whoever shows the count hears of every change. */
function purse<Name extends string>(name: Name, count: typeof savegame.propTipsCards, changed: string, offered = true) {
  const get = () => {
    console.assert(offered, '未开启钥匙的虚拟币功能');
    return count.get();
  };
  const change = (how: string, by: number) => {
    const number = get() + by;
    count.set(number);
    console.log(`${how}${name} ${name[0].toLowerCase()}${name.slice(1)}=`, number);
    events.emit(changed, number);
  };
  const has = (number: number) => get() >= number;
  return {
    [`get${name}`]: get,
    [`has${name}`]: has,
    [`add${name}`]: (number: number) => change('add', number),
    [`use${name}`]: (number: number) => {
      const enough = has(number);
      if (enough) change('use', -number);
      return enough;
    },
  } as Purse<Name>;
}

/** The keys that open tips, and a second kind that only some builds sell. */
export const purses = {
  ...purse('PropTipsCard', savegame.propTipsCards, Event.UpdatePropTipsCard),
  ...purse('VirtualCoinkey', savegame.virtualCoinkey, Event.UpdateVirtualCoinKey, ProductConfig.HasVirtualCoinkey),
};
