import { levelCount } from './byOrder';
import { ProductConfig } from './productConfig';

/** As a threshold: no level and no count of losses gets there. */
const NEVER = Number.MAX_SAFE_INTEGER;

/** Offers that only players may see wait for `OnMarket`. */
export const ReviewStatus = { InReview: 0, OnMarket: 1 } as const;

/** How a cash red packet is handed out. */
export const PresentMoneyGiveWay = { Receive: 0, AdVideo: 1, Share: 2 } as const;

/** What each level order has of its own. */
export function orderDefaults(order: number) {
  return {
    levelCount: levelCount(order),
    /** Levels at the frontier that need a video before they open. */
    unlockAgainLevels: [] as number[],
    /** First and last level that analytics counts. */
    analyticsLevels: [] as number[],
    /** Losses after which the strategy dialog opens. */
    levelStrategyShowAfterLose: NEVER,
    leveltopbarButtonShow: {
      moreGameAfterLevel: 40,
      tipsAfterLose: 10,
      addTipsCardAfterLose: 15,
      /** Levels with a second button for keys. */
      addTipsCardInGame: [] as number[],
    },
    adOptimize: {
      tips: [] as number[],
      strategy: NEVER,
      gift: [] as number[],
      button: [] as number[],
      nextLevel: [] as number[],
    },
    /** Opens by following the account on Douyin. */
    followDouyinToUnlockLevelOrder: false,
    /** Its button on the start scene. */
    levelOrderActiveControl: {
      activeState: 1,
      /** 2 asks for one of the new places, 1 for one of the old. */
      showOrderPriority: 0,
      sortSiblingIndex: 0,
      title: undefined as string | undefined,
      /** It stays hidden until a gesture shows it. */
      useEasterEggOperation: order >= 23 && order <= 28 ? 1 : 0,
    },
  };
}

/** The values that the game's operators can tune, as the game ships. */
export function onlineDefaults() {
  return {
    ...orderDefaults(1),
    status: ReviewStatus.InReview as number,
    /** No level from `ProductConfig.LevelNoPassForReviewer` on can be won. */
    noPass: false,

    ...sharing(),
    ...hints(),
    ...result(),
    ...gifts(),
    ...startScene(),
    ...levelOrderEntrances(),
    ...unread(),

    /** Seconds until a return to the game counts as a new start for the splash ad. */
    openScreen: { switchTime: 0 },
    /** Seconds until the first interstitial that may come anywhere, and between two. */
    anyPlaceInterstitialAD: { delay: Number.MAX_VALUE, interval: Number.MAX_VALUE },
    /** Names typed by players are checked by the host. */
    detectContentSecurityStrict: 1,
  };
}

function sharing() {
  return {
    /** Buttons that reward a share. */
    encourageShare: false,
    /** Which row of texts these buttons take. */
    increase: 0,
    /** Below this level repeated losses point to the hints, from it on to the share button. */
    levelTellShareBubble: 2,
    /** Levels whose recording is published by itself. */
    autoShareVideoLevels: [] as number[],
  };
}

function hints() {
  return {
    /** Hints that a level offers, 1 or 2. */
    tipsNumber: 2,
    /** Keys for one video in the tip-card dialog. */
    addValue: 1,
    levelTipsUseAddTipsCardAD: [] as number[],
    levelForceVideo: { loseFrequency: 200, moveInterval: 0 },
    /** Keys hidden in the dialogs of order 2, each from its own level on. */
    useEasterEgg2: false,
    easterEggStartLevel2: { tipsCardsTitle: NEVER, tipsCardsInPlayerResult: NEVER, tipsCardsInTipsUseButton: NEVER },
  };
}

