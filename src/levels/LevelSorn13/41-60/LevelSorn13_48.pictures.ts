/*
 * Draws the farm, the mole in its moods, the stone and the mallet, and gives each hole both as a
 * whole and as its front alone. The level lists the moles' windows between those two, so that a
 * mole seems to stand inside its hole.
 */
import { animal, dizzyStars, draw, fill, group, hole, melt, placeCard, rect, states } from '#draw';

/** A white flag on a stick. */
const whiteFlag = group(rect(8, 120, 'wood', 4), fill('M0 -58Q12 -68 25 -58T50 -58V-14Q38 -4 25 -14T0 -14Z', 'white'));
/** A toy mallet, which hurts nobody. */
export const toyMallet = melt(
  rect(24, 120, 'amber', 10).at(0, -56),
  rect(130, 76, 'red', 20).at(0, 30),
  rect(22, 86, 'yellow', 10).at(-58, 30),
  rect(22, 86, 'yellow', 10).at(58, 30),
).turn(-24);

/**
 * Both floor pictures need the same size, 190, because the level puts them on the same four
 * points.
 */
export const pictures = {
  farm: placeCard('farm', { ground: 0.68 }),
  floor1: hole(190),
  floor2: hole(190, { only: 'front' }),
  stone: draw('🪨', 116),
  ...states({
    mouse1: animal('mole', 150, { face: 'sly' }),
    moleLaughing: animal('mole', 150, { face: 'happy' }),
    /** Caught, it waves a white flag. */
    mouse2: group(animal('mole', 150, { face: 'dizzy' }), dizzyStars(90).at(-8, 62), whiteFlag.at(64, 14)),
    moleYielding: group(animal('mole', 150, { face: 'worry' }), whiteFlag.at(64, 14)),
  }),
  stick: toyMallet,
};
