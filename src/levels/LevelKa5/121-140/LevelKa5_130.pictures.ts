import {
  animal,
  bubble,
  draw,
  type Face,
  fill,
  group,
  melt,
  musicNotes,
  oval,
  placeCard,
  rect,
  ring,
  sketch,
  states,
  steps,
  stroke,
} from '#draw';

/** A shrub that is clipped into the shape of a rabbit, in a pot. */
const shrub = (face: Face) => {
  const rabbit = animal('rabbit', 165, { face, pose: 'sit', colour: 'green', second: 'lime' }).at(0, 30);
  const [x, y] = rabbit.spot('head');
  // Twigs stick out all round, however well it is clipped.
  const twigs = steps(0, 12).map((i) => {
    const angle = (i * Math.PI) / 6;
    const side = { x: Math.cos(angle), y: Math.sin(angle) };
    return group(
      oval(30, 30, 'green').at(x + 50 * side.x, y - 2 + 44 * side.y),
      oval(30, 30, 'green').at(x + 16 + 46 * side.x, y - 58 + 26 * side.y),
    );
  });
  const trunk = rect(18, 60, 'wood')
    .ink()
    .at(x + 14, -74);
  const pot = group(fill('M-52 -24H52L40 30H-40Z', 'orange', 6), rect(120, 22, 'amber', 8).at(0, 24)).ink();
  return group(trunk, melt(...twigs).ink(), rabbit, pot.at(x + 14, -112));
};
/** Tall grass, behind which the pot can't be seen. */
const grass = group(...[-52, 0, 52].map((x) => sketch('high-grass', 90, 'lime').at(x, -104)));
/** A tin chick with a key in its back, which sticks out by some units. */
const toy = (face: Face, keyOut = 20) => {
  const chick = animal('chick', 190, { face, colour: 'amber' });
  const key = group(
    rect(34, 10, 'silver').at(-8, 0),
    ring(34, 34, 10, 'silver').at(22, 18),
    ring(34, 34, 10, 'silver').at(22, -18),
  );
  const rivets = [-30, 0, 30].map((x) => oval(9, 9, 'wood').at(x, -60));
  return group(key.ink().at(58 + keyOut, -20), chick.ink(), ...rivets);
};

export const pictures = {
  /** "Don't cut my ears crooked!" */
  notCrooked: bubble('耳朵别\n剪歪啦！', 'middle'),
  garden: placeCard('garden', { ground: 0.66 }),
  ...states({
    animal_1: animal('dog', 185, { face: 'smile' }),
    dogGlad: animal('dog', 180, { face: 'happy', open: true, pose: 'sit' }),
  }),
  ...states({
    animal_2: animal('cat', 195, { face: 'smile' }),
    catGlad: animal('cat', 190, { face: 'happy', open: true, pose: 'walk' }),
  }),
  ...states({
    animal_3: animal('snail', 150, { face: 'smile' }),
    snailGlad: animal('snail', 150, { face: 'happy', pose: 'walk' }),
  }),
  ...states({
    animal_4: toy('smile', 0),
    toyRattling: group(toy('happy').turn(-10), musicNotes(70).at(-60, 110)),
    /** Run down: the spring has jumped out of its back. */
    toyUndone: group(
      stroke('M40 -20L74 -34L52 -52L88 -64L66 -82L104 -94L84 -112L118 -122', 9, 'silver').ink(),
      toy('dizzy').turn(-24),
    ),
  }),
  ...states({
    plant: group(shrub('smile'), grass),
    /** It jumps, pot and all. */
    plantRustling: group(shrub('shy').turn(6).at(0, 40), grass),
    /** It has seen the scissors that lie beside its pot. */
    plantPlucked: group(draw('✂️', 90).turn(75).at(104, -104), shrub('shock')),
  }),
};
