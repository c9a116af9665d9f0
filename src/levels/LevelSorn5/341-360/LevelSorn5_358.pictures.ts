import {
  animal,
  bottle,
  bubble,
  bush,
  bust,
  card,
  draw,
  frame,
  group,
  type PersonOptions,
  person,
  place,
  signpost,
  states,
  word,
} from '#draw';

/** The champion, in one box for all steps of the run. */
const champion = (options: PersonOptions) =>
  frame(260, 350, person('neighbour', 310, { clothes: 'vest', colour: 'red', second: 'navy', ...options }).at(0, -8));
const friend = (options: PersonOptions) => person('jogger', 250, options);

export const pictures = {
  river: card(place('river', 900, 820, { ground: 0.6 })),
  man1: champion({ pose: 'side' }),
  championScared: champion({ pose: 'side', face: 'scared' }),
  championJumping: champion({ pose: 'jump', face: 'strain' }),
  championLaden: frame(
    330,
    430,
    group(
      person('neighbour', 310, {
        clothes: 'vest',
        colour: 'red',
        second: 'navy',
        face: 'happy',
        pose: 'cheer',
        hold: draw('🗽', 150),
        holdLeft: bottle(150, { level: 0.95, liquid: 'bark', content: word('酱\n油', 24, { colour: 'white' }) }),
      }),
      animal('penguin', 100, { face: 'happy' }).ink().at(0, 190),
    ).at(0, -30),
  ),
  championStep1: champion({ pose: 'sideRun', face: 'happy', step: 1 }),
  championStep2: champion({ pose: 'sideRun', face: 'happy', step: 2 }),
  championStep3: champion({ pose: 'sideRun', face: 'happy', step: 3 }),
  man2: group(bust('neighbour', 100, { face: 'dizzy', clothes: 'vest', colour: 'red' }), draw('🛟', 190).at(0, -135)),
  ...states({ people: friend({ face: 'smile', pose: 'wave' }), friendServed: friend({ face: 'yum', pose: 'clasp' }) }),
  /** "My soy sauce is here!" */
  errand: bubble('我的酱油来啦！', 'middle'),
  shore: frame(220, 52, ...[-4, 30, 64].map((x) => draw('🌷', 48).at(x, 0))),
  grass: bush(170),
  frog: animal('frog', 80, { face: 'happy' }),
  sign: signpost(150, 170, word('环球跑道', 30)),
};
