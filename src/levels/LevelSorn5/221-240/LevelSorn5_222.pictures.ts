import { bubble, draw, type Face, group, hearts, person, picnicCloth, placeCard, row, states, stroke } from '#draw';

const girl = (face: Face) => person('lady', 400, { pose: 'desk', face, look: 'right' });
const man = (face: Face) => person('man', 400, { pose: 'desk', face, look: 'left' });

export const pictures = {
  customIcon: row([person('lady', 300), person('man', 300)], 60),
  restaurant: placeCard('restaurant', { colouring: 'mint' }),
  ...states({
    girl1: girl('smile'),
    girlShy: girl('shy'),
    girlShocked: girl('shock'),
    girl2: girl('love'),
    girlSucking: girl('whistle'),
  }),
  ...states({
    man1: man('smile'),
    manShy: man('shy'),
    manShocked: man('shock'),
    man2: man('love'),
    manSucking: man('whistle'),
  }),
  noodle: stroke('M-98 -16Q0 52 98 -16', 11, 'yellow').ink(),
  table: group(
    picnicCloth(470, 250, { slant: 0, colour: 'rose' }).ink(),
    draw('🍝', 90).at(-95, 135),
    draw('🍰', 80).at(95, 135),
  ),
  rose: draw('🌹', 90).ink(),
  hearts: hearts(110),
  /** "You come first, do!" and "Y-you first!" */
  girlWaits: bubble('你先过来嘛', 'middle'),
  manWaits: bubble('你、你先来', 'middle'),
  /** "The rose… belongs to the restaurant." */
  notMyRose: bubble('花……是饭店的', 'middle'),
  /** "Leave the table alone, the noodles are sliding!" */
  notTheTable: bubble('别拽桌子，面要飞啦！', 'middle'),
};
