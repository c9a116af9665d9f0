import {
  animal,
  bubble,
  dizzyStars,
  draw,
  fill,
  frame,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  ring,
  states,
  stroke,
  water,
} from '#draw';

const angler = (options: PersonOptions) => person('grandpa', 265, { hat: 'straw', ...options });

export const pictures = {
  meadow: placeCard('meadow', { ground: 0.62 }),
  /** The river is a little wider than the card, so that a stone at the edge still lies in it. */
  river: frame(540, 290, water(540, 290), stroke('M-280 -141H280M-280 141H280', 12, 'sandDeep')).plain(),
  leaf: melt(fill('M-26 -10Q-12 24 26 12Q16 -22 -26 -10Z', 'green', 3), stroke('M-26 -10L10 4', 3, 'leaf')),
  ...states({
    fish: animal('fish', 96, { face: 'sly' }).flip(),
    fishStunned: animal('fish', 96, { face: 'dizzy' }).flip(),
    fishCaught: animal('fish', 96, { face: 'cry' }).flip(),
  }),
  /** What the stone has left on the fish's head. */
  lump: group(oval(34, 32, 'rose').ink(), dizzyStars(96).at(0, 18)),
  ...states({
    angler: angler({ pose: 'hips', face: 'hot' }),
    anglerTeased: angler({ pose: 'shrug', face: 'dizzy' }),
    anglerCheering: angler({ pose: 'cheer', face: 'happy' }),
  }),
  stone: draw('🪨', 128),
  fishingrod: group(
    stroke('M48 -62V30Q48 48 34 42', 4, 'grey').plain(),
    melt(oval(26, 26, 'white'), rect(26, 13, 'red').at(0, 6))
      .ink()
      .at(48, 6),
    stroke('M-52 66Q-10 -20 48 -62', 12, 'wood').ink(),
    stroke('M-52 66L-38 40', 18, 'bark').ink(),
  ),
  /** A net whose hoop lies to the lower left of the picture's middle. */
  net: group(
    stroke('M-6 -4L92 -70', 15, 'wood').ink(),
    group(
      oval(136, 116, 'white').plain().fade(0.1),
      stroke('M-50 -30L50 34M-58 4L20 50M-24 -52L60 4M50 -30L-50 34M58 4L-20 50M24 -52L-60 4', 3, 'grey').plain(),
      ring(146, 126, 11, 'amber').ink(),
    ).at(-62, -29),
    fill('M0 0H1V1H0Z', 'white').fade(0).at(135, 92),
  ),
  tooFast: bubble('游得真快，抓不住！', 'left'),
  /** "Whoosh! It has slipped out of my hands!" */
  slippery: bubble('嗖！从手里滑走了！', 'left'),
  /** "It's in a hurry, it won't bite!" */
  notBiting: bubble('它忙着赶路，\n没空咬钩！', 'left'),
  /** "Whom is the stone to stop on the bank?" */
  onTheBank: bubble('石头搁在岸上，\n拦谁呀？', 'left'),
  /** "How can I net it if it doesn't stop?" */
  neverStops: bubble('它不停下来，\n叫我怎么网？', 'left'),
  /** "Bonk! It has knocked itself dizzy!" */
  bonk: bubble('咚！它撞晕啦！', 'left'),
  /** "I'm calling the traffic police!" */
  police: bubble('我要找交警！', 'topLeft'),
};
