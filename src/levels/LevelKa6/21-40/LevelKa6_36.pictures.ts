import {
  bubble,
  diceCup,
  door,
  draw,
  type Face,
  group,
  oval,
  person,
  placeCard,
  rect,
  sign,
  states,
  table,
  word,
} from '#draw';

const dealer = (face: Face, pose: 'hips' | 'cheer' | 'shrug') =>
  person('fox', 350, { face, pose, clothes: 'vest', colour: 'navy' });
const player = (face: Face) => person('rabbit', 250, { face, pose: face === 'happy' ? 'cheer' : 'hips' });
const lamp = (caption: string, lit: boolean, x: number) =>
  group(oval(104, 104, lit ? 'yellow' : 'stone').ink(), word(caption, 56, { colour: lit ? 'ink' : 'lilac' })).at(x, 0);
const board = (big: boolean) => group(rect(270, 136, 'night', 26).ink(), lamp('大', big, -62), lamp('小', !big, 62));

export const pictures = {
  parlour: placeCard('livingRoom', { ground: 0.42, colouring: 'pink' }),
  sign: sign('回家'),
  ...states({ door_close: door(150, 320), door_open: door(150, 320, { open: true }) }),
  table: group(
    table(330, 120, 'green'),
    diceCup(90).at(20, 100),
    draw('🍬', 64).at(-90, 88).ink(),
    draw('🍭', 70).at(110, 92).ink(),
  ),
  ...states({ leftlight: board(true), rightlight: board(false) }),
  ...states({
    fox: dealer('sly', 'hips'),
    foxGloating: dealer('happy', 'cheer'),
    foxStunned: dealer('shock', 'shrug'),
  }),
  ...states({ rabbit: player('puzzled'), rabbitSad: player('cry'), rabbitHappy: player('happy') }),
  invitation: bubble('猜中了，糖全归你！', 'left'),
  mine: bubble('嘿嘿，糖归我啦', 'left'),
  shut: bubble('门还关着呢！', 'right'),
  plea: bubble('别走呀，再猜一把！', 'left'),
};
