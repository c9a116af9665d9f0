import {
  basket,
  bubble,
  bulb,
  type Colour,
  candle,
  card,
  coin,
  type Face,
  frame,
  group,
  match,
  melt,
  oval,
  type PersonOptions,
  person,
  poly,
  rect,
  shade,
  states,
  stroke,
  type Who,
  word,
} from '#draw';

const townHouse = (x: number, height: number, walls: Colour, panes: Colour) =>
  group(
    rect(150, height, walls).at(0, height / 2),
    poly(
      [
        [-80, height],
        [80, height],
        [0, height + 56],
      ],
      'snow',
      8,
    ),
    ...[-36, 36].flatMap((left) => [60, 150].map((down) => rect(42, 56, panes, 6).at(left, height - down))),
  )
    .plain()
    .at(x, -190);

/** A street on a winter night, with or without electric light. */
const street = (panes: Colour, snow: Colour) =>
  card(
    frame(
      510,
      820,
      shade(510, 820, 'dusk', 'duskLow').plain(),
      townHouse(-170, 300, '#7C6FB0', panes),
      townHouse(0, 350, '#6F7FB8', panes),
      townHouse(170, 280, '#8A6FA8', panes),
      rect(510, 230, snow).plain().at(0, -300),
    ),
  );

/** The wire with its bulbs, which ends in a switch box marked "power". */
const wire = (on: boolean) =>
  group(
    stroke('M-250 -20Q-60 60 150 -10H250', 6, 'coal').plain(),
    ...(
      [
        [-190, -38],
        [-95, -58],
        [0, -56],
      ] as const
    ).map(([x, y]) => bulb(76, { on }).turn(180).at(x, y)),
    melt(rect(110, 90, 'silver', 12), word('电', 48).at(-14, 0), oval(20, 20, on ? 'green' : 'stone').at(32, 0)).at(
      160,
      0,
    ),
  );

const matches = basket(130, {
  handle: false,
  content: group(
    ...[-36, -18, 0, 18, 36].map((x) =>
      match(70)
        .turn(x / 2)
        .at(x, 0),
    ),
  ),
});
const takings = basket(130, {
  handle: false,
  content: group(coin(48).at(-28, 0), coin(48).at(28, 0), coin(48).at(0, 14)),
}).at(0, -85);
const girl = (face: Face, reach?: PersonOptions['reach']) =>
  person('girl', 280, {
    face,
    pose: 'carry',
    clothes: 'jumper',
    hair: 'bob',
    hairColour: '#C8552B',
    ...(reach && { reach }),
  });
const customer = (who: Who, face: Face = 'happy') =>
  group(person(who, 230, { face, pose: 'carry' }).ink(), candle(74).at(0, -56));

export const pictures = {
  streetLit: street('lemon', 'ice'),
  streetDark: street('night', '#8E8FC4'),
  ...states({ line1: wire(true), line2: wire(false) }),
  /** The pull cord of the switch. Its upper end hides behind the box. */
  cord: melt(stroke('M0 0V200', 6, 'stone'), oval(28, 40, 'stone').at(0, -216)),
  /** The same cord, as long as it takes to reach the girl's hand. */
  longCord: group(stroke('M45 -245L-40 225', 6, 'stone'), oval(28, 40, 'stone').at(-44, -240)),
  ...states({
    girl: group(girl('freeze').ink(), matches.at(0, -98)),
    girlPouting: group(girl('pout').ink(), matches.at(0, -98)),
    girlSoldOut: group(girl('wow').ink(), takings),
    girlFirm: group(girl('smug', { right: [78, 20] }).ink(), takings),
  }),
  ...states({
    passerBy: person('bear', 230, { face: 'whistle', pose: 'fold' }),
    passerByStartled: person('bear', 230, { face: 'scared', pose: 'startle' }),
    passerByBuying: customer('bear').flip(),
    passerByCheated: customer('bear', 'shock').flip(),
  }),
  ...states({ rabbit: customer('rabbit'), rabbitCheated: customer('rabbit', 'shock') }),
  /** "No refunds!" */
  noRefund: bubble('概不退货！', 'middle'),
  /** "Matches? Nobody uses those any more." */
  noNeed: bubble('火柴？早就不用啦', 'right'),
  /** "Phew, that was nearly a power cut!" */
  nearly: bubble('好险，差点停电！', 'right'),
  /** "A power cut! I'll take them all!" */
  soldOut: bubble('停电啦，火柴全要了！', 'left'),
};
