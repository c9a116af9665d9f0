/** What the hero wears at each rank. He is one man: his face stays, and his beard grows with his rank. */
import {
  beadedCrown,
  type Carried,
  cloudCollar,
  crestedHat,
  dragonRobe,
  draw,
  fill,
  flameCrown,
  gauzeHat,
  generalsFlags,
  hairCrown,
  held,
  heldInBoth,
  longCape,
  melt,
  onBody,
  onHead,
  oval,
  type PersonOptions,
  plaqueBelt,
  rankBadge,
  rect,
  ribbedCrown,
  scaleArmour,
  scholarCap,
  silkFlower,
  stewardCap,
  stroke,
  type Worn,
  warHelmet,
} from '#draw';
import { goatee, lordlyBeard, moustache, whiteBeard } from './beards';
import * as things from './things';

/** What the hero wears at a rank, besides a robe. */
export interface Costume extends PersonOptions {
  /** What he wears on the head. */
  readonly head: readonly Worn[];
  /** What he wears on the body, and what he holds. */
  readonly body: readonly (Worn | Carried)[];
}

const patch = (size: number, colour: 'navy' | 'leaf') => {
  const [near, far] = [size / 2 - 2.5, size / 2 + 2];
  const stitch = stroke(`M-3 ${-far}V${-near}M3 ${-far}V${-near}`, 1.5, 'paper');
  return melt(rect(size, size, colour, 1), ...[0, 90, 180, 270].map((angle) => stitch.turn(angle)));
};
const hairTie = onHead(rect(18, 8, '#5E7FA8', 3).at(0, 38), fill('M6 -38L20 -45L18 -35Z', '#5E7FA8', 2));
const brushBehindEar = onHead(
  stroke('M-26 4L-50 -12', 4, 'tan'),
  fill('M-49 -15Q-60 -14 -62 -22Q-54 -24 -47 -9Z', 'ink', 2),
);
const jewel = onHead(oval(16, 17, 'gold').at(0, 29), oval(9, 10, 'green').at(0, 29));
const sash = onBody(fill('M-20 2L-11 -0.5L20 32L18 42Z', 'red', 1));
/** The middle of a belt, for a man with both hands on it. */
const buckle = onBody(rect(17, 12, 'gold', 3).at(0, -36), rect(9, 6, 'red', 2).at(0, -36));
const goldenHem = onBody(stroke('M-29 96Q0 103 29 96', 4, 'gold', { flat: true }));

