import { animal, bubble, dizzyStars, draw, group, log, oval, placeCard, states, stroke } from '#draw';

const eye = group(oval(22, 26, 'white'), oval(10, 12, 'ink').at(2, 3)).plain();

/** The snail inside its shell, as round as a wheel. */
const shell = group(
  oval(170, 170, '#F58F5C').ink(),
  stroke('M12 2q0 -14 14 -12q18 4 12 24q-10 24 -36 12q-28 -18 -12 -48q22 -32 58 -14q22 14 24 40', 7, '#C9633A').plain(),
  oval(66, 52, 'night').ink().at(-42, -34),
  eye.at(-54, -32),
  eye.at(-30, -32),
);

export const pictures = {
  yard: placeCard('brickYard', { ground: 0.36 }),
  /** A log without its stub of a twig, which would lie in the snail's way. */
  tree: log(480).crop(484, 120).endsAt('top'),
  ...states({ snail_1: animal('snail', 180, { pose: 'walk', face: 'scared' }), snail_3: shell.at(0, -5) }),
  snail_2: animal('snail', 180, { pose: 'hide' }),
  slow: bubble('我已经是全速了！', 'middle'),
  /** "My foot is far too sticky!" */
  sticky: bubble('我脚底太黏了！', 'middle'),
  level: bubble('这路也太平了……', 'right'),
  ...states({
    rooster: animal('rooster', 200, { pose: 'fly', face: 'sly' }),
    roosterFlapping: animal('rooster', 200, { pose: 'fly2', face: 'sly' }),
    roosterCrashed: group(animal('rooster', 200, { pose: 'sit', face: 'dizzy' }), dizzyStars(150).at(-20, 105)),
  }),
  /** The winner on top of the wall, with a medal and the flag of the finish. */
  champion: group(animal('snail', 96, { face: 'happy' }), draw('🚩', 92).at(84, 0), draw('🥇', 40).at(-34, -24)),
  /** "I'll give you three days' start!" */
  headStart: bubble('让你先跑三天！', 'right'),
  farewell: bubble('蜗牛也能超速？', 'middle'),
};
