import { hopTo, levelScene, meet, middleOf, moveTo, picture, place, show, WriteLevel, wait, wobble } from '#kit';

/** The table top and the legs, without the floor between them. */
const TABLE = [
  [-145, -100],
  [-145, 100],
  [145, 100],
  [145, -100],
  [65, -100],
  [65, 20],
  [-65, 20],
  [-65, -100],
] as const;

const scene = levelScene(
  { before: '请把花瓶放到', safePlace: '安全的地方' },
  {
    room: picture('room', { y: -40 }),
    painting: picture('vase2', { x: -150, y: 180 }),
    players: picture(
      {
        playing: 'people',
        shocked: 'peopleShocked',
        underTable: 'peopleUnderTable',
        overhead: 'peopleOverhead',
        missed: 'peopleMissed',
        hit: 'mumHit',
      },
      { x: 135, y: -120, life: 'breathe' },
    ),
    table: picture('table', { x: -95, y: -300, outline: TABLE, exact: true }),
    cloth: picture({ smooth: 'cloth1', pulled: 'cloth2' }, { x: -95, y: -235, springy: false }),
    onlyPainted: picture('onlyPainted', { x: 105, y: 65, active: false }),
    refugee: picture('refugee', { x: 135, y: -120, active: false }),
    vase: picture('vase1', { x: -95, y: -118 }),
  },
);

/** Where the words come down with the vase on them, as a shelf above all balls. */
const SHELF = { x: 62, y: 62 };
/** Where his mother stands. */
const BEHIND_THE_TABLE = { x: -150, y: -170 };
/** Dropped lower than this, the vase is under the table. Dropped further right, it is behind the boy. */
const UNDER_TABLE = -200;
const BESIDE_BOY = 60;

/**
 * "Please put the vase in / a safe place." Drag the vase onto the words "a safe place": nowhere else is it safe from
 * the ball. The boy soon needs the place too.
 */
export class LevelSorn5_261 extends WriteLevel.on(scene) {
  openTouch() {
    const { safePlace, painting, players, refugee, onlyPainted, table, cloth, vase } = this;
    safePlace.z = 1; // in front of the card, where it is brought down to the vase
    const shake = () => vase.runIfIdle(wobble(2));
    players.on('start', () => this.react(players, 'shocked'));
    this.clickError({ elementNode: table, wrongCallback: shake });
    this.clickError({ elementNode: painting, wrongCallback: () => this.showBriefly(onlyPainted) });
    this.slideTarget({
      elementNode: cloth,
      twoFinger: true,
      direction: 'topY',
      showLose: false,
      endCallback: () => {
        cloth.active = false;
      },
    });
    this.slideTarget({
      elementNode: cloth,
      direction: 'rightX',
      wrongCallback: shake,
      endCallback: () => {
        cloth.picture = 'pulled';
        shake();
      },
    });
    this.clickTarget({
      elementNode: vase,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(vase, safePlace),
      orBring: safePlace,
      endCallback: () => {
        this.right(safePlace, 2.8);
        safePlace.scale = 1.25;
        safePlace.run(moveTo(SHELF, 0.3));
        // The next shot hits his mother, and he needs a safe place too.
        players.run('missed', wait(1), 'hit', place(BEHIND_THE_TABLE), wobble(2));
        vase.run(moveTo({ x: SHELF.x, y: SHELF.y + 124 }, 0.3), wait(0.7), moveTo({ x: SHELF.x - 70 }, 0.3));
        refugee.run(wait(1), show(), hopTo({ x: SHELF.x + 62, y: SHELF.y + 138 }, 0.5, { height: 60 }));
      },
      // Wherever the vase is hidden, the ball comes too.
      wrongCallback: () => {
        if (meet(middleOf(vase, 0.5), painting)) this.showBriefly(onlyPainted);
        else if (vase.x > BESIDE_BOY) this.react(players, 'overhead');
        else this.react(players, vase.y < UNDER_TABLE ? 'underTable' : 'shocked');
      },
    });
  }
}
