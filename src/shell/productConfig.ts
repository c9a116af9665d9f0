/** How many levels each level order holds: 1 is the main one, 100 to 104 belong to the ranking, 13 is empty. */
const levelCounts = {
  1: 372,
  2: 55,
  3: 25,
  4: 24,
  5: 20,
  6: 18,
  7: 25,
  8: 15,
  9: 16,
  10: 18,
  11: 12,
  12: 23,
  13: 0,
  14: 15,
  15: 15,
  16: 25,
  17: 20,
  18: 18,
  19: 16,
  20: 25,
  21: 21,
  22: 16,
  23: 13,
  24: 16,
  25: 10,
  26: 10,
  27: 15,
  28: 10,
  29: 15,
  30: 10,
  100: 3,
  101: 3,
  102: 3,
  103: 3,
  104: 3,
} as const;

export type LevelOrderNumber = keyof typeof levelCounts;

/** What exists once for each level order bears its number, `LevelCount12`; that of order 1 bears none, `LevelCount`. */
export type ByOrder<Name extends string> = Name | `${Name}${Exclude<LevelOrderNumber, 1>}`;

export function byOrder<Name extends string>(name: Name, order: number): ByOrder<Name> {
  return order === 1 ? name : (`${name}${order}` as ByOrder<Name>);
}

/** All level orders with a count, the ranking's included. */
export const levelOrders = Object.keys(levelCounts).map(Number) as LevelOrderNumber[];

const counts = Object.fromEntries(
  levelOrders.map((order) => [byOrder('LevelCount', order), levelCounts[order]]),
) as Record<ByOrder<'LevelCount'>, number>;

/** The product's settings. Nothing changes them while the game runs. */
export const ProductConfig = {
  GameName: 'Quorvane',
  Channel: 'qz-and-op-k4-27',
  WXReleaseVersion: '1.0.0',
  /** Opens every level order and level in the pickers, and fills the house with wives. */
  WXEnableDebug: false as boolean,

  ...counts,
  /** The last of the themed orders, which begin with 2. */
  LevelOrderCount: 30,
  /** The ranking's orders, as its picker shows them. */
  LevelOrderTypeForVideoTop50: [104, 100, 101, 102, 103] as readonly number[],
  /** While no player may win any more, the first level where that holds. */
  LevelNoPassForReviewer: Number.MAX_SAFE_INTEGER,

  /** What players call a tip card, and its measure word: 一把钥匙. */
  PropTipsCardName: '钥匙',
  PropTipsCardUnitName: '把',
  HasVirtualCoinkey: false as boolean,
  UseLevelHelp: false as boolean,

  /** Grants every rewarded video at once and shows none. */
  isTemporaryBlankPackage: true as boolean,
  HideToggleAd: true as boolean,
  WXVideoAd: false as boolean,
  WXBannerAd: false as boolean,
  WXInterstitialAd: false as boolean,
  /** The places in the game where a rewarded video, an interstitial or a native ad can stand. */
  WXVideoAdLocation: [
    'Default',
    'LevelTopbarTips',
    'LevelTopbarSkip',
    'LevelTipscards',
    'LevelTips',
    'LevelForceVideo',
    'LevelPlayedResultLoseTip',
    'LevelPlayedResultWin',
    'PresentMoney',
    'StartGift3',
    'StartGift8',
    'OtherGift',
    'WivePrefab',
    'NewLevelOrderLocker',
  ],
  WXInterstitialAdLocation: ['Default', 'LevelPlayedResultWin', 'AnyPlace'],
  WXNativeAdLocation: ['Default', 'LevelPlayedResultWin'],
  WXVideoAdUnitId: 'quorvane-video',
  WXBannerAdUnitId: 'quorvane-banner',
  WXInterstitialAdUnitId: 'quorvane-interstitial',
  WxAppId: 'quorvane',

  /** Pictures lie beside the page, wherever it is served. */
  ResDomainName: 'res/',
  ServeDomainName: 'https://service.quorvane.example/',
  /** What the loading scene waits for. */
  SubPackage: ['levels_A', 'resources_growSystem'],
  Bundle_growSystem: 'resources_growSystem',
} as const;

export type VideoLocation = (typeof ProductConfig.WXVideoAdLocation)[number];
export type InterstitialLocation = (typeof ProductConfig.WXInterstitialAdLocation)[number];
export type NativeLocation = (typeof ProductConfig.WXNativeAdLocation)[number];
