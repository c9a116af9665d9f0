import {
  bubble,
  button,
  draw,
  type Face,
  ghost,
  group,
  type Pose,
  panel,
  person,
  placeCard,
  rect,
  states,
  stool,
  tv,
} from '#draw';

const player = (face: Face, pose: Pose) => person('boy', 330, { face, pose });

export const pictures = {
  room: placeCard(
    'room',
    { colouring: 'lilac' },
    // The shelf of the TV.
    group(...[-190, 190].map((x) => rect(16, 40, 'bark', 4).at(x, -24)), rect(478, 20, 'wood', 6).ink()).at(0, 30),
  ),
  screen: tv(450, { aerial: false, colour: 'navy', content: panel(450, 320, 'sky') }),
  bt: button(270, 116, 'amber'),
  table: stool(155),
  game: draw('🎮️', 170),
  ...states({
    boy: player('puzzled', 'think'),
    boyPouting: player('pout', 'hips'),
    boyCheering: player('wow', 'cheer').at(9, 0),
    boyAmazed: player('shock', 'gasp'),
  }),
  /** The monster of the next level, with a crown and a toothbrush. */
  monster: group(
    ghost(190, { pose: 'boo', colour: 'purple', face: 'shock' }).ink(),
    draw('👑', 74).at(0, 100),
    draw('🪥', 90).turn(20).at(84, 40),
  ),
  /** "Wait, I'm still brushing my teeth!" */
  notReady: bubble('等等，在刷牙！', 'left'),
  /** The boy: "That's where I've just come from!", "It's worn out and flat" and "I don't fit into the TV!" */
  backwards: bubble('我刚从上一关来！', 'left'),
  flat: bubble('手柄累得没电了', 'left'),
  tooBig: bubble('我钻不进电视呀！', 'left'),
  /** "Just words, and no button!" */
  loose: bubble('光有字，没按钮！', 'left'),
  /** "The TV has only got this one channel." */
  oneChannel: bubble('它就这一个台……', 'left'),
};
