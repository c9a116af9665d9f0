import {
  type Art,
  animal,
  balloon,
  basket,
  bubble,
  bust,
  chequers,
  type Face,
  fill,
  group,
  inCar,
  person,
  placeCard,
  rect,
  states,
  stroke,
  water,
} from '#draw';

/** The driver heads left. */
const driver = (face: Face) => inCar('dog', 150, { face, paint: 'orange' }).flip();

const rabbit = (face: Face) => bust('rabbit', 62, { face });

/** The balloon, with or without a passenger. */
const spectator = (passenger?: Art) =>
  group(
    balloon(210, { colour: 'rose', string: false }).ink().at(0, 90),
    stroke('M-34 -22L-30 70M34 -22L30 70', 4, 'ink').plain(),
    basket(100, { handle: false, only: 'back' }).hovering().ink().at(0, -92),
    ...(passenger ? [passenger.ink().at(0, -40)] : []),
    basket(100, { handle: false, only: 'front' }).hovering().ink().at(0, -92),
  );

/** A rock with grass on top, whose upper edge runs from one x to another. */
const cliff = (from: number, to: number, top: number) =>
  group(
    fill(`M${from} ${-top}H${to}V430H${from}Z`, '#B08968').plain(),
    rect(to - from, 26, 'lime', 6).at((from + to) / 2, top - 10),
  );

export const pictures = {
  canyon: placeCard(
    'hills',
    { ground: 0.36, colouring: 'autumn' },
    water(290, 140).at(-15, -345),
    cliff(-252, -148, -14),
    cliff(118, 252, -110),
  ),
  /** A spectator in a hot-air balloon. */
  ...states({
    spectator: spectator(rabbit('smile')),
    spectatorCheers: spectator(rabbit('wow')),
    spectatorGone: spectator(),
    spectatorWhale: spectator(animal('whale', 64, { face: 'happy' }).at(10, -13)),
  }),
  stowaway: person('rabbit', 92, { face: 'happy', pose: 'sit' }),
  flag: group(rect(10, 170, 'wood', 4), chequers(17, 5, 4).at(48, 48)),
  road: group(
    rect(290, 26, 'roadDeep', 8),
    ...[-105, -35, 35, 105].map((x) => rect(38, 6, 'white', 3).plain().at(x, 3)),
    ...[-134, 134].map((x) => rect(14, 40, 'amber', 5).at(x, 8)),
  ).pad(0, 34),
  ...states({ car: driver('smile'), carShocked: driver('shock'), carHappy: driver('happy') }),
  whale: animal('whale', 118, { face: 'happy' }),
  /** The whale's jet of water. */
  jet: group(
    fill('M-16 130Q-10 -40 -34 -110Q-70 -120 -66 -142H66Q70 -120 34 -110Q10 -40 16 130Z', 'sky').ink(),
    stroke('M-4 100Q-2 -20 -14 -100M6 60Q6 -40 16 -104', 6, 'white').plain(),
  ),
  noRides: bubble('我只看热闹，不载客！', 'right'),
  /** "Ow, my back!" The bridge says so. */
  ache: bubble('哎哟，我的腰！', 'top', 'lemon'),
  stuck: bubble('桥太低，开不上去！', 'right'),
  higher: bubble('再抬高一点点！', 'right'),
  /** "Stop shaking the bridge, I get carsick!" */
  shaky: bubble('别晃桥，我晕车！', 'right'),
  /** "Take me for a ride!" */
  takeMe: bubble('带我兜风去！', 'left', 'lemon'),
};
