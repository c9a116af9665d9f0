/** The recipes of the wives' figures: a head that can sway, and a body with everything that hangs behind it. */
import {
  type Art,
  anchored,
  anglersHat,
  animal,
  bambooHat,
  bambooScroll,
  basket,
  behind,
  boomBox,
  browBand,
  bucket,
  cloudHair,
  cloudUnderfoot,
  coralHorns,
  danglingPin,
  dragonTail,
  draw,
  driftingHem,
  equipped,
  floatingSash,
  flowerHoe,
  flowerPot,
  flyingTail,
  furHood,
  generalsCrown,
  generalsFlags,
  ghost,
  ghostLantern,
  goldenCrest,
  goldenLock,
  group,
  hairLoops,
  hairTower,
  hangingLoops,
  headAndBody,
  held,
  heldInBoth,
  horsetailWhisk,
  hugeBouquet,
  ingotCoil,
  inHair,
  jadeHoop,
  leatherJacket,
  longCape,
  lychees,
  moon,
  nest,
  type PersonOptions,
  pearl,
  peony,
  person,
  petalRing,
  pipa,
  roundFan,
  rubberBoots,
  scaleArmour,
  slantedCoil,
  snailShell,
  soupLadle,
  starDots,
  stroke,
  swallow,
  swallowHair,
  tasselledSword,
  train,
  umbrella,
  type Who,
  warBow,
  wateringCan,
  waterRibbons,
  waveCrests,
  wearing,
  wetSilk,
} from '#draw';
import { detailOf, Wife, wifeData } from './wifeData';

/** A wife with a head: a member of the cast, how she differs, and what is laid over her head or body. */
export interface Costume extends PersonOptions {
  /**
   * The one field that a costume must have, as `plain` shows by giving nothing else. `figure`
   * takes it out together with `onHead` and `onBody`, and hands the remaining fields to
   * `headAndBody` as options.
   */
  readonly who: Who;
  /** Adds to the drawn head. It has the spots of a figure, such as `top` and `eyes`, to place things by. */
  readonly onHead?: (head: Art) => Art;
  /** Adds to the drawn body. It has the spots of a figure, such as `neck`, `chest` and `leftHand`. */
  readonly onBody?: (body: Art) => Art;
}

/** The space for the outline below the soles. */
const FLOOR = 3.5;

/** The two pictures of a wife, cut to fit the layout of her figure. */
function figure(id: number, { who, onHead = (head) => head, onBody = (body) => body, ...options }: Costume) {
  // Ids count from 1 and the table from 0. The first two entries of a layout are the anchor of the
  // head's picture and the joint where the head meets the body. An id outside the table gives an
  // empty list here, so that it reaches the error below, which names the wife.
  const [anchor, joint] = wifeData.WifeDataArr[id - 1] ?? [];
  // Both values are needed to fit the drawing to the layout. `pictures` calls this while the
  // module loads, so a single wife up to id 51 without a head in her layout stops the whole module
  // from loading, not just her own figure.
  if (!anchor || !joint) throw new Error(`The layout of wife ${id} has no head`);
  // The joint is in the units of the layout, and `detailOf` scales it to those of the pictures.
  // `wholeWife` multiplies in the same way, so the two have to change together or the head leaves
  // the neck.
  const x = joint.x * detailOf(id);
  // The height of the neck above the soles. The body is raised by `FLOOR` further down, so that
  // much is taken off here to bring the neck out exactly at the joint.
  const neck = joint.y * detailOf(id) - FLOOR;
  // A trial drawing, 1000 high, measures what share of the figure's height lies below the neck.
  // Spots count from the middle of the figure, so half is added to count from the soles: a neck at
  // 250 gives 0.25 + 0.5 = 0.75. The trial takes the same `who` and options as the real drawing,
  // since the share holds only for the same proportions.
  const neckShare = headAndBody(who, 1000, options).body.spot('neck')[1] / 1000 + 0.5;
  // The full height that puts the neck where the layout wants it. With a scaled joint at 153.5 the
  // neck is 150 above the soles, and a share of 0.75 gives a height of 200.
  const height = neck / neckShare;
  // The real drawing, now at the right height. What `onHead` and `onBody` lay over it comes
  // afterwards and was not in the trial either, so a tall hat or a pair of boots doesn't change
  // the size of the wife herself.
  const { head, body } = headAndBody(who, height, options);
  // The head is pinned by its neck, so placing it at the joint joins it to the body. The body is
  // moved up from its middle by half its height plus `FLOOR`, and anchored at the middle of its
  // lower edge. In the example above the neck is 50 above the middle, and 50 + 100 + 3.5 = 153.5
  // is the joint again. The additions are made before the pinning and the moving, so they travel
  // with the part that they belong to.
  return {
    [`wife_${id}_1`]: anchored(onHead(head).pin('neck'), anchor),
    [`wife_${id}_2`]: anchored(onBody(body).at(x, height / 2 + FLOOR), { x: 0.5, y: 0 }),
  };
}

