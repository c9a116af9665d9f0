// The insects, the spider and the worm. Coordinates have y down.
import type { Art } from '../art';
import { type Colour, darker, lighter } from '../palette';
import { fill, stroke } from '../shapes';
import { melt } from '../together';
import { eyes, face } from './face';
import { dot, edged, ellipse, mirrored, plump, put, spotted, strideOf } from './pen';
import type { Look, Species } from './species';

/** A round head with two feelers. */
const head = (colour: Colour, feelers: Colour, ...features: readonly Art[]): Art =>
  melt(
    mirrored(stroke('M9 -24Q10 -38 20 -43', 2.4, feelers), dot(21, -44, 4.2, feelers)),
    edged(colour, ellipse(0, 1, 31, 29, colour)),
    ...features,
  );

/** Two clear wings that grow from the origin. */
function wings({ pose }: Look, half: number): Art {
  // The ellipse reaches from 45 above the origin to 1 below it, so the root stays on the origin
  // however far the wing is turned.
  const wing = melt(edged('sky', ellipse(0, -22, half, 23, 'skyLow')), stroke('M0 -6V-30', 1.4, 'sea'));
  const degrees = pose === 'fly2' ? 32 : pose === 'fly' ? -8 : 6;
  // The rear wing leans 38 degrees further back and is drawn first, behind the other. In `fly` the
  // two stand at 30 and -8 degrees, in `fly2` at 70 and 32.
  return melt(wing.turn(degrees + 38), wing.turn(degrees));
}

export const bee: Species = {
  colour: 'yellow',
  second: '#5A4048',
  poses: ['fly', 'fly2'],
  // The ends of the stripes are worked out to lie on the outline of the body. At x 32 that is 16
  // from its middle, where the 36 by 26 ellipse is 23.3 high, hence -34 - 23.3 = -57.3. Moving or
  // resizing the body means working out the stripes again. The wings come first, so that the body
  // hides their roots.
  draw: (look) =>
    spotted(
      { back: [24, -58], tail: [58, -33] },
      put(16, -54, wings(look, 13)),
      stroke('M4 -12L2 -2M20 -10L21 -2', 4, look.second),
      fill('M48 -39L62 -33L48 -27Z', look.second, 2),
      put(16, -34, plump(36, 26, look.colour)),
      fill(
        'M10 -59.6Q15 -60.4 21 -59.7Q29 -34 21 -8.3Q15 -7.6 10 -8.4Q18 -34 10 -59.6ZM32 -57.3Q37 -55.5 41 -52.7Q46 -34 41 -15.3Q37 -12.5 32 -10.7Q39 -34 32 -57.3Z',
        look.second,
      ),
      put(-22, -42, head(look.colour, look.second, face(look))),
    ),
};

export const mosquito: Species = {
  colour: '#AFA6C2',
  second: '#5D5470',
  poses: ['fly', 'fly2'],
  // The bands are melted into the abdomen before the turn, so they tilt with it. The head takes
  // `eyes` instead of `face`, because the long snout stands in for a mouth; it still sets the
  // `mouth` spot, so things can be pinned there.
  draw: (look) =>
    spotted(
      { back: [16, -60], tail: [62, -32] },
      put(14, -54, wings(look, 8).scale(1.2)),
      stroke('M4 -42L-8 -22L-4 -2H-10M12 -40L12 -20L18 -2H12M18 -42L32 -20L40 -2H46', 2.2, look.second),
      put(42, -42, melt(plump(27, 11, look.colour), stroke('M-8 -9V9M3 -9V9M14 -7.5V7.5', 3.6, look.second)).turn(22)),
      dot(10, -49, 13, look.second),
      put(
        -20,
        -60,
        head(
          look.colour,
          look.second,
          eyes(look),
          spotted({ mouth: [0, 15] }, fill('M2 11L-46 38L4 18Z', look.second, 2)),
        ).scale(0.85),
      ),
    ),
};

