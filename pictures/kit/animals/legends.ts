// The flying animals of legend. Their usual pose is the frame between `fly` and `fly2`. Coordinates have y down.
import type { Art } from '../art';
import type { Point } from '../box';
import { type Colour, darker, lighter } from '../palette';
import { fill, stroke } from '../shapes';
import { steps } from '../steps';
import { melt } from '../together';
import { eyes, face, isOpen } from './face';
import { CREAM, dot, edged, ellipse, mirrored, partsIf, put, spotted } from './pen';
import type { AnimalPose, Look, Species } from './species';

/**
 * Draws creatures in flight whose moving parts follow one number, the beat: 1 in `fly`, -1 in
 * `fly2` and 0 otherwise. The two birds share body, wings and head through `phoenixOf` and differ
 * in the tail feather, crest and beak they pass in. The dragon is computed instead: a wavy centre
 * line and a width along it give the outline, and legs, plates and tail are placed on that same
 * line.
 */
const FLYING: readonly AnimalPose[] = ['fly', 'fly2'];

/** Where the beat of the wings stands: 1 is up, -1 down. */
const beatOf = ({ pose }: Look): number => (pose === 'fly' ? 1 : pose === 'fly2' ? -1 : 0);

/** A wing that rises from the origin, with three rows of feathers. */
function broadWing(look: Look, far: boolean): Art {
  // The cast is needed because `map` returns a plain array type, which loses the fact that there
  // are exactly two tones.
  const [colour, tips] = [look.colour, look.second].map((tone) => darker(tone, far ? 0.25 : 0)) as [Colour, Colour];
  const wing = melt(
    fill(
      'M-16 6C-30 -34 -6 -76 40 -92Q42 -78 35 -69Q50 -72 58 -75Q56 -58 44 -50Q57 -50 64 -51Q56 -32 41 -28Q50 -25 56 -24Q40 0 12 10Z',
      tips,
      3,
    ),
    fill(
      'M-16 6C-27 -28 -10 -58 20 -72Q24 -56 18 -48Q30 -48 36 -50Q34 -34 24 -28Q32 -26 38 -26Q28 -4 10 8Z',
      darker(colour, 0.08),
      3,
    ),
    fill('M-16 6C-24 -20 -12 -40 6 -50Q18 -20 8 6Z', lighter(colour, 0.25), 3),
  );
  const beat = beatOf(look);
  // The raised wing is the one drawn. At rest it is flattened to half its height and turned back;
  // on the way down the negative scale flips it below the root. The rim is added last, so the
  // flattening does not thin it.
  return edged(colour, beat === 1 ? wing : beat === 0 ? wing.scale(1, 0.5).turn(30) : wing.scale(1, -0.75).turn(-8));
}

/** A phoenix, given one of its three long tail feathers, which grows to the right from the origin. */
const phoenixOf = (look: Look, plume: Art, crest: Art, beak: Colour): Art => {
  // The tail feathers swing with the wings. The middle one stands at -7 degrees in `fly` and at 5
  // in `fly2`, where a negative angle points upwards.
  const beat = beatOf(look);
  const { colour, second } = look;
  // The far wing goes behind the body and the near one is drawn last, over body and head. The
  // crest comes before the skull, which hides its base.
  return spotted(
    { back: [20, -104], tail: [110, -78] },
    put(20, -88, plume.scale(0.86).turn(-24 - beat * 5)),
    put(20, -74, plume.scale(0.86).turn(22 - beat * 5)),
    put(22, -80, plume.turn(-1 - beat * 6)),
    put(10, -98, broadWing(look, true)),
    stroke('M4 -58L14 -50H22M14 -56L24 -46H32', 4, 'bark'),
    edged(colour, fill('M-36 -104C-24 -112 20 -112 34 -82C24 -54 -20 -50 -36 -74Z', colour, 4)),
    fill('M-34 -78C-24 -60 4 -56 18 -64Q-6 -70 -34 -92Z', lighter(colour, 0.55), 2),
    put(
      -42,
      -112,
      put(4, -22, crest),
      edged(colour, ellipse(0, 0, 29, 27, colour)),
      edged(second, fill('M-29 8L-22 36L-10 24L0 40L10 24L22 34L28 8Q0 30 -29 8Z', second, 2)),
      eyes(look),
      spotted(
        { mouth: [0, 15] },
        ...partsIf(isOpen(look), ellipse(0, 17, 5.6, 8, '#8E2340')),
        edged(beak, fill('M-8 11.5Q0 2 8 11.5Q4 23 -1 24Q-7 19 -8 11.5Z', beak, 2)),
      ),
    ),
    put(4, -94, broadWing(look, false)),
  );
};

