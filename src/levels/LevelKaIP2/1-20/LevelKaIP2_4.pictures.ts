import { type Art, box, type Face, fill, frame, group, oval, person, placeCard, rect, states, stroke } from '#draw';

const rabbit = (face: Face) =>
  person('rabbit', 210, { face, pose: 'stand', clothes: 'suit', colour: 'crimson', second: 'coal', extra: ['tie'] });
/** A rabbit that is tied up. */
const tied = (face: Face) => {
  const figure = rabbit(face);
  const [x, y] = figure.spot('chest');
  return group(
    figure.ink(),
    ...[-14, 0, 14].map((up) =>
      rect(92, 11, 'sand', 5)
        .ink()
        .at(x, y + up),
    ),
  );
};
/** A top hat that stands on its crown, in two layers of one size. */
const hat = (...parts: readonly Art[]) => frame(190, 246, group(...parts));

export const pictures = {
  land: placeCard('stage', { ground: 0.62 }),
  hole_2: hat(oval(176, 50, 'coal'), oval(136, 32, 'night')),
  hole_1: hat(
    fill('M-64 8H64L54 104Q0 118 -54 104Z', 'coal', 4).ink(),
    fill('M-62 14H62L59 40Q0 52 -59 40Z', 'crimson').plain(),
    fill('M-88 0Q-84 27 0 27T88 0L68 0Q60 15 0 16T-68 0Z', 'coal', 3).ink(),
    stroke('M-70 12Q-40 21 0 21', 4, 'stone').plain(),
  ),
  ...states({
    man_1: rabbit('sly'),
    manLaughing: rabbit('happy'),
    manLockedOut: rabbit('worry'),
    man_2: tied('shock'),
  }),
  /** The secret of the trick: a second rabbit, which is caught as well. */
  twin: tied('worry'),
  box: box(236, { colour: 'purple' }),
};
