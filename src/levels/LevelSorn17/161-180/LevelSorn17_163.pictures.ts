import {
  animal,
  bubble,
  draw,
  fill,
  group,
  hall,
  kennel,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  stacked,
  states,
  strawRoof,
  sun,
} from '#draw';

const box = melt(rect(130, 92, 'green', 8), rect(26, 92, 'red')).at(0, -16);
/** The pattern of the wrapping paper: bones, flat enough that nobody pulls at them. */
const print = group(...[-38, 38].map((x) => draw('🦴', 46).shape('lime').plain().at(x, -22)));
const loop = fill('M0 0C14 -44 56 -40 46 -12Q38 2 0 0Z', 'red', 4);
const lid = melt(
  loop.at(0, 14),
  loop.flip().at(0, 14),
  rect(148, 30, 'lime', 7),
  rect(26, 30, 'red'),
  oval(22, 20, 'crimson').at(0, 20),
);

/** A hut with a roof of straw, and Christmas lights along it. */
const hut = group(
  stacked(hall(250, 160, { bays: ['window', 'blank'], surface: 'logs', walls: 'tan' }), strawRoof(330, 140)),
  ...(['red', 'green', 'blue', 'yellow', 'red', 'green', 'blue'] as const).map((colour, i) =>
    oval(18, 22, colour)
      .ink()
      .at(-126 + 42 * i, 150),
  ),
);
const openDoor = rect(84, 130, 'ink', 6).at(62, 68);
const shutDoor = group(rect(84, 130, 'red', 6).ink(), oval(12, 12, 'gold').plain().at(28, -4)).at(62, 68);

const santa = (options: PersonOptions) =>
  person('santa', 330, { clothes: 'shorts', colour: 'red', second: 'white', ...options });

const happyDog = animal('dog', 165, { pose: 'sit', face: 'love' });
const [mouthX, mouthY] = happyDog.spot('mouth');

export const pictures = {
  savannah: placeCard('savannah', { ground: 0.52 }),
  ...states({ sun: sun(120, 'smug'), sunLaughing: sun(120, 'happy') }),
  kennel: kennel(120),
  giraffe: animal('giraffe', 280, { face: 'happy' }),
  ...states({ house1: group(hut, shutDoor), house2: group(hut, openDoor) }),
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
    santa: santa({ face: 'worry', pose: 'stand', holdLeft: '🎁' }),
    santaScared: santa({ face: 'scared', pose: 'lift', holdLeft: '🎁' }),
    santaMerry: santa({ face: 'happy', pose: 'stand', holdLeft: '🎁' }),
  }),
  ...states({
    gift1: group(box.ink(), print, lid.at(0, 38)),
    gift2: group(lid.turn(62).at(96, 2).ink(), melt(rect(122, 24, 'teal', 6).at(0, 30), box), print),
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
  /** "This one is for the children!" */
  forKids: bubble('这份是给小朋友的！', 'left'),
  /** "I'm not sleepy, I'm hungry!" */
  hungry: bubble('不困，我饿！', 'left'),
  /** "Woof! Woof!" */
  bark: bubble('汪！汪！', 'left'),
  /** "I've been waiting for you on the roof!" */
  onTheRoof: bubble('我在屋顶\n等你半天！', 'left'),
  /** "Old friend, do come in!" */
  welcome: bubble('自己人，快请进！', 'left'),
};