/** The costumes by rank, from the first. */
export const costumes: readonly Costume[] = [
  // 书童: patches, and a pile of books that aren't his
  {
    colour: '#C4996B',
    second: 'bark',
    pose: 'carry',
    head: [moustache, hairTie],
    body: [
      heldInBoth(things.bookPile),
      onBody(patch(15, 'navy').turn(8).at(13, -68), patch(13, 'leaf').turn(-10).at(-15, -84)),
    ],
  },
  // 管家: a cap, and the keys to every door
  {
    colour: '#5E7FA8',
    second: '#2E3F5C',
    pose: 'give',
    head: [moustache, stewardCap('#3D5578')],
    body: [held(things.keyRing)],
  },
  // 学究: glasses, and a book to look into
  {
    colour: '#8C9A56',
    second: '#4E5A2C',
    extra: ['glasses'],
    pose: 'carry',
    head: [goatee, scholarCap('#4E5A2C')],
    body: [heldInBoth(draw('📖', 50).at(0, 8))],
  },
  // 秀才: a clean white robe and a fan
  {
    colour: '#E4F1F8',
    second: '#3E78B2',
    pose: 'give',
    head: [moustache, scholarCap('#3E78B2', { ribbons: true })],
    body: [held(draw('🪭', 46).at(0, 20))],
  },
  // 举人: a sash, and his certificate
  {
    colour: '#7A56B8',
    second: 'gold',
    pose: 'give',
    head: [moustache, scholarCap('plum', { trim: 'gold' })],
    body: [held(draw('📜', 46).at(0, 16)), sash],
  },
  // 探花, third in the palace examination: he is sent to pick the flowers
  {
    colour: 'pink',
    second: 'crimson',
    pose: 'give',
    head: [moustache, gauzeHat({ flower: draw('🌸', 27) })],
    body: [held(draw('💐', 52).at(0, 20))],
  },
  // 榜眼, second: he has found his name on the list
  {
    colour: 'green',
    second: 'yellow',
    pose: 'give',
    head: [moustache, gauzeHat({ wings: 'straight', trim: 'yellow', flower: draw('🌼', 25).tint('yellow') })],
    body: [held(things.list)],
  },
  // 状元, first: all in red
  {
    colour: 'red',
    second: 'gold',
    pose: 'wave',
    head: [
      moustache,
      gauzeHat({ wings: 'raised', colour: 'crimson', trim: 'gold', gem: 'cyan', flower: draw('🌺', 27) }),
    ],
    body: [silkFlower('pink')],
  },
  // 芝麻官: an official no bigger than a sesame seed
  {
    colour: '#2F9C8F',
    second: '#1B5C55',
    pose: 'give',
    head: [moustache, gauzeHat({ wings: 'coins' })],
    body: [held(things.sesameCake), rankBadge('teal', 'bird')],
  },
  // 八品主簿: the books, and a brush behind his ear
  {
    colour: '#A5CC4B',
    second: '#4F7A1F',
    pose: 'give',
    head: [moustache, gauzeHat({ wings: 'drooping' }), brushBehindEar],
    body: [held(things.ledger), rankBadge('leaf', 'bird')],
  },
  // 七品知县: he gives orders now
  {
    colour: 'blue',
    second: '#0B4A7A',
    pose: 'give',
    head: [goatee, gauzeHat({ gem: 'blue' })],
    body: [held(things.token), rankBadge('navy', 'duck'), plaqueBelt('navy', 'silver')],
  },
  // 六品通判: a judge
  {
    colour: '#3B4F9A',
    second: 'silver',
    pose: 'give',
    head: [goatee, gauzeHat({ wings: 'straight', trim: 'silver', gem: 'white' })],
    body: [held(draw('⚖️', 50).at(0, 16)), rankBadge('blue', 'duck'), plaqueBelt('night', 'silver')],
  },
  // 翰林学士: the finest hand in the academy
  {
    colour: '#C3AEF0',
    second: 'plum',
    pose: 'give',
    head: [goatee, scholarCap('plum', { ribbons: true, trim: 'gold' })],
    body: [held(draw('🖌️', 62).at(0, 16)), rankBadge('plum', 'goose'), plaqueBelt('plum')],
  },
  // 四品知府: a parasol from a grateful people
  {
    colour: 'orange',
    second: 'gold',
    pose: 'give',
    head: [goatee, gauzeHat({ trim: 'gold', gem: 'orange' })],
    body: [held(things.parasol), rankBadge('teal', 'goose'), plaqueBelt()],
  },
  // 吏部尚书: a tablet, for audiences with the emperor
  {
    colour: 'crimson',
    second: 'gold',
    pose: 'give',
    head: [goatee, gauzeHat({ wings: 'straight', trim: 'gold', gem: 'cyan' })],
    body: [held(things.tablet), rankBadge('navy', 'swan'), plaqueBelt('night', 'cyan'), goldenHem],
  },
  // 内务总管: a steward again, but the palace has a larger key
  {
    colour: '#C98A2E',
    second: '#6B2E1F',
    pose: 'give',
    head: [goatee, stewardCap('#8A3B26', '#6B2E1F', 'gold'), jewel],
    body: [held(draw('🔑', 60).at(0, 16)), rankBadge('bark', 'swan'), plaqueBelt('bark'), goldenHem],
  },
  // 一品太傅: the emperor's teacher
  {
    colour: '#0F7A62',
    second: 'gold',
    pose: 'give',
    head: [lordlyBeard, gauzeHat({ wings: 'raised', trim: 'gold', gem: 'green' })],
    body: [held(things.staff), rankBadge('red', 'flamingo'), plaqueBelt('night', 'lime'), goldenHem],
  },
  // 宰相: nobody's hat is wider
  {
    colour: '#6B3FA0',
    second: 'gold',
    pose: 'hips',
    head: [lordlyBeard, gauzeHat({ wings: 'long', trim: 'gold', gem: 'red' })],
    body: [rankBadge('red', 'flamingo'), buckle, goldenHem],
  },
  // 平西侯: a general with his banner
  {
    colour: '#4E6E8E',
    second: 'navy',
    pose: 'give',
    head: [lordlyBeard, warHelmet()],
    body: [held(things.banner), scaleArmour('silver')],
  },
  // 镇南王: golden armour, and flags on his back
  {
    colour: 'crimson',
    second: 'gold',
    pose: 'back',
    head: [lordlyBeard, flameCrown()],
    body: [generalsFlags('red'), longCape('red', { lining: 'crimson' }), scaleArmour('gold', 'red')],
  },
  // 摄政王: he signs the decrees
  {
    colour: '#3B3550',
    second: 'gold',
    pose: 'give',
    head: [lordlyBeard, crestedHat()],
    body: [held(things.decree), cloudCollar('#3B3550'), plaqueBelt('red'), dragonRobe()],
  },
  // 亲王: pearls and jade
  {
    colour: '#2A63D4',
    second: 'gold',
    pose: 'give',
    head: [lordlyBeard, ribbedCrown()],
    body: [
      held(things.sceptre),
      longCape('plum', { lining: 'purple' }),
      cloudCollar('#2A63D4'),
      plaqueBelt('red'),
      dragonRobe('crimson', 'plum'),
    ],
  },
  // 皇上
  {
    colour: 'yellow',
    second: 'red',
    pose: 'hips',
    head: [lordlyBeard, beadedCrown()],
    body: [longCape('red', { lining: 'crimson' }), cloudCollar('yellow', 'red'), buckle, dragonRobe('red')],
  },
  // 太上皇: retired, with a songbird
  {
    colour: 'amber',
    second: 'white',
    hairColour: 'white',
    face: 'happy',
    pose: 'give',
    head: [whiteBeard, hairCrown()],
    body: [held(things.birdcage), plaqueBelt('red'), dragonRobe('red', 'teal')],
  },
];
