import {
  bubble,
  draw,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  person,
  pillow,
  placeCard,
  rect,
  states,
  steps,
  withFace,
} from '#draw';

const seeker = (face: Face, pose: 'think' | 'point') => person('neighbour', 370, { clothes: 'pyjamas', face, pose });
const pyjamaTop = person('lady', 330, { clothes: 'pyjamas', only: 'top' }).ink().centre();
/** One of the eyes in the dark. */
const eye = group(oval(28, 32, '#C9BCE6'), oval(14, 17, 'ink').at(2, -2));

export const pictures = {
  setting: placeCard('room', { colouring: 'lilac' }),
  ...states({ seeker: seeker('puzzled', 'think'), seekerAmazed: seeker('wow', 'point') }),
  /** A bed seen from the side, with a dark gap beneath it, where lost things lie. */
  bed: group(
    rect(390, 120, 'night', 8).at(0, -75),
    draw('🧸', 88).at(-110, -86),
    draw('🎾', 40).at(-45, -108),
    melt(rect(34, 330, 'wood', 12).at(-205, 30), rect(34, 230, 'wood', 12).at(205, -20)),
    rect(400, 40, 'wood', 8).at(0, 8),
    rect(380, 56, 'smoke', 18).at(0, 50),
  ),
  /** A dummy of three pillows, of which the middle one pulls a face. */
  pillows: group(
    pillow(130, { colour: 'rose' }).at(-95, 0),
    pillow(130, { colour: 'lemon' }).at(95, 0),
    withFace(pillow(140), 'sly'),
  ),
  /** It bulges as if somebody lay under it. */
  quilt: melt(
    fill('M-182 70V0C-170 -70 -80 -78 -50 -34C-20 -96 90 -100 112 -30C140 -50 182 -40 182 4V70Z', 'teal', 14),
    ...steps(-140, 141, 56).flatMap((x, i) => [26, -14].map((y) => oval(16, 16, 'green').at(x + (i % 2) * 12, y))),
  ),
  /** A pyjama top on a hook. */
  underwear: group(pyjamaTop, oval(14, 14, 'stone').at(0, pyjamaTop.box.top)),
  eye_1: frame(150, 90, eye.at(-26, 0), eye.at(26, 0)),
  /** Shut eyes can't be seen in the dark. */
  eye_2: frame(150, 90),
  grandpa: person('grandpa', 340, { face: 'happy', pose: 'wave' }),
  /** The teddy: "Shh! I haven't seen anybody!" */
  hush: bubble('嘘！我可没看见她！', 'left'),
  /** "I've been hiding since last year!" */
  stillHere: bubble('我从去年躲到现在！', 'middle'),
  girl: person('woman', 290, { clothes: 'pyjamas', pose: 'cheer', face: 'happy' }),
};
