/** The catalogue of the pictures of screens and dialogs. */
import { hashedArt, screenArt } from './paths';

const smallbg = screenArt('common/common_bg_small.png');
const startbg = screenArt('StartScene/background.jpg');
const fromScene = { bg: null, fg: null, title: null };

/** The paths of the screens' pictures, by table and key. Null means that the scene's own picture is used. */
export const screens = {
  commentImage: { mainbg: screenArt('common/common_bg_V2.png'), smallbg },
  startImage: {
    bt: null,
    fg: null,
    bg: startbg,
    title: screenArt('StartScene/title.png'),
    gift: {
      background: hashedArt('1808', 'startImage.gift.background'),
      congratulate: hashedArt('1808', 'startImage.gift.congratulate'),
      button: hashedArt('1808', 'startImage.gift.button'),
    },
    gift2: {
      background: hashedArt('1810', 'startImage.gift2.background'),
      button: hashedArt('1810', 'startImage.gift2.button'),
      close: hashedArt('1810', 'startImage.gift2.close'),
    },
    gift8: { background: smallbg, title: screenArt('StartScene/StartGift8/title.png') },
  },
  startSceneGrowSystem: {
    wifeLayerOther: {
      showBtn: screenArt('StartSceneGrowSystem/wifeLayerOther/showBtn.png'),
      hideBtn: screenArt('StartSceneGrowSystem/wifeLayerOther/hideBtn.png'),
      background: screenArt('StartSceneGrowSystem/wifeLayerOther/background.jpg'),
    },
  },
  startNoticeImage: { background: smallbg, title: screenArt('StartNotice/title.png') },
  levelImage: { bg: startbg, title: screenArt('LevelSelectScene/title_old.png'), comesoon: null },
  levelImageV2: {
    background: startbg,
    foreground: null,
    title: screenArt('LevelSelectScene/title.png'),
    rangeSelector: fromScene,
    particularSelector: fromScene,
  },
  levelOrderImageV2: {
    background: startbg,
    foreground: null,
    title: screenArt('LevelSelectScene/title_order.png'),
    levelOrderSelector: fromScene,
    levelSelector: fromScene,
  },
  findEasterEggImage: { background: smallbg, title: screenArt('FindEasterEgg/title.png') },
  followRewardImage: { foreground: screenArt('FollowReward/foreground.png') },
  levelTopbarImage: {
    addTipsCardInGameArr: [1, 2, 3, 4].map((n) => screenArt(`LevelTopBar/addTipsCard_${n}.png`)),
  },
  levelTipsImage: {
    frame: hashedArt('1809', 'levelTipsImage.frame'),
    bg: smallbg,
    closeBtn: null,
    title: screenArt('LevelTips/title.png'),
  },
  levelTipsCardImage: { background: smallbg, closeBtn: null },
  levelStrategyImage: {
    background: smallbg,
    title: screenArt('LevelStrategy/title.png'),
    envelop: screenArt('LevelStrategy/envelop.png'),
    btn: screenArt('LevelStrategy/btn.png'),
  },
  levelExchangeImage: { background: smallbg, title: screenArt('LevelExchange/title.png') },
  levelHelpImage: {
    useKeyBg: hashedArt('1805', 'levelHelpImage.useKeyBg'),
    closeKeyBtn: hashedArt('1805', 'levelHelpImage.closeKeyBtn'),
    useShareBg: hashedArt('1805', 'levelHelpImage.useShareBg'),
    closeShareBtn: hashedArt('1805', 'levelHelpImage.closeShareBtn'),
  },
  levelHelpByShareImage: {
    background: hashedArt('1808', 'levelHelpByShareImage.background'),
    title: hashedArt('1808', 'levelHelpByShareImage.title'),
  },
  shareImage: { card: ['card_1.jpg', 'card_2.png', 'card_3.png'].map((file) => screenArt(`Share/${file}`)) },
  levelLoseImage: { title: screenArt('LevelPlayedResult/lose_title.png'), replayBtn: null },
  /** A host reads this file by its path, inside the game's package. */
  MoreGamesButton: { image: 'tt/MoreGamesButton/image.png' },
  levelWinImage: { title: screenArt('LevelPlayedResult/win_title.png'), nextBtn: null },
};

/** The path of a screen's picture, if it has one. Dots in `key` lead into nested tables; `index` counts in a list. */
export function screenAddress(table: string, key: string, index?: number): string | undefined {
  const steps = [table, ...key.split('.'), ...(index === undefined ? [] : [index])];
  const found = steps.reduce<unknown>(
    (at, step) => (at && Object.hasOwn(at, step) ? at[step as keyof object] : undefined),
    screens,
  );
  return typeof found === 'string' ? found : undefined;
}
