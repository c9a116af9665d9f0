/*
 * Draws the pictures of the idiom level, which looks them up by the keys of `pictures`. The owl's
 * four moods all come from `scholar`, which keeps the cap at one place whatever the pose.
 */
import { type AnimalOptions, animal, bubble, button, draw, group, melt, rect, states, zzz } from '#draw';

const scholar = (options: AnimalOptions) => group(animal('owl', 120, options), draw('🎓', 74).at(0, 62));

/**
 * The rods of `scroll` lie 330 above and below the middle, just past the sheet's edges at 650 / 2
 * = 325, and stick out 40 on either side.
 */
export const pictures = {
  bt1: button(96, 88, 'paper'),
  bt2: button(96, 88, 'yellow'),
  scroll: group(
    rect(400, 650, 'paper'),
    ...[-330, 330].map((y) => melt(rect(480, 18, 'bark', 9), rect(430, 34, 'red', 10)).at(0, y)),
  ).ink(),
  ...states({
    owlWaiting: scholar({}),
    owlDizzy: scholar({ face: 'dizzy' }),
    owlNapping: group(scholar({ face: 'sleep' }), zzz(50).at(56, 60)),
    owlCheering: scholar({ face: 'happy', pose: 'fly' }),
  }),
  ...states({
    /** The elephant that was felt all over, with the hands still on it. */
    elephant: group(
      animal('elephant', 250, { face: 'happy', pose: 'walk' }).ink(),
      draw('🖐️', 56).turn(-20).at(70, 30),
      draw('🖐️', 56).turn(25).at(110, -30),
    ),
    horses: group(
      ...[120, 0, -120].map((x, i) =>
        animal('horse', 210, { face: i === 2 ? 'wow' : 'happy', pose: i % 2 ? 'walk2' : 'walk' })
          .ink()
          .at(x, 0),
      ),
    ),
  }),
  slate: bubble(rect(250, 66, 'white'), 'left'),
};
