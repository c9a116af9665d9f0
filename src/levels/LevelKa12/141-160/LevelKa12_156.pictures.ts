import {
  type Art,
  animal,
  bottle,
  bubble,
  bubbles,
  type Colour,
  dirt,
  draw,
  type Face,
  fill,
  foam,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  row,
  sparkles,
  states,
  withFace,
} from '#draw';

const woman = (face: Face) => person('mum', 340, { face, extra: ['apron'] });
/** The woman under the foam that the dog has shaken off. */
const washed = group(
  woman('shock').ink(),
  foam(120)
    .ink()
    .at(...woman('shock').spot('top')),
);
const soap = draw('🧼', 84);
const shampoo = draw('🧴', 92);
const bathEssence = (liquid: Colour) => bottle(104, { level: 0.8, liquid });
const brush = melt(
  rect(26, 120, 'wood', 12).at(0, 40),
  ...[-36, -18, 0, 18, 36].map((x) => rect(14, 40, 'cyan', 5).at(x, -48)),
  rect(100, 30, 'amber', 12).at(0, -20),
);
/** A thing that floats in a heap of bubbles. */
const foaming = (thing: Art) => group(thing.ink(), bubbles(60).at(0, 56));
/** Somebody of foam, who rises from the tub. */
const foamy = (face: Face, ...extras: readonly Art[]) =>
  group(
    foam(230).ink().at(0, -95),
    withFace(oval(150, 146, 'ice'), face, { width: 100 }).ink(),
    ...extras,
    bubbles(70).at(84, 86),
  );

/** The dog that left the prints, with a hairdo of foam and a duck, down to where the tub hides it. */
const culprit = () => {
  const dog = person('dog', 330, { pose: 'wave', face: 'happy', hold: animal('duck', 84, { colour: 'yellow' }) })
    .ink()
    .at(0, -60)
    .crop(420, 330)
    .endsAt('bottom');
  const [x, y] = dog.spot('top');
  return group(
    dog,
    foam(120)
      .ink()
      .at(x, y + 6),
  );
};

export const pictures = {
  /** "There's foam: now scrub, and don't stop!" */
  keepScrubbing: bubble('泡泡有了，快刷别停！'),
  bathroom: placeCard('bathroom'),
  ...states({ girl: woman('worry'), womanDisgusted: woman('sick'), womanGlad: woman('happy'), womanWashed: washed }),
  // What rises from the tub: somebody with a beard of foam, with a hairdo of foam, a muscleman of foam, and the dog.
  ...states({
    girl_2: foamy('whistle', foam(130).ink().at(0, -64)),
    girl_3: foamy('wink', foam(170).ink().at(0, 74)),
    culprit: culprit(),
    man: foamy('smug', draw('💪', 74).ink().at(104, -20), draw('💪', 74).flip().ink().at(-104, -20)),
  }),
  toilet: melt(
    ...[-140, 140].map((x) => oval(46, 50, 'gold').at(x, -104)),
    fill('M-200 -70H200Q196 100 110 100H-110Q-196 100 -200 -70Z', 'white'),
    rect(440, 40, 'smoke', 20).at(0, 78),
  ),
  /** A grey film, in which the dog has left its prints. */
  smudge: group(
    dirt(270, 120).shape('#D8CDB8').plain(),
    ...[-1, 0, 1].map((i) =>
      draw('🐾', 76)
        .shape('wood')
        .plain()
        .turn(4 + 24 * i)
        .at(84 * i, i ? 12 : -14),
    ),
  ),
  suds: foam(300),
  /** The tub shines so much that it mirrors what stands before it. */
  shine: group(
    ...[-1, 1].map((side) =>
      fill('M-14 -62H22L-8 62H-44Z', '#E3F4FC')
        .plain()
        .at(side * 70, 12),
    ),
    row(
      [soap, shampoo, bathEssence('green'), bathEssence('purple'), brush].map((thing) =>
        thing.ink().fit({ height: 62 }),
      ),
      14,
    )
      .fade(0.35)
      .at(0, -48),
    sparkles(110).at(128, 34),
    sparkles(80).at(-138, 30),
  ),
  brush,
  pharmacy_1: soap,
  pharmacy_2: shampoo,
  pharmacy_3: bathEssence('green'),
  pharmacy_4: bathEssence('purple'),
  pharmacy_5: foaming(soap),
  pharmacy_6: foaming(shampoo),
  pharmacy_7: foaming(bathEssence('green')),
  pharmacy_8: foaming(bathEssence('purple')),
};
