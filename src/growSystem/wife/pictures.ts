/** The recipes of the wives' figures: a head that can sway, and a body with everything that hangs behind it. */
import { type Art, anchored, anglersHat, animal, backFlags, bambooHat, bambooScroll, basket, boomBox, browBand, bucket, carrying, cloudHair, coralHorns, danglingPin, dragonTail, draw, driftingHem, floatingSash, flowerHoe, flowerPot, flyingTail, furHood, generalsCrown, ghost, ghostLantern, goldenCrest, goldenLock, hairLoops, hairTower, hangingLoops, horsetailWhisk, hugeBouquet, inHair, ingotCoil, jadeHoop, leatherJacket, longCape, lychees, moon, nest, oval, pearl, peony, petalRing, pipa, roundFan, rubberBoots, scaleArmour, slantedCoil, snailShell, soupLadle, stroke, swallow, swallowHair, tasselledSword, train, umbrella, warBow, waterRibbons, wateringCan, waveCrests, wearing, wetSilk, group, headAndBody, type PersonOptions, person, type Who } from '#draw';
import { detailOf, Wife, wifeData } from './wifeData';

/** A wife with a head: a member of the cast, how she differs, and what is laid over her head or body. */
export interface Costume extends PersonOptions {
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
  const [anchor, joint] = wifeData.WifeDataArr[id - 1] ?? [];
  if (!anchor || !joint) throw new Error(`The layout of wife ${id} has no head`);
  const x = joint.x * detailOf(id);
  const neck = joint.y * detailOf(id) - FLOOR;
  const neckShare = headAndBody(who, 1000, options).body.spot('neck')[1] / 1000 + 0.5;
  const height = neck / neckShare;
  const { head, body } = headAndBody(who, height, options);
  return {
    [`wife_${id}_1`]: anchored(onHead(head).pin('neck'), anchor),
    [`wife_${id}_2`]: anchored(onBody(body).at(x, height / 2 + FLOOR), { x: 0.5, y: 0 }),
  };
}

/** Closes a second hand over what is carried. */
const palm = oval(8, 8, 'skin');

