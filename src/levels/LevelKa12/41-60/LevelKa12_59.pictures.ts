import {
  animal,
  bubble,
  door,
  draw,
  type Face,
  gableRoof,
  group,
  kennel,
  person,
  placeCard,
  rect,
  states,
  withFace,
} from '#draw';

const admirer = (face: Face, pose: 'back' | 'cheer') => person('man', 340, { face, pose });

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
  door: door(140, 230, { colour: 'teal' }),
  ...states({ boy_1: admirer('shy', 'back'), boy1Happy: admirer('love', 'cheer').at(36, 0) }),
  /** The neighbour, behind the door with his toothbrush. */
  boy_2: person('wolf', 185, { clothes: 'pyjamas', face: 'shock', hold: '🪥' }),
  ...states({
    dog: animal('dog', 130),
    dogGrowling: animal('dog', 130, { face: 'angry' }),
    dogPleased: animal('dog', 130, { face: 'happy', pose: 'walk' }),
  }),
  letter: draw('💌', 96),
  bone: draw('🦴', 76),
  /** The post that has lost its letter box. */
  rod: group(rect(20, 250, 'wood', 6), rect(60, 16, 'wood', 5).at(0, 120)).pad(14),
  kennel: kennel(180),
  /** "Letters go into the letter box, please." */
  notice: bubble('门缝太窄，请投信箱', 'middle'),
  /** The dog, whose kennel is being taken: "Woof! What do I get for it?" */
  bark: bubble('汪！拿什么来换？', 'middle'),
};
