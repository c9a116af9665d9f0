import {
  animal,
  banknote,
  coin,
  crack,
  dizzyStars,
  type Face,
  fill,
  group,
  person,
  placeCard,
  rect,
  shelf,
  states,
  wheel,
  word,
} from '#draw';

const redWheel = wheel(36, { colour: 'red' }).ink();

/** A china pig on a little trolley, with a coin in its slot. */
const bank = (face: Face) => {
  const pig = animal('pig', 140, { face }).centre();
  return group(
    coin(46)
      .at(...pig.spot('back'))
      .at(14, 10),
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

export const pictures = {
  pig_bg: placeCard('livingRoom', { colouring: 'pink' }),
  board: shelf(210),
  ...states({
    pig_1: bank('smug'),
    pigTeasing: bank('yum'),
    pigRolling: bank('scared'),
    pig_2: group(
      fill('M-38 -20L-22 -4L-8 -24L8 -4L24 -22L40 -10Q40 30 0 30T-38 -20Z', '#FFA9BF', 4)
        .scale(0.6)
        .turn(20)
        .at(66, -62)
        .ink(),
      animal('pig', 150, { pose: 'sit', face: 'dizzy' }).centre().at(8, 0).ink(),
      crack(70).turn(60).at(36, -34),
      dizzyStars(110).at(0, 84),
      redWheel.at(72, -100),
    ),
  }),
  pig_money: group(
    banknote(110, 100).turn(-10).at(-50, 0),
    banknote(110, 50, { colour: 'green' }).turn(12).at(30, -6),
    coin(48).at(-118, -14),
    coin(48).at(-8, -22),
    coin(48).at(100, -22),
  ),
  ...states({
    girl: person('girl', 290, { pose: 'wave', face: 'pout' }),
    girlSulking: person('girl', 290, { pose: 'fold', face: 'angry' }),
    girlStartled: person('girl', 290, { pose: 'coverEars', face: 'shock' }),
    girlRich: person('girl', 290, { pose: 'cheer', face: 'wow' }),
  }),
};