/**
 * The feather has to start at the origin and grow to the right, because `phoenixOf` turns it there
 * and then moves it to the tail.
 */
const eyeFeather = (colour: Colour, eye: Colour): Art =>
  edged(
    colour,
    fill('M0 -7C40 -22 70 10 104 -14C124 -26 136 -8 124 4C100 24 50 14 0 9Z', colour, 2),
    ellipse(112, -5, 11, 9, 'white'),
    ellipse(112, -5, 7.5, 6, eye),
    stroke('M14 2Q60 4 94 0', 2, darker(colour, 0.2)),
  );

/** A golden phoenix with the tail of a peacock. `second` is the colour of its ruff and of the tips of its feathers. */
export const phoenix: Species = {
  colour: 'yellow',
  second: '#F2762E',
  poses: FLYING,
  // One upright sprig is turned by -26, 0 and 26 degrees about its foot, which makes a fan of
  // three.
  draw: (look) =>
    phoenixOf(
      look,
      eyeFeather(look.colour, 'teal'),
      melt(
        ...[-26, 0, 26].map((degrees) =>
          melt(stroke('M0 0V-20', 4, look.second), dot(0, -24, 7, look.colour), dot(0, -24, 3.4, 'teal')).turn(degrees),
        ),
      ),
      'red',
    ),
};

/** A phoenix of fire, with flames for a tail and a crest. `second` is the colour of the flames' tips. */
export const firebird: Species = {
  colour: '#F0392B',
  second: 'amber',
  poses: FLYING,
  draw(look) {
    const flame = melt(
      fill(
        'M0 -12C30 -26 50 -18 66 -34Q64 -20 74 -16Q96 -16 112 -34Q108 -14 134 -6Q108 -2 100 10Q88 18 76 14Q74 22 60 28Q58 16 36 16Q14 16 0 10Z',
        look.second,
        2,
      ),
      fill('M0 -8C30 -14 56 -8 74 -8Q92 -4 104 -10Q92 4 72 6Q40 12 0 8Z', look.colour, 2),
    );
    const crest = fill(
      'M-16 4Q-26 -18 -14 -32Q-12 -20 -6 -18Q-8 -38 8 -50Q6 -34 14 -24Q22 -28 22 -38Q32 -18 16 6Z',
      look.second,
      2,
    );
    // The smaller copy of the crest lies over the large one and shares its base, so the two stay
    // aligned when the path changes.
    return phoenixOf(look, flame, melt(crest, crest.scale(0.55).shape('red')), 'gold');
  },
};