export const ant: Species = {
  colour: '#C9694A',
  second: '#6B3D2E',
  poses: ['walk', 'walk2'],
  draw(look) {
    // The stride is 5 in `walk`, -1.75 in `walk2` and 0 when standing.
    const step = strideOf(look) * 5;
    // The outer feet move by `step` and the middle one against them: from x -16, 4 and 28 at rest
    // to -11, -1 and 33 in `walk`. The hips stay fixed and are covered by the body parts that
    // follow.
    return spotted(
      { back: [8, -44], tail: [66, -34] },
      stroke(
        `M0 -28L-14 -16L${step - 16} -2h-5M6 -28L5 -14L${4 - step} -2h-5M12 -28L24 -14L${28 + step} -2h5`,
        3.6,
        look.second,
      ),
      put(44, -38, plump(26, 20, look.colour).turn(12)),
      stroke('M38 -51Q48 -53 56 -47', 3, lighter(look.colour, 0.45)),
      put(6, -32, plump(15, 12, darker(look.colour, 0.08))),
      put(-26, -54, head(look.colour, look.second, face(look)).scale(0.9)),
    );
  },
};

export const butterfly: Species = {
  colour: 'pink',
  second: '#FFE27A',
  poses: ['fly', 'fly2'],
  draw(look) {
    const wing = melt(
      fill('M0 0C30 -6 54 10 46 30C36 48 8 36 0 0Z', darker(look.colour, 0.12)),
      fill('M0 2C8 -50 62 -64 66 -34C68 -8 36 6 0 2Z', look.colour),
      ...[dot(44, -28, 10, look.second), dot(28, -10, 4.5, 'white'), dot(30, 21, 6.5, look.second)],
    );
    // The wing is turned about its root on the origin, so this has to happen before `put` moves it
    // to the body. A negative turn lifts the tip, a positive one lowers it.
    const beat = look.pose === 'fly2' ? wing.scale(0.85).turn(22) : look.pose === 'fly' ? wing.turn(-10) : wing;
    // Only the wings follow the look; body, head and feelers have fixed colours. The body comes
    // after the wings to cover the seam between them.
    return spotted(
      { back: [0, -36], tail: [0, -6] },
      mirrored(put(2, -38, beat)),
      ellipse(0, -26, 8, 24, 'purple'),
      put(0, -60, head(lighter('purple', 0.6), 'plum', face(look)).scale(0.68)),
    );
  },
};

/** A round spider seen from the front. */
export const spider: Species = {
  colour: '#B79AE8',
  second: 'plum',
  poses: [],
  // The lowest foot ends at 43.4 and half the stroke adds 3.4, which makes the lift of 46.8 that
  // puts it on the ground.
  draw: (look) =>
    spotted(
      { back: [0, -82], tail: [0, -12] },
      put(
        0,
        -46.8,
        mirrored(
          stroke(
            'M27 -15Q53 -42 62.4 -16M31 -3Q60 -18 64.4 9.5M30 9.5Q54 5.5 55.5 31M22 20Q41 24.5 39.4 43.4',
            6.8,
            look.second,
          ),
        ),
        plump(41.4, 36.6, look.colour),
        put(0, -8, face(look)),
      ),
    ),
};

/** A worm that rears up. In `hide` it looks out of a hole, which has the `second` colour. */
export const worm: Species = {
  colour: 'pink',
  second: 'bark',
  poses: ['hide'],
  draw(look) {
    const { colour } = look;
    // Both poses share this head, so a change here shows in each. The face sits 8 above its
    // middle.
    const round = melt(edged(colour, ellipse(0, 0, 36.5, 34, colour)), put(0, -8, face(look)));
    const rings = (d: string) => stroke(d, 2.4, darker(colour, 0.18));
    // The hole spans 32 in height and rests on the ground. The body starts at -21 with a thickness
    // of 30, so its rounded end reaches down to about -6 and stays within the hole.
    if (look.pose === 'hide')
      return spotted(
        { back: [10, -40], tail: [0, -16] },
        ellipse(0, -16, 28, 16, look.second),
        edged(colour, stroke('M0 -21Q-10 -54 15 -83', 30, colour)),
        rings('M-13 -27Q-2 -21 9 -29M-12 -43Q-1 -36 10 -41'),
        put(17, -100, round),
      );
    // The lowest bend of the body is about 98 below its start, and half the thickness brings that
    // close to 114, the lift that rests the worm on the ground. The rings follow this curve by
    // hand, so both must change together.
    return spotted(
      { back: [22, -50], tail: [-39, -33] },
      put(
        0,
        -114,
        stroke('M0 0C-18 52 31 52 23.4 80.5C15.6 109 -28.6 99 -39 80.5', 31, colour),
        rings('M-10 43Q2 42 9 31M5 60Q17 58 24 47M13 77Q22 85 34 82M-2 87Q-5 98 0 108M-20 82Q-28 90 -27 101'),
        put(0, -10, round),
      ),
    );
  },
};
