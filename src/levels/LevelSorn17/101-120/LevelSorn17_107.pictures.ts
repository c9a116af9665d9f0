import { type Art, bubble, darker, fill, group, melt, oval, person, placeCard, states, stroke } from '#draw';

// His beard is a head of hair the other way up.
const beard = melt(
  fill('M-126 20Q-96 120 0 124Q96 120 126 20Q150 150 0 160Q-150 150 -126 20Z', 'hairGrey'),
  ...[-56, -28, 0, 28, 56].map((degrees) => oval(70, 54, 'hairGrey').at(0, -146).turn(degrees)),
);

const portrait = group(
  group(oval(420, 420, 'gold'), oval(384, 384, 'wallGreen')).ink(),
  melt(oval(44, 60, 'skin').at(-134, 0), oval(44, 60, 'skin').at(134, 0), oval(262, 290, 'skin')),
  beard,
  ...[-98, 98].map((x) => oval(36, 24, 'blush').plain().at(x, 36)),
  // In the middle, so that it sits right either way up.
  oval(40, 64, darker('skin', 0.08)).ink(),
);

// The other way up it is a smile, with its dimples. It deepens once he can look sad.
const wrinkle = stroke('M-74 -66Q0 -140 74 -66M-86 -74L-64 -56M86 -74L64 -56', 9, 'bark').plain();

const faintWrinkle = stroke('M-74 -66Q0 -140 74 -66', 5, darker('skin', 0.2)).plain();

const spectacles = (eyes: Art) =>
  group(
    ...[-52, 52].map((x) => oval(64, 64, 'white').at(x, 0).ink()),
    stroke('M-20 -4Q0 -18 20 -4', 5, 'ink').plain(),
    ...[-52, 52].map((x) => eyes.plain().at(x, 0)),
  );
const sadEyes = spectacles(oval(16, 22, 'ink'));
const sadMouth = stroke('M-44 12Q0 -26 44 12', 10, 'bark').plain();

/** A feature on a square of yellow backing paper with a curled corner. */
const sticker = (feature: Art) =>
  group(fill('M-70 -42H70V22L50 42H-70Z', 'lemon', 6).ink(), feature.scale(0.78), fill('M70 22H50V42Z', 'white').ink());

/** Where the stickers belong, as in a sticker book. */
const places = group(
  ...[-52, 52].map((x) => stroke('M-32 0A32 32 0 0 1 32 0A32 32 0 0 1 -32 0', 5, 'bark', { dash: [10, 10] }).at(x, 0)),
  stroke('M-44 12Q0 -26 44 12', 6, 'bark', { dash: [10, 10] }).at(0, -82),
).plain();

export const pictures = {
  room: placeCard('room', { ground: 0.3, colouring: 'pink' }),
  ...states({ face: group(portrait, faintWrinkle, places), faceFrowning: group(portrait, wrinkle) }),
  ...states({
    eye: sticker(sadEyes),
    eyeSad: sadEyes,
    eyeLaughing: spectacles(stroke('M-17 -6Q0 18 17 -6', 7, 'ink')),
  }),
  ...states({ mouth: sticker(group(oval(130, 66, 'skin').plain(), sadMouth)), mouthStuck: sadMouth }),
  cat: person('cat', 195, { face: 'happy', pose: 'lift' }).turn(180),
  catUpright: person('cat', 195, { face: 'happy', pose: 'lift' }),
  catRelieved: person('cat', 195, { face: 'dizzy', pose: 'wide' }),
  ...states({
    girlPuzzled: person('girl', 205, { face: 'puzzled', pose: 'think' }),
    girlSad: person('girl', 205, { face: 'sad', pose: 'bow' }),
    girlGlad: person('girl', 205, { face: 'happy', pose: 'cheer' }),
  }),
  /** "He can't see a thing without his glasses!" */
  noGlasses: bubble('他没戴眼镜，\n啥也看不见！', 'right'),
  /** "Hee hee! What are you sad about?" */
  giggle: bubble('嘻嘻，你愁什么呀？'),
  /** "Grandpa has grown hair!" */
  newHair: bubble('爷爷长出头发啦！', 'right'),
};
