import { byOrder, levelCount } from './byOrder';
import { pictureBase } from './pictureBase';

const CONTROL_HOST = 'https://control.quorvane.example/';
const CONTROL_FOLDER = `${CONTROL_HOST}releases/game_7/and-pxt-k4-27/control/`;

/** The product's settings. Nothing changes them while the game runs. */
export const ProductConfig = {
  GameName: 'Quorvane',
  Channel: 'qz-and-op-k4-27',
  WXReleaseVersion: '1.0.0',
  /** Opens every level order and level in the pickers, and fills the house with wives. */
  WXEnableDebug: false as boolean,

  ...byOrder((order) => ({ LevelCount: levelCount(order) })),
  LevelCount135: 0,
  LevelCount163: 0,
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
  WxAppSecret: null,
  /** The partner's module is no part of the game. */
  UseRididezoPartnerSdk: false as boolean,
  ThirdParty: { RididezoPartnerChannel: null },

  /** The operators' files. Nothing is asked for where there is no address: only the orders up to 5 have their own. */
  OnlineConfigKey: `${CONTROL_FOLDER}config.json`,
  OnlineConfig2Key: `${CONTROL_FOLDER}config_2.json`,
  OnlineConfig3Key: `${CONTROL_FOLDER}config_3.json`,
  OnlineConfig4Key: `${CONTROL_FOLDER}config_4.json`,
  OnlineConfig5Key: `${CONTROL_FOLDER}config_5.json`,
  OnlineConfigLevelOrderKey: `${CONTROL_FOLDER}level_order.json`,
  OnlineConfigLevelOrder2Key: `${CONTROL_FOLDER}level_order_2.json`,
  OnlineConfigLevelOrder3Key: `${CONTROL_FOLDER}level_order_3.json`,
  OnlineConfigLevelOrder4Key: `${CONTROL_FOLDER}level_order_4.json`,
  OnlineConfigLevelOrder5Key: `${CONTROL_FOLDER}level_order_5.json`,
  OnlineConfigLevelConfigKey: `${CONTROL_FOLDER}level_config.json`,
  OnlineConfigKeyForPlatform: `${CONTROL_HOST}control/config.json`,
  OnlineConfigFullScreenRecommendKey: 'Tesselbrock.FullScreenRecommend',
  OnlineConfigWXADKey: null,

  /** Pictures lie beside the page, wherever it is served. */
  ResDomainName: pictureBase,
  ServeDomainName: 'https://service.quorvane.example/',
  /** What the loading scene waits for. */
  SubPackage: ['levels_A', 'resources_growSystem'],
  Bundle_growSystem: 'resources_growSystem',
} as const;

export type VideoLocation = (typeof ProductConfig.WXVideoAdLocation)[number];
