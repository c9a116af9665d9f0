import {
  bubble,
  closeButton,
  draw,
  group,
  oval,
  panel,
  person,
  placeCard,
  poly,
  rect,
  states,
  stroke,
  word,
} from '#draw';

const key = draw('🔑', 84);
/** The keys from the desk, handed over to him. */
const twoKeys = { hold: key, holdLeft: key };
const gift = draw('🎁', 130);
const openGift = group(
  rect(116, 96, 'yellow', 8).at(0, -14),
  rect(20, 96, 'crimson').at(0, -14),
  rect(134, 20, 'amber', 6).at(0, 34),
).ink();
/** A desk with two drawers. They are empty when they are open. */
const desk = (open: boolean) =>
  group(
    rect(400, 130, 'wood', 12).at(0, -105),
    ...[-110, 110].map((x) =>
      group(
        ...(open ? [rect(122, 50, 'bark', 8)] : []),
        group(rect(130, 60, 'tan', 10), oval(18, 18, 'gold')).at(0, open ? -24 : 0),
      ).at(x, -95),
    ),
    poly(
      [
        [-200, 60],
        [200, 60],
        [244, -50],
        [-244, -50],
      ],
      'tan',
      8,
    ),
  ).ink();

export const pictures = {
  library: placeCard('library'),
  ...states({
    sage: person('grandpa', 320, { pose: 'hips', face: 'smile' }),
    sageCross: person('grandpa', 320, { pose: 'hips', face: 'angry' }),
    sageReady: person('grandpa', 320, { pose: 'shrug', face: 'happy', hat: 'helmet', ...twoKeys }),
    sageAtALoss: person('grandpa', 320, { pose: 'shrug', face: 'shock', look: 'up', ...twoKeys }),
  }),
  /** The task panel. The keys that have been found light up in its three places. */
  box: group(
    panel(440, 176, 'paper').ink(),
    word('任务：三把钥匙', 34).at(0, 52),
    ...[-110, 0, 110].map((x) =>
      group(oval(92, 92, 'smoke'), key.shape('lilac').scale(0.8))
        .plain()
        .at(x, -26),
    ),
  ),
  close: closeButton().fit({ width: 76 }),
  ...states({ desk: desk(false), deskOpen: desk(true) }),
  key: key.pad(8),
  /** The third key, on a ribbon that hangs from a nail. */
  lastKey: group(
    stroke('M-3 -50L-12 0M3 -50L12 0', 7, 'red').at(0, 24),
    oval(18, 18, 'grey').ink().at(0, 76),
    draw('🔑', 94).turn(-45).ink().at(0, -20),
  ),
  ...states({
    gift1: gift,
    gift2: group(draw('🧦', 80).ink().at(0, 78), openGift),
    /** The helmet was in it. */
    giftEmptied: openGift,
  }),
  /** "The drawers are empty, leave them alone!" */
  emptyDrawers: bubble('抽屉是空的，别翻！', 'left'),
  /** "Gently, don't tug!" The words for "gently" also mean a light tap. */
  gently: bubble('轻点儿，别拽！', 'left'),
  /** "That one is yours, keep it!" */
  yours: bubble('那把是你的，\n自己留着！', 'left'),
  /** "First those on the desk!" */
  deskFirst: bubble('先收桌上那两把！', 'left'),
  /** "A word opens no door!" */
  onlyAWord: bubble('字可开不了门！', 'left'),
  /** "I came prepared!" */
  foresight: bubble('早有准备！', 'left'),
  /** "Oh, there's my third key!" */
  wonder: bubble('咦，原来在这后头！', 'left'),
};
