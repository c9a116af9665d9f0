import {
  type Art,
  animal,
  banknote,
  bubble,
  coin,
  draw,
  type Face,
  fill,
  group,
  hammer,
  person,
  placeCard,
  rect,
  states,
  wheel,
  word,
} from '#draw';

const redWheel = wheel(36, { colour: 'red' }).ink();

/** A china pig on a little trolley, with a coin in its slot. */
const bank = (face: Face, paid: Art = coin(46)) => {
  const pig = animal('pig', 140, { face }).centre();
  return group(
    paid.at(...pig.spot('back')).at(14, 10),
    pig.ink(),
    rect(50, 8, 'ink', 4)
      .at(...pig.spot('back'))
      .at(14, -8)
      .plain(),
    word('¥', 40, { colour: 'crimson' }).at(34, -26),
    rect(160, 14, 'cyan', 7).at(0, -72).ink(),
    redWheel.at(-50, -86),
    redWheel.at(50, -86),
  );
};

const savings = [
  banknote(110, 100).turn(-10).at(-50, 0),
  banknote(110, 50, { colour: 'green' }).turn(12).at(30, -6),
  coin(48).at(-118, -14),
  coin(48).at(-8, -22),
  coin(48).at(100, -22),
];

const teasing = bank('yum');
const [headX, headY] = teasing.spot('head');

export const pictures = {
  pig_bg: placeCard('livingRoom', { colouring: 'pink' }),
  /** The plank of a toy seesaw, and the block below it. */
  board: rect(330, 20, 'wood', 8),
  pivot: fill('M-34 26L-14 -22H14L34 26Z', 'teal', 6),
  ...states({
    pig_1: bank('smug'),
    pigTeasing: teasing,
    pigPrepared: group(
      teasing,
      draw('⛑️', 84)
        .ink()
        .at(headX, headY + 60),
    ),
    pigBilling: bank('smug', coin(56)),
    pigRolling: bank('scared'),
    /** Head over heels, with its coins tumbling out and not a scratch. */
    pig_2: group(bank('happy').turn(165).at(-16, 0), coin(40).at(-66, -96), coin(40).at(-6, -104)),
  }),
  hammer: hammer(130),
  /** "I came prepared!" */
  prepared: bubble('早有准备！', 'right'),
  /** "Repairs: one yuan!" */
  bill: bubble('修车费，一块！', 'middle'),
  /** All of the money, and what is left of it once the bill is paid. */
  ...states({ pig_money: group(...savings), change: group(...savings.slice(0, -1)) }),
  ...states({
    girl: person('girl', 340, { pose: 'think', face: 'puzzled', look: 'down' }),
    girlSulking: person('girl', 340, { pose: 'hips', face: 'pout' }),
    girlStartled: person('girl', 340, { face: 'shock', pose: 'gasp' }),
    girlRich: person('girl', 340, { pose: 'cheer', face: 'wow' }),
  }),
};
