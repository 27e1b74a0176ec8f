import { Component } from '../engine/component.ts';
import { host, isInDouyin } from '../host/host.ts';
import { lastReturn, publicPart } from '../utils/launches.ts';

const TAPS = 10;

/** Shows whoever taps on it often enough where the app says that the player comes from. */
export class TTLaunchScene023001 extends Component {
  private taps = 0;

  onNodeClickEventHandle() {
    if (!isInDouyin() || ++this.taps < TAPS) return;
    const content = `前台事件${JSON.stringify(lastReturn)}\n启动参数${JSON.stringify(publicPart(host.launch))}`;
    host.dialog({ content });
  }
}
