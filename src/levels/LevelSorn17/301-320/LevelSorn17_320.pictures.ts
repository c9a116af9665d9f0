/*
 * Draws an office with a father, a copying machine, a grey son and their bubbles. The father and
 * the machine come from helpers, so that their states differ only in pose and face or in the
 * colour of the light. The son repeats the father's figure, glasses and moustache at 170 instead
 * of 285.
 */
import {
  bubble,
  type Colour,
  card,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  place,
  rect,
  sign,
  states,
  stroke,
} from '#draw';

const dad = (options: PersonOptions) => {
  // The options are spread last, so a caller that passed its own extra would replace both glasses
  // and moustache.
  const figure = person('boss', 285, { extra: ['glasses', 'moustache'], ...options });
  return group(figure.ink(), sign('袁健').scale(0.55).at(0, -20));
};

const machine = (light: Colour) =>
  group(
    melt(rect(190, 126, 'white', 12), rect(150, 12, 'coal', 6).at(-6, 8)).ink(),
    rect(130, 50, 'white', 3).ink().at(-6, -14),
    stroke('M-42 -8H42M-42 8H16', 6, 'silver').plain().at(-6, -14),
    rect(206, 24, 'cyan', 8).ink().at(0, 66),
    oval(22, 22, light).ink().at(70, 36),
  );

export const pictures = {
  office: card(place('office', 510, 425, { ground: 0.34 })),
  ...states({
    dad: dad({ pose: 'hips', face: 'smug' }),
    dadScowling: dad({ pose: 'fold', face: 'pout' }),
    dadBroke: dad({ pose: 'startle', face: 'shock' }),
    dadBeaming: dad({ pose: 'cheer', face: 'happy' }),
  }),
  ...states({ machine: machine('lime'), machineWorking: machine('red') }),
  /** The son: his father on a smaller scale, fresh from the machine. */
  son: person('boss', 170, { extra: ['glasses', 'moustache'], pose: 'hips', face: 'smug' }).grey(),
  /** "My son is a handsome one!" */
  handsome: bubble('我儿子可帅啦！', 'left'),
  likeMe: bubble('跟我一模一样！', 'left'),
  notHim: bubble('没这号人！', 'left'),
  /** All three: "Dad, pocket money!" */
  pocketMoney: bubble('爸，零花钱！', 'middle'),
  thatsHim: bubble('瞧，刚印好的！', 'left'),
};
