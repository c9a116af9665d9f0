/** The default of every setting in `OnlineConfig`. */
import { levelCount } from './byOrder';
import { ProductConfig } from './productConfig';

/** A threshold that no level number and no count of losses reaches. */
const NEVER = Number.MAX_SAFE_INTEGER;

/** Whether a host is still reviewing the game or has released it. Many offers show only `OnMarket`. */
export const ReviewStatus = { InReview: 0, OnMarket: 1 } as const;

/** How a cash red packet is handed out. */
export const PresentMoneyGiveWay = { Receive: 0, AdVideo: 1, Share: 2 } as const;

/** The defaults of the two settings of which the operators' files change single entries. */
export const OnlineConfigDefaultValue = {
  /** The codes that can be exchanged for wives. */
  levelExchangeInStartSceneV2: () => ({ wifesPassword: ['271828', '314159', '161803'] }),
  /** The button of a level order on the start scene. */
  levelOrderActiveControl: (order: number) => ({
    /** 1 shows the button, 0 hides it. */
    activeState: order === 135 || order === 163 ? 0 : 1,
    /** 2 prefers a slot in the row of new orders, 1 a slot in the drawer of old ones, 0 takes any. */
    showOrderPriority: 0,
    /** Sorts the buttons of a row, lowest first. */
    sortSiblingIndex: 0,
    title: undefined as string | undefined,
    /** 1 hides the button until the player finds its gesture. */
    useEasterEggOperation: order >= 23 && order <= 28 ? 1 : 0,
  }),
};

/** The defaults of the settings that each level order has of its own. */
export function orderDefaults(order: number) {
  return {
    levelCount: levelCount(order),
    /** The levels that cost a video to enter while they are the highest open level. */
    unlockAgainLevels: [] as number[],
    /** First and last level that analytics counts. */
    analyticsLevels: [] as number[],
    /** Losses after which the strategy dialog opens. */
    levelStrategyShowAfterLose: NEVER,
    /** From which level, or after how many losses, the top bar shows its extra buttons. */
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
    /** Whether following the account on Douyin unlocks the order. */
    followDouyinToUnlockLevelOrder: false,
    levelOrderActiveControl: OnlineConfigDefaultValue.levelOrderActiveControl(order),
    /** Values from the operators' files that don't count yet: see `updateConfig` in `services/remote`. */
    _held: {} as Record<string, unknown>,
  };
}

/** The defaults of all settings, including those of the main level order. */
export function onlineDefaults() {
  return {
    ...orderDefaults(1),
    /** One of `ReviewStatus`. */
    status: ReviewStatus.InReview as number,
    /** If true, no level from `ProductConfig.LevelNoPassForReviewer` on can be won. */
    noPass: false,

    ...sharing(),
    ...hints(),
    ...result(),
    ...gifts(),
    ...startScene(),
    ...levelOrderEntrances(),
    ...unused(),

    /** Seconds until a return to the game counts as a new start for the splash ad. */
    openScreen: { switchTime: 0 },
    /** Seconds until the first interstitial that may come anywhere, and between two. */
    anyPlaceInterstitialAD: { delay: Number.MAX_VALUE, interval: Number.MAX_VALUE },
    /** 1 has the host check the names that players type. */
    detectContentSecurityStrict: 1,
  };
}

function sharing() {
  return {
    /** Shows the buttons that reward a share. */
    encourageShare: false,
    /**
     * The index of the alternative texts that the share buttons use. With 1 the share gifts promise cash and phone
     * credit, but hold only keys: whoever sets it must pay what they promise.
     */
    increase: 0,
    /** Below this level repeated losses point to the hints, from it on to the share button. */
    levelTellShareBubble: 2,
    /** The levels whose recording is published automatically. */
    autoShareVideoLevels: [] as number[],
  };
}

function hints() {
  return {
    /** Hints that a level offers, 1 or 2. */
    tipsNumber: 2,
    /** Keys for one video in the tip-card dialog. */
    addValue: 1,
    /** The levels of order 1 whose hint dialog offers a video for a key. */
    levelTipsUseAddTipsCardAD: [] as number[],
    /** The video badge shows after `loseFrequency` losses. */
    levelForceVideo: { loseFrequency: 200, moveInterval: 0 },
    /** Hides keys in the dialogs of order 2, from the levels in `easterEggStartLevel2` on. */
    useEasterEgg2: false,
    easterEggStartLevel2: { tipsCardsTitle: NEVER, tipsCardsInPlayerResult: NEVER, tipsCardsInTipsUseButton: NEVER },
  };
}

