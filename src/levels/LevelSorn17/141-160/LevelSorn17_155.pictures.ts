import {
  bubble,
  bust,
  curtain,
  draw,
  type Face,
  group,
  hearts,
  melt,
  openHand,
  person,
  placeCard,
  rect,
  states,
  table,
  window,
} from '#draw';

const SKIN = '#E0A878';

/** The man in close-up, with the middle of his head in the middle of the picture. */
const man = (face: Face) => bust('neighbour', 200, { face, skin: SKIN }).ink().crop(330, 480);
/** His right hand, on a forearm that comes up from below the picture. */
const hand = melt(rect(66, 240, 'yellow', 8).at(0, -214), openHand(230, { sleeve: 'yellow', skin: SKIN }))
  .flip()
  .turn(16)
  .at(-66, -34)
  .ink();
const woman = (face: Face, pose: 'carry' | 'hips') => person('lady', 340, { face, pose });

export const pictures = {
  room: placeCard('room', { colouring: 'mint', ground: 0.5 }),
  window: window(180, 190),
  rod: rect(220, 12, 'wood', 6),
  curtain: curtain(140, 250, 'pink').fade(0.6),
  ...states({
    girl: woman('shock', 'carry'),
    girlCross: woman('angry', 'hips'),
    girlWrapping: woman('whistle', 'carry'),
    girlDone: person('lady', 324, { face: 'happy', pose: 'wide', look: 'right' }).at(10, 0),
  }),
  table: table(170, 110),
  toy: draw('🧸', 90),
  present: draw('🎁', 130),
  man: man('shock'),
  manCovering: group(man('shy'), hand, hand.flip()).crop(330, 458).endsAt('bottom'),
  /** One hand has slipped. */
  manPeeping: group(man('sly'), hand.at(-24, -120), hand.flip()).crop(330, 458).endsAt('bottom'),
  hearts: hearts(80),
  /** "I'm not done! Keep them covered!" */
  notYet: bubble('没包完呢，多捂一会儿！', 'left'),
  /** "You can see through that!" */
  sheer: bubble('纱帘是透明的呀！', 'left'),
  /** "On your birthday!" */
  onBirthday: bubble('等你生日那天！', 'left'),
  /** "Don't look!" */
  dontLook: bubble('哎呀，不许看！', 'left'),
  /** "May I look now?" */
  mayLook: bubble('能睁眼了吗？', 'right'),
};
