import { shippedCounts } from './byOrder';
import { pictureBase } from './pictureBase';

const CONTROL_HOST = 'https://control.quorvane.example/';
const CONTROL_FOLDER = `${CONTROL_HOST}releases/game_7/and-pxt-k4-27/control/`;

/** The product's settings. Nothing changes them while the game runs. */
export const ProductConfig = {
  GameName: 'Quorvane',
  Channel: 'qz-and-op-k4-27',
  /** The game's version, as the start scene shows it. */
  WXReleaseVersion: '1.0.0',
  /** The debug switch: opens every level order and level, shows the test buttons and fills the house with wives. */
  WXEnableDebug: false as boolean,

  ...shippedCounts(),
  LevelCount135: 0,
  LevelCount163: 0,
  /** The number of the last themed level order. The first is 2. */
  LevelOrderCount: 30,
  /** The level orders of the video ranking, in the order in which its picker shows them. */
  LevelOrderTypeForVideoTop50: [104, 100, 101, 102, 103] as readonly number[],
  /** The first level that cannot be won while the online setting `noPass` is on. */
  LevelNoPassForReviewer: Number.MAX_SAFE_INTEGER,

  /** The players' word for a tip card: a key. */
  PropTipsCardName: '钥匙',
  /** The measure word for tip cards, as in 一把钥匙. */
  PropTipsCardUnitName: '把',
  /** Switches on virtual keys, a second currency that pays for hints. */
  HasVirtualCoinkey: false as boolean,
  UseLevelHelp: false as boolean,

  /** Grants every rewarded video at once and shows none. */
  isTemporaryBlankPackage: true as boolean,
  /** Hides the "watch an ad" toggles in dialogs. */
  HideToggleAd: true as boolean,
  WXVideoAd: false as boolean,
  WXBannerAd: false as boolean,
  WXInterstitialAd: false as boolean,
  /** The places in the game that can show a rewarded video. */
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
  /** The places that can show an interstitial. */
  WXInterstitialAdLocation: ['Default', 'LevelPlayedResultWin', 'AnyPlace'],
  /** The places that can show a native ad. */
  WXNativeAdLocation: ['Default', 'LevelPlayedResultWin'],
  WXVideoAdUnitId: 'quorvane-video',
  WXBannerAdUnitId: 'quorvane-banner',
  WXInterstitialAdUnitId: 'quorvane-interstitial',
  WxAppId: 'quorvane',
  WxAppSecret: null,
  /** Always false: the partner's module is not part of the game. */
  UseRididezoPartnerSdk: false as boolean,
  ThirdParty: { RididezoPartnerChannel: null },

  /** The address of the operators' main file. Of the other level orders only 2 to 5 have files of their own. */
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

  /** The prefix of every picture address, relative to the page. */
  ResDomainName: pictureBase,
  ServeDomainName: 'https://service.quorvane.example/',
  /** The address of the moderation service that checks typed texts on `douyin` hosts. */
  TextCheckDomainName: 'https://text-check.quorvane.example/',
  /** The address of the host that serves the folder `game-static`, with a final slash. Default: beside the page. */
  StaticDomainName: '',
  /** The bundles that the loading scene waits for. */
  SubPackage: ['levels_A', 'resources_growSystem'],
  Bundle_growSystem: 'resources_growSystem',
} as const;

/** A place in the game that can show a rewarded video. */
export type VideoLocation = (typeof ProductConfig.WXVideoAdLocation)[number];
