import { box, bubble, card, doorLeaf, type Face, ghost, group, oval, panel, person, place, rect, states } from '#draw';

const courier = (face: Face) => person('neighbour', 270, { face, pose: 'carry', clothes: 'uniform', hold: box(90) });
const loaded = (face: Face) => person('neighbour', 300, { face, pose: 'carry', clothes: 'uniform', hold: box(84) });

export const pictures = {
  corridor: card(place('room', 2556, 820, { colouring: 'blue' })),
  /** A doorway, with a plate for its number above it. */
  doorBG: group(
    rect(200, 360, 'bark', 8).at(0, -35),
    rect(172, 340, 'night').at(0, -38),
    panel(84, 66, 'white', 12).at(0, 188),
  ),
  ...states({
    door1: group(
      rect(172, 340, 'teal', 4),
      rect(124, 110, 'green', 8).at(0, -88),
      rect(124, 110, 'green', 8).at(0, 88),
      oval(20, 20, 'gold').at(64, -8),
    ),
    door2: doorLeaf(172, 340, 'teal'),
  }),
  /** The neighbour behind door 1, with her parcel. */
  neighbour: person('grandma', 280, { face: 'happy', pose: 'carry', hold: box(110) }),
  /** The neighbour behind door 2 had gone to bed. */
  sleeper: person('rabbit', 215, { face: 'blink', clothes: 'pyjamas', hold: '🧸' }),
  /** "First I have to knock at the right door!" */
  knockFirst: bubble('得先敲对门！', 'left'),
  /** "Don't cling to the door!" */
  letGo: bubble('别抓着门不放！', 'left'),
  /** "Just in time: I have one to send, too!" */
  errand: bubble('来得正好，\n帮我寄一个！', 'left'),
  /** The neighbour of number 2: "So have I!" */
  mineToo: bubble('我也要寄！', 'middle'),
  /** "Number 1 is next door!" */
  nextDoor: bubble('1号在隔壁！'),
  ghost: ghost(130, { face: 'yawn' }),
  ...states({
    courier: courier('puzzled'),
    courierScared: courier('scared'),
    courierLoaded: loaded('wow'),
    courierBuried: group(loaded('happy').ink(), box(60).ink().at(0, 13)),
    courierDone: person('neighbour', 300, { face: 'happy', pose: 'salute', clothes: 'uniform' }),
  }),
};
