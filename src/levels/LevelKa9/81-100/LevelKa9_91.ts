import {
  area,
  bob,
  hopTo,
  KaLevel,
  levelScene,
  meet,
  moveBy,
  moveTo,
  picture,
  set,
  together,
  turnBy,
  wait,
} from '#kit';

const scene = levelScene('帮她把球踢进球门', {
  pitch: picture('pitch', { y: -40 }),
  goal: picture({ still: 'net', bulging: 'netBulging' }, { x: -20, y: 5 }),
  keeper: picture(
    { bored: 'keeper', laughing: 'keeperLaughing', fallen: 'keeperFallen' },
    { x: -140, y: -52, life: 'breathe' },
  ),
  trophy: picture('ball_2', { x: -175, y: -335 }),
  player: picture(
    { waiting: 'role_1', kicking: 'role_2', eager: 'playerEager', cheering: 'playerCheering' },
    { x: 122, y: -222, life: 'breathe' },
  ),
  goldenBall: picture('ball_1', { x: -175, y: -220 }),
  // Its picture is as high as a full ball, with only air at the top.
  flatBall: picture('ball_3', { x: 15, y: -315 }, { rubber: area({ y: -12, width: 110, height: 86 }) }),
  hiss: picture('hiss', { x: -55, y: -205, active: false }),
  ready: picture('ready', { x: 115, y: -45, active: false }),
  keeperSays: picture({ nothing: null, caught: 'caught' }, { x: -20, y: 172 }),
});

/** How far a kick carries each ball, and in how many seconds. */
const GOLDEN_FLIGHT = { x: -50, y: 250 };
const FLAT_FLIGHT = { x: -20, y: 150 };
const FLIGHT_SECONDS = 0.5;
/** Where the keeper ends up with the ball in his arms. */
const IN_THE_NET = { x: -20, y: 22 };
/** Where he throws himself before the golden ball. */
const BEFORE_THE_BALL = { x: -40, y: -42 };

/** "Help her kick the ball into the goal." Swap her flat ball for the one on the trophy, then tap her. */
export class LevelKa9_91 extends KaLevel.on(scene) {
  openTouch() {
    const { goal, keeper, trophy, player, goldenBall, flatBall, rubber, hiss, ready, keeperSays } = this;
    let swapped = false;
    let kicking = false;
    const score = () => {
      this.right(goldenBall, 2.2);
      player.run('cheering', bob(3));
      // The ball takes the keeper along into the net.
      keeper.run('fallen', set({ life: undefined }), moveTo(IN_THE_NET, 0.2));
      goldenBall.run(moveTo({ x: IN_THE_NET.x, y: IN_THE_NET.y - 58 }, 0.2));
      goal.run(wait(0.2), 'bulging');
      keeperSays.run(wait(0.9), 'caught');
    };
    const fallShort = () => {
      kicking = false;
      // The balls may have been swapped during its flight.
      this.put(flatBall, swapped ? goldenBall.startPos : flatBall.startPos);
      player.picture = 'waiting';
      this.wrong(flatBall);
      this.react(keeper, 'laughing');
    };

    this.drag([goldenBall, flatBall], {
      when: () => !swapped,
      fits: () => meet(goldenBall, rubber),
      missed: (_touch, ball) => {
        if (ball === flatBall) this.showBriefly(hiss);
        this.react(keeper, 'laughing');
      },
      hit: () => {
        swapped = true;
        this.put(goldenBall, flatBall.startPos);
        this.put(flatBall, goldenBall.startPos);
        player.picture = 'eager';
        ready.active = true;
      },
    });
    this.touch(keeper, () => this.react(keeper, 'laughing', 1));
    this.touch(trophy, { when: () => !swapped }, () => goldenBall.runIfIdle(bob(1)));
    // The ball waits for her kick.
    this.touch(goldenBall, { when: () => swapped && !kicking }, () => player.runIfIdle(bob(1)));
    this.touch(player, { when: () => !kicking }, () => {
      kicking = true;
      player.picture = 'kicking';
      ready.active = false;
      if (swapped) {
        keeper.run(hopTo(BEFORE_THE_BALL, FLIGHT_SECONDS, { height: 30 }));
        goldenBall.run(together(moveBy(GOLDEN_FLIGHT, FLIGHT_SECONDS), turnBy(-360, FLIGHT_SECONDS)), score);
        return;
      }
      this.showBriefly(hiss);
      flatBall.run(moveBy(FLAT_FLIGHT, FLIGHT_SECONDS), fallShort);
    });
  }
}
