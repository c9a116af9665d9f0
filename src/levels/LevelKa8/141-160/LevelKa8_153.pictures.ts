/*
 * Draws a dark kitchen with a hanging lamp, a socket, a switch, a frightened mum and a pig at its
 * cake. The level hides the room behind a mask and cuts a round hole where the torch points. Most
 * things have a second state for being poked, caught or switched on.
 */
import {
  type AnimalOptions,
  animal,
  bubble,
  bulb,
  draw,
  type Face,
  fill,
  frame,
  fridge,
  glow,
  group,
  lightSwitch,
  line,
  person,
  placeCard,
  socket,
  states,
  stool,
  torch,
  withFace,
  word,
} from '#draw';

const lamp = (on: boolean) =>
  group(
    line(
      [
        [0, 40],
        [0, 96],
      ],
      6,
      'ink',
    ).plain(),
    bulb(110, { on }).turn(180),
  );
const pig = (options: AnimalOptions) => animal('pig', 170, { pose: 'sit', ...options });
const mum = (face: Face, pose: 'cheeks' | 'hips') => person('mum', 380, { face, pose });

/**
 * The arc of light_1 depends on the level's numbers. The spot lies 75 above the beam's middle, and
 * the arc ends 75 aside and 1.5 above it, so the distance is √(75² + 73.5²) ≈ 105, the level's
 * LIGHT_RADIUS. If either number changes, this path must change too.
 */
export const pictures = {
  kitchen: placeCard('room', { colouring: 'blue' }, fridge(190).at(10, -45), stool(130).at(130, -270)),
  ...states({
    light_2: lamp(false),
    light_3: group(glow(170), lamp(true)),
    lampCross: withFace(lamp(false), 'angry', { at: [0, -22], width: 56 }),
  }),
  ...states({ socket: socket(75), socketCross: withFace(socket(75), 'angry') }),
  /** "Go and find the switch!" */
  findSwitch: bubble('找开关去！', 'right'),
  /** "I'm no switch!" */
  notMe: bubble('我不是开关！', 'left'),
  ...states({ role: mum('scared', 'cheeks'), mumCross: mum('angry', 'hips') }),
  ...states({
    pigEating: group(pig({ face: 'chew' }).ink(), draw('🍰', 80).at(-35, -52)),
    pigCaught: group(pig({ face: 'shock' }).ink(), draw('🍰', 80).at(-35, -52)),
  }),
  /** A dim noise, from nowhere in particular. */
  munching: word('吧唧……吧唧……', 36, { colour: 'stone' }),
  excuse: bubble('我在梦游……', 'right'),
  ...states({ open: lightSwitch(85), switchOn: lightSwitch(85, { on: true }) }),
  electric_torch: torch(150, { on: true, colour: 'amber' }).turn(-90).pad(15),
  /** Ends where the round light begins, so that it dulls nothing that is lit. */
  light_1: frame(170, 170, fill('M-30 85L-75 -1.5A105 105 0 0 0 75 -1.5L30 85Z', 'lemon')).plain().fade(0.45),
};
