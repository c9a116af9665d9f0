import { byOrder, levelCount } from './byOrder';

/** The product's settings. Nothing changes them while the game runs. */
export const ProductConfig = {
  GameName: 'Quorvane',
  Channel: 'qz-and-op-k4-27',
  WXReleaseVersion: '1.0.0',
  /** Opens every level order and level in the pickers, and fills the house with wives. */
  WXEnableDebug: false as boolean,

  ...byOrder((order) => ({ LevelCount: levelCount(order) })),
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
