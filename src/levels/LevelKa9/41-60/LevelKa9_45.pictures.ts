import {
  bigFace,
  bubble,
  draw,
  type Face,
  frame,
  groundShadow,
  group,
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
const monkeyTail = stroke('M40 140Q112 160 108 112Q104 88 88 102', 13, 'wood').ink();

export const pictures = {
  palace: placeCard('palace', { ground: 0.4 }),
  ...states({
    pig_1: group(pig('worry', { pose: 'back' }), draw('🍉', 64).at(-78, -105), sweat(34).at(-92, 85)),
    pigPinched: pig('cry', { pose: 'coverEars' }),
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
    monkeyPeeping: group(
      shadow,
      monkeyTail,
      person('monkey', HEIGHT, { ...robe, pose: 'back', face: 'shock', without: ['tail'] }).hovering(),
    ),
    monkeyExposed: group(
      shadow,
      monkeyTail,
      person('monkey', HEIGHT, { ...robe, pose: 'think', face: 'wink', without: ['tail'] }).hovering(),
    ),
  }),
  pig_2_2: person('pig', HEIGHT, { only: 'head', face: 'smile' }),
  myFace: bubble('别扯，是真脸！', 'middle'),
  brother: bubble('猴哥，又是你！', 'middle'),
  giggle: bubble('嘻嘻，痒！', 'middle'),
};
