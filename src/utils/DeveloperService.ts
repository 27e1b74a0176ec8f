import { type Reply, type Request, request } from '../engine/http.ts';
import { host, isByteDance, isWeChatForm } from '../host/host.ts';

let prefix = '';
const extraHeaders = new Map<string, string>();

/** What the service wants to know about the phone and the app around the game. */
function headers(): Record<string, string> {
  if (!isWeChatForm()) return {};
  const info = host.systemInfo();
  const version = isByteDance()
    ? { 'tt-app-name': info.appName, 'tt-ver': info.appVersion }
    : { 'wx-ver': info.appVersion };
  const values = {
    'Content-Type': 'application/json',
    ...version,
    platform: info.platform,
    brand: info.brand,
    model: info.model,
    'pixel-ratio': info.pixelRatio,
    'screen-width': info.screenWidth,
    'screen-height': info.screenHeight,
    'window-width': info.windowWidth,
    'window-height': info.windowHeight,
    'status-bar-height': info.statusBarHeight,
    'font-size-setting': info.fontSizeSetting,
    language: info.language,
    'os-ver': info.system,
    'sdk-ver': info.libraryVersion,
    'channel-class': '',
    'channel-entry': '',
    ...Object.fromEntries(extraHeaders),
  };
  return Object.fromEntries(Object.entries(values).map(([name, value]) => [name, String(value)]));
}

function bodyText(body: unknown) {
  if (typeof body === 'string') return body || undefined;
  if (body && typeof body === 'object') return JSON.stringify(body);
}

/** The game maker's own web service: one address for the whole run, and the headers that it expects. */
export const DeveloperService = {
  setup(options: { urlPrefix?: string; domainName?: string; requestHeader?: Record<string, string> }) {
    const { urlPrefix, domainName, requestHeader = {} } = options;
    prefix ||= urlPrefix || (domainName ? `https://${domainName}/` : '');
    DeveloperService.setupWithXMLHttpRequestHeader(requestHeader);
  },

  /** The first value that a header gets is the one that stays. */
  setupWithXMLHttpRequestHeader(requestHeader: Record<string, string>) {
    for (const [name, value] of Object.entries(requestHeader))
      if (!extraHeaders.get(name)) extraHeaders.set(name, value);
  },

  /** A request that knows its headers, but not yet where to go. */
  getXMLHttpRequest: (): Pick<Request, 'headers'> => ({ headers: headers() }),

  openAndSendXMLHttpRequest(
    path: string,
    done: (reply: Reply) => void,
    method: Request['method'] = 'GET',
    body?: unknown,
  ) {
    request({ ...DeveloperService.getXMLHttpRequest(), url: prefix + path, method, body: bodyText(body) }, done);
  },

  postXMLHttpRequest(path: string, body: unknown, done: (reply: Reply) => void) {
    DeveloperService.openAndSendXMLHttpRequest(path, done, 'POST', body);
  },
};
