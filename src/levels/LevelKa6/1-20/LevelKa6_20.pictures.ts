import {
  bubble,
  draw,
  type Face,
  fill,
  frame,
  group,
  oval,
  person,
  placeCard,
  rain,
  rect,
  states,
  stroke,
  word,
} from '#draw';

const walker = (face: Face, pose: 'wave' | 'cheer' = 'wave') =>
  person('jogger', 340, { face, pose, clothes: 'jumper', colour: 'teal' });

export const pictures = {
  park: placeCard('park', { colouring: 'evening', ground: 0.4 }),
  rain: rain(490, 760),
  /** The rain round the umbrella, which leaves a dry place below it. */
  rainAside: frame(500, 800, rain(80, 740).at(-200, 0), rain(380, 100).at(50, 320)),
  text: word('伞把儿丢了，拿什么顶上', 40),
  questionmark: frame(
    84,
    96,
    stroke('M-22 -20C-22 -48 24 -48 24 -18C24 6 0 4 0 24', 12, 'ink').plain(),
    oval(14, 14, 'ink').plain().at(0, -40),
  ),
  umbrella: group(
    rect(12, 190, 'bark', 5).at(0, -70).ink(),
    group(
      fill('M-200 0Q-186 -166 0 -172Q186 -166 200 0Q150 -36 100 0Q50 -36 0 0Q-50 -36 -100 0Q-150 -36 -200 0Z', 'red'),
      fill('M-100 0Q-92 -134 0 -172Q92 -134 100 0Q50 -36 0 0Q-50 -36 -100 0Z', 'paper'),
    ).ink(),
  ),
  ...states({
    walker: walker('worry'),
    walkerSneezing: walker('sneeze'),
    walkerDry: walker('happy'),
    walkerDotted: walker('shock'),
  }),
  dot: group(oval(46, 34, 'ink'), oval(14, 8, 'white').at(-8, 7)).plain(),
  /** "Woof? Am I a puppy now?" */
  ouch: bubble('汪？我变小狗啦？', 'topLeft'),
  prop_1: draw('🍌', 84),
  prop_2: draw('🏒', 84),
  prop_3: draw('🥕', 84),
  prop_4: draw('🪃', 84),
  prop_5: draw('🦴', 84),
  slippery: bubble('阿嚏！这哪握得住', 'middle'),
};
