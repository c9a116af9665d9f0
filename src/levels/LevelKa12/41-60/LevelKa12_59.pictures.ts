import {
  animal,
  bubble,
  door,
  doorLeaf,
  draw,
  type Face,
  gableRoof,
  group,
  kennel,
  melt,
  person,
  placeCard,
  rect,
  sign,
  states,
  withFace,
} from '#draw';

const admirer = (face: Face, pose: 'back' | 'clasp') => person('man', 340, { face, pose });

/** The dog with its bone. */
const chewing = animal('dog', 130, { face: 'happy', pose: 'sit' });

export const pictures = {
  setting: placeCard(
    'hills',
    { ground: 0.44 },
    group(
      rect(230, 330, 'wallPink').at(122, 40),
      gableRoof(262, 110, 'red', 'wallPink').at(122, 205),
      rect(130, 220, 'night').at(122, 30),
    ),
  ),
  kiss: withFace(draw('❤️', 110), 'shy'),
  ...states({
    door: door(140, 230, { colour: 'teal' }),
    /** Swung open, against the wall. */
    doorOpen: doorLeaf(140, 230, 'teal').ink(),
  }),
  ...states({ boy_1: admirer('shy', 'back'), boy1Happy: admirer('love', 'clasp') }),
  /** The neighbour, behind the door with his toothbrush. */
  ...states({
    boy_2: person('wolf', 185, { clothes: 'pyjamas', face: 'shock', hold: '🪥' }),
    reader: person('lady', 200, { face: 'love', hold: draw('💌', 62), reach: { right: [26, -22] } }),
  }),
  ...states({
    dog: animal('dog', 130),
    dogGrowling: animal('dog', 130, { face: 'angry' }),
    dogPleased: group(
      chewing,
      draw('🦴', 66)
        .at(...chewing.spot('mouth'))
        .at(-12, -16),
    ),
  }),
  letter: draw('💌', 96),
  bone: draw('🦴', 76),
  /** The post that has lost its letter box. */
  rod: group(rect(20, 250, 'wood', 6), rect(60, 16, 'wood', 5).at(0, 120)).pad(14),
  /** The letter box, which looks much like a kennel. */
  kennel: group(
    kennel(180),
    melt(rect(7, 62, 'silver', 3), rect(30, 22, 'red', 4).at(13, 20))
      .ink()
      .at(78, -10),
    draw('✉️', 44).at(0, 44),
  ),
  /** "Letters go into the letter box, please." */
  notice: bubble('门缝太窄，请投信箱', 'middle'),
  /** The dog, whose find is being taken: "Woof! What do I get for it?" */
  bark: bubble('汪！拿什么来换？', 'middle'),
  /** The dog, into whose home a letter is pushed: "Woof! This is my home!" */
  myHome: bubble('汪！这是我家！', 'middle'),
  /** The dog, at the door of the house: "Then I'll live here!" */
  newHome: bubble('那我住这儿！', 'top'),
  /** "The Woofs": the sound is a family name, too. */
  namePlate: sign('汪宅'),
};
