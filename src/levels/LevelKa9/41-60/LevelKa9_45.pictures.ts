import {
  bigFace,
  bubble,
  draw,
  type Face,
  fill,
  frame,
  groundShadow,
  group,
  melt,
  type PersonOptions,
  person,
  placeCard,
  states,
  stroke,
  sweat,
} from '#draw';

const HEIGHT = 370;
const robe = { clothes: 'robe', colour: 'navy', second: 'yellow' } as const;
/** Their only shadow, as wide as any figure on it, so that both figures' pictures have the figure in their middle. */
const shadow = groundShadow(250, 40).at(0, -182);

const pig = (face: Face, options: PersonOptions = {}) =>
  group(shadow, person('pig', HEIGHT, { ...robe, face, without: ['tail'], ...options }).hovering());
const feasting = pig('yum', { hold: draw('🍉', 96) });
/** With a slice of the watermelon, and half its rind for a hat. */
const hatted = group(
  feasting,
  melt(
    fill('M-84 24Q-92 -66 0 -66Q92 -66 84 24Q0 40 -84 24Z', 'green'),
    ...[-52, 0, 52].map((x) => stroke(`M${x * 0.3} -62Q${x} -30 ${x} 26`, 9, 'teal')),
  )
    .ink()
    .at(...feasting.spot('top'))
    .at(0, -16),
);
const monkeyTail = stroke('M40 140Q112 160 108 112Q104 88 88 102', 13, 'wood').ink();
const monkey = (options: PersonOptions) =>
  group(shadow, monkeyTail, person('monkey', HEIGHT, { ...robe, without: ['tail'], ...options }).hovering());

const mask = person('pig', HEIGHT, { only: 'head', face: 'smile' });
const elastic = stroke('M-70 0C-180 -215 180 -215 70 0', 7, 'coal').at(...mask.spot('head'));
/** Two round holes, through which the carpet shows. */
const eyeHoles = stroke('M-33 -2h.1M33 -2h.1', 34, '#F2C6C1').at(...mask.spot('eyes'));

export const pictures = {
  palace: placeCard('palace', { ground: 0.4 }),
  ...states({
    /** He hides a slice behind his back. */
    pig_1: group(draw('🍉', 72).at(-84, -100), pig('worry', { pose: 'back' }), sweat(34).at(-92, 85)),
    pigPinched: pig('cry', { pose: 'coverEars' }),
    pigHatted: hatted,
    pigLaughing: pig('happy', { pose: 'hips' }),
  }),
  ...states({
    pig_2_1: frame(
      260,
      410,
      shadow,
      monkeyTail,
      person('monkey', HEIGHT, { ...robe, pose: 'back', without: ['tail'] }).crop(250, 190, 0, -100),
      // He ducks, so that his ears stay behind the mask.
      bigFace('monkey', 116, { face: 'shock' }).at(0, 52),
    ),
    monkeyPeeping: monkey({ pose: 'back', face: 'shock' }),
    monkeyFull: monkey({ pose: 'carry', hold: draw('🍉', 96), face: 'chew' }),
    monkeyExposed: monkey({ pose: 'think', face: 'wink' }),
  }),
  ...states({ pig_2_2: mask, maskOff: group(elastic.plain(), mask.ink(), eyeHoles.ink()) }),
  myFace: bubble('别扯，是真脸！', 'middle'),
  brother: bubble('猴哥，又是你！', 'middle'),
  /** "A melon-skin cap for you!", as round skullcaps are called. */
  rind: bubble('送你瓜皮帽！', 'right'),
  giggle: bubble('嘻嘻，痒！', 'middle'),
};
