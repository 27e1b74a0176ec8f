import { type BannerAd, host, isByteDance } from '../../host/host.ts';

/** Of the design's height of 1136. */
export const BANNER_HEIGHT = 216;
const DESIGN_HEIGHT = 1136;

function size({ windowWidth, windowHeight }: { windowWidth: number; windowHeight: number }) {
  const height = (windowHeight * BANNER_HEIGHT) / DESIGN_HEIGHT;
  if (!isByteDance()) return { width: windowWidth, height };
  const width = Math.max(128, Math.min(208, (height * 16) / 9));
  return { width, height: (width * 9) / 16 };
}

/** Makes a banner of the host's own, hidden, in the middle of the window's lower edge. */
export function createBanner(adUnitId: string): BannerAd | undefined {
  const info = host.systemInfo();
  const { width, height } = size(info);
  const ad = host.createBannerAd?.({
    adUnitId,
    style: { left: (info.windowWidth - width) / 2, top: info.windowHeight - height, width },
  });
  ad?.onResize(real => {
    if (!real.width || !real.height) return;
    ad.style.top = info.windowHeight - real.height;
    ad.style.left = (info.windowWidth - real.width) / 2;
  });
  ad?.onError(error => console.error('【横幅广告】错误 => ', error));
  return ad;
}

/** Where a banner lies on the frame, counted from its top; a greater design height lifts it. */
export function bannerBox(designHeight: number) {
  const { windowWidth, windowHeight } = host.systemInfo();
  const long = Math.max(windowWidth, windowHeight);
  const height = (long * BANNER_HEIGHT) / DESIGN_HEIGHT;
  const lift = (long * (designHeight - BANNER_HEIGHT)) / DESIGN_HEIGHT;
  return { x: 0, y: long - height - lift, width: Math.min(windowWidth, windowHeight), height };
}
