import {
  type AnimalOptions,
  type Art,
  animal,
  bubble,
  draw,
  fill,
  group,
  house,
  melt,
  oval,
  person,
  placeCard,
  rect,
  states,
  word,
} from '#draw';

const ARCH = 'M-48 50V-6A48 48 0 0 1 48 -6V50Z';

/** A mailbox on its post, seen from the front, with `front` in its opening. */
const mailbox = (...front: Art[]) =>
  group(
    melt(rect(20, 150, 'wood', 4).at(0, -60), fill(ARCH, 'teal').scale(1.25).at(0, 55)).ink(),
    ...front.map((art) => art.at(0, 55)),
  );
const opening = fill(ARCH, 'night').plain();
const hangingFlap = fill('M-48 52H48Q52 96 0 98Q-52 96 -48 52Z', 'green');

const dog = (options: AnimalOptions) => animal('dog', 145, { colour: 'grey', ...options });

export const pictures = {
  village: placeCard('village', { ground: 0.66, colouring: 'evening' }),
  house: house(330, { lit: true, walls: '#FFE0D6', roof: 'blue' }),
  ...states({
    dog: dog({ pose: 'sit', face: 'angry' }),
    dogBarking: dog({ face: 'angry', open: true }).at(5, 0),
    dogBaffled: dog({ pose: 'sit', face: 'shock' }),
    dogInLove: dog({ pose: 'sit', face: 'love' }),
  }),
  ...states({
    box1: mailbox(
      melt(fill(ARCH, 'green'), word('信箱', 32, { colour: 'white' }).at(0, -16), oval(16, 16, 'gold').at(0, 30)),
    ),
    box2: mailbox(opening, hangingFlap),
    box3: mailbox(opening, hangingFlap, draw('🎁', 88).at(0, -8)),
    /** It was full of bones. */
    boxUnpacked: group(
      mailbox(opening, hangingFlap),
      ...(
        [
          [-44, 96, -50],
          [40, 104, 40],
          [0, 128, 0],
        ] as const
      ).map(([x, y, turn]) => draw('🦴', 92).turn(turn).at(x, y).ink()),
      rect(104, 62, 'amber', 6).at(0, 44).ink(),
      rect(18, 62, 'crimson').at(0, 44).plain(),
    ),
  }),
  gift: draw('🎁', 105),
  ...states({
    man: person('santa', 300, { face: 'worry', pose: 'carry' }),
    manScared: person('santa', 300, { face: 'scared', pose: 'coverEars' }),
    manMerry: person('santa', 300, { face: 'wink', pose: 'hips' }),
  }),
  /** "I'm not going in there!" */
  afraid: bubble('我可不敢\n过去！', 'left'),
  /** "It's still shut." */
  stillShut: bubble('它还\n关着呢', 'left'),
  /** "Last year's is still stuck in there!" */
  chimney: bubble('去年的还\n卡在里头！', 'left'),
  /** "It was for us?" */
  forUs: bubble('是给我们的？！', 'left'),
  /** "So we barked for nothing?" */
  protest: bubble('我们白叫了？', 'left'),
};