/**
 * The key is the wife's id. A wife up to id 51 who is missing here gets `plain`, which goes by odd
 * and even: 28 is a 'lady' and 29 a 'woman'. An entry for an id above 51 would have no effect,
 * because those wives are drawn without a costume. An entry may leave out `onHead` or `onBody`,
 * and that part then stays as drawn. Size and position don't belong here, since `figure` takes
 * them from the layout.
 */
const costumes: Readonly<Record<number, Costume>> = {
  // Jolly women whose beauty stuns fish, geese, the moon and flowers
  1: {
    who: 'lady',
    clothes: 'dungarees',
    colour: 'cyan',
    second: 'leaf',
    pose: 'hips',
    face: 'happy',
    onHead: wearing(anglersHat()),
    onBody: equipped(
      rubberBoots(),
      held(
        bucket(46, { content: animal('fish', 30, { colour: 'cyan', face: 'love' }).turn(48) }).at(-20, -12),
        'leftHand',
      ),
    ),
  },
  2: {
    who: 'singer',
    clothes: 'gown',
    colour: 'orange',
    extra: ['apron'],
    pose: 'shrug',
    face: 'wow',
    onHead: equipped({
      thing: nest(62, 22, { content: animal('duck', 52, { colour: 'white', pose: 'sit', face: 'love' }) }).at(0, 8),
      at: ['top'],
    }),
  },
  3: {
    who: 'woman',
    clothes: 'pyjamas',
    colour: 'navy',
    second: 'navy',
    pose: 'give',
    face: 'smug',
    onBody: equipped(
      starDots('lemon'),
      behind('rightHand', moon(48, 'shy').at(-100, 132)),
      behind('rightHand', umbrella(130, 165, { colour: 'rose' }).turn(-20).pin('grip')),
    ),
  },
  4: {
    who: 'mum',
    clothes: 'gown',
    colour: 'pink',
    pose: 'carry',
    face: 'shy',
    onHead: wearing(inHair([peony(11, 'rose'), 28, -24])),
    onBody: equipped(held(hugeBouquet('shy'))),
  },
  5: {
    who: 'lady',
    hair: 'curly',
    hairColour: 'bark',
    clothes: 'jumper',
    colour: 'lime',
    second: 'leaf',
    pose: 'give',
    face: 'happy',
    onHead: wearing(petalRing()),
    onBody: equipped(flowerPot(), held(wateringCan(50, 'cyan').at(19, 0))),
  },
  6: {
    who: 'clerk',
    hair: 'bun',
    clothes: 'gown',
    colour: 'paper',
    pose: 'lift',
    face: 'happy',
    onHead: wearing(danglingPin('green')),
    onBody: equipped(...jadeHoop()),
  },

  // The beauties of legend
  7: {
    who: 'woman',
    hair: 'bun',
    clothes: 'robe',
    colour: '#BFEBD3',
    second: 'teal',
    pose: 'hug',
    onHead: wearing(slantedCoil(), danglingPin('green')),
    onBody: equipped(heldInBoth(wetSilk(114, '#FFC9D6'))),
  },
  8: {
    who: 'woman',
    clothes: 'robe',
    colour: 'paper',
    second: 'gold',
    pose: 'carry',
    onHead: wearing(furHood('red')),
    onBody: equipped(longCape('red', { fur: 'white' }), held(pipa())),
  },
  9: {
    who: 'woman',
    hair: 'bun',
    clothes: 'robe',
    colour: 'purple',
    second: 'lemon',
    pose: 'wave',
    face: 'wink',
    onHead: wearing(hairTower()),
    onBody: equipped(held(roundFan(29, 'lemon', 'gold', draw('🐇', 30)).turn(14))),
  },
  10: {
    who: 'woman',
    hair: 'bun',
    clothes: 'robe',
    colour: 'amber',
    second: 'crimson',
    pose: 'give',
    face: 'yum',
    onHead: wearing(cloudHair(), inHair([peony(15, 'rose'), 0, -44])),
    onBody: equipped(train('rose'), held(lychees().at(4, 14))),
  },
  11: {
    who: 'woman',
    hair: 'bun',
    clothes: 'robe',
    colour: 'cyan',
    second: 'navy',
    pose: 'jump',
    face: 'happy',
    onHead: wearing(swallowHair()),
    onBody: equipped(held(swallow().at(0, 20)), held(swallow().flip().at(0, 20), 'leftHand')),
  },
  12: {
    who: 'woman',
    clothes: 'robe',
    colour: '#2FA8B8',
    second: 'white',
    pose: 'hug',
    face: 'blink',
    onHead: wearing(goldenCrest('cyan')),
    onBody: wearing(waterRibbons(), waveCrests()),
  },

  // Heroines of history, of novels and of fairy tales
  13: {
    who: 'woman',
    hair: 'bun',
    clothes: 'uniform',
    colour: 'stone',
    second: 'coal',
    pose: 'give',
    face: 'smug',
    onHead: wearing(flyingTail(), browBand()),
    onBody: equipped(longCape('red'), scaleArmour('silver'), held(warBow().at(10, -12))),
  },
  14: {
    who: 'woman',
    hair: 'bun',
    clothes: 'robe',
    colour: 'white',
    second: 'blue',
    pose: 'hips',
    onHead: wearing(generalsCrown()),
    onBody: wearing(generalsFlags('blue'), scaleArmour('blue')),
  },
  15: {
    who: 'woman',
    clothes: 'robe',
    colour: 'lemon',
    second: 'purple',
    pose: 'carry',
    face: 'blink',
    onHead: wearing(hairLoops(), danglingPin('purple')),
    onBody: equipped(
      train('lilac'),
      cloudUnderfoot(),
      held(animal('rabbit', 52, { pose: 'sit', face: 'happy' }).at(0, 14)),
    ),
  },
  16: {
    who: 'singer',
    hairColour: 'crimson',
    clothes: 'suit',
    colour: 'coal',
    second: 'navy',
    extra: ['sunglasses'],
    pose: 'hips',
    reach: { right: [82, 48] },
    face: 'smug',
    onBody: equipped(leatherJacket(), held(boomBox().at(2, 14))),
  },
  17: {
    who: 'woman',
    clothes: 'robe',
    colour: '#C9E6B0',
    second: 'purple',
    face: 'shy',
    onHead: wearing(inHair([peony(9, 'white'), -24, -28])),
    onBody: equipped(held(flowerHoe().turn(7)), held(basket(40).at(0, -20), 'leftHand')),
  },
  18: {
    who: 'woman',
    hair: 'bun',
    clothes: 'robe',
    colour: '#FF9B73',
    second: 'white',
    pose: 'give',
    onHead: wearing(hairLoops('hair', 30), goldenCrest()),
    onBody: equipped(goldenLock(), held(roundFan(20, 'white', 'rose', draw('🦋', 22)))),
  },
  19: {
    who: 'woman',
    clothes: 'robe',
    colour: 'blue',
    second: 'white',
    reach: { left: [-56, -26], right: [56, -26] },
    face: 'talk',
    onHead: wearing(ingotCoil(), danglingPin('cyan')),
    onBody: equipped(train('navy'), heldInBoth(bambooScroll(90))),
  },
  20: {
    who: 'woman',
    hair: 'bun',
    clothes: 'robe',
    colour: 'pink',
    second: 'crimson',
    pose: 'shrug',
    tilt: 0,
    face: 'happy',
    onHead: wearing(hangingLoops()),
    onBody: equipped(
      train('crimson'),
      held(draw('🪭', 56).turn(50).at(16, 6)),
      held(draw('🪭', 56).turn(50).at(16, 6).flip(), 'leftHand'),
    ),
  },
  21: {
    who: 'woman',
    hair: 'bun',
    clothes: 'robe',
    colour: 'crimson',
    second: 'cyan',
    pose: 'wave',
    onHead: wearing(goldenCrest('cyan')),
    onBody: equipped(
      longCape('yellow', { lining: 'amber' }),
      held(tasselledSword(66).turn(20)),
      held(tasselledSword(66).turn(-130), 'leftHand'),
    ),
  },
  22: {
    who: 'heroine',
    hair: 'long',
    colour: 'red',
    pose: 'give',
    face: 'wink',
    onHead: wearing(bambooHat('red')),
    onBody: equipped(
      behind('belly', tasselledSword(66).turn(-125).at(-18, 6)),
      behind('rightHand', stroke('M0 0C30 0 44 30 26 44C10 54 0 34 16 26C34 18 50 44 40 66', 3, 'red')),
      held(draw('🧶', 34, { swap: { '#00a6ed': 'red', '#0074ba': 'crimson' } }).at(0, 8)),
    ),
  },
  23: {
    who: 'mum',
    clothes: 'robe',
    colour: 'lime',
    second: 'leaf',
    extra: ['apron'],
    pose: 'wave',
    face: 'yum',
    onBody: equipped(behind('belly', snailShell(54).at(-43, 8)), held(soupLadle())),
  },
  24: {
    who: 'singer',
    hairColour: '#2C7DA0',
    clothes: 'gown',
    colour: '#5AD1C0',
    pose: 'carry',
    face: 'happy',
    onHead: wearing(coralHorns()),
    onBody: equipped(dragonTail('#5AD1C0', 'amber'), { thing: pearl(36).at(0, -14), at: ['chest'] }),
  },
  25: {
    who: 'woman',
    hair: 'ponytail',
    clothes: 'robe',
    colour: 'plum',
    second: 'red',
    pose: 'wave',
    face: 'talk',
    onBody: equipped(held(horsetailWhisk('red'))),
  },
  26: {
    who: 'woman',
    clothes: 'robe',
    colour: 'white',
    second: 'sky',
    without: ['shoes'],
    pose: 'give',
    onBody: equipped(driftingHem('white', 'sky'), held(ghostLantern()), {
      thing: ghost(38, { face: 'happy' }).at(-60, 8),
      at: ['neck'],
    }),
  },
  27: {
    who: 'woman',
    hair: 'bun',
    clothes: 'robe',
    colour: 'rose',
    second: 'lemon',
    pose: 'give',
    face: 'wink',
    onHead: wearing(hairLoops(), inHair([peony(10, 'amber'), 0, -42])),
    onBody: equipped(
      floatingSash('red', 'amber', 'lemon', 'lime', 'cyan', 'purple'),
      held(draw('🍑', 38, { swap: { '#ff822d': '#FFA9B8', '#ff6723': 'pink' } }).at(0, 14)),
    ),
  },
};

