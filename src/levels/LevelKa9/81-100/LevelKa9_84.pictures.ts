import {
  animal,
  basket,
  bubble,
  cardShade,
  draw,
  type Face,
  fill,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  poly,
  rect,
  stroke,
  sun,
} from '#draw';

const boy = (options: PersonOptions, width = 200) => person('boy', 195, options).ink().crop(width, 240, 0, 12);

/** A balloon that passes for the sun. Only its knot and its string give it away. */
const sunBalloon = (face: Face, string = group()) =>
  group(string, sun(200, face).ink().at(0, 8), fill('M0 62L-15 100H15Z', 'yellow', 4)).crop(220, 280, 0, -25);

/** The upper edge of the sand that has drifted against the basket. */
const DRIFT = 'M-106 26C-92 22 -92 -8 -62 -10C-30 -12 -24 10 0 8C26 6 26 -22 58 -20C80 -19 82 6 92 10';

const boat = group(
  rect(8, 130, 'bark').at(0, 70),
  poly(
    [
      [8, 28],
      [85, 28],
      [8, 132],
    ],
    'white',
    4,
  ),
  fill('M-100 -15H100Q85 45 50 45H-50Q-85 45 -100 -15Z', 'red', 4),
  poly(
    [
      [-50, -8],
      [-34, -14],
      [-24, -6],
      [-20, -24],
      [-34, -34],
      [-52, -26],
    ],
    'plum',
  ).plain(),
);

export const pictures = {
  bg: placeCard('sea', 0.56),
  island: group(oval(480, 190, 'sand'), draw('🌴', 250).at(-125, 175)).crop(500, 460, 0, 110),
  role: boy({ face: 'worry' }, 136),
  boyCrying: boy({ face: 'cry', pose: 'shrug' }),
  boyEager: boy({ face: 'wow', pose: 'jump' }),
  boyWaving: boy({ face: 'happy', pose: 'wave' }),
  basket: basket(200, { handle: false, only: 'front' }).hovering(),
  basketBack: basket(200, { handle: false, only: 'back' }).hovering(),
  /** Its foot has no edge, since it is one with the island. */
  sandDrift: group(
    fill(`${DRIFT}Q60 34 0 34H-112Z`, 'sand'),
    stroke(DRIFT, 5, 'ink'),
    stroke('M-62 12Q-44 4 -26 12M34 10Q52 0 70 12', 3, 'tan'),
  ).plain(),
  ropes: group(stroke('M-88 0Q-84 -100 0 -147Q84 -100 88 0', 4, 'bark')).plain(),
  ball: sunBalloon('smile', stroke('M0 100Q-10 118 0 132T0 165', 3, 'ink').plain()),
  /** Its string is tied to the ropes. */
  balloonStraining: sunBalloon('strain'),
  penetrate: boat,
  bubbles: bubble('咕嘟…漏水啦', 'middle'),
  /** "The string is too thin to sit on!" */
  slippery: bubble('线太细，坐不住！', 'middle'),
  dusk: cardShade('night', 0.6),
  tortoise: animal('tortoise', 100, { face: 'shock' }),
  /** "Who turned off the light?" */
  lightsOut: bubble('谁把灯关了？', 'middle'),
  cheer: bubble('我来啦！', 'middle'),
};
