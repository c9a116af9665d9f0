import {
  type Art,
  boomBox,
  bubble,
  card,
  draw,
  type Face,
  group,
  musicNotes,
  oval,
  type PersonOptions,
  type Pose,
  person,
  place,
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

const radio = (tray: Art) => group(boomBox('rose').scale(2.3), tray.at(0, -6));

export const pictures = {
  room: card(place('room', 510, 590, { ground: 0.26, colouring: 'mint' })),
  ...states({
    listener: listener('bored', 'shrug'),
    listenerDeafened: listener('strain', 'coverEars'),
    listenerSinging: listener('strain', 'point', { hold: '🎤' }),
    listenerDancing: listener('happy', 'cheer'),
    listenerStuck: listener('shock', 'cheer'),
  }),
  /** "Karaoke is for singing, not for listening!" */
  karaoke: bubble('卡拉OK是唱的，\n不是听的！', 'left'),
  /** "The disc is stuck, and so am I!" */
  stuck: bubble('碟卡住了，我也是！', 'left'),
  /** On the radio, whose foot is the origin. */
  ...states({ parrot: draw('🦜', 96).at(0, 120), parrotDancing: draw('🦜', 96).turn(-14).at(0, 124) }),
  /** "OK! OK!" */
  advice: bubble('OK！OK！', 'right'),
  /** A radio with an empty tray for a disc, and with the disc in it. */
  ...states({
    player: radio(group(oval(54, 54, 'coal').ink(), oval(14, 14, 'silver').plain())),
    playerPlaying: radio(disc(54)),
  }),
  disc: disc(284),
  notes: musicNotes(80, { count: 3 }),
};
