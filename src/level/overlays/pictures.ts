/** The recipes of the pictures of the top bar and of the dialogs over a level. */
import {
  type Art,
  bubble,
  button,
  closeButton,
  dialog,
  draw,
  fill,
  group,
  icon,
  melt,
  panel,
  person,
  phone,
  poly,
  rect,
  ribbon,
  sparkles,
  stroke,
  word,
} from '#draw';
import { pictures as shell } from '../../shell/pictures';

const smallbg = shell.commentImage!.smallbg!;

/** Gives an icon of the top bar a box large enough for a finger. */
const fingerSized = (art: Art, height = 90): Art =>
  art.boxed({ left: -37.5, right: 37.5, bottom: -height / 2, top: height / 2 });

/** A brown icon with a pale outline, which shows only when a level goes dark. */
const quiet = (sign: Art): Art => sign.shape('#8C5F48').ink('paper').centre();

/** A brown icon of the top bar, with its caption below. */
const named = (sign: Art, caption: string): Art =>
  fingerSized(group(quiet(sign).at(0, 12), word(caption, 22, { colour: '#8C5F48' }).at(0, -20)));

/** A small button below the scene. */
const low = (sign: Art, caption: string, { width, fontSize } = { width: 94, fontSize: 19 }): Art =>
  group(button(width, 78, 'white'), sign.ink().centre().at(0, 16), word(caption, fontSize).at(0, -16));

/** An icon with a small badge that shows what the button costs or does. */
const marked = (sign: Art, mark: Art): Art => group(sign.ink().centre(), mark.ink().centre().at(13, -5));

/** The tail of the top bar's bubble. It points up, and its foot hides the bubble's outline. */
const tail = group(fill('M-9 1L0 -10L9 1V6H-9Z', 'lemon').plain(), stroke('M-9 1L0 -10L9 1', 3, 'ink').plain()).boxed({
  left: -12,
  right: 12,
  bottom: -13,
  top: 13,
});

/** A gift that comes by balloon. */
const flying = (colour: 'red' | 'green' | 'blue'): Art => {
  const balloon = draw('🎈', 70);
  return group((colour === 'red' ? balloon : balloon.tint(colour)).ink().at(0, 46), draw('🎁', 52).ink());
};

/** The paper of the help dialog, with a sign of its price in the lower corners. */
const helpSheet = (sign: Art): Art =>
  group(dialog(470, 370), ...[-160, 160].map((x) => sign.ink().centre().at(x, -96)));

/** The rays behind a reward. */
const light = poly(
  Array.from({ length: 24 }, (_, i) => {
    const [angle, far] = [(i * Math.PI) / 12, i % 2 ? 62 : 104];
    return [far * Math.cos(angle), far * Math.sin(angle)] as const;
  }),
  '#FFE08A',
  8,
).plain();

/** A phone that shows the game's account, with a heart for following it and a gift for those who do. */
const followed = group(
  phone(250, {
    content: group(rect(110, 190, 'skyLow'), person('boy', 190, { only: 'head', face: 'happy' }).centre()),
  }),
  draw('❤️', 92).at(76, 62),
  draw('🎁', 104).at(-84, -70),
  sparkles(70).at(-92, 66),
);

/** The recipes, by table and key. */
export const pictures: Record<string, Record<string, Art | readonly Art[]>> = {
  dialog: {
    close: closeButton(),
    help: ribbon('帮帮你', 'orange'),
    box: panel(44, 44, 'white', 10),
    tick: icon('tick', 44),
  },
  LevelTopBar: {
    back: named(stroke('M8 -12L-6 0L8 12', 8, 'white'), '返回'),
    replay: named(icon('replay', 32), '重玩'),
    skip: named(melt(fill('M-15 -11L4 0L-15 11Z', 'white', 7), stroke('M14 -11V11', 7, 'white')), '跳过'),
    rename: draw('✏️', 26),
    bulb: fingerSized(icon('hint', 84).ink().centre()),
    tips: low(marked(icon('hint', 30), draw('🎬', 18)), '提示'),
    badge: rect(50, 24, 'lemon', 12).ink('ink', 2.5),
    addKey: low(marked(icon('key', 28), draw('➕', 16).tint('green')), '加提示卡'),
    keys: fingerSized(rect(68, 36, 'white', 18).ink('sandDeep', 3).at(0, -21)),
    key: icon('key', 24),
    share: low(icon('share', 28), '群友助攻'),
    record: low(draw('🎥', 30), '录屏'),
    recording: low(draw('⏹️', 30), '停止'),
    bubble: rect(64, 40, 'lemon', 15).ink('ink', 3),
    tail,
    gift1: flying('red'),
    gift2: flying('green'),
    gift3: flying('blue'),
  },
  MoreGamesButton: { image: low(draw('🎮', 32), '更多游戏', { width: 76, fontSize: 17 }) },
  levelTopbarImage: {
    addTipsCardInGameArr: [draw('🎁', 30), icon('key', 30), icon('star', 30), icon('crown', 30)].map((sign) =>
      low(sign, '加提示卡'),
    ),
  },
  levelTipsImage: { bg: smallbg, title: ribbon('提示'), frame: panel(396, 176, 'white', 20) },
  LevelTips: { key: icon('key', 70) },
  levelTipsCardImage: { background: smallbg },
  LevelTipsCards: { title: ribbon('钥匙', 'blue'), key: icon('key', 120) },
  CustomTextLayer2: { title: ribbon('起名字', 'green'), nameBox: panel(200, 76, 'white', 18) },
  levelHelpImage: {
    useKeyBg: helpSheet(icon('key', 56)),
    closeKeyBtn: closeButton(),
    useShareBg: helpSheet(draw('💬', 56)),
    closeShareBtn: closeButton(),
  },
  levelHelpByShareImage: { background: smallbg, title: ribbon('找人帮忙', 'orange') },
  LevelAlbumShareImagePublisher: {
    open: group(button(96, 78, 'white'), draw('📸', 34).ink().at(0, 14)).pad(8),
    bubble: bubble(rect(380, 110, 'white'), 'middle'),
    figure: person('fox', 270, { pose: 'think', face: 'puzzled' }),
    code: group(panel(136, 136, 'white', 20), draw('❓', 84).ink()),
  },
  followRewardImage: { foreground: followed },
  FollowReward: { title: ribbon('关注官方号', 'red') },
  TipsCardsReceiver: { title: ribbon('恭喜', 'green'), key: icon('key', 110), light },
};
