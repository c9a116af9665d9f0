import { type Art, closeButton, draw, fill, group, icon, melt, panel, poly, rect, ribbon, stroke, word } from '#draw';
import { pictures as shell } from '../../shell/pictures';

const smallbg = shell.commentImage!.smallbg!;

/** The room that a finger needs in the top bar. */
const spot = (art: Art, height = 90): Art =>
  art.boxed({ left: -37.5, right: 37.5, bottom: -height / 2, top: height / 2 });

/** A quiet sign, without the dark line of things. Its pale one shows only when a level grows dark. */
const quiet = (sign: Art): Art => sign.shape('#8C5F48').ink('paper').centre();

/** A small thing, below the level's number. */
const low = (sign: Art): Art => spot(sign.ink().centre().at(0, -21));

/** With what it costs, or what it does. */
const marked = (sign: Art, mark: Art): Art => group(sign.ink().centre(), mark.ink().centre().at(14, -9));

/** A bubble in the top bar; it points to the right. */
const bubble = (width: number, height: number): Art => {
  const side = width / 2;
  const tail = poly(
    [
      [side - 6, 12],
      [side + 18, 0],
      [side - 6, -12],
    ],
    'white',
    4,
  );
  return melt(rect(width, height, 'white', 24), tail);
};

/** A gift that comes by balloon. */
const flying = (colour: 'red' | 'green' | 'blue'): Art => {
  const balloon = draw('🎈', 70);
  return group((colour === 'red' ? balloon : balloon.tint(colour)).ink().at(0, 46), draw('🎁', 52).ink());
};

/** Rays behind a find. */
const light = poly(
  Array.from({ length: 24 }, (_, i) => {
    const [angle, far] = [(i * Math.PI) / 12, i % 2 ? 62 : 104];
    return [far * Math.cos(angle), far * Math.sin(angle)] as const;
  }),
  '#FFE08A',
  8,
).plain();

export const pictures: Record<string, Record<string, Art | readonly Art[]>> = {
  dialog: { close: closeButton(), help: ribbon('帮帮你', 'orange') },
  LevelTopBar: {
    back: spot(quiet(stroke('M14 -20L-8 0L14 20', 11, 'white'))),
    replay: spot(quiet(icon('replay', 44))),
    skip: spot(
      group(
        quiet(melt(fill('M-15 -11L4 0L-15 11Z', 'white', 7), stroke('M14 -11V11', 7, 'white'))).at(0, 9),
        word('跳过', 22, { colour: '#8C5F48' }).at(0, -20),
      ),
    ),
    rename: draw('✏️', 26),
    bulb: spot(icon('hint', 84).ink().centre()),
    tips: low(marked(icon('hint', 40), draw('🎬', 22))),
    addKey: low(marked(icon('key', 36), draw('➕', 20).tint('green'))),
    keys: spot(rect(74, 36, 'white', 18).ink('sandDeep', 3).at(0, -21)),
    key: icon('key', 24),
    share: low(icon('share', 36)),
    record: low(draw('🎥', 38)),
    recording: low(draw('⏹️', 38)),
    bubble: bubble(140, 90),
    gift1: flying('red'),
    gift2: flying('green'),
    gift3: flying('blue'),
  },
  levelTopbarImage: {
    addTipsCardInGameArr: [draw('🎁', 38), icon('key', 38), icon('star', 38), icon('crown', 38)].map(low),
  },
  levelTipsImage: { bg: smallbg, title: ribbon('提示'), frame: panel(396, 176, 'white', 20) },
  LevelTips: { key: icon('key', 70) },
  levelTipsCardImage: { background: smallbg },
  LevelTipsCards: { title: ribbon('钥匙', 'blue'), key: icon('key', 120) },
  CustomTextLayer: { title: ribbon('起名字', 'green'), nameBox: panel(200, 76, 'white', 18) },
  levelHelpByShareImage: { background: smallbg, title: ribbon('找人帮忙', 'orange') },
  TipsCardsReceiver: { title: ribbon('恭喜', 'green'), key: icon('key', 110), light },
};
