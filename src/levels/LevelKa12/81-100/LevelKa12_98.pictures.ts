import {
  balloon,
  basket,
  bubble,
  cardLayer,
  draw,
  type Face,
  group,
  person,
  placeCard,
  row,
  seesaw,
  states,
  stroke,
} from '#draw';

const monkey = (face: Face) => person('monkey', 220, { face, pose: 'sit' });

const bough = group(stroke('M-260 -196Q-170 -214 -60 -196', 26, 'wood').ink(), draw('🌿', 70).at(-66, 204));

export const pictures = {
  /** The bough on the left is for the monkey. */
  meadow: placeCard('forest', { ground: 0.6 }, cardLayer(bough)),
  ...states({
    boy: monkey('smug'),
    monkeyRefusing: monkey('angry'),
    monkeyLeaping: person('monkey', 220, { face: 'wow', pose: 'jump', look: 'up' }).hovering(),
    monkeyDelighted: person('monkey', 220, { face: 'yum', pose: 'sit', hold: '🍌' }),
  }),
  basket: basket(200, { content: row([draw('🥪', 64), draw('🍎', 56)]) }),
  ...states({
    girl_1: person('mum', 330, { face: 'worry', pose: 'wring' }),
    mumShrugging: person('mum', 330, { face: 'worry', pose: 'shrug' }),
    mumHappy: person('mum', 330, { face: 'happy' }),
    mumStartled: person('mum', 330, { face: 'shock', pose: 'startle' }),
  }),
  ...states({
    girl_2: person('girl', 230, { face: 'pout', pose: 'fold' }),
    girlStartled: person('girl', 230, { face: 'wow', pose: 'wide' }).hovering(),
    girlHappy: person('girl', 230, { face: 'happy', pose: 'clasp' }).flip(),
  }),
  sweet: draw('🍌', 88),
  ...states({ plank: seesaw(300, { tilt: 14 }), plankTipped: seesaw(300, { tilt: -14 }) }),
  bowie: balloon(120, { colour: 'red' }),
  /** "I won't go!" */
  refusal: bubble('我就不走！', 'middle'),
  /** "One more!" */
  more: bubble('真香！再来一根！', 'middle'),
  /** "I don't eat off the ground!" */
  dirty: bubble('掉地上的我不吃！', 'middle'),
  /** "Your turn up there!" */
  yourTurn: bubble('换你上树！', 'middle'),
  /** "A balloon is too light to press the plank down!" */
  light: bubble('气球太轻，\n压不动木板！', 'middle'),
};
