import {
  bubble,
  calendar,
  chair,
  draw,
  type Face,
  group,
  type Pose,
  person,
  placeCard,
  states,
  table,
  word,
} from '#draw';

const boy = (face: Face, pose: Pose) => person('boy', 260, { face, pose });
const page = (day: string, colour: 'navy' | 'red') => {
  const leaf = calendar(210, 230, { colour, title: '12月' });
  return group(leaf, word(day, 56, { colour }).at(...leaf.spot('page')));
};

export const pictures = {
  home: placeCard('kitchen', { colouring: 'cream' }),
  /** Padded, so that it takes the touches on the crooked page before it. */
  calaendar2: page('星期六', 'red').pad(20, 20),
  calaendar1: page('星期五', 'navy'),
  table: table(300, 130),
  breakfast: group(draw('🥛', 70).at(-70, 6), draw('🍳', 100).at(20, 0), draw('🍞', 70).at(100, 0)),
  chair: chair(150),
  ...states({ boy: boy('scared', 'run'), boyCrying: boy('cry', 'shrug'), boyGlad: boy('happy', 'cheer').at(0, 4) }),
  late: bubble('糟了，要迟到了！', 'left'),
  weekend: bubble('今天不用上学！', 'left'),
};
