import {
  area,
  bob,
  eased,
  isTap,
  levelScene,
  type Motion,
  meet,
  moveTo,
  picture,
  set,
  squash,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('石门睡得真沉，怎样把它震醒？', {
  cave: picture('cave', { y: -40 }),
  door: picture(
    { asleep: 'door1', frowning: 'doorFrowning', open: 'door2' },
    { x: 95, y: -150, springy: false },
    { besideDoor: area({ x: -35, width: 230, height: 360 }) },
  ),
  snores: picture('snores', { x: 185, y: 95, life: 'float' }),
  man: picture(
    { thinking: 'man1', puzzled: 'manPuzzled', pushing: 'man2', cheering: 'manCheering' },
    { x: -175, y: -240, life: 'breathe' },
    { body: area({ width: 90, height: 280 }) },
  ),
  bat: picture({ asleep: 'bat', dizzy: 'batDizzy' }, { x: -120, y: 305, life: 'breathe' }),
  stones: [
    picture('rock', { x: -75, y: -345, active: false }),
    picture('rock', { x: 205, y: -372, scale: 1.2, active: false }),
    picture('rock', { x: -10, y: -300, scale: 0.8, active: false }),
  ],
  hammer: picture('hammer', { x: 60, y: -392 }),
  squeak: picture('squeak', { x: -30, y: 95, active: false }),
});

/** The height from which the stones drop. */
const CEILING = 330;
/** How far above the man's middle the bat lands. */
const ON_HIS_CURLS = 172;
/** Where the man leans against the door, in units from its middle. */
const AT_DOOR = { x: -165, y: -32 };

/**
 * "The stone door is fast asleep. How do you shake it awake?" Shake the phone. The rubber hammer only squeaks, and a
 * man who leans against the door can't move it.
 */
export class LevelSorn5_141 extends WriteLevel.on(scene) {
  openTouch() {
    const { door, besideDoor, snores, man, body, bat, hammer, squeak } = this;
    const grumble = () => {
      this.react(door, 'frowning');
      snores.runIfIdle(wobble());
    };
    this.setAccelerometerEnabled(true);
    wobbleAtTouch(bat);
    this.clickError({ elementNode: door, wrongCallback: grumble });
    this.clickTarget({
      elementNode: hammer,
      limitedRange: 'default',
      wrongCallback: () => {
        grumble();
        this.showBriefly(squeak);
      },
    });
    this.clickTarget({
      elementNode: man,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: (event) => {
        const stays = man.isNotMove || isTap(event);
        if (stays || !meet(body, besideDoor)) {
          this.wrong(event, stays ? 'click' : 0);
          this.react(man, 'puzzled');
          return;
        }
        man.isNotMove = true;
        man.position = { x: door.x + AT_DOOR.x, y: door.y + AT_DOOR.y };
        man.picture = 'pushing';
        man.life = 'shiver';
      },
    });
  }

  override onAccelerometerChange(accEvent: Motion) {
    this.onShake({ accEvent, progressCallback: () => this.#quake(), winCallback: () => this.#awake() });
  }

  /** The door rattles, and one more stone drops from the ceiling. */
  #quake() {
    const { door, bat, stones } = this;
    door.runIfIdle(wobble(1, 4));
    if (this.gameOver) return;
    bat.runIfIdle(wobble(2, 10));
    const stone = stones.find((one) => !one.active);
    if (!stone) return;
    const floor = stone.position;
    stone.y = CEILING;
    stone.active = true;
    stone.run(eased(moveTo(floor, 0.4), 'in'), bob(1, 18));
  }

  #awake() {
    const { door, snores, man, bat } = this;
    this.right(door, 2.4);
    door.picture = 'open';
    snores.active = false;
    man.run('cheering', set({ life: 'breathe' }), wait(0.8), squash());
    // The bat was asleep, too, and lands on his curls.
    bat.stopRuns();
    bat.run(wait(0.4), eased(moveTo({ x: man.x, y: man.y + ON_HIS_CURLS }, 0.4), 'in'), 'dizzy');
  }
}
