// The animals of the forest. Coordinates have y down.
import { darker, lighter, mix } from '../palette';
import { fill, stroke } from '../shapes';
import { melt } from '../together';
import { eyeColour, eyes, face, mouth } from './face';
import { FOUR_LEGGED, fourLegs } from './fourLegs';
import { leafEars, nose, pointedEars, roundEars, skull, tuftedSkull } from './heads';
import { dot, edged, ellipse, mirrored, PINK, put, spotted } from './pen';
import type { Species } from './species';

/**
 * Gives each species here its pair of colours, the poses it has besides standing, and a `draw`
 * that turns a look into a picture. Except for the bat, `draw` only fills in measures and parts,
 * and `fourLegs` chooses the pose and sets head, tail and legs around the trunk. Those animals
 * face left, so `headAt` has a negative x. Inside `melt` later parts cover earlier ones, so the
 * order runs from back to front. Tones taken from `look` follow a recoloured animal, while literal
 * colours stay put.
 */
export const wolf: Species = {
  colour: '#8F93AD',
  second: '#E4E6F0',
  poses: FOUR_LEGGED,
  // The ruff reaches 50 below the middle of the head. In `lie` that makes `head.box.bottom - 3`
  // win over -31 - 22 + 6 = -47, so the head is held higher and the ruff clears the ground. The
  // tail hangs too low for a root near the ground: `restingTail` raises it by 40 degrees in `sit`
  // and by 20 in `lie`.
  draw: (look) =>
    fourLegs(look, {
      size: [39, 22],
      legs: [20, 13],
      paws: look.second,
      coat: [fill('M-4 -22Q20 -23 32 -12L22 -12L20 -5L12 -11L6 -4L1 -12Z', darker(look.colour, 0.22))],
      tail: melt(
        fill('M-2 -5C16 -16 36 -6 42 16L36 15L40 26C18 28 8 14 -2 6Z', look.colour, 2),
        fill('M38 6L42 16L36 15L40 26Q30 27 23 23L28 17L26 11Z', look.second, 2),
      ),
      headAt: [-29, -31],
      head: melt(
        fill('M-14 24L-12 42L-6 39L1 50L7 39L14 42L17 24Z', look.second, 2),
        pointedEars(look.colour, darker(look.colour, 0.35), 53),
        tuftedSkull(look.colour, look.second),
        fill('M-9 -29L0 -10L9 -29Z', darker(look.colour, 0.22)),
        face(look),
        nose().scale(1.25).at(0, 2),
      ),
    }),
};

export const fox: Species = {
  colour: 'orange',
  second: 'white',
  poses: FOUR_LEGGED,
  // The tail curves upwards and dips only about 7 below its root, so it needs no raising in `sit`,
  // where the root is 19 * 0.6 = 11.4 above the ground.
  draw: (look) =>
    fourLegs(look, {
      size: [32, 19],
      legs: [15, 10],
      paws: '#5A4048',
      tail: melt(
        fill('M-2 4C34 18 54 -14 38 -50C30 -38 8 -36 6 -14Q5 -6 -2 -4Z', look.colour, 2),
        fill('M44 -22Q44 -37 38 -50C33 -43 24 -40 17 -34L26 -32L28 -24L35 -29Z', look.second, 2),
      ),
      headAt: [-26, -29],
      head: melt(
        ellipse(3, 30, 12, 13, look.second),
        pointedEars(look.colour, '#5A4048', 53),
        tuftedSkull(look.colour, look.second),
        face(look),
        nose(),
      ),
    }),
};

export const bear: Species = {
  colour: '#B4764F',
  second: '#F0CFA6',
  poses: FOUR_LEGGED,
  // The legs are 19 thick, but `lying` caps that at 15. Without `paws` the feet take the colour of
  // the legs. The muzzle must come before the face, or it would cover the mouth.
  draw: (look) =>
    fourLegs(look, {
      size: [42, 31],
      legs: [11, 19],
      tail: dot(7, -3, 7, look.colour),
      headAt: [-31, -25],
      head: melt(
        roundEars(look.colour, look.second),
        skull(look.colour),
        ellipse(0, 16, 16, 13, look.second),
        face(look),
        nose(),
      ),
    }),
};

export const panda: Species = {
  colour: 'white',
  second: '#4C4456',
  poses: FOUR_LEGGED,
  // The corners of the dark band lie on the edge of the 41 by 31 trunk, so a new `size` needs a
  // new path. Eyes and mouth are drawn separately instead of through `face`, with the cheeks off
  // because this head has its own blush at (±25, 19).
  draw: (look) =>
    fourLegs(look, {
      size: [41, 31],
      legs: [10, 19],
      legColour: look.second,
      coat: [fill('M-22 -26Q-10 -32 4 -31Q-6 0 -2 31Q-18 31 -29 22Z', look.second)],
      tail: dot(7, -3, 7, look.colour),
      headAt: [-31, -25],
      head: melt(
        roundEars(look.second, look.second),
        skull(look.colour),
        mirrored(
          ellipse(0, 0, 10, 14, look.second).turn(-35).at(17, -5),
          ellipse(13.5, 3, 6.6, 7, eyeColour(look, lighter(look.second, 0.45))),
        ),
        mirrored(ellipse(25, 19, 5, 3.2, 'blush')),
        eyes(look, { cheeks: false }),
        mouth(look),
        nose(),
      ),
    }),
};

