import { type Art, closeButton, draw, group, icon, melt, panel, poly, rect, ribbon, sketch, word } from '#draw';
import { pictures as shell } from '../../shell/pictures';

const smallbg = shell.commentImage!.smallbg!;

/** The room that a finger needs in the top bar. */
const spot = (art: Art): Art => art.boxed({ left: -37.5, right: 37.5, bottom: -45, top: 45 });

/** A small sign with its caption. */
const control = (sign: Art, caption: string): Art =>
  spot(group(sign.ink().centre().at(0, 9), word(caption, 17).at(0, -28)));

/** With what it costs, or what it does. */
const marked = (sign: Art, mark: Art): Art => group(sign.ink().centre(), mark.ink().centre().at(15, -12));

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
    back: control(sketch('plain-arrow', 38, 'white').turn(90), '返回'),
    replay: control(icon('replay', 40), '重玩'),
    skip: control(sketch('next-button', 40, 'white'), '跳过'),
    rename: draw('✏️', 26),
    bulb: spot(icon('hint', 76).ink().centre()),
    tips: control(marked(icon('hint', 42), draw('🎬', 22)), '提示'),
    addKey: control(marked(icon('key', 40), draw('➕', 22).tint('green')), '加提示卡'),
    keys: spot(rect(68, 34, 'white', 17).ink().at(0, -20)),
    key: icon('key', 23),
    share: control(icon('share', 38), '群友助攻'),
    record: control(draw('🎥', 40), '录屏'),
    recording: control(draw('⏹️', 40), '录屏'),
    bubble: bubble(140, 90),
    gift1: flying('red'),
    gift2: flying('green'),
    gift3: flying('blue'),
  },
  levelTopbarImage: {
    addTipsCardInGameArr: [draw('🎁', 40), icon('key', 40), icon('star', 40), icon('crown', 40)].map((sign) =>
      control(sign, '领钥匙'),
    ),
  },
  levelTipsImage: { bg: smallbg, title: ribbon('提示'), frame: panel(396, 176, 'white', 20) },
  LevelTips: { key: icon('key', 70) },
  levelTipsCardImage: { background: smallbg },
  LevelTipsCards: { title: ribbon('钥匙', 'blue'), key: icon('key', 120) },
  CustomTextLayer: { title: ribbon('起名字', 'green'), nameBox: panel(200, 76, 'white', 18) },
  levelHelpByShareImage: { background: smallbg, title: ribbon('找人帮忙', 'orange') },
  TipsCardsReceiver: { title: ribbon('恭喜', 'green'), key: icon('key', 110), light },
};
