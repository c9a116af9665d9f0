import {
  type Art,
  bubble,
  button,
  type Colour,
  column,
  confetti,
  draw,
  type Face,
  frame,
  group,
  melt,
  oval,
  person,
  placeCard,
  poly,
  rect,
  states,
  word,
} from '#draw';

const RADIUS = 205;

/** A slice of the wheel, between two angles clockwise from the top. */
function slice(from: number, to: number, colour: Colour, prize: Art): Art {
  const rim = Array.from({ length: 13 }, (_, i) => {
    const angle = ((from + ((to - from) * i) / 12) * Math.PI) / 180;
    return [RADIUS * Math.sin(angle), RADIUS * Math.cos(angle)] as const;
  });
  return group(poly([[0, 0], ...rim], colour).plain(), prize.at(0, 155).turn((from + to) / 2));
}
const thanks = word('谢谢\n参与', 32);
const host = (face: Face) => person('fox', 270, { face, pose: face === 'cry' ? 'coverEars' : 'wave' }).flip();

export const pictures = {
  shop: placeCard(
    'shop',
    0.3,
    melt(
      poly(
        [
          [-20, 100],
          [20, 100],
          [45, -230],
          [-45, -230],
        ],
        'wood',
      ),
      rect(190, 26, 'bark', 10).at(0, -235),
    ),
  ),
  draw_prize_1: frame(
    110,
    190,
    melt(
      poly(
        [
          [-22, -50],
          [22, -50],
          [0, 66],
        ],
        'navy',
        8,
      ),
      oval(70, 70, 'navy').at(0, -57),
      oval(26, 26, 'silver').at(0, -57),
    ).ink(),
  ),
  draw_prize_2: frame(
    460,
    460,
    oval(446, 446, 'orange').ink(),
    slice(-10, 45, 'white', thanks),
    slice(45, 100, 'lemon', draw('🍬', 66).ink()),
    slice(100, 155, 'white', thanks),
    slice(155, 210, 'lemon', draw('🥕', 66).ink()),
    slice(210, 265, 'white', thanks),
    slice(265, 320, 'lemon', draw('🧻', 66).ink()),
    slice(320, 350, 'red', column([word('大', 36, { colour: 'white' }), word('奖', 36, { colour: 'white' })])),
  ),
  start: button(220, 100, 'rose', '开始'),
  ...states({ host: host('sly'), hostLaughing: host('happy'), hostRuined: host('cry') }),
  prize: draw('🏆', 200),
  confetti: confetti(490, 780),
  jeer: bubble('就差一点点！', 'right'),
  wail: bubble('指针忘拧紧了！', 'right'),
};