export const deer: Species = {
  colour: '#DB9A5B',
  second: '#FFF1D8',
  poses: FOUR_LEGGED,
  // Giving `hooves` drops the paws, and hooves keep one colour on near and far legs. Neck and
  // antlers come before the skull, which hides where they join it.
  draw: (look) =>
    fourLegs(look, {
      size: [34, 20],
      legs: [30, 9],
      hooves: '#5A4048',
      coat: [
        dot(2, -11, 3, look.second),
        dot(13, -9, 3, look.second),
        dot(22, -3, 2.6, look.second),
        dot(8, -1, 2.6, look.second),
      ],
      tail: fill('M-2 2Q14 2 14 -14Q2 -12 -2 -4Z', look.second, 3),
      headAt: [-28, -44],
      head: melt(
        stroke('M4 20L8 40', 22, look.colour),
        ellipse(3, 35, 7, 12, look.second),
        mirrored(stroke('M11 -24Q13 -46 27 -58M16 -43Q8 -48 8 -57M20 -50Q28 -46 34 -48', 4.6, 'wood')),
        leafEars(look.colour, PINK, 24, -14, 26),
        edged(look.colour, fill('M-31 0C-31 -38 31 -38 31 0C31 18 14 30 0 30C-14 30 -31 18 -31 0Z', look.colour)),
        ellipse(0, 17, 14, 12, look.second),
        face(look),
        nose(),
      ),
    }),
};

export const monkey: Species = {
  colour: '#9A6240',
  second: '#F9D7B5',
  poses: FOUR_LEGGED,
  // The right eye patch spans x -3 to 27, so its mirror image overlaps it in the middle and leaves
  // no gap. The two dots at the end are nostrils in place of `nose`.
  draw: (look) =>
    fourLegs(look, {
      size: [28, 19],
      legs: [17, 10],
      paws: look.second,
      coat: [ellipse(0, 11, 15, 7, mix(look.colour, look.second, 0.5))],
      tail: stroke('M0 0C26 2 10 -28 20 -40C30 -50 44 -36 35 -29Q29 -26 28 -32', 6, look.colour),
      headAt: [-22, -30],
      head: melt(
        mirrored(edged(look.colour, dot(37, 2, 11.5, look.colour)), dot(38, 2, 6.5, look.second)),
        fill('M-8 -28Q-8 -38 -2 -40Q-2 -35 1 -33Q4 -39 10 -38Q6 -34 7 -28Z', look.colour, 2),
        skull(look.colour),
        mirrored(ellipse(12, -2, 15, 16, look.second)),
        ellipse(0, 15, 28, 14, look.second),
        face(look),
        mirrored(dot(2.5, 10.5, 1.2, 'bark')),
      ),
    }),
};

/** A bat seen from the front. `turn(180)` hangs it up by its feet. */
export const bat: Species = {
  colour: '#B79BE3',
  second: 'purple',
  poses: ['fly', 'fly2'],
  draw(look) {
    const { colour, second, pose } = look;
    // Only the right wing is drawn here, and `mirrored` adds the left one. Its root starts about
    // 19 from the middle, well inside the body, which covers it.
    const spread = melt(
      fill('M19 -5Q55 -49 101 -21Q82 -10 84 14Q65 2 57 25Q41 11 21 30Z', second, 3.4),
      stroke('M58 -27Q74 -14 80 4M58 -27Q60 -4 57 14', 1.6, darker(second, 0.22)),
    );
    // `fly` uses the wing as drawn. `fly2` turns it clockwise, which lowers the tip, and `stand`
    // narrows it, so that the tip at x 101 comes in to about 83.
    const wing = pose === 'stand' ? spread.scale(0.821, 0.92) : pose === 'fly2' ? spread.turn(24) : spread;
    const ear = mix(colour, second, 0.7);
    // The legs end at 53.7 and half their thickness adds 2.8, so a lift of 56.5 sets the feet on
    // the ground. Change legs and lift together.
    return spotted(
      { back: [0, -98], tail: [0, -14] },
      put(
        0,
        -56.5,
        mirrored(wing, stroke('M11 35V53.7', 5.6, 'amber')),
        mirrored(edged(ear, fill('M10 -32L29 -60.7L34 -18Z', ear, 4)), fill('M19 -33L27.5 -48L30 -27Z', PINK, 2)),
        edged(colour, ellipse(0, 0, 39, 41, colour)),
        put(0, -7, face(look)),
      ),
    );
  },
};