const costumes: Readonly<Record<number, Costume>> = {
  1: {
    who: 'lady',
    hair: 'bob',
    clothes: 'dungarees',
    colour: 'cyan',
    second: 'leaf',
    pose: 'hips',
    face: 'happy',
    onHead: wearing(anglersHat()),
    onBody: (body) => carrying({ spot: 'leftHand', front: bucket(46, { content: animal('fish', 30, { face: 'love' }).turn(80) }).at(-20, -12) })(wearing(rubberBoots())(body)),
  },
  2: {
    who: 'singer',
    clothes: 'skirt',
    colour: 'amber',
    second: 'wood',
    extra: ['apron'],
    pose: 'shrug',
    face: 'wow',
    onHead: carrying({ spot: 'top', front: nest(62, 22, { content: animal('duck', 52, { colour: 'white', pose: 'sit', face: 'love' }) }).at(0, 16) }),
  },
  3: {
    who: 'woman',
    clothes: 'pyjamas',
    colour: 'navy',
    second: 'navy',
    pose: 'give',
    face: 'smug',
    onBody: carrying(
      { spot: 'rightHand', behind: moon(48, 'shy').at(-100, 132) },
      { spot: 'rightHand', behind: umbrella(130, 165, { colour: 'rose' }).turn(-20).pin('grip') },
      { spot: 'rightHand', front: stroke('M-3 -8L3 8', 5, 'bark') },
    ),
  },
  4: {
    who: 'mum',
    clothes: 'gown',
    colour: 'pink',
    pose: 'carry',
    face: 'shy',
    onHead: wearing(inHair([peony(11, 'rose'), 28, -24])),
    onBody: carrying({ spot: 'rightHand', front: hugeBouquet('shy') }),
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
    onBody: (body) => carrying({ spot: 'rightHand', front: wateringCan(50, 'cyan').at(19, 0) })(wearing(flowerPot())(body)),
  },
  6: {
    who: 'clerk',
    hair: 'ponytail',
    clothes: 'skirt',
    colour: 'white',
    second: 'teal',
    pose: 'lift',
    face: 'happy',
    onHead: wearing(danglingPin('green')),
    onBody: carrying(jadeHoop()),
  },
  7: {
    who: 'woman',
    hair: 'bun',
    clothes: 'robe',
    colour: '#BFEBD3',
    second: 'teal',
    pose: 'hug',
    onHead: wearing(slantedCoil(), danglingPin('green')),
    onBody: carrying({ spot: 'neck', front: wetSilk(114, '#FFC9D6').at(0, -13) }),
  },
  8: {
    who: 'woman',
    clothes: 'robe',
    colour: 'paper',
    second: 'gold',
    pose: 'carry',
    onHead: wearing(furHood('red')),
    onBody: (body) => carrying({ spot: 'rightHand', front: pipa() })(wearing(longCape('red', { fur: 'white' }))(body)),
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
    onBody: carrying({ spot: 'rightHand', front: roundFan(29, 'lemon', 'gold', draw('🐇', 30)).turn(14) }),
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
    onBody: (body) => carrying({ spot: 'rightHand', front: lychees().at(4, 14) })(wearing(train('rose'))(body)),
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
    onBody: carrying({ spot: 'rightHand', front: swallow().at(0, 20) }, { spot: 'leftHand', front: swallow().flip().at(0, 20) }),
  },
  12: {
    who: 'woman',
    hair: 'long',
    clothes: 'robe',
    colour: '#2FA8B8',
    second: 'white',
    pose: 'hug',
    face: 'blink',
    onHead: wearing(goldenCrest('cyan')),
    onBody: wearing(waterRibbons(), waveCrests()),
  },
  13: {
    who: 'woman',
    hair: 'bun',
    clothes: 'uniform',
    colour: 'stone',
    second: 'coal',
    pose: 'give',
    face: 'smug',
    onHead: wearing(flyingTail(), browBand()),
    onBody: (body) => carrying({ spot: 'rightHand', front: warBow().at(10, -12) })(wearing(longCape('red'), scaleArmour('silver'))(body)),
  },
  14: {
    who: 'woman',
    hair: 'bun',
    clothes: 'robe',
    colour: 'white',
    second: 'blue',
    pose: 'hips',
    onHead: wearing(generalsCrown()),
    onBody: wearing(backFlags('blue'), scaleArmour('blue')),
  },
  15: {
    who: 'woman',
    hair: 'long',
    clothes: 'robe',
    colour: 'lemon',
    second: 'purple',
    pose: 'carry',
    face: 'blink',
    onHead: wearing(hairLoops(), danglingPin('purple')),
    onBody: (body) => carrying({ spot: 'rightHand', front: animal('rabbit', 52, { pose: 'sit', face: 'happy' }).at(0, 14) })(wearing(train('lilac'))(body)),
  },
  16: {
    who: 'singer',
    hairColour: 'crimson',
    clothes: 'suit',
    colour: 'coal',
    second: 'navy',
    extra: ['sunglasses'],
    pose: 'hips',
    face: 'smug',
    reach: { right: [82, 48] },
    onBody: (body) => carrying({ spot: 'rightHand', front: boomBox().at(2, 14) })(wearing(leatherJacket())(body)),
  },
  17: {
    who: 'woman',
    hair: 'long',
    clothes: 'robe',
    colour: '#C9E6B0',
    second: 'purple',
    face: 'shy',
    onHead: wearing(inHair([peony(9, 'white'), -24, -28])),
    onBody: carrying({ spot: 'rightHand', front: flowerHoe().turn(7) }, { spot: 'leftHand', front: basket(40).at(0, -20) }),
  },
  18: {
    who: 'woman',
    hair: 'bun',
    clothes: 'robe',
    colour: '#FF9B73',
    second: 'white',
    pose: 'give',
    onHead: wearing(hairLoops('hair', 30), goldenCrest()),
    onBody: (body) => carrying({ spot: 'rightHand', front: roundFan(20, 'white', 'rose', draw('🦋', 22)) })(wearing(goldenLock())(body)),
  },
  19: {
    who: 'woman',
    hair: 'long',
    clothes: 'robe',
    colour: 'blue',
    second: 'white',
    reach: { left: [-42, -30], right: [42, -30] },
    face: 'talk',
    onHead: wearing(ingotCoil(), danglingPin('cyan')),
    onBody: (body) => carrying({ spot: 'belly', front: bambooScroll(70) }, { spot: 'leftHand', front: palm }, { spot: 'rightHand', front: palm })(wearing(train('navy'))(body)),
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
    onBody: (body) =>
      carrying(
        { spot: 'rightHand', front: draw('🪭', 56).turn(50).at(16, 6) },
        { spot: 'leftHand', front: draw('🪭', 56).turn(50).at(16, 6).flip() },
      )(wearing(train('crimson'))(body)),
  },
  21: {
    who: 'woman',
    hair: 'bun',
    clothes: 'robe',
    colour: 'yellow',
    second: 'navy',
    pose: 'wave',
    onHead: wearing(goldenCrest('cyan')),
    onBody: carrying({ spot: 'rightHand', front: tasselledSword(66).turn(20) }, { spot: 'leftHand', front: tasselledSword(66).turn(-130) }),
  },
  22: {
    who: 'heroine',
    hair: 'long',
    colour: 'red',
    pose: 'give',
    face: 'wink',
    onHead: wearing(bambooHat('red')),
    onBody: carrying(
      { spot: 'belly', behind: tasselledSword(66).turn(-125).at(-18, 6) },
      { spot: 'rightHand', behind: stroke('M0 0C30 0 44 30 26 44C10 54 0 34 16 26C34 18 50 44 40 66', 3, 'red') },
      { spot: 'rightHand', front: draw('🧶', 34, { swap: { '#00a6ed': 'red', '#0074ba': 'crimson' } }).at(0, 8) },
    ),
  },
  23: {
    who: 'mum',
    hair: 'bun',
    clothes: 'skirt',
    colour: 'lime',
    second: 'wood',
    extra: ['apron'],
    pose: 'wave',
    face: 'yum',
    onBody: carrying({ spot: 'belly', behind: snailShell(54).at(-36, 8) }, { spot: 'rightHand', front: soupLadle() }),
  },
  24: {
    who: 'singer',
    hairColour: '#2C7DA0',
    clothes: 'gown',
    colour: '#5AD1C0',
    pose: 'carry',
    face: 'happy',
    onHead: wearing(coralHorns()),
    onBody: (body) =>
      carrying({ spot: 'chest', front: pearl(36).at(0, -14) })(wearing(dragonTail('#5AD1C0', 'amber'))(body)),
  },
  25: {
    who: 'woman',
    hair: 'ponytail',
    clothes: 'robe',
    colour: 'plum',
    second: 'red',
    pose: 'wave',
    face: 'talk',
    onBody: carrying({ spot: 'rightHand', front: horsetailWhisk('red') }),
  },
  26: {
    who: 'woman',
    hair: 'long',
    clothes: 'robe',
    colour: 'white',
    second: 'sky',
    without: ['shoes'],
    pose: 'give',
    onBody: (body) => carrying({ spot: 'rightHand', front: ghostLantern() }, { spot: 'neck', front: ghost(40, { face: 'happy' }).at(-66, 6) })(wearing(driftingHem('white', 'sky'))(body)),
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
    onBody: (body) => carrying({ spot: 'rightHand', front: draw('🍑', 38, { swap: { '#ff822d': '#FFA9B8', '#ff6723': 'pink' } }).at(0, 14) })(wearing(floatingSash('red', 'amber', 'lemon', 'lime', 'cyan', 'purple'))(body)),
  },
};

/** A figure in its everyday dress, for each wife without a costume of her own. */
const plain = (id: number): Costume => ({ who: id % 2 ? 'woman' : 'lady' });

export const pictures = {
  'common/GrowSystem/wife': Object.assign(
    {},
    ...Wife.filter(({ id }) => id <= 51).map(({ id }) => figure(id, costumes[id] ?? plain(id))),
    ...Wife.filter(({ id }) => id > 51).map(({ id }) => ({ [`wife_${id}_2`]: person('dog', 200) })),
  ) as Record<string, Art>,
};

/** Wife `id` as the game puts her together, for `npm run gallery -- wives`. */
export function wholeWife(id: number): Art {
  const { [`wife_${id}_1`]: head, [`wife_${id}_2`]: body } = pictures['common/GrowSystem/wife'];
  const joint = wifeData.WifeDataArr[id - 1]?.[1];
  if (!body) throw new Error(`Wife ${id} has no body`);
  return head && joint ? group(body, head.at(joint.x * detailOf(id), joint.y * detailOf(id))) : body;
}
