/** `VITE_IMAGE_HOST=https://… npm run build` sets the image host of that build. */
const setting = (name: string, otherwise: string): string => import.meta.env[`VITE_${name}`] ?? otherwise;

/** What belongs to whoever publishes the game. Addresses end in a slash; at first all of them lie beside the page. */
export const settings = {
  configHost: setting('CONFIG_HOST', './'),
  imageHost: setting('IMAGE_HOST', './'),
  /** While developing there is one beside the page. Without any, nobody logs in, and the city stands in a file. */
  developerService: setting('DEVELOPER_SERVICE', import.meta.env.DEV ? './' : ''),

  bannerAdUnitId: setting('BANNER_AD_UNIT_ID', '7k2m9q4w1x8c5v3b6n'),
  videoAdUnitId: setting('VIDEO_AD_UNIT_ID', '3h8d5f2j7k1l9p4s6a'),
  interstitialAdUnitId: setting('INTERSTITIAL_AD_UNIT_ID', '9t4y1u7r3e8w5q2z6x'),
  videoCutTemplateId: setting('VIDEO_CUT_TEMPLATE_ID', '6800000000000000001'),

  /** What the exchange popup accepts for its three companions, in their order. */
  companionCodes: setting('COMPANION_CODES', '312931 204618 139042').split(' '),
  startCode: setting('START_CODE', '508274'),
  chapter2Codes: setting('CHAPTER_2_CODES', '760315 421987').split(' '),

  /** Opens every chapter and level, shows the tools for testing, and warns of itself. */
  debug: setting('DEBUG', '') !== '',
  /** Opens everything too, without the network's tuning and with more keys than anyone needs. */
  testBuild: setting('TEST_BUILD', '') !== '',
};
