import { bubble, card, cloud, draw, frame, type PersonOptions, person, place, states, tree, withFace } from '#draw';

const girl = (options: PersonOptions) => person('girl', 200, options);

export const pictures = {
  // The lower part of a higher place: its painted clouds would be tried too.
  playground: card(frame(510, 820, place('playground', 510, 1240, { ground: 0.15 }).at(0, 210))),
  tree: tree(640, { look: 'tall' }),
  kite: draw('🪁', 135),
  ...states({ cloud: cloud(140), cloudCarrying: withFace(cloud(140), 'happy') }),
  ...states({
    girl: girl({ face: 'pout' }),
    girlJumping: girl({ face: 'strain', pose: 'jump' }),
    girlCheering: girl({ face: 'happy', pose: 'cheer' }),
  }),
  /** "It won't shake off, I'll have to climb up!" */
  climb: bubble('摇不下来，得爬上去！', 'right'),
  /** "So it's an elevator!" */
  elevator: bubble('原来是电梯呀！', 'middle'),
  /** "Too slippery, I can't get up!" */
  slippery: bubble('太滑了，爬不上去！', 'left'),
};
