import { bubble, draw, fill, flame, group, oval, pan, person, placeCard, row, states, steam } from '#draw';

const boy = person('dad', 350, { pose: 'give', face: 'shy', hold: '🧋', without: ['held'] }).flip();

export const pictures = {
  customIcon: row([person('woman', 300, { face: 'angry' }), person('dad', 300)], 60),
  park: placeCard('park', { colouring: 'evening', ground: 0.4 }),
  ...states({
    girl: person('woman', 350, { pose: 'fold', face: 'furious' }),
    girl_expression: person('woman', 350, { pose: 'back', face: 'happy' }),
    girlEating: person('woman', 350, { face: 'chew', hold: '🧋' }),
    girlTreated: person('woman', 350, { face: 'yum', hold: '🧋' }),
  }),
  /** The flames of her anger, in a box that reaches down to her shoulders. */
  fire: group(
    flame(150, { wild: true }).at(-62, -20),
    flame(150, { wild: true }).at(62, -20),
    flame(210, { wild: true }),
  ).pad(30),
  tea: draw('🧋', 62),
  steam: steam(150),
  /** The egg that is fried on what is left of the heat. */
  ...states({
    egg: pan(150, { content: group(oval(92, 36, 'white'), oval(34, 21, 'yellow').at(0, 4)) }),
    panEmpty: pan(150),
  }),
  /** "Too late again!" */
  tooLate: bubble('你又来晚啦！', 'middle'),
  /** "The iced tea is boiling!" */
  /** "One can even fry an egg on that!" */
  boiling: bubble('都能煎鸡蛋了！', 'middle'),
  ...states({
    boy_stand: boy,
    boyLate: person('dad', 350, { face: 'shock', pose: 'cheeks' }).flip(),
    boyForgiven: person('dad', 350, { face: 'happy' }).flip(),
    /** With full cheeks. */
    boyPuffing: group(
      person('dad', 350, { pose: 'side', face: 'mouthless' }).flip().ink(),
      oval(50, 44, 'skin').ink().at(-30, 61),
    ),
    boy_blow: group(
      fill('M-10 -52L-175 -160Q-190 -220 -130 -230Z', 'white').plain().fade(0.85),
      person('dad', 350, { pose: 'side', face: 'whistle' }).flip().ink(),
    ),
  }),
};
