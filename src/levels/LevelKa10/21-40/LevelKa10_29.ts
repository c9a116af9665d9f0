import {
  area,
  bob,
  hide,
  hopTo,
  inOutline,
  KaLevel,
  levelScene,
  moveTo,
  picture,
  place,
  show,
  stir,
  wait,
  wobble,
} from '#kit';

/** The chocolate loses this opacity at each long step of the finger, and comes off once it is down to `until`. */
const WEAR = { by: 1, until: 245 };

/** The keeper, without the corners beside the crown of his hat, where the panda house is seen. */
const KEEPER = [
  [-124, -185],
  [-124, 145],
  [-67, 145],
  [-45, 176],
  [-17, 185],
  [15, 176],
  [43, 145],
  [124, 145],
  [124, -185],
] as const;

/** The face, without the corners beside the chin, where the panda house is seen. */
const FACE = [
  [-112, 95],
  [112, 95],
  [112, 20],
  [94, 0],
  [82, -55],
  [48, -100],
  [-48, -100],
  [-82, -55],
  [-94, 0],
  [-112, 20],
] as const;

const scene = levelScene('他不停地给熊猫送竹子，快让他停下', {
  zoo: picture('zoo', { y: -40 }),
  house: picture('tv', { x: 0, y: 115 }),
  jumper: picture('role_2', { x: 10, y: -78 }),
  chocolate: area({ x: 153, y: -32, width: 100, height: 100 }),
  wall: picture('desk', { x: 0, y: -205 }),
  face: picture(
    { panda: 'face_1', running: 'faceRunning', polarBear: 'face_2' },
    { x: 10, y: 54, life: 'breathe', outline: FACE },
    { smear: picture('smear', { opacity: 0 }) },
  ),
  hearts: picture('hearts', { x: 145, y: 215, life: 'float' }),
  keeper: picture(
    { giving: 'role_1', insisting: 'keeperInsisting', amazed: 'role_3' },
    { x: -122, y: -250, life: 'breathe', outline: KEEPER },
  ),
  // The stick in his hand, seen once it is taken away: he holds the next one already.
  stick: picture('stick', { x: -29, y: -276, opacity: 0 }),
  parcel: picture({ bamboo: 'gift', fish: 'fish' }, { x: 165, y: -350, life: 'sway' }),
  list: picture({ bamboo: 'paper', fish: 'paperFish' }, { x: 65, y: -372 }),
  realPanda: picture('realPanda', { x: 420, y: -290, active: false }),
  remark: picture(
    { none: null, whereIsMine: 'whereIsMine', insist: 'insist', itsSnack: 'itsSnack', fishThen: 'fishThen' },
    { x: 70, y: -130 },
  ),
});

/**
 * "He keeps bringing the panda bamboo. Stop him." Rub the panda's face: it is a polar bear that ate chocolate. The
 * chocolate begins to run when the keeper brings more bamboo.
 */
export class LevelKa10_29 extends KaLevel.on(scene) {
  openTouch() {
    const { house, chocolate, jumper, face, smear, hearts, keeper, stick, parcel, list, remark, realPanda } = this;
    const insist = (words: 'insist' | 'itsSnack' = 'insist') => {
      face.picture = 'running';
      this.react(keeper, 'insisting');
      this.react(remark, words);
      keeper.runIfIdle(wobble());
    };
    this.decoy([jumper, house], () => insist());
    this.decoy(chocolate, () => insist('itsSnack'));
    this.drag([parcel, list], { missed: () => insist() });
    this.drag(stick, {
      miss: 'stay',
      picked: () => {
        stick.opacity = 255;
      },
      missed: () => {
        insist();
        stick.runUntouched(moveTo(parcel, 0.4), place(stick.startPos), () => {
          stick.opacity = 0;
        });
      },
    });

    // He won't be led away from his favourite.
    this.touch(keeper, (touch) => {
      if (!inOutline(keeper, touch)) this.wrong(touch);
      insist();
    });

    stir(face);
    // A tap smears the chocolate for a moment.
    this.touch(face, 'tap', (touch) => {
      if (inOutline(face, touch)) return this.flash(smear, { opacity: 130 }, 0.6);
      this.wrong(touch);
      insist();
    });
    const showFur = (share: number) => {
      smear.opacity = 255 * share;
    };
    this.rubAway(face, { ...WEAR, progress: showFur }, (touch) => {
      this.right(touch, 2.8);
      face.opacity = 255;
      face.picture = 'polarBear';
      smear.active = false;
      stick.active = false;
      hearts.active = false;
      keeper.run('amazed', bob());
      for (const order of [parcel, list]) order.run('fish', wait(1.1), hide());
      remark.run('fishThen', wait(1.6), place({ x: 95, y: -165 }), 'whereIsMine');
      // The real panda lives next door, and has waited for its bamboo.
      realPanda.run(wait(1.1), show(), hopTo({ x: 140, y: -315 }, 0.5, { height: 90 }));
    });
  }
}
