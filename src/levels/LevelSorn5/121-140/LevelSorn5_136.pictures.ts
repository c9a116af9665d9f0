/*
 * Draws the sea level's fish, duck, waves and cat, and their bubbles, as one record that the scene
 * reads by key. One helper per figure keeps its size and boat or foam the same, so a swap changes
 * the expression and not the place.
 */
import {
  animal,
  bubble,
  draw,
  type Face,
  fill,
  foam,
  group,
  melt,
  type PersonOptions,
  person,
  placeCard,
  states,
  withFace,
  zzz,
} from '#draw';

const fish = (face: Face) => animal('fish', 115, { face, colour: 'orange' });
/**
 * Path strings count y downwards, at upwards: the cyan streaks stand at the foot, while the foam
 * at 112 lies near the crest. For x = -52 a streak is 22 wide, from -63 to -41. The body is 176
 * wide and the level sets waves 164 apart, so neighbours overlap.
 */
const wave = (face: Face) =>
  group(
    withFace(
      melt(
        fill('M-88 210V-20C-88 -90 -50 -128 14 -128C66 -128 92 -96 88 -58V210Z', 'blue', 8),
        ...[-52, 0, 52].map((x) =>
          fill(`M${x - 11} 190Q${x - 26} 130 ${x} 70Q${x + 4} 130 ${x + 11} 190Z`, 'cyan').plain(),
        ),
      ),
      face,
      { width: 120, at: [0, 20] },
    ),
    foam(130).at(-18, 112),
  );
/** The cat in its boat. */
const angler = (options: PersonOptions) =>
  group(person('cat', 330, options), fill('M-170 0H170Q150 100 90 110H-90Q-150 100 -170 0Z', 'wood', 10).at(0, -70));

/**
 * The cat's bubbles are part of its looks and vanish with them; the other bubbles are pictures
 * that the level shows and hides itself.
 */
export const pictures = {
  water: placeCard('sea', { ground: 0.6 }),
  ...states({
    fish1: fish('sleep'),
    fishGiggling: fish('shy'),
    fishFound: fish('shock'),
    /** The same fish as a mermaid. */
    fish2: group(fish('kiss'), draw('👑', 56).at(-22, 62)),
  }),
  lodger: group(animal('duck', 130, { pose: 'sit', face: 'pout' }), draw('🧼', 40).at(48, 30)),
  /** "Occupied!" */
  occupied: bubble('有人洗澡呢！', 'middle'),
  /** "So the waves came from my snoring?" */
  snorer: bubble('浪是我打呼噜打的？', 'middle'),
  /** "It isn't me this time!" */
  notMe: bubble('这回不是我！', 'middle'),
  ...states({ spray: wave('angry'), waveLaughing: wave('happy'), waveAsleep: wave('sleep') }),
  ...states({
    cat: angler({ face: 'puzzled', pose: 'think' }),
    /** "Not under the boat!" */
    catDenying: group(angler({ face: 'pout', pose: 'shrug' }).ink(), bubble('船底下没有！', 'left').at(130, 190)),
    /** "Who's snoring there?" */
    catHearing: group(angler({ face: 'talk', pose: 'point' }).ink(), bubble('谁在打呼噜？', 'left').at(130, 190)),
    catWet: angler({ face: 'strain', pose: 'coverEyes' }),
    catSnoring: group(angler({ face: 'sleep' }).ink(), zzz(120).at(130, 130)),
    catHappy: angler({ face: 'happy', pose: 'cheer' }),
  }),
};
