import { bubble, frame, group, match, type PersonOptions, person, poly, rect, states, word } from '#draw';

const pig = (options: PersonOptions) => person('pig', 170, options);
const cat = (options: PersonOptions) => person('cat', 170, options);

const rooms = [rect(210, 210, 'wallBlue').at(-105, -91), rect(210, 210, 'lemon').at(105, -91)];
const roof = (colour: 'wallPink' | 'sandDeep') =>
  poly(
    [
      [-210, 14],
      [-105, 196],
      [105, 196],
      [210, 14],
    ],
    colour,
  );

export const pictures = {
  match: match(204).turn(90).ink(),
  bungalow: frame(420, 392, ...rooms, roof('wallPink')),
  // Seen from the side, the roof is a wall that runs into the distance.
  tower: frame(
    420,
    392,
    ...rooms,
    roof('sandDeep'),
    group(word('2楼', 46).turn(-90).at(-70, 90), word('1楼', 46).turn(-90).at(70, 90)),
  ),
  ...states({
    pig: pig({ face: 'bored', pose: 'think' }),
    pigScared: pig({ face: 'scared', pose: 'coverEars' }),
    pigCheering: pig({ face: 'happy', pose: 'cheer' }),
  }),
  ...states({
    cat: cat({ face: 'calm' }),
    catScared: cat({ face: 'shock', pose: 'coverEars' }),
    catCheering: cat({ face: 'happy', pose: 'cheer' }),
    catAnnoyed: cat({ face: 'strain', pose: 'coverEars' }),
  }),
  /** "I'd so like to live upstairs…" */
  wish: bubble('好想住楼上……', 'left'),
  /** "The attic has no floor, it leaks pigs!" */
  attic: bubble('阁楼没地板，会漏猪！', 'left'),
  /** "Don't pull our house down!" */
  stop: bubble('别拆我们的家！', 'left'),
  /** "Wrong way round! I'm downstairs!" */
  downstairs: bubble('反啦，我成楼下了！', 'left'),
  /** "Help, we're standing on the ceiling!" */
  overturned: bubble('救命，踩到天花板了！', 'left'),
  /** "I live upstairs now!" */
  upstairs: bubble('我住到楼上啦！', 'left'),
  /** The cat, from below: "You up there, stop jumping!" */
  stopJumping: bubble('楼上的，别跳了！', 'topLeft'),
};
