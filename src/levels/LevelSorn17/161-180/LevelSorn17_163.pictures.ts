import {
  animal,
  bubble,
  draw,
  fill,
  group,
  house,
  kennel,
  melt,
  moon,
  oval,
  person,
  placeCard,
  rect,
  states,
} from '#draw';

const box = melt(rect(130, 92, 'green', 8), rect(26, 92, 'red')).at(0, -16);
const loop = fill('M0 0C14 -44 56 -40 46 -12Q38 2 0 0Z', 'red', 4);
const lid = melt(
  loop.at(0, 14),
  loop.flip().at(0, 14),
  rect(148, 30, 'lime', 7),
  rect(26, 30, 'red'),
  oval(22, 20, 'crimson').at(0, 20),
);

const happyDog = animal('dog', 165, { pose: 'sit', face: 'love' });
const [mouthX, mouthY] = happyDog.spot('mouth');

export const pictures = {
  snow: placeCard('snow', { ground: 0.52, colouring: 'evening' }),
  ...states({ moon: moon(110, 'sleep'), moonLaughing: moon(110, 'happy') }),
  kennel: kennel(120),
  ...states({ house1: house(320, { lit: true }).flip(), house2: house(320, { lit: true, open: true }).flip() }),
  ...states({
    dog: animal('dog', 165, { pose: 'sit', face: 'angry' }),
    dogBarking: animal('dog', 165, { face: 'angry', open: true }),
    dogFed: group(
      happyDog.ink(),
      draw('🦴', 74)
        .turn(45)
        .at(mouthX, mouthY - 8),
    ),
  }),
  ...states({
    santa: person('santa', 330, { face: 'worry', pose: 'think' }),
    santaScared: person('santa', 330, { face: 'scared', pose: 'lift' }),
    santaMerry: person('santa', 330, { face: 'happy', pose: 'wave', holdLeft: '🎁' }),
  }),
  ...states({
    gift1: group(box.ink(), lid.at(0, 38)),
    gift2: group(lid.turn(62).at(96, 2).ink(), melt(rect(122, 24, 'teal', 6).at(0, 30), box)),
  }),
  bone: draw('🦴', 110),
  /** "It won't let me get to the door!" */
  locked: bubble('它不让我敲门！', 'left'),
  /** "Don't push, I'm afraid of dogs!" */
  afraid: bubble('别推，我怕狗！', 'left'),
  /** "Last year I got stuck in the chimney!" */
  chimney: bubble('去年就卡在\n烟囱里了！', 'left'),
  /** "So heavy. What is in it?" */
  rattling: bubble('好沉，装的啥？', 'left'),
  /** "Woof! Woof!" */
  bark: bubble('汪！汪！', 'left'),
  /** "Old friend, do come in!" */
  welcome: bubble('自己人，快请进！', 'left'),
};
