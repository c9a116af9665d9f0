import {
  bob,
  hide,
  KaLevel,
  layer,
  leaning,
  levelScene,
  moveBy,
  moveTo,
  picture,
  place,
  show,
  together,
  turnBy,
  wait,
} from '#kit';

/** The places on the lane that the sleeper rolls through. */
const FOOT_OF_RAMP = { x: 50, y: -160 };
const PAST_FINISH = { x: 250, y: -180 };
/** The degrees by which the sleeper levels out on each of the two stretches. */
const LEVEL_OUT = -15;

const scene = levelScene('哪只蜗牛会先到终点？', {
  garden: picture('bg', { y: -40 }),
  referee: picture(
    { bored: 'referee', yawning: 'refereeYawning', amazed: 'refereeAmazed' },
    { x: 115, y: 110, life: 'breathe' },
  ),
  lane: layer(
    {
      sleeper: picture(
        { asleep: 'snail_1', crowned: 'sleeperAwake', awake: 'sleeperAsks' },
        { x: -68, y: -66, rotation: 30, life: 'breathe' },
      ),
    },
    { x: -85, y: 50 },
  ),
  snores: picture('snores', { x: -95, y: 85, life: 'float' }),
  crownedSnores: picture('snores', { x: 215, y: 15, active: false, life: 'float' }),
  athlete: picture(
    { eager: 'snail_2', spent: 'athleteSpent', stunned: 'athleteStunned' },
    { x: -62, y: -312, life: 'breathe' },
  ),
  fans: picture('fans', { x: -177, y: -402, life: 'breathe' }),
  remark: picture({ none: null, panting: 'panting', what: 'what', begun: 'begun' }, { x: -90, y: -188 }),
});

/**
 * "Which snail will finish first?" Tap the sleeper far behind: it lies on a ramp, and on little wheels. It rolls with
 * the phone, too, and sleeps on.
 */
export class LevelKa9_42 extends KaLevel.on(scene) {
  openTouch() {
    const { referee, sleeper, snores, crownedSnores, athlete, fans, remark } = this;
    let rolling = false;
    this.touch(referee, () => {
      this.react(referee, 'yawning', 1);
      referee.runIfIdle(bob());
    });
    this.touch(fans, () => fans.runIfIdle(bob(2, 25)));
    this.decoy(athlete, () => {
      this.react(athlete, 'spent');
      this.react(remark, 'panting');
      athlete.runIfIdle(moveBy({ x: 10 }, 0.6), moveBy({ x: -10 }, 0.2));
    });
    const roll = () => {
      rolling = true;
      snores.active = false;
      sleeper.rotation += LEVEL_OUT;
      sleeper.run(moveTo(FOOT_OF_RAMP, 0.3), together(moveTo(PAST_FINISH, 0.3), turnBy(LEVEL_OUT, 0.3)), () => {
        this.right(sleeper, 3);
        // The cheers wake the winner.
        sleeper.run('crowned', wait(1.3), 'awake', bob());
        crownedSnores.run(show(), wait(1.3), hide());
        athlete.run('stunned', wait(1.3), 'spent');
        referee.picture = 'amazed';
        remark.run('what', wait(1.3), place({ x: -40, y: -75 }), 'begun');
      });
    };
    this.touch(sleeper, { when: () => !rolling }, roll);
    this.tilt(leaning('right'), { when: () => !rolling }, roll);
  }
}