function result() {
  const card = ProductConfig.PropTipsCardName;
  return {
    levelWinShowMoreGame: 30,
    levelWinUseAddTipsCardAD: [] as number[],
    levelWinUseAddTipsCardAD2: [] as number[],
    levelWinNextButton: { show: false, showDelayed: 0 },
    levelVideoADStatus: { TopbarTips: true, TipsCards: true, Tips: true, PlayedResultWin: false },
    /** The next button that counts down to a video. */
    levelPlayedResultWinVideoAD: {
      adjustNextBtnState: {
        delayShowSmallLevel: 5,
        timeToDisplayedVideoBtn: 5,
        nextLevel: [3, 5, 7, 6],
        btnText: '视频领取',
        notPlayed: `观看完视频才能获取${card}哦`,
      },
    },
    levelAdjustBannerAD: {
      nextSubject: {
        status: 0,
        delayShowSmallLevel: 8,
        timeIntervalToShowBanner: 0.8,
        timeToDisplayedBtn: 3,
        nextLevelRange: [2, 10],
      },
    },
    levelPlayedResultWinInterstitialAD: { levelStartDelayShow: NEVER, frequency: 0.5 },
    /** The level whose win offers to follow the account. */
    followOfficialWhenWinLevel: 2,
  };
}

function gifts() {
  const card = ProductConfig.PropTipsCardName;
  return {
    startGift3VideoAD: {
      status: 0,
      rewardTipsCard: 1,
      levelsShow: [] as number[],
      notPlayed: `观看完视频才获得${card}哦!`,
      levelStartEasyClickAd: 0,
    },
    startGift8VideoAD: { levelsShow: [] as number[] },
    /** The cash red packet. The player keeps the values that held when the first one was due. */
    presentMoney: {
      status: 0,
      initiateSmallLevel: 6,
      spaceNextSmallLevel: 30,
      /** The gaps one by one; the last one repeats. */
      spaceNextSmallLevel_1: [30],
      showInEachBigLevel: [1],
      /** What each packet holds, in yuan. */
      quantity: [2, 2, 1, 1.5, 1, ...each(0.5, 4), ...each(0.3, 5), ...each(0.2, 11), ...each(0.1, 11)],
      giveWay: [] as number[],
      minWithGZHCash: 5,
      minWithdrawCash: 15,
      withdrawCashDurationLimit: 0,
      withdrawCashDurationShowSmallLevel: 200,
      withdrawCashToEnergyMultiple: 4,
      withdrawCashUrl: '',
      withFollowGZHUrl: '',
      achieveWay: '再答对%d题即可获得一个现金红包',
      withdrawCashNoAchieve: '暂未达到提现金额,请继续游戏',
      withFollowGZHNoAchieve: '余额未达到提现额度哦，继续加油答题',
    },
    presentMoneyVideoAD: { status: 0, toodayFrequencyLimit: 0 },
  };
}

function startScene() {
  return {
    peripheryShowBannerAD: true,
    peripheralShowMoreGame: false,
    /** Wives hidden in the pickers and the grow system, and whether each costs a video. */
    useEasterEgg: false,
    easterEggWifeWiveByVideoAD: false,
    levelExchangeInStartSceneV2: { wifesPassword: ['271828', '314159', '161803'] },
    compensateStorageClearError: false,
    privacyAgreement: { show: false },
    feedback: { kefuIsOpen: 0, qqCode: '' },
  };
}

function levelOrderEntrances() {
  return {
    adVideoToUnlockLevelOrder: false,
    adVideoFrequencyLimitToUnlockLevelOrder: 1,
    /** The level of order 2 that opens the way to order 3. */
    nextLevelOrderEntrance2: { levelOpenLevelOrder3: 3 },
  };
}

/** The operators' files name these too; no screen goes by them. */
function unread() {
  return {
    shareHoldDuration: 4,
    leveltopbarTipsVideoADUsePeriod: 60,
    leveltipscardsVideoADUsePeriod: 60,
    levelShowBannerAD: 0,
    bannerRefreshTime: 60,
    levelTipsCards: Number.MAX_VALUE,
    baseGift: {},
    levelConfig: undefined as unknown,
    exitShowFullscreen: { show: false },
    enterMoregame: 1,
    levelExchangeInStartScene: {
      levelStart: { levelOrder4: NEVER, levelOrder6: NEVER, levelOrder7: NEVER },
      wifePassword: '141421',
    },
    levelExchange2: { levelsShow: [] as number[], tipscardPassword: '173205', wifePassword: '223606' },
  };
}

function each(amount: number, times: number): number[] {
  return Array<number>(times).fill(amount);
}