/** A little dragon without wings, which winds through the air. `second` is the colour of its mane. */
export const dragon: Species = {
  colour: '#3DBE6E',
  second: '#FF9D3C',
  poses: FLYING,
  draw(look) {
    const { colour, second } = look;
    // Shifting the phase moves the wave along the body from frame to frame.
    const phase = beatOf(look) * 2.1;
    // `share` runs from 0 at the head to 1 at the tail. The swing grows from 0 to its full 17 at a
    // share of 0.4, so the front end stays at (-48, -74) in every pose and the head does not come
    // loose.
    const spine = (share: number): Point => {
      const swing = 17 * Math.min(1, share * 2.5);
      return [-48 + 172 * share, -74 + swing * Math.sin(share * 7 + phase)];
    };
    // Half the thickness of the body: 25 at the head, about 21 halfway and 4 at the tail.
    const widthAt = (share: number) => 21 * (1 - share ** 2.4) + 4;
    const shares = steps(0, 25).map((i) => i / 24);
    // An edge of the body, found by stepping sideways from the centre line. A `sign` of -1 gives
    // the back and 1 the belly; a `factor` below 1 stays inside the outline.
    const side = (sign: number, factor: number) =>
      shares.map((share) => {
        const [[x, y], [nextX, nextY]] = [spine(share), spine(share + 0.01)];
        // x advances by 1.72 between the two points, so this is never zero and the division is
        // sound.
        const length = Math.hypot(nextX - x, nextY - y);
        const reach = (sign * widthAt(share) * factor) / length;
        return [x - (nextY - y) * reach, y + (nextX - x) * reach] as const;
      });
    // The second edge is walked backwards to close the outline; in the same direction its sides
    // would cross. It is copied first because `reverse` changes an array in place.
    const band = (top: readonly Point[], bottom: readonly Point[], tone: Colour) =>
      fill(
        `M${[...top, ...[...bottom].reverse()].map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}Z`,
        tone,
        2,
      );
    // Every third point gets a plate, at 2, 5 and so on up to 20, with radii shrinking from 8.6 to
    // 5. They are drawn before the body, which hides their inner halves.
    const plates = side(-1, 1).flatMap(([x, y], i) => (i % 3 === 2 && i < 23 ? [dot(x, y, 9 - i * 0.2, second)] : []));
    const leg = (share: number, far: boolean) => {
      const [x, y] = spine(share);
      const tone = darker(colour, far ? 0.28 : 0.1);
      // The leg starts inside the body, at 0.6 of its half thickness below the centre line, so it
      // rides on the wave without a gap.
      return put(
        x,
        y + widthAt(share) * 0.6,
        melt(stroke('M0 0Q8 8 0 15', 9, tone), stroke('M0 16L-8 18M0 16L-4 22M0 16L4 21', 4, CREAM)),
      );
    };
    const [tailX, tailY] = spine(1);
    const whisker = stroke('M14 18C34 14 36 32 50 24', 3, second);
    // Far legs and plates lie behind the body, the belly and near legs before it, and the head
    // covers the front end. The dot at share 0 rounds off that end, which the band leaves flat.
    return spotted(
      { back: spine(0.4), tail: [tailX, tailY] },
      put(tailX, tailY, fill('M-8 0Q2 -20 26 -22Q18 -12 30 -4Q18 0 22 14Q0 16 -8 0Z', second, 2)),
      leg(0.22, true),
      leg(0.68, true),
      ...plates,
      edged(colour, dot(...spine(0), widthAt(0), colour), band(side(-1, 1), side(1, 1), colour)),
      band(side(1, 0.25), side(1, 0.9), '#D9F5B0'),
      leg(0.16, false),
      leg(0.62, false),
      put(
        -54,
        -84 + beatOf(look) * 3,
        fill('M-34 -14L-52 -8L-42 2L-54 14L-38 18L-40 32L-20 28H20L40 32L38 18L54 14L42 2L52 -8L34 -14Z', second, 3),
        mirrored(stroke('M13 -24Q14 -42 26 -50M17 -40L8 -48', 5.5, '#E8C27A')),
        edged(
          colour,
          fill('M-33 0C-33 -24 -18 -32 0 -32C18 -32 33 -24 33 0C36 20 22 30 0 30C-22 30 -36 20 -33 0Z', colour),
        ),
        ellipse(0, 18, 21, 12, '#D9F5B0'),
        face(look),
        mirrored(dot(5, 10.5, 1.8, darker(colour, 0.5)), whisker),
      ),
    );
  },
};