function result() {
  const card = ProductConfig.PropTipsCardName;
  return {
    /** The level from which the win dialog may offer more games. */
    levelWinShowMoreGame: 30,
    /** The levels of order 1 whose win dialog offers a video for a key. */
    levelWinUseAddTipsCardAD: [] as number[],
    /** Has no effect: in order 2 the win dialog offers no video for a key. */
    levelWinUseAddTipsCardAD2: [] as number[],
    /** With `show`, the win dialog's next button appears `showDelayed` seconds late. */
    levelWinNextButton: { show: false, showDelayed: 0 },
    /** Switches for the videos by place. Only `PlayedResultWin` is read. */
    levelVideoADStatus: { TopbarTips: true, TipsCards: true, Tips: true, PlayedResultWin: false },
    /** The next button that offers a video until it has counted down. */
    levelPlayedResultWinVideoAD: {
      adjustNextBtnState: {
        delayShowSmallLevel: 5,
        timeToDisplayedVideoBtn: 5,
        nextLevel: [3, 5, 7, 6],
        btnText: '视频领取',
        notPlayed: `观看完视频才能获取${card}哦`,
      },
    },
    /** Moves the banner in some win dialogs. Off while `status` is 0. */
    levelAdjustBannerAD: {
      nextSubject: {
        status: 0,
        delayShowSmallLevel: 8,
        timeIntervalToShowBanner: 0.8,
        timeToDisplayedBtn: 3,
        nextLevelRange: [2, 10],
      },
    },
    /** A win shows an interstitial with the chance `frequency`; 0.8 s late from level `levelStartDelayShow` on. */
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
      notPlayed: `观看完视频才能获得${card}哦!`,
      levelStartEasyClickAd: 0,
    },
    startGift8VideoAD: { levelsShow: [] as number[] },
    /**
     * The cash red packet, off while `status` is 0. The game pays nothing: whoever switches it on must pay the players
     * (see docs/operators.md). A "small level" is a level, a "big level" a level order. Each player keeps the values
     * that held when their record began.
     */
    presentMoney: {
      status: 0,
      initiateSmallLevel: 6,
      spaceNextSmallLevel: 30,
      /** The levels between one packet and the next, gap by gap; the last gap repeats. */
      spaceNextSmallLevel_1: [30],
      showInEachBigLevel: [1],
      /** The amount in each packet, in yuan. */
      quantity: [2, 2, 1, 1.5, 1, ...repeat(0.5, 4), ...repeat(0.3, 5), ...repeat(0.2, 11), ...repeat(0.1, 11)],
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
    /** Shows the banner on the pickers too. */
    peripheryShowBannerAD: true,
    peripheralShowMoreGame: false,
    /** Hides wives in the pickers and the grow system. */
    useEasterEgg: false,
    /** Whether each hidden wife costs a video. */
    easterEggWifeWiveByVideoAD: false,
    levelExchangeInStartSceneV2: OnlineConfigDefaultValue.levelExchangeInStartSceneV2(),
    /** Offers the compensation for lost storage on the start scene. */
    compensateStorageClearError: false,
    /**
     * `show` asks each player for consent before the first level. Check the panel's text first: it says that the game
     * reads the phone's IMEI, which it never does.
     */
    privacyAgreement: { show: false },
    /** `kefuIsOpen` 1 shows the feedback button; `qqCode` is the contact number. */
    feedback: { kefuIsOpen: 0, qqCode: '' },
  };
}

function levelOrderEntrances() {
  return {
    /** If true, level orders unlock only by videos, not by finishing the order before. */
    adVideoToUnlockLevelOrder: false,
    /** How many videos unlock a level order. */
    adVideoFrequencyLimitToUnlockLevelOrder: 1,
    /** The level of order 2 that opens the way to order 3. */
    nextLevelOrderEntrance2: { levelOpenLevelOrder3: 3 },
  };
}

/** Settings that the operators' files may hold, but that nothing reads. */
function unused() {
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

function repeat(amount: number, times: number): number[] {
  return Array<number>(times).fill(amount);
}
