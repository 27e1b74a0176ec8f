import { type Chapter, chapters, named } from '../core/chapters.ts';
import { asRecord, asText, asWritten } from '../core/forms.ts';
import { GameConfig } from '../core/GameConfig.ts';
import { levelsMarked, resetData } from '../core/grow.ts';
import { LevelOrders } from '../core/LevelOrder.ts';
import { type Arrived, OnlineConfig, tuned } from '../core/OnlineConfig.ts';
import { ProductConfig } from '../core/ProductConfig.ts';
import { events } from '../engine/events.ts';
import { request } from '../engine/http.ts';
import { later } from '../engine/later.ts';
import { tryAgain } from '../engine/tryAgain.ts';
import { AdUtils } from './AdUtils.ts';
import { Analytics } from './Analytics.ts';

const { Instance, Event, Status } = OnlineConfig;

let arrived: Arrived = { chapters: {} };
let loading = 0;

/** Configuration requests that are under way. */
export const getUrlLoadingCount = () => loading;

function updateConfig(news: Partial<Arrived>) {
  arrived = { ...arrived, ...news };
  Object.assign(Instance, tuned(arrived));
}

/** Seconds after which a file counts as lost at first: they are small. A slow network gets more with each try. */
const PATIENCE = 8;

/** Asks for a file until there is an answer. Its values may hold codes for prizes, so the console only gets its name. */
function ask(url: string | undefined, read: (file: any) => void, fail?: () => void, pause?: number) {
  if (!url) return;
  loading++;
  request({ url, patience: PATIENCE + (pause ?? 0) }, ({ status, text }) => {
    loading--;
    if (status !== 200) {
      console.error('参数获取失败:', url, status);
      if (fail) fail();
      else if (!status) tryAgain(next => ask(url, read, fail, next), pause);
      return;
    }
    console.log('参数获取成功:', url);
    let file: unknown;
    try {
      file = JSON.parse(text);
    } catch (error) {
      console.error(`${url} 无法解析`, error);
    }
    read(file);
    events.emit(Event.Update, Instance);
  });
}

function askCity(tries = 5) {
  const url = `${ProductConfig.ServeDomainName}api/ip_region`;
  const again = () => {
    console.error('没有得到所在城市', url);
    if (tries > 1) later(1, () => askCity(tries - 1));
  };
  const read = (reply: any) => {
    const city = asText(reply?.d?.city);
    if (!city) return again();
    GameConfig.Instance.setIpLocal({ city });
    updateConfig({ city });
  };
  ask(url, read, again);
}

/** Timers can't wait longer than 2^31 milliseconds, and would fire at once instead. */
const canWait = (seconds: number) => seconds > 0 && seconds * 1000 < 2 ** 31;

/** Seconds of peace after an interstitial, however few a file asks for. */
const PEACE = 60;

function showInterstitials(delay: number, interval: number) {
  if (!canWait(delay)) return;
  later(delay, () => {
    AdUtils.showInterstitialAnyPlace();
    if (interval > 0) showInterstitials(Math.max(interval, PEACE), interval);
  });
}

const readChapter = (chapter: Chapter) => (file: unknown) => {
  if (asRecord(file)) updateConfig({ chapters: { ...arrived.chapters, [chapter]: file } });
};

function readMain(file: any) {
  if (!asRecord(file)) return;
  readChapter(1)(file);
  if ('analyticsSamplingRate' in file) Analytics.setSamplingRate(file.analyticsSamplingRate);
  if (asWritten(file.reviewVersion)) events.emit(Event.UpdateStatus, Instance.status);
  const { delay, interval } = Instance.anyPlaceInterstitialAD;
  if (Instance.status === Status.OnMarket) showInterstitials(delay, interval);
}

/** A record without any mark is no map of them, whatever else it is. */
function readMarks(file: unknown) {
  const marks = asRecord(file);
  if (!marks || !['F', 'Q', 'G', 'AD'].some(mark => levelsMarked(marks, mark).length)) return;
  resetData(marks);
  updateConfig({ marks });
}

/** Sends for everything that can be tuned from outside, and waits for none of it. */
export function fetchOnlineConfig() {
  const city = GameConfig.Instance.getIpLocal()?.city;
  arrived = { chapters: {} };
  updateConfig({ city });
  if (!city) askCity();

  for (const chapter of chapters)
    ask(ProductConfig[`${named('OnlineConfig', chapter)}Key`], chapter === 1 ? readMain : readChapter(chapter));
  ask(ProductConfig.OnlineConfigKeyForPlatform, control => updateConfig({ control }));
  for (const chapter of chapters)
    ask(ProductConfig[`${named('OnlineConfigLevelOrder', chapter)}Key`], map => {
      const order = LevelOrders[named('LevelOrder', chapter)];
      if (map === null) order.withdrawMap();
      else if (map) order.setMap(map);
    });
  ask(ProductConfig.OnlineConfigLevelConfigKey, readMarks);
}
