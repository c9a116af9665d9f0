import { bubble, burst, draw, type Face, group, type PersonOptions, person, pillow, place, states } from '#draw';

const champion = (options: PersonOptions) =>
  person('wolf', 400, { clothes: 'pyjamas', colour: 'blue', second: 'blue', ...options });
/** A pillow that is swung by its corner. */
const heldPillow = pillow(130).withSpots({ grip: [-54, -26] });
const withPillow = (face: Face) => champion({ face, pose: 'wave', turned: true, hold: heldPillow.turn(-20) });
const challenger = (options: PersonOptions) =>
  person('sheep', 230, { clothes: 'pyjamas', colour: 'pink', second: 'pink', ...options }).flip();
const feather = draw('🪶', 56).tint('white');

export const pictures = {
  bedroom: place('bedroom', 860, 820, { colouring: 'blue' }),
  ...states({
    bill: withPillow('smug'),
    billLaughing: withPillow('happy'),
    billAlarmed: withPillow('shock'),
  }),
  /** The challenger's shadow on the wall, far larger than herself. */
  shadow: challenger({ face: 'none', pose: 'sideRun', hold: heldPillow.turn(-40) })
    .shape('navy')
    .scale(2.1)
    .fade(0.35)
    .plain(),
  wife: challenger({ face: 'sly', pose: 'sideRun', hold: heldPillow.turn(-40) }),
  kill: group(
    champion({ face: 'happy', pose: 'fall' }).at(-90, -15),
    challenger({ face: 'happy', pose: 'push' }).hovering().turn(-14).at(118, 58),
    burst(150, { colour: 'yellow' }).at(-25, 85),
    pillow(140).turn(-60).at(-22, 30),
    feather.at(-30, 220),
    feather.turn(80).at(-110, 290),
    feather.turn(-70).at(-190, 240),
  ),
  feather,
  /** "Who dares to come over?" */
  taunt: bubble('有本事你过来呀！', 'middle'),
  /** "Are you fanning me? How refreshing!" */
  fanned: bubble('给我扇风呢？真凉快！', 'middle'),
  /** "A big shadow, but where are you?" */
  onlyShadow: bubble('影子挺大，人呢？', 'middle'),
  /** "Here I am." */
  hereIAm: bubble('我来了。', 'middle', 'wallPink'),
  /** "Just you wait!" */
  threat: bubble('你给我等着！', 'right', 'wallPink'),
};
