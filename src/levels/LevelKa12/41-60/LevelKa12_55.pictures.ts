import {
  basket,
  bubble,
  draw,
  type Face,
  fill,
  group,
  line,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  remote,
  row,
  states,
  steps,
  stroke,
  torch,
  withFace,
} from '#draw';

/** A delivery drone, which brings a picnic basket. */
const drone = (face: Face) =>
  group(
    ...[-1, 1].map((side) =>
      group(
        line(
          [
            [side * 40, 20],
            [side * 66, 44],
          ],
          12,
          'stone',
        ),
        rect(10, 26, 'stone').at(side * 66, 56),
        oval(74, 14, 'silver').at(side * 66, 70),
      ),
    ),
    stroke('M-34 30V62M34 30V62', 6, 'stone'),
    basket(104, { content: row([draw('🥪', 44), draw('🍎', 38)]) })
      .ink()
      .at(0, -92),
    withFace(rect(136, 92, 'rose', 40).ink(), face, { width: 96 }),
  ).scale(0.8);
/** In trainers, it means to deliver on foot. */
const walker = group(
  stroke('M-30 30L-42 84M30 30L44 76', 12, 'stone').ink(),
  ...[-1, 1].map((side) => group(rect(11, 26, 'stone').at(side * 50, 56), oval(78, 14, 'silver').at(side * 50, 70))),
  draw('👟', 78).ink().at(-52, -90),
  draw('👟', 78).ink().at(38, -82),
  withFace(rect(160, 96, 'rose', 44), 'happy', { width: 116 }).ink(),
).standing();
const friend = (options: PersonOptions) => person('jogger', 290, options);

export const pictures = {
  camp: placeCard('forest', { ground: 0.45 }),
  ...states({
    boy: drone('scared').hovering(),
    droneBlind: drone('sleep').hovering(),
    droneLanded: drone('happy').standing(),
    droneWalking: walker,
  }),
  ...states({
    girl: friend({ face: 'worry', pose: 'wave', look: 'up' }),
    girlSteering: friend({ face: 'worry', look: 'right', hold: remote(90) }),
    girlServed: friend({ face: 'yum', hold: basket(84, { content: row([draw('🥪', 36), draw('🍎', 30)]) }).ink() }),
    girlRelieved: friend({ face: 'happy', look: 'right', hold: remote(90) }),
  }),
  /** A tent with a dark opening, the flap that is tied back already, and the other one, shut and open. */
  tent: group(fill('M0 -130L128 110H-128Z', 'orange', 8), fill('M0 -60L86 110H-86Z', 'night', 6)),
  cloth_1: fill('M-44 -70L40 76H12Q-6 10 -44 -70Z', 'amber', 5),
  cloth_2: fill('M6 -76L66 76H-82Z', 'yellow', 5).pad(4),
  cloth_3: fill('M44 -76L-4 76H-36Z', 'yellow', 5),
  cell_1: draw('🪫', 92).pad(10),
  cell_2: draw('🔋', 92).pad(10),
  /** A solar charger with a bay for a battery. */
  charger: group(
    rect(128, 150, 'stone', 16),
    ...steps(0, 3).map((i) => rect(34, 26, 'navy', 3).at(36 * (i - 1), 52)),
    rect(76, 92, 'coal', 10).at(0, -18),
    draw('⚡', 34).at(0, -18),
  ),
  telecontrol_1: remote(140).grey().pad(16),
  remoteLit: remote(140).pad(16),
  /** The signal of the remote control. */
  telecontrol_2: stroke('M-16 20Q0 4 16 20M-32 4Q0 -28 32 4M-48 -12Q0 -60 48 -12', 9, 'lime').pad(4),
  flashlight: torch(130),
  /** The friend: "The battery? I still had it at bedtime." and "That one is flat. Charge it first!" */
  remoteEmpty: bubble('电池呢？昨晚睡前还在', 'right'),
  batteryFlat: bubble('没电了，先充充电', 'right'),
  /** The friend: "Don't look, it's so untidy in there …" */
  untidy: bubble('别看，里面太乱了……', 'right'),
  /** The friend: "It obeys nothing but the remote control." */
  onlyRemote: bubble('它只听遥控器的话', 'right'),
  /** The drone: "I'm not looking, I'm not looking …" */
  notLooking: bubble('我不看，我不看……', 'right'),
  /** "I'll deliver on foot!" */
  onFoot: bubble('以后\n走着\n送！', 'left'),
  /** "The torch takes large batteries." and "Nothing in here to charge." */
  torchTooLarge: bubble('手电用的是大号电池', 'left'),
  nothingToCharge: bubble('放节电池才能充', 'right'),
};
