/*
 * Keeps one stored record of the player's money gifts, which starts as a copy of the online offer.
 * Everything but a forced write goes through `getPresentMoney` first, so even a question can begin
 * the record or fill in its missing fields. Without a record, changes do nothing.
 */
import { OnlineConfig } from './OnlineConfig.ts';
import { progress } from './progress.ts';
import { savegame } from './savegame.ts';

type PresentMoney = typeof OnlineConfig.Instance.presentMoney & {
  /** Position of the last gift in `quantity`, −1 before the first. */
  quantityReceivedIndex: number;
  changedEnergy: boolean;
};

function keep(how: string, record: PresentMoney) {
  console.log(`GameConfig PresentMoney ${how}：`, record);
  savegame.presentMoney.set(record);
}

/** The player's gifts of money: begun while they are offered, and kept up with what newer builds expect of them. */
function getPresentMoney(hear: { onInit?(record: PresentMoney): void; onUpdate?(record: PresentMoney): void } = {}) {
  const offer = OnlineConfig.Instance.presentMoney;
  const last = progress.getLastLevel();
  const found = savegame.presentMoney.get() as Partial<PresentMoney> | undefined;
  if (!found) {
    // The limit itself still counts: with 5 as `initiateSmallLevel`, a player at 5 begins and one
    // at 6 doesn't.
    if (!offer.status || last > offer.initiateSmallLevel) return;
    const begun = { ...offer, quantityReceivedIndex: -1, changedEnergy: false };
    keep('开始', begun);
    hear.onInit?.(begun);
    return begun;
  }
  // What is stored wins over the offer, here and in `whole`. A missing index is worked out from
  // progress: first 5, space 3 and last level 12 give floor(7 / 3) = 2.
  const { initiateSmallLevel: first, spaceNextSmallLevel: space } = { ...offer, ...found };
  const whole = {
    ...offer,
    spaceNextSmallLevel_1: [space],
    quantityReceivedIndex: last < first ? -1 : Math.floor((last - first) / space),
    changedEnergy: false,
    ...found,
  };
  // `whole` contains every key of `found`, so a greater number means that something was filled in
  // and has to be stored.
  if (Object.keys(whole).length > Object.keys(found).length) {
    keep('兼容旧版', whole);
    hear.onUpdate?.(whole);
  }
  return whole;
}

function change(by: (record: PresentMoney) => Partial<PresentMoney>) {
  const record = getPresentMoney();
  if (record) keep('重置', { ...record, ...by(record) });
}

export const presentMoney = {
  getPresentMoney,
  /** Doesn't touch gifts that were begun, unless it is forced to. */
  setPresentMoney(record: PresentMoney, force = false) {
    // `force` is tested first, so a forced write doesn't look at the existing record at all.
    const free = force || !getPresentMoney();
    if (free) keep('重置', record);
    else console.error('现金已保存，不能再次保存');
    return free;
  },
  getPresentMoneyQuantityReceivedIndex: () => getPresentMoney()?.quantityReceivedIndex ?? -1,
  addPresentMoneyQuantityReceivedIndex: () =>
    change(({ quantityReceivedIndex }) => ({ quantityReceivedIndex: quantityReceivedIndex + 1 })),
  isPresentMoneyChangedEnergy: () => !!getPresentMoney()?.changedEnergy,
  setPresentMoneyIsChangedEnergy: () => change(() => ({ changedEnergy: true })),
};
