import {
  animal,
  bubble,
  coin,
  door,
  draw,
  fence,
  fill,
  frame,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  sign,
  states,
  tears,
  vase,
  withFace,
  word,
} from '#draw';

const princess = (options: PersonOptions) => person('princess', 370, options);
/** The money jar: its lid has only a slot. */
const jar = group(
  vase(240, { colour: 'tan' }).ink(),
  oval(118, 40, 'wood').ink().at(0, 112),
  rect(56, 9, 'ink', 4).plain().at(0, 114),
);
const savings = group(jar, rect(96, 62, 'red', 8).ink().at(0, -40), word('储蓄', 36, { colour: 'white' }).at(0, -40));
const shard = fill('M-44 18L-30 -26L10 -34L46 -4L20 24Z', 'tan', 5);

export const pictures = {
  park: placeCard('park', { ground: 0.42 }, fence(500, 130).at(0, -75)),
  door: group(door(170, 320, { colour: 'teal' }), sign('门票5元').ink().at(0, 90)),
  doorOpen: group(door(170, 320, { colour: 'teal', open: true }), sign('门票5元').ink().at(0, 130)),
  ...states({
    beier: princess({ face: 'sad' }),
    princessRobbed: princess({ face: 'shock', pose: 'cheeks', without: ['hat'] }),
    princessGlad: princess({ face: 'happy', pose: 'cheer', hold: coin(84, 5).flip() }).flip(),
  }),
  money: coin(84, 5),
  /** The mouse that lived in the jar holds up the other coin: "Five left: then I'll go in too!" */
  lodger: group(
    animal('mouse', 170, { face: 'happy' }).ink(),
    coin(84, 5).ink().at(-118, 10),
    bubble('还剩5元，\n我也进去玩！', 'right').at(-120, 130),
  ),
  tears1: frame(230, 130, tears(150)),
  tears2: frame(230, 130, tears(190).at(0, -14)),
  ...states({
    vase1: savings,
    jarUnhurt: withFace(savings, 'smug', { width: 84, at: [0, 36] }),
    vase2: group(
      shard.ink().at(-70, -85),
      shard.flip().ink().at(72, -88),
      shard.turn(160).scale(0.8).ink().at(-10, -98),
      shard.turn(80).scale(0.6).ink().at(-120, -100),
    ),
  }),
  ...states({
    /** The mouse from the jar, with its coin on a thread: "Hee hee, you took the bait!" */
    angler: group(
      animal('mouse', 118, { pose: 'sit', face: 'sly' }).ink(),
      coin(50, 5).ink().at(-62, -18),
      bubble('嘿嘿，上钩啦！', 'middle').at(-20, 112),
    ),
    /** The mouse with the princess's crown: "A king never lends money!" */
    king: group(
      animal('mouse', 118, { pose: 'sit', face: 'smug' }).ink(),
      draw('👑', 74).at(0, 70),
      bubble('本王的钱，\n不外借！', 'right').at(-85, 170),
    ),
  }),
  /** The door: "Pay with a crown? I can't change that!" */
  noChange: bubble('皇冠？我找不开！', 'middle'),
  /** The jar says: "I'm thick! A little knock won't do." */
  tooThick: bubble('我皮厚，轻轻碰可不碎！', 'middle'),
};
