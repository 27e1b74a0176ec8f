import { grow } from './grow.ts';
import { savegame } from './savegame.ts';

/** One step up, as far as the limit allows. */
const climb = (step: typeof savegame.currentHeroIDKey) => (limit: number) =>
  step.get() + 1 <= limit && step.raise(step.get() + 1);

const { wifeInfoKey: companions, easterEggWifeInfoKey: special } = savegame;

const isID = (id: unknown) => {
  const number = Number.isFinite(id);
  if (!number) console.log('wifeID写入不成功', id);
  return number;
};

/** Those that this version has; the others wait in the store for the one that they come from. */
const known = ({ IDArray, ...info }: ReturnType<typeof companions.get>) => ({
  ...info,
  IDArray: IDArray.filter(id => grow.wife.some(wife => wife.id === id)),
});

/** The hero's rank, his house, and who lives with him. */
export const household = {
  getCurrentHeroID: savegame.currentHeroIDKey.get,
  setCurrentHeroID: savegame.currentHeroIDKey.raise,
  addCurrentHeroID: climb(savegame.currentHeroIDKey),
  getCurrentHouseID: savegame.currentHouseIDKey.get,
  setCurrentHouseID: savegame.currentHouseIDKey.raise,
  addCurrentHouseID: climb(savegame.currentHouseIDKey),

  /** Marks of what the player was told of; the questions ask whether there is news. */
  setCurrentHouseIDTips: savegame.currentHouseIDTipsKey.raise,
  didTipsHouseID: (id: number) => id > savegame.currentHouseIDTipsKey.get(),
  setWifeNumTipsKey: savegame.wifeNumTipsKey.raise,
  didTipsWifeNum: (number: number) => number > savegame.wifeNumTipsKey.get(),

  getWifeInfo: () => known(companions.get()),
  setWifeInfo(most: number, id: number) {
    if (!Number.isFinite(most)) return console.log('count写入不成功', most);
    if (!isID(id)) return;
    const { count, IDArray } = companions.get();
    if (IDArray.length >= grow.wifeData.slice(-1)[0].wifenum) return console.log('写入不成功，妻子个数超出最大值');
    companions.set({ count: Math.min(count + 1, most), currentID: id, IDArray: [...IDArray, id] });
  },
  /** The player has thought better of the last choice; somebody else may have come since, from another tab. */
  changeLastWifeInfo(id: number, last?: number) {
    const info = companions.get();
    const place = last ? info.IDArray.lastIndexOf(last) : info.IDArray.length - 1;
    if (!isID(id) || place < 0) return;
    companions.set({ ...info, IDArray: info.IDArray.map((other, index) => (index === place ? id : other)) });
  },
  repairWifeInfo() {
    const info = companions.get();
    if (info.count < info.IDArray.length) companions.set({ ...info, IDArray: info.IDArray.slice(0, info.count) });
  },

  getEasterEggWifeInfo: () => known(special.get()),
  setEasterEggWifeInfo(id: number) {
    if (!isID(id)) return;
    special.set({ count: companions.get().count + 1, currentID: id, IDArray: [...special.get().IDArray, id] });
  },
  isEasterEggWifeInfoIncludesID: (id: number) => special.get().IDArray.includes(id),
};
