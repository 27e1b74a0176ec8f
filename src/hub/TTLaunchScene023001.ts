import { Component } from '../engine/component.ts';
import { host, isByteDance, type Launch } from '../host/host.ts';

/** What is told of a launch. Whatever else the app knows may be about the player, and stays there. */
const known = ['scene', 'launch_from', 'location'];

const plain = (launch: Launch) =>
  Object.fromEntries(
    known.map(name => [name, launch[name]]).filter(([, value]) => ['string', 'number'].includes(typeof value)),
  );

/** The app's side bar; where the app names no place, it may have been that one. */
const places: unknown[] = [23001, '023001', undefined];

let last: Launch | null = null;
let watching = false;

function watch() {
  watching = true;
  host.onShow(launch => {
    const told = plain(launch);
    last = told;
    if (places.includes(launch.scene)) host.reportAnalytics?.('onShow', told);
  });
}

const TAPS = 10;

/** Tells where players come from: the app's analytics, and whoever taps on it often enough. */
export class TTLaunchScene023001 extends Component {
  private taps = 0;

  private get isHeard() {
    return isByteDance() && host.systemInfo().appName === 'Douyin';
  }

  onLoad() {
    if (this.isHeard && !watching) watch();
  }

  onNodeClickEventHandle() {
    if (!this.isHeard || ++this.taps < TAPS) return;
    const content = `前台事件${JSON.stringify(last)}\n启动参数${JSON.stringify(plain(host.launch))}`;
    host.dialog({ content });
  }
}
