import {
  beam,
  brickWall,
  bubble,
  bulb,
  candle,
  card,
  desk,
  draw,
  type Face,
  frame,
  group,
  person,
  place,
  rect,
  ring,
  smoke,
  states,
  stroke,
} from '#draw';

/** The room next door, where the light is always on. */
const nextDoor = frame(
  510,
  820,
  place('room', 510, 820, { ground: 0.25 }),
  rect(510, 820, 'lemon').plain().fade(0.45),
  stroke('M-130 -410V-330', 6, 'ink').plain(),
  bulb(130, { on: true }).turn(180).at(-130, 280),
);

const stub = candle(210, { on: false, level: 0 });

const neighbour = (face: Face) => person('neighbour', 420, { face, pose: 'carry', colour: 'teal', hold: '🍜' });
const boy = (face: Face) => person('boy', 350, { face, pose: 'desk' });

export const pictures = {
  bg: card(nextDoor),
  light: card(group(nextDoor, beam(330, 520).at(-90, 10))),
  ...states({
    neighbour: neighbour('yum'),
    neighbourShocked: neighbour('shock'),
    neighbourSharing: neighbour('happy'),
  }),
  // "Where is my wall?"
  outcry: bubble('我的墙呢？', 'middle'),
  // "With no wall left, let's eat together!"
  invitation: bubble('墙都没了，\n一起吃面吧！', 'middle'),
  noodles: draw('🍜', 130),
  wall: brickWall(470, 750, '#8C84C4'),
  /** A red cord with a ring to pull at, as on a roller blind. */
  cord: group(stroke('M0 0V74', 12, 'red').ink(), ring(66, 66, 16, 'red').ink().at(0, -100)),
  /** The posts, the beam and the floor of the boy's room, between which the wall slides. */
  room: card(
    frame(
      510,
      820,
      ...[-244, 244].map((x) => rect(40, 840, 'wood').ink().at(x, 0)),
      rect(530, 40, 'wood').ink().at(0, 404),
      rect(530, 210, 'floorDeep').ink().at(0, -315),
    ),
  ),
  shadow: rect(510, 795, 'dusk', 28).plain().fade(0.32),
  ...states({
    role: boy('worry'),
    boySneezing: boy('sneeze'),
    boyYawning: boy('yawn'),
    boyReading: person('boy', 350, { face: 'happy', pose: 'desk', look: 'down' }),
  }),
  desk: group(desk(350, 160), draw('📖', 160).scale(1, 0.5).at(-45, 104)),
  candle: group(
    stub,
    stroke('M0 -10Q-14 -26 0 -40T2 -70', 6, 'smoke')
      .plain()
      .at(...stub.spot('flame')),
  ).crop(104, 134, 0, -42),
  smoke: smoke(100, { colour: 'grey' }),
};
