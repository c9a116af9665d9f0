import {
  type AnimalOptions,
  animal,
  badge,
  bubble,
  bush,
  draw,
  fill,
  frame,
  groundShadow,
  group,
  lilyPad,
  oval,
  placeCard,
  rect,
  ring,
  states,
  stroke,
  tree,
} from '#draw';

const snail = (options: AnimalOptions) => animal('snail', 125, options).flip();
/** With its number for the race on its shell. */
const racer = (options: AnimalOptions) => {
  const runner = snail(options);
  const [x, y] = runner.spot('back');
  return group(runner.ink(), badge(46, 1).at(x, y - 30));
};

/** The timekeeper of the crossing. */
const frog = (options: AnimalOptions) =>
  group(lilyPad(150, 46).at(0, -46).ink(), animal('frog', 105, options).at(-14, 0), draw('⏱️', 62).at(44, -18));

const coil = 'M0 0C-26 0 -26 -26 0 -26C48 -26 48 22 0 22C-72 22 -72 -48 0 -48C90 -48 76 44 10 44H-50';

const fallenTrunk = group(rect(330, 42, '#B0744F', 14), stroke('M-130 -6H-60M-20 6H50M80 -6H120', 4, 'bark'));

const flatStone = group(rect(144, 52, 'stone', 24).at(0, -12), oval(144, 56, 'silver').at(0, 6)).ink();

export const pictures = {
  grass: placeCard(
    'river',
    { ground: 0.6 },
    flatStone.at(172, -44),
    groundShadow(110).at(176, -392),
    groundShadow(150).at(-175, -366),
  ),
  // Both looks are drawn round the origin from which the snail's way is measured.
  tree1: frame(462, 820, tree(440, { look: 'tall' }).pin('foot', [-97, -70])),
  tree2: frame(
    590,
    820,
    tree(440, { look: 'stump' }).pin('foot', [-130, -70]).ink(),
    bush(170).at(205, -150),
    fallenTrunk.turn(13.5).at(70, -128),
  ),
  ...states({
    snail1: snail({}),
    snail2: racer({ pose: 'walk' }),
    snailPuzzled: snail({ face: 'worry' }),
    snailAcross: racer({ face: 'happy' }),
  }),
  ...states({ frogBored: frog({ face: 'bored' }), frogAmazed: frog({ face: 'wow' }) }),
  /** Without the water that it comes with. */
  boat: draw('⛵', 112).crop(120, 88, 0, 12),
  saw: draw('🪚', 110).turn(-32),
  shovel: group(
    rect(14, 100, 'tan').at(0, 20),
    ring(44, 34, 9, 'red', 10).at(0, 82),
    fill('M-32 20H32V56Q28 86 0 98Q-28 86 -32 56Z', 'silver', 4),
    stroke('M0 24V66', 5, 'grey'),
  ).turn(18),
  rope: group(stroke(coil, 12, 'tan'), stroke(coil, 12, 'wood', { dash: [2, 9], flat: true })),
  /** "The clock is running…" */
  waiting: bubble('计时开始……', 'left'),
  /** "No bridge will grow here, but that tree has." */
  noBridge: bubble('桥不会自己长，\n树倒是够长了', 'left'),
  /** "I'm no ferry!" */
  notABoat: bubble('我可不是渡船！', 'left'),
  /** "What a speed! A record!" */
  record: bubble('这速度！新纪录！', 'right'),
  /** "I have no hands to hold a rope!" */
  noHands: bubble('我没有手，\n抓不住呀'),
  /** "Digging would take till next year." */
  tooSlow: bubble('挖地道？\n得挖到明年'),
  /** "Wait! I've only just lifted my foot!" */
  missedIt: bubble('等等我！\n我才刚抬脚'),
  /** "I can't swim!" */
  cantSwim: bubble('我不会游泳！'),
  /** "It's taller than me!" */
  tooTall: bubble('它比我粗多啦！'),
};
