import {
  bubble,
  bucket,
  campFire,
  draw,
  type Face,
  flame,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  smoke,
  spray,
  states,
  tears,
  withFace,
  zzz,
} from '#draw';

const baby = (face: Face, options: PersonOptions = {}) =>
  person('bear', 300, { pose: 'sit', face, clothes: 'dungarees', colour: 'sky', ...options });
const fire = (face: Face) => withFace(flame(190, { wild: true }), face, { width: 84, at: [0, -38] });

export const pictures = {
  camp: placeCard('forest', { colouring: 'evening', ground: 0.56 }, oval(250, 80, 'pink').at(105, -66).ink()),
  ...states({
    boy1: baby('sleep'),
    boy2: group(baby('cry'), tears(290).pin('eyes', baby('cry').spot('eyes'))),
    boyContent: baby('yum'),
    cubFireman: baby('smug', { hat: 'helmet' }),
  }),
  zzz: zzz(70),
  feed: draw('🍼', 110),
  ...states({
    bucket1: bucket(125, { colour: 'blue' }),
    bucket2: bucket(125, { colour: 'blue', level: 1 }),
  }),
  bucket3: group(bucket(125, { colour: 'blue' }).turn(-115), spray(70, 80).at(-62, -48)),
  ...states({ fire: fire('sly'), fireLaughing: fire('happy'), fireScared: fire('scared') }),
  wood: campFire(200, { on: false }),
  smoke: withFace(smoke(120), 'dizzy'),
  /** "Zzz… don't take my bottle…" and "Boo-hoo, it's too hot over there for me!" */
  myBottle: bubble('呼…别拿我奶瓶…', 'middle'),
  tooHot: bubble('呜哇！那边太烫，我不去！', 'middle'),
  /** "Where's the next fire?" */
  siren: bubble('下一个，谁着火了？', 'right'),
  /** "That's empty!" */
  empty: bubble('空桶也想浇我？', 'left'),
  /** "That drop of milk won't do." */
  tooLittle: bubble('这点奶可不够！', 'left'),
};
