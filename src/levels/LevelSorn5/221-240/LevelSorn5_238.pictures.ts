/*
 * Draws the pictures of the banana level and exports them by the keys that its scene passes to
 * `picture`. Small helpers fix each character's size and clothes and derive pose or tilt from the
 * face, so that the states of one character fit over each other when they are swapped.
 */
import {
  bubble,
  coin,
  draw,
  type Face,
  group,
  log,
  musicNotes,
  oval,
  person,
  placeCard,
  ring,
  sketch,
  states,
  stroke,
  zzz,
} from '#draw';

/**
 * Only 'scared' runs; other faces get the giving pose. The robbed and paying monkeys need a
 * different pose or a coin, so they are built directly, at the same 280.
 */
const monkey = (face: Face) => person('monkey', 280, { face, pose: face === 'scared' ? 'sideRun' : 'give' });
const whistle = group(ring(30, 30, 6, 'red').at(-46, 26), sketch('whistle', 84, 'amber'));
const hiker = (face: Face) =>
  person('heroine', 360, {
    face,
    pose: 'seated',
    hat: 'cap',
    clothes: 'jumper',
    colour: 'cyan',
    second: 'plum',
    tilt: face === 'sleep' ? 12 : 0,
    holdLeft: draw('🍌', 90),
  });
/**
 * Measured on the same 'strain' drawing that `girl2` uses, because the tilt depends on the face.
 * The whistle is placed from this spot inside the group, so the later shift by -10 moves both
 * together.
 */
const [blowX, blowY] = hiker('strain').spot('mouth');
const whiskers = group(
  stroke('M-30 -8L-78 -18M-30 4H-80M-30 16L-76 28M30 -8L78 -18M30 4H80M30 16L76 28', 6, 'coal'),
  oval(22, 16, 'coal'),
).plain();

/**
 * The whistle goes by the key `knife` and the backpack by `knifeLayer`; the scene looks them up by
 * these strings.
 */
export const pictures = {
  hills: placeCard('hills', { ground: 0.5, colouring: 'autumn' }),
  log: log(300),
  ...states({
    man: monkey('sly'),
    manCheeky: monkey('yum'),
    manFrightened: monkey('scared'),
    manRobbed: person('monkey', 280, { face: 'shock', pose: 'shrug' }),
    manPaying: person('monkey', 280, { face: 'shy', pose: 'give', hold: coin(56) }),
  }),
  ...states({
    girl1: hiker('sleep'),
    hikerSelling: hiker('smug').at(-10, 0),
    girl2: group(hiker('strain').ink(), whistle.scale(0.7).at(blowX + 26, blowY - 6), musicNotes(90).at(110, 130)).at(
      -10,
      0,
    ),
  }),
  /** Whiskers of soot. */
  ...states({ face1: whiskers, face2: whiskers }),
  /** "Not even thunder wakes me." */
  soundAsleep: bubble('打雷也吵不醒我…', 'middle'),
  /** "I'm stuck! Faster, and a few pats more!", "I'm out, stop patting!" and "Somebody has to blow me!" */
  ...states({
    stuck: bubble('卡住了！再快点，\n多拍几下！', 'right'),
    comeOut: bubble('我都出来了，\n别拍啦！', 'right'),
    blowMe: bubble('得有人来吹我呀！', 'right'),
  }),
  /** "Ha, I'm back again!" and "Excuse me… is it for sale?" */
  ...states({
    backAgain: bubble('嘿，我又回来啦！', 'left'),
    forSale: bubble('请问…香蕉卖吗？', 'left'),
    robbery: bubble('你这是抢猴！', 'left'),
  }),
  /** "A hundred each!" */
  price: bubble('一百一根！', 'middle'),
  snores: zzz(90),
  knife: whistle.turn(10).pad(8, 14),
  knifeLayer: draw('🎒', 170),
  glove: draw('🧤', 110),
};
