/*
 * Draws the scenery and figures for the lamb's jump and gathers them in one flat table, whose keys
 * are the names that the level's scene passes to picture(). Whatever changes its look during play
 * goes through states(), which is spread into the same table. Path strings count y downwards, as
 * SVG does, whereas lists of points and at() count it upwards.
 */
import {
  bubble,
  bush,
  cardLayer,
  dizzyStars,
  draw,
  fill,
  group,
  line,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  poly,
  rect,
  states,
  stroke,
} from '#draw';

const lamb = (options: PersonOptions) => person('sheep', 250, options).hovering();
/**
 * Shared by the hanging and the bumped lamb, so that its hands stay at the same spot on the bough
 * when the level swaps one picture for the other.
 */
const arms = { left: [-84, 100], right: [84, 100] } as const;

/**
 * The reach is the same to both sides: placed at x -62 and 62 in the queue, the pig reaches for
 * -114 and -10, the bear for 10 and 114, so their hands don't cross.
 */
const hanging = (who: 'pig' | 'bear') =>
  person(who, 170, { face: 'happy', reach: { left: [-52, 78], right: [52, 78] } }).ink();

/**
 * In mountain_2 the darker facet repeats four corners of the grey outline, from 36 -52 to 70 88,
 * so a change to that edge must be made in both paths.
 */
export const pictures = {
  gorge: placeCard('hills', { ground: 0.3 }),
  /** The cliff, and the bough that grows out of it. */
  mountain_1: cardLayer(
    melt(
      line(
        [
          [-210, 190],
          [-120, 200],
          [60, 202],
          [130, 230],
        ],
        24,
        'wood',
        { curve: true },
      ),
      bush(130).at(150, 255),
    ).ink(),
    melt(
      poly(
        [
          [-280, 420],
          [-170, 420],
          [-190, 280],
          [-165, 170],
          [-205, 20],
          [-185, -120],
          [-200, -235],
          [-168, -300],
          [-280, -300],
        ],
        'lilac',
        10,
      ),
      line(
        [
          [-250, 240],
          [-215, 200],
          [-230, 130],
        ],
        6,
        'stone',
      ),
      line(
        [
          [-245, -30],
          [-220, -90],
          [-240, -160],
        ],
        6,
        'stone',
      ),
    ).ink(),
    bush(120).at(-205, -305),
  ),
  mountain_2: melt(
    fill('M-68 88L-84 40L-72 -22L-52 -40L-40 -84L8 -88L36 -52L66 -30L84 44L70 88Z', 'grey', 8),
    fill('M22 88L50 30L36 -52L66 -30L84 44L70 88Z', 'stone', 4),
    stroke('M-28 -36L-20 -62M-56 40L-48 8', 7, 'silver'),
  ),
  bed: melt(
    ...[-46, 0, 46].map((x) => rect(12, 62, 'navy', 5).at(x, -22)),
    oval(136, 52, 'leaf').at(0, 26),
    oval(104, 30, 'navy').at(0, 28),
  ),
  /** "May I jump?", and "Are you done? We've been queuing for ages!" */
  ...states({ mayI: bubble('可以跳\n了吗？', 'left'), next: bubble('跳完没？\n排半天了', 'right') }),
  queue: group(hanging('pig').at(-62, 0), hanging('bear').at(62, 0)).hovering(),
  ...states({
    grass: group(bush(130, { leaves: 'lime' }), draw('🌼', 44).at(20, 24)),
    /** Who slept under the leaves. */
    hedgehog: group(draw('🦔', 136).ink(), draw('🌼', 44).at(20, 48)),
  }),
  /** The hedgehog: "Me, a cushion? I prickle!" */
  prickles: bubble('拿我当垫子？扎哦！', 'middle'),
  ...states({
    role: lamb({ face: 'worry', reach: arms }),
    lambFalling: lamb({ face: 'scared', pose: 'cheer' }),
    lambBumped: group(lamb({ face: 'dizzy', reach: arms }).ink(), dizzyStars(130).at(0, 98)),
    lambBouncing: lamb({ face: 'happy', pose: 'jump', hold: '🌷' }),
  }),
};
