import { hide, levelScene, moveTo, on, picture, SornLevel, scaleTo, stir, together, wait, wobble } from '#kit';

const scene = levelScene('没带钥匙，被锁在空间站外面了，怎么办？', {
  space: picture('space', { y: -40 }),
  station: picture({ shut: 'spacestaion', open: 'stationOpen' }, { x: -10, y: 75, life: 'float' }),
  spacecraft: picture('spacecraft', { x: 150, y: 265, scale: 0.8, springy: false }),
  earth: picture({ smiling: 'earth', amazed: 'earthAmazed' }, { x: 150, y: 265, life: 'breathe' }),
  astronaut: picture({ worried: 'astronaut', glad: 'astronautGlad' }, { x: 40, y: -220, springy: false }),
  passport: picture('passport', { x: 40, y: -262, springy: false }),
  pocket: picture('pocket', { x: 40, y: -292, springy: false }),
  home: picture({ glad: 'home', stunned: 'homeStunned' }, { x: -60, y: -84, active: false, life: 'breathe' }),
  doormat: picture({ flat: 'doormat', lifted: 'doormatLifted' }, { x: -165, y: -225, life: 'float' }),
  meToo: picture('meToo', { x: -155, y: -30, active: false }),
  noKey: picture('noKey', { x: -90, y: 180, active: false }),
  coming: picture('coming', { x: -75, y: 318, active: false }),
  welcome: picture('welcome', { x: 110, y: -70, active: false }),
  knock: picture('knock', { x: 10, y: 205, active: false }),
});

/** Where the spacecraft takes him aboard. */
const PICK_UP = { x: -131, y: 139.637 };
/** Where he holds up his passport, from his own middle. */
const IN_HAND = { x: -105.67, y: 31.495 };
/** How far to either side the passport has to be pulled, in units. */
const ASIDE = 60;

/**
 * "Locked out of the space station without a key!" Pull out his passport. Earth sees it and sends a spacecraft for him.
 * The key hangs at home. Whoever looks for it under the doormat finds somebody else who is locked out.
 */
export class LevelSorn18_27 extends SornLevel.on(scene) {
  openTouch() {
    const {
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
      welcome,
      knock,
    } = this;
    stir(earth);
    const stayShut = () => {
      station.runIfIdle(wobble());
      this.showBriefly(noKey);
    };
    this.decoy([station, astronaut], 'tap', stayShut);
    this.touch([station, astronaut], 'move', stayShut);
    const lookUnder = () => {
      this.react(doormat, 'lifted', 2.4);
      this.showBriefly(meToo, 2.4);
    };
    this.drag(doormat, {
      missed: lookUnder,
      tap: (touch) => {
        lookUnder();
        this.wrong(touch);
      },
    });
    const showPassport = () => {
      this.right({ x: 0, y: 0 }, 4);
      pocket.active = false;
      doormat.active = false;
      astronaut.add(passport);
      passport.position = IN_HAND;
      astronaut.picture = 'glad';
      const goAboard = together(scaleTo(0, 0.3), moveTo(PICK_UP, 0.3));
      coming.active = true;
      earth.picture = 'amazed';
      spacecraft.run(
        wait(0.6),
        moveTo(PICK_UP, 0.4),
        wait(0.1),
        on(astronaut, goAboard),
        wait(0.1),
        moveTo(spacecraft.startPos, 0.4),
        hide(),
        () => {
          coming.active = false;
          earth.picture = 'smiling';
        },
        on(earth, together(moveTo({ x: 0, y: -300 }, 0.4), scaleTo(1.4, 0.4))),
        () => {
          home.active = welcome.active = true;
        },
        wait(1),
        // There has been somebody in there all along.
        () => {
          welcome.active = false;
          station.picture = 'open';
          home.picture = 'stunned';
          knock.active = true;
        },
      );
    };
    this.drag(passport, {
      axis: 'y',
      within: ({ y }) => y >= passport.startPos.y && y <= this.node.height / 2,
      from: pocket,
      tap: showPassport,
      miss: 'stay',
      missed: ({ way }) => {
        // Out at the side of the pocket.
        if (Math.abs(way.x) >= ASIDE) showPassport();
        else this.sendHome(passport);
      },
      hit: showPassport,
    });
  }
}
