import { bubble, group, melt, type PersonOptions, person, placeCard, rect, ring, states, stroke, withFace } from '#draw';

const fox = (options: PersonOptions) => person('fox', 330, options);

const cross = stroke('M-34 -34L34 34M34 -34L-34 34', 23, 'red');

export const pictures = {
  playground: placeCard('playground', { ground: 0.55 }),
  bg: group(
    melt(rect(440, 440, 'wood', 26), rect(414, 414, 'paper', 18)).ink(),
    stroke('M-69 -190V190M69 -190V190M-190 -69H190M-190 69H190', 9, 'wood').plain(),
  ),
  iconRight: ring(96, 96, 22, 'blue'),
  ...states({
    iconError: cross.pad(4),
    crossStrolling: group(
      stroke('M-16 30V62H-30M16 30V62H2', 8, 'ink').plain(),
      withFace(cross.ink(), 'whistle', { width: 58 }),
    ),
  }),
  ...states({
    fox: fox({ pose: 'hips', face: 'smug' }),
    foxLaughing: fox({ pose: 'cheer', face: 'happy' }),
    foxShocked: fox({ pose: 'shrug', face: 'shock' }),
  }),
  yourTurn: bubble('随便你画哪儿～', 'left'),
  careful: bubble('别碰歪我的叉！', 'left'),
  putBack: bubble('叉要放在格子里！', 'left'),
  /** "Hey, where's my cross?" */
  crossGone: bubble('哎，我的叉呢？', 'left'),
  /** "Not on me!" */
  notOnMe: bubble('别往我身上画！', 'left'),
  /** "The board is down there!" */
  outside: bubble('棋盘在下面呢！', 'left'),
  foxWins: bubble('嘿嘿，我连成啦！', 'left'),
  foxLoses: bubble('谁动了我的叉？！', 'left'),
};
