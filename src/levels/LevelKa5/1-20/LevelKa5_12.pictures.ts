import {
  boomBox,
  bubble,
  card,
  draw,
  type Face,
  group,
  melt,
  musicNotes,
  oval,
  type PersonOptions,
  type Pose,
  person,
  place,
  rect,
  ring,
  states,
  stroke,
} from '#draw';

/** Grandpa with headphones on his bald head. */
const listener = (face: Face, pose: Pose, options: PersonOptions = {}) => {
  const grandpa = person('grandpa', 245, { face, pose, colour: 'purple', ...options });
  const [left, right] = [grandpa.spot('leftEar'), grandpa.spot('rightEar')];
  const [x, y] = [(left[0] + right[0]) / 2, (left[1] + right[1]) / 2];
  return group(
    grandpa.ink(),
    group(
      stroke('M-52 0C-52 -78 52 -78 52 0', 11, 'coal'),
      ...[-52, 52].map((side) => oval(26, 44, 'red').at(side, -2)),
    )
      .turn((Math.atan2(left[1] - right[1], right[0] - left[0]) * 180) / Math.PI)
      .at(x, y),
  );
};

/** A compact disc of the given diameter, with room for a letter on either side of its hole. */
const disc = (size: number) =>
  group(
    oval(size, size, 'ice'),
    ring(size * 0.8, size * 0.8, 8, 'pink').plain(),
    ring(size * 0.9, size * 0.9, 8, 'lemon').plain(),
    oval(size * 0.2, size * 0.2, 'lilac').ink(),
    oval(size * 0.1, size * 0.1, 'white').ink(),
  );

export const pictures = {
  room: card(place('room', 510, 590, { ground: 0.26, colouring: 'mint' })),
  ...states({
    listener: listener('bored', 'shrug'),
    listenerDeafened: listener('strain', 'coverEars'),
    listenerSinging: listener('strain', 'point', { hold: '🎤' }),
    listenerDancing: listener('happy', 'dance'),
  }),
  /** "Karaoke is for singing, not for listening!" */
  karaoke: bubble('卡拉OK是唱的，\n不是听的！', 'left'),
  ...states({
    /** On its perch, whose foot is the origin. */
    parrot: group(
      melt(
        rect(80, 14, 'wood', 5).at(0, 7),
        rect(12, 64, 'wood', 4).at(0, 38),
        rect(84, 12, 'wood', 4).at(0, 68),
      ).ink(),
      draw('🦜', 104).at(0, 120),
    ),
    /** On the radio. */
    parrotDancing: draw('🦜', 104).turn(-14).at(0, 186),
  }),
  /** "OK! OK!" */
  advice: bubble('OK！OK！', 'right'),
  player: boomBox('rose').scale(2.6),
  disc: disc(284),
  notes: musicNotes(80, { count: 3 }),
};
