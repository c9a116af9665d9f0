import {
  animal,
  beam,
  bubble,
  type Face,
  glow,
  group,
  lampPost,
  lighter,
  melt,
  oval,
  person,
  place,
  rect,
  states,
  withFace,
} from '#draw';

const lens = (colour: '#B9414B' | '#3F9A70', face: Face) => withFace(oval(76, 76, colour), face);
const amber = (face: 'sleep' | 'happy') => withFace(oval(76, 76, 'amber'), face);

export const pictures = {
  /** As wide as the widest screen: this picture is a photo, which can't have round corners. */
  road: group(
    place('street', 860, 820, { colouring: 'night', ground: 0.4 }),
    ...[-408, 408].map((y) => rect(860, 4, 'ink').plain().at(0, y)),
  ),
  light: lampPost(610),
  bulb1: oval(76, 70, '#8D8A99'),
  trafficlight: group(
    melt(rect(18, 330, 'stone', 6).at(0, -250), rect(80, 20, 'stone', 8).at(0, -410)).ink(),
    rect(112, 290, 'navy', 30).ink(),
    lens('#B9414B', 'angry').at(0, 92),
    oval(74, 74, 'night'),
    lens('#3F9A70', 'smile').at(0, -92),
  ),
  ...states({ bulb2: amber('sleep'), bulb2Awake: amber('happy') }),
  halo: glow(150),
  ray: beam(300, 420),
  ...states({
    grandma: person('grandma', 270, { face: 'worry', pose: 'carry' }),
    grandmaHappy: person('grandma', 270, { face: 'happy', pose: 'cheer' }),
  }),
  ...states({
    dog: animal('dog', 110, { face: 'worry' }),
    dogHappy: animal('dog', 110, { face: 'happy', pose: 'sit' }),
  }),
  dusk: rect(860, 820, 'night').plain().fade(0.35),
  dark: bubble('黑咕隆咚的…', 'middle', lighter('lilac')),
  onDuty: bubble('我们走了，谁管交通？', 'right'),
  /** "Usually I get three seconds. What a night!" */
  overtime: bubble('平时只亮三秒，憋坏了！', 'middle', 'lemon'),
};
