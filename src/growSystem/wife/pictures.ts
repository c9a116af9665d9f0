/** The recipes of the wives' figures: a head that can sway, and a body with everything that hangs behind it. */
import { type Art, anchored, anglersHat, animal, bambooHat, bambooScroll, basket, boomBox, bucket, carrying, cloudHair, coralHorns, danglingPin, draw, driftingHem, floatingSash, flowerHoe, flowerPot, flyingTail, furHood, generalsCrown, goldenCrest, goldenLock, hairLoops, hairTower, hangingLoops, horsetailWhisk, hugeBouquet, inHair, jadeHoop, longCape, lychees, moon, oval, peony, petalRing, pipa, roundFan, scaleArmour, slantedCoil, snailShell, stroke, swallow, swallowHair, tasselledSword, train, umbrella, wateringCan, waveCrests, wearing, wetSilk, group, headAndBody, type PersonOptions, person, type Who } from '#draw';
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
    onBody: (body) => carrying({ spot: 'leftHand', front: bucket(44, { content: animal('fish', 30, { face: 'love' }).turn(80) }).at(0, -26) })(body),
  },
  2: {
    who: 'mum',
    hair: 'pigtails',
    clothes: 'dress',
    colour: 'orange',
    extra: ['apron'],
    pose: 'shrug',
    face: 'wow',
    onHead: carrying({ spot: 'top', front: animal('duck', 56, { colour: 'white', pose: 'sit', face: 'love' }).at(0, 20) }),
  },
  3: {
    who: 'woman',
    clothes: 'pyjamas',
    colour: 'navy',
    second: 'navy',
    pose: 'give',
    face: 'smug',
    onBody: carrying(
      { spot: 'rightHand', behind: moon(44, 'shy').at(-86, 104) },
      { spot: 'rightHand', behind: umbrella(120, 130, { colour: 'rose' }).turn(-22).at(-8, 50) },
      { spot: 'rightHand', front: stroke('M-3 -8L3 8', 5, 'bark') },
    ),
  },
  4: {
    who: 'mum',
    hair: 'bob',
    clothes: 'dress',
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
    onBody: (body) => carrying({ spot: 'rightHand', front: wateringCan(46, 'cyan') })(wearing(flowerPot())(body)),
  },
  6: {
    who: 'singer',
    hair: 'bun',
    hairColour: 'hair',
    clothes: 'dress',
    colour: 'white',
    pose: 'lift',
    face: 'happy',
    onHead: wearing(danglingPin('green')),
    onBody: carrying(jadeHoop()),
  },
  7: {
    who: 'fairy',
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
    onBody: carrying({ spot: 'rightHand', front: roundFan(24, 'lemon', 'gold', draw('🐇', 24)) }),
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
    onBody: (body) => carrying({ spot: 'rightHand', front: lychees() })(wearing(train('rose'))(body)),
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
    onHead: wearing(goldenCrest('cyan'), inHair([draw('🪷', 22), 0, -52])),
    onBody: wearing(floatingSash('cyan', 'sky'), waveCrests()),
  },
  13: {
    who: 'woman',
    hair: 'bun',
    clothes: 'uniform',
    colour: 'stone',
    second: 'coal',
    pose: 'hips',
    face: 'smug',
    onHead: wearing(flyingTail(), goldenCrest()),
    onBody: wearing(longCape('red'), scaleArmour('silver')),
  },
  14: {
    who: 'woman',
    hair: 'bun',
    clothes: 'robe',
    colour: 'white',
    second: 'blue',
    pose: 'hips',
    onHead: wearing(generalsCrown()),
    onBody: wearing(scaleArmour('blue')),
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
    onBody: (body) => carrying({ spot: 'rightHand', front: animal('rabbit', 44, { pose: 'sit', face: 'happy' }).at(0, 12) })(wearing(train('lilac'))(body)),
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
    onBody: carrying({ spot: 'rightHand', front: boomBox() }),
  },
  17: {
    who: 'woman',
    hair: 'long',
    clothes: 'robe',
    colour: '#C9E6B0',
    second: 'purple',
    face: 'shy',
    onHead: wearing(inHair([peony(9, 'white'), -24, -28])),
    onBody: carrying({ spot: 'rightHand', front: flowerHoe() }, { spot: 'leftHand', front: basket(40).at(0, -20) }),
  },
  18: {
    who: 'woman',
    hair: 'bun',
    clothes: 'robe',
    colour: 'rose',
    second: 'gold',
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
    pose: 'carry',
    face: 'talk',
    onHead: wearing(hairTower(), danglingPin('cyan')),
    onBody: (body) => carrying({ spot: 'rightHand', front: bambooScroll(70) })(wearing(train('navy'))(body)),
  },
  20: {
    who: 'woman',
    hair: 'bun',
    clothes: 'robe',
    colour: 'pink',
    second: 'crimson',
    pose: 'cheer',
    face: 'happy',
    onHead: wearing(hangingLoops()),
    onBody: carrying({ spot: 'rightHand', front: draw('🪭', 46).at(6, 16) }, { spot: 'leftHand', front: draw('🪭', 46).flip().at(-6, 16) }),
  },
  21: {
    who: 'woman',
    hair: 'bun',
    clothes: 'robe',
    colour: 'yellow',
    second: 'navy',
    pose: 'wave',
    onHead: wearing(goldenCrest('cyan')),
    onBody: carrying({ spot: 'rightHand', front: tasselledSword().turn(20) }, { spot: 'leftHand', front: tasselledSword().turn(-130) }),
  },
  22: {
    who: 'heroine',
    colour: 'red',
    pose: 'give',
    face: 'wink',
    onHead: wearing(bambooHat('red')),
    onBody: carrying({ spot: 'neck', behind: tasselledSword(60).turn(150).at(-30, 20) }, { spot: 'rightHand', front: draw('🧶', 34) }),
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
    onBody: carrying({ spot: 'belly', behind: snailShell(54).at(-26, 6) }, { spot: 'rightHand', front: draw('🥄', 50) }),
  },
  24: {
    who: 'singer',
    hairColour: '#2C7DA0',
    clothes: 'gown',
    colour: '#5AD1C0',
    pose: 'carry',
    face: 'happy',
    onHead: wearing(coralHorns()),
    onBody: carrying({ spot: 'rightHand', front: oval(34, 34, 'smoke') }),
  },
  25: {
    who: 'woman',
    hair: 'ponytail',
    clothes: 'robe',
    colour: 'plum',
    second: 'red',
    pose: 'wave',
    face: 'sly',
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
    onBody: (body) => carrying({ spot: 'rightHand', front: draw('🏮', 50).at(0, -30) })(wearing(driftingHem('white', 'sky'))(body)),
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
    onBody: (body) => carrying({ spot: 'rightHand', front: draw('🍑', 38).at(0, 14) })(wearing(floatingSash('red', 'amber', 'lemon', 'lime', 'cyan', 'purple'))(body)),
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