/** A figure in its everyday dress, for each wife without a costume of her own. */
const plain = (id: number): Costume => ({ who: id % 2 ? 'woman' : 'lady' });

/**
 * All figures are drawn once, when the module loads, and merged into one record. The id in each
 * name keeps the wives from overwriting each other. Wives up to 51 get a head, `_1`, and a body,
 * `_2`; those above get a body alone, for which no layout is read. Code that looks up a head must
 * therefore expect to find none.
 */
export const pictures = {
  'common/GrowSystem/wife': Object.assign(
    {},
    ...Wife.filter(({ id }) => id <= 51).map(({ id }) => figure(id, costumes[id] ?? plain(id))),
    ...Wife.filter(({ id }) => id > 51).map(({ id }) => ({ [`wife_${id}_2`]: person('dog', 200) })),
  ) as Record<string, Art>,
};

/** Wife `id` as the game puts her together, for `npm run gallery -- wives`. */
export function wholeWife(id: number): Art {
  // For wives above 51 `head` is undefined, and for an id that isn't in `Wife` both are.
  const { [`wife_${id}_1`]: head, [`wife_${id}_2`]: body } = pictures['common/GrowSystem/wife'];
  // The same joint that `figure` fitted the body to. An id outside the table gives undefined here
  // and not an error, which leaves the answer to the check of the body.
  const joint = wifeData.WifeDataArr[id - 1]?.[1];
  // Both groups of wives get a `_2`, so this happens only for an id that `Wife` doesn't have, such
  // as 0.
  if (!body) throw new Error(`Wife ${id} has no body`);
  // The body's origin is the middle of its lower edge and the head's is its neck, so moving the
  // head to the scaled joint is enough. With a joint at y = 76.75 and a detail of 2 it goes to
  // 153.5, where `figure` has put the neck. Without a head or a joint the body is the whole
  // figure.
  return head && joint ? group(body, head.at(joint.x * detailOf(id), joint.y * detailOf(id))) : body;
}
