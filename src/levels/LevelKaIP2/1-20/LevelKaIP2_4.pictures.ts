import {
  type Art,
  box,
  type Face,
  fill,
  frame,
  group,
  oval,
  type Pose,
  person,
  placeCard,
  states,
  stroke,
} from '#draw';

const rabbit = (face: Face, pose: Pose = 'stand') =>
  person('rabbit', 210, { face, pose, clothes: 'suit', colour: 'crimson', second: 'coal', extra: ['tie'] });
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
    man_2: rabbit('shock', 'cheer'),
  }),
  /** The secret of the trick: a second rabbit, which gives itself up as well. */
  twin: rabbit('worry', 'cheer'),
  box: box(236, { colour: 'purple' }),
};
