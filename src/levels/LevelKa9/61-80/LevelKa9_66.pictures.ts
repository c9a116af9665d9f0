import { animal, blackboard, bubble, draw, frame, group, log, placeCard, rect, states, stroke } from '#draw';

const chalk = (d: string) => stroke(d, 11, 'white').plain();

const one = chalk('M0 -36V36');
const PLUS_BAR = 'M-22 0H22';
const PLUS_UPRIGHT = 'M0 -22V22';

const happyOwl = animal('owl', 210, { face: 'love' });

export const pictures = {
  clearing: placeCard(
    'forest',
    { ground: 0.4, colouring: 'morning' },
    ...[-190, 190].map((x) => rect(22, 260, 'wood', 6).at(x, -60).ink()),
    blackboard(484, 290).at(0, 140),
    log(230).at(100, -295),
  ),
  /** 11 and 4 + 1 = 8, with a gap for the first plus sign. */
  equation: frame(
    440,
    84,
    one.at(-202, 0),
    one.at(-170, 0),
    chalk('M8 36V-36L-24 16H22').at(-46, 0),
    chalk(PLUS_BAR + PLUS_UPRIGHT).at(18, 0),
    one.at(70, 0),
    chalk('M-18 -12H18M-18 12H18').at(122, 0),
    chalk('M0 -4C-26 -12 -20 -36 0 -36S26 -12 0 -4C-30 6 -24 36 0 36S30 6 0 -4').at(186, 0),
  ),
  symbol_1: chalk(PLUS_BAR),
  symbol_2: frame(76, 76, chalk(PLUS_UPRIGHT)),
  /** The stroke once it has left the blackboard, as a stick of chalk. */
  chalkStick: frame(76, 76, rect(14, 58, 'white', 5).ink()),
  /** "That's way off!" */
  tooLittle: bubble('差得远呢！', 'right'),
  /** "Then the plus sign adds thin air?" */
  nothing: bubble('加号加了个寂寞？', 'right'),
  /** "Tapping it doesn't take it away!" */
  onlyTapped: bubble('光点可拿不走！', 'right'),
  /** "It isn't gone yet!" */
  stillThere: bubble('还没拿走呢！', 'right'),
  /** "I have one too!" */
  meToo: bubble('我也有一根！', 'right'),
  praise: draw('💯', 80),
  /** "Look, a uni-mouse!" It sounds nearly like the Chinese unicorn. */
  boast: bubble('我是独角鼠！', 'middle'),
  ...states({
    owl: animal('owl', 210, { face: 'calm' }),
    owlRuffled: animal('owl', 210, { pose: 'fly', face: 'shock' }),
    owlHorned: group(
      happyOwl.ink(),
      rect(16, 72, 'white', 5)
        .ink()
        .at(happyOwl.spot('eyes')[0], happyOwl.spot('eyes')[1] + 74),
    ),
    owlPleased: animal('owl', 210, { pose: 'fly2', face: 'happy' }),
  }),
  ...states({
    mouse: animal('mouse', 160, { pose: 'sit', face: 'puzzled' }),
    mouseDizzy: animal('mouse', 160, { pose: 'sit', face: 'dizzy' }),
    mouseGlad: animal('mouse', 160, { pose: 'sit', face: 'happy' }),
  }),
};
