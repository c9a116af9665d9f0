import {
  animal,
  bubble,
  campFire,
  cardLayer,
  egg,
  fill,
  glow,
  group,
  oval,
  pan,
  person,
  placeCard,
  states,
  stroke,
  word,
} from '#draw';

const bigWolf = person('wolf', 370, { face: 'wow', pose: 'lift', skin: 'stone', clothes: 'vest', colour: 'purple' });

export const pictures = {
  hills: placeCard('hills', { ground: 0.46, colouring: 'night' }),
  moonlight: cardLayer(glow(400).at(60, 290)),
  ...states({
    wolf1: person('wolf', 270, { face: 'worry', pose: 'bow', clothes: 'pyjamas', colour: 'pink' }),
    wolfScared: person('wolf', 270, { face: 'scared', pose: 'coverEars', clothes: 'pyjamas', colour: 'pink' }),
    wolf2: bigWolf.at(0, 50),
  }),
  pan: group(campFire(130).at(-36, -40), pan(250).pin('inside', [-36, 30])),
  protein: fill('M-60 0Q-62 -14 -24 -14Q10 -19 40 -12Q70 -8 58 5Q40 17 4 14Q-54 18 -60 0Z', 'white'),
  // Round and spotted, like the moon.
  yolk: group(oval(66, 66, 'yellow'), oval(14, 14, 'gold').at(-12, 12), oval(9, 9, 'gold').at(14, -12))
    .ink('amber', 2)
    .pad(14),
  egg: egg(90).pad(8),
  ...states({
    hen: animal('hen', 150, { face: 'smug' }),
    /** She looks up at the moon. */
    henStares: group(
      animal('hen', 150, { face: 'shock', open: true }).turn(24).ink(),
      word('！？', 52, { colour: 'red', rim: 'white' }).at(52, 92),
    ),
  }),
  needle: group(
    fill('M-7 -48Q0 -66 7 -48L0 62Z', 'silver', 3),
    oval(5, 16, 'ink').at(0, 42),
    stroke('M0 -42Q34 -44 28 -14T40 20', 4, 'rose'),
  )
    .turn(14)
    .pad(14, 0),
  /** "Why is the sky so empty tonight?" */
  tooDark: bubble('今晚天上好黑呀……'),
  /** "Eating won't change me." */
  notHungry: bubble('光吃可变不了身'),
  /** "Since when is the moon white, with a pointed head?" */
  noMoon: bubble('月亮是黄的，\n哪有尖脑袋？'),
  /** "I'm afraid of needles!" */
  noNeedle: bubble('啊！我怕针！'),
  /** "Help, a hen!" */
  noHen: bubble('救命，有鸡！'),
  /** "Who has ever seen a black moon?" */
  noPan: bubble('锅底这么黑，\n哪像月亮？'),
  /** "Awoo! The moon smells good!" */
  howl: bubble('嗷呜！\n月亮真香！'),
};
