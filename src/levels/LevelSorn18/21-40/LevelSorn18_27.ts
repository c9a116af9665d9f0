import {
  hide,
  INK,
  levelScene,
  meet,
  moveTo,
  picture,
  SornLevel,
  scaleTo,
  show,
  together,
  WHITE,
  wait,
  wobble,
} from '#kit';

const scene = levelScene(
  { before: '没带', word: '钥匙', comma: '，', rest: '被锁在空间站外面了，怎么办？' },
  {
    space: picture('space', { y: -40 }),
    station: picture({ shut: 'spacestaion', open: 'stationOpen' }, { x: -10, y: 75, life: 'float' }),
    spacecraft: picture('spacecraft', { x: 150, y: 265, scale: 0.8, springy: false }),
    earth: picture({ smiling: 'earth', amazed: 'earthAmazed' }, { x: 150, y: 265, life: 'breathe' }),
    astronaut: picture({ worried: 'astronaut', glad: 'astronautGlad' }, { x: 40, y: -220, springy: false }),
    passport: picture('passport', { x: 40, y: -262, springy: false }),
    pocket: picture('pocket', { x: 40, y: -292, springy: false }),
    home: picture({ glad: 'home', stunned: 'homeStunned' }, { y: -97, active: false, life: 'breathe' }),
    doormat: picture({ flat: 'doormat', lifted: 'doormatLifted' }, { x: -165, y: -225, life: 'float' }),
    meToo: picture('meToo', { x: -155, y: -30, active: false }),
    noKey: picture('noKey', { x: -90, y: 180, active: false }),
    noTeeth: picture('noTeeth', { x: -90, y: 180, active: false }),
    coming: picture('coming', { x: -75, y: 318, active: false }),
    knock: picture('knock', { x: 10, y: 205, active: false }),
  },
);

/** Where the spacecraft takes him aboard. */
const PICK_UP = { x: -131, y: 139.637 };
/** Where he holds up his passport, from his own middle. */
const IN_HAND = { x: -105.67, y: 31.495 };

/**
 * "Locked out of the space station without a key!" Pull out his passport. Earth sees it and sends a spacecraft for him.
 * The key hangs at home. Whoever looks for it under the doormat finds somebody else who is locked out.
 */
export class LevelSorn18_27 extends SornLevel.on(scene) {
  openTouch() {
    const {
      word,
      noTeeth,
      spacecraft,
      station,
      astronaut,
      passport,
      pocket,
      earth,
      home,
      doormat,
      meToo,
      noKey,
      coming,
      knock,
    } = this;
    this.decoy([station, astronaut], 'tap', () => {
      station.runIfIdle(wobble());
      this.showBriefly(noKey);
    });
    word.z = 1;
    this.drag(word, {
      tap: 'offer',
      miss: 'home',
      missed: () => meet(word, station) && this.showBriefly(noTeeth),
    });
    // In space, only white writing can be read.
    word.on('move', () => {
      word.tint = WHITE;
    });
    word.on(['end', 'cancel'], () => {
      word.tint = INK;
    });
    this.drag(doormat, {
      tap: 'drop',
      miss: 'home',
      missed: () => {
        this.react(doormat, 'lifted', 2.4);
        this.showBriefly(meToo, 2.4);
      },
    });
    this.drag(passport, {
      axis: 'y',
      within: ({ y }) => y >= passport.startPos.y && y <= this.node.height / 2,
      from: pocket,
      hit: () => {
        this.right({ x: 0, y: 0 }, 3.5);
        pocket.active = doormat.active = false;
        astronaut.add(passport);
        passport.position = IN_HAND;
        astronaut.run('glad', wait(0.7), together(scaleTo(0, 0.3), moveTo(PICK_UP, 0.3)));
        spacecraft.run(moveTo(PICK_UP, 0.5), wait(0.7), moveTo(spacecraft.startPos, 0.5), hide());
        coming.run(show(), wait(1.7), hide());
        earth.run('amazed', wait(1.7), 'smiling', together(moveTo({ x: 0, y: -300 }, 0.3), scaleTo(1.4, 0.3)));
        home.run(wait(2), show(), wait(0.5), 'stunned');
        // There has been somebody in there all along.
        station.run(wait(2.5), 'open');
        knock.run(wait(2.5), show());
      },
    });
  }
}
