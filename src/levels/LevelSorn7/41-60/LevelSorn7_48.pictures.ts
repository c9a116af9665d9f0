import {
  type Art,
  animal,
  box,
  bubble,
  type Face,
  fill,
  group,
  lantern,
  melt,
  person,
  placeCard,
  states,
  stroke,
} from '#draw';

/** The enormous veil as it hangs down, wide enough for two men behind it. */
const hanging = melt(
  fill(
    'M-228 196C-240 -110 -150 -206 0 -206C150 -206 240 -110 228 196Q190 214 152 196Q114 214 76 196Q38 214 0 196Q-38 214 -76 196Q-114 214 -152 196Q-190 214 -228 196Z',
    'snow',
  ),
  stroke(
    'M-150 170C-160 0 -110 -120 -60 -170M150 170C160 0 110 -120 60 -170M-196 180C-204 40 -180 -60 -150 -110M196 180C204 40 180 -60 150 -110',
    4,
    'lilac',
  ),
  stroke(
    'M-220 176Q-190 194 -152 178Q-114 194 -76 178Q-38 194 0 178Q38 194 76 178Q114 194 152 178Q190 194 220 176',
    5,
    'pink',
  ),
);
/** The veil once it falls towards the top edge of the picture. */
const fallen = melt(
  fill(
    'M-34 -120C-60 -230 -120 -300 -176 -392Q-140 -410 -106 -394Q-70 -412 -36 -394Q0 -412 36 -394Q70 -412 106 -394Q140 -410 176 -392C120 -300 60 -230 34 -120Z',
    'snow',
  ),
  stroke('M-20 -150C-40 -250 -70 -310 -100 -370M20 -150C40 -250 70 -310 100 -370M0 -150V-374', 4, 'lilac'),
);

const bride = (face: Face, veil: Art, lift = 0) =>
  group(
    veil.ink().at(0, lift),
    person('bride', 372, { face, pose: lift ? 'shrug' : 'carry', hold: '💐', without: ['backHair'] }).ink(),
  );

/** A figure's face alone, to lie on the same figure with its middle on the eyes. */
const faceOf = (figure: Art) => figure.crop(130, 110, ...figure.spot('eyes')).endsAt();

const groom = (face: Face, pose: 'coverMouth' | 'clasp') => person('groom', 310, { face, pose });
const guest = (face: Face) => person('uncle', 276, { face, pose: 'carry', hold: '🎂' });
/** The guest with an empty plate. */
const guestFull = person('uncle', 276, { face: 'chew', pose: 'carry', hold: '🍽️' });

export const pictures = {
  garden: placeCard('garden', { ground: 0.42 }),
  lantern: lantern(84),
  ...states({
    girl1: bride('puzzled', hanging),
    brideTugging: bride('strain', hanging, 16),
  }),
  girl2: bride('wow', fallen),
  brideHappy: faceOf(bride('love', fallen).ink()),
  ...states({ boy: groom('shock', 'coverMouth'), groomHappy: groom('happy', 'clasp') }),
  ...states({ wang: guest('shy'), guestFull }),
  ...states({
    present: box(110),
    presentEmpty: box(110, { open: true }),
    presentOpen: box(110, { open: true, content: animal('cat', 84, { pose: 'sit', face: 'sleep' }) }),
  }),
  /** It clings to the lantern's tassel with both paws. */
  cat: person('cat', 140, { face: 'shock', pose: 'hop', reach: { left: [-9, 78], right: [9, 78] } }),
  /** "Let go, and down it falls again!" */
  heavy: bubble('一松手又垂下来啦', 'middle'),
  /** "I got lost in the veil!" */
  gotLost: bubble('头纱里\n迷路了！', 'left'),
  /** "I ate the cake while I waited!" */
  tasted: bubble('等太久，\n吃完了！', 'right'),
  /** "I only bring the cake!" */
  notMe: bubble('我是来送\n蛋糕的！', 'right'),
};
