import { animal, bubble, draw, fill, group, melt, oval, person, placeCard, rect, states, stroke } from '#draw';

/** A flat jacket with a patch. */
const thinCoat = group(
  fill('M-24 -66L0 -52L24 -66L58 -54L98 24L74 36L52 -8V70H-52V-8L-74 36L-98 24L-58 -54Z', 'red', 4),
  stroke('M0 -52V70M-24 -66L-14 -36L0 -52L14 -36L24 -66', 4, 'crimson'),
  rect(26, 24, 'yellow', 3).turn(12).at(-26, -36),
);

/** The same jacket, as round as a dumpling. */
const paddedCoat = group(
  stroke('M-56 -34L-90 22M56 -34L90 22', 50, 'red'),
  rect(150, 146, 'red', 44),
  stroke('M0 -60V72M-72 -20Q0 -6 72 -20M-72 24Q0 38 72 24', 4, 'crimson'),
  rect(26, 24, 'yellow', 3).turn(12).at(-32, -44),
  stroke('M-36 -68Q0 -48 36 -68M-112 34L-86 50M112 34L86 50', 22, 'white'),
);

const sledge = group(
  stroke('M-150 50V84M130 50V84M-200 86H190Q232 86 228 52', 10, 'bark'),
  fill('M-190 -62H180L210 62H-220Z', 'tan', 8),
  stroke('M-196 -20H186M-206 22H196', 3, 'wood'),
).ink();

/** The coat with hands in its sleeves. */
const wornCoat = group(
  ...[-1, 1].map((side) =>
    oval(34, 36, 'skin')
      .at(side * 114, -58)
      .ink(),
  ),
  paddedCoat.ink(),
);

const warmLad = person('man', 410, { clothes: 'shorts', face: 'happy', pose: 'stand' });

const [neckX, neckY] = warmLad.spot('neck');

export const pictures = {
  snow: placeCard('snow', { ground: 0.55, colouring: 'evening' }, sledge.at(0, -283)),
  ...states({
    man1: person('man', 410, { clothes: 'shorts', face: 'freeze', pose: 'fold' }),
    manSneezing: person('man', 410, { clothes: 'shorts', face: 'sneeze', pose: 'fold', tilt: 12 }),
    man2: group(warmLad.ink(), wornCoat.scale(1.02).at(neckX, neckY - 74)),
  }),
  ...states({
    sheep1: animal('sheep', 195),
    sheepSmug: animal('sheep', 195, { face: 'smug' }),
    sheep2: animal('lamb', 165, { colour: '#FFC9C4', face: 'wink' }).at(0, -15),
  }),
  ...states({ coat1: thinCoat, coat2: paddedCoat }),
  scissors: draw('✂️', 120).turn(150),
  wool: melt(
    ...[-42, 0, 42].map((x) => oval(58, 54, 'white').at(x, -12)),
    ...[-22, 22].map((x) => oval(58, 54, 'white').at(x, 18)),
    stroke('M-40 12q8 10 18 0M-8 -18q8 10 18 0M20 14q8 10 18 0', 3, 'lilac'),
  ),
  /** "Too thin! There's nothing in it." */
  tooThin: bubble('太薄了，里面是空的！'),
  /** "Warm, but it won't stay on!" */
  notAlone: bubble('暖和是暖和，穿不住！'),
  /** "Don't! It's my only one." */
  spareIt: bubble('别剪，我就这一身！'),
  /** "I'm too stiff to walk!" */
  frozenStiff: bubble('腿冻僵了，走不动！'),
  /** "I'm not cold at all." */
  toasty: bubble('我一点也不冷', 'middle'),
  /** "Nice haircut!" */
  newCut: bubble('新发型不错！', 'middle'),
  /** "My wool you can borrow, me you can't!" */
  onlyWool: bubble('借毛可以，\n借我不行！', 'middle'),
  /** "Now I'm cold. Move over!" */
  moveOver: bubble('我也冷，挤一挤！', 'left'),
  /** "I want it back in spring!" */
  inSpring: bubble('开春记得还我！', 'middle'),
};
