import {
  type Art,
  animal,
  bubble,
  type Colour,
  card,
  column,
  type Face,
  fill,
  foam,
  frame,
  group,
  oval,
  panel,
  person,
  place,
  row,
  states,
  water,
  word,
} from '#draw';

const bank = fill('M-270 -30H-170Q-200 30 -205 90T-262 280H-270Z', 'meadowDeep', 12).plain();

/** The water lies over the lower half of his body. */
const swimmer = (face: Face) => {
  const figure = person('neighbour', 320, { pose: 'swim', clothes: 'trunks', face }).centre().ink();
  const { width, height } = figure;
  return group(
    figure.crop(width, height * 0.72, 0, height * 0.14),
    ...[-0.4, -0.13, 0.14, 0.4].map((share, i) =>
      foam(86)
        .scale(1, 0.5)
        .at(share * width, -height * 0.22 - 4 * (i % 2)),
    ),
  );
};

/** Half an hour, as the right half of a clock's face. */
const halfHour = (colour: Colour) => fill('M0 -34A34 34 0 0 1 0 34Z', colour);
const dial = (...halves: Art[]) => group(oval(76, 76, 'paper'), ...halves).ink();

export const pictures = {
  river: card(frame(510, 520, place('hills', 510, 520, 0.58), water(510, 290).at(0, -115), bank, bank.flip())),
  ...states({
    boy: swimmer('smile'),
    boyOffended: swimmer('angry'),
    boyHappy: swimmer('happy'),
  }),
  duck: animal('duck', 80, { pose: 'sit', colour: 'yellow' }),
  /** "I'm just as fast both ways!" */
  sameSpeed: bubble('我来回游得一样快！', 'right'),
  /** "Quack! I've been here for ages!" */
  ahead: bubble('嘎！我早到啦！', 'left'),
  /** "Driver, to the other bank!" */
  fare: bubble('师傅，去对岸！', 'middle'),
  /** "I'm not that fast!" */
  tooFast: bubble('我可游不了那么快！', 'right'),
  /** "I'm not that slow!" */
  tooSlow: bubble('我哪有那么慢呀！', 'right'),
  /** "Of course it can be worked out!" */
  unsure: bubble('明明就算得出来嘛！', 'right'),
  sum: group(
    panel(440, 160),
    column(
      [
        row(
          [
            dial(halfHour('amber')),
            word('+', 44),
            dial(halfHour('cyan').flip()),
            word('=', 44),
            dial(halfHour('amber'), halfHour('cyan').flip()),
          ],
          22,
        ),
        word('两个“半小时”就是1小时', 32),
      ],
      12,
    ),
  ),
};
