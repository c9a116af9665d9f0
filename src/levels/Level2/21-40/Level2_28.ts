import { eased, FirstLevel, hopTo, levelScene, moveTo, picture, together, turnBy, turnTo, wait, wobble } from '#kit';

const scene = levelScene('只有一次机会，怎样把球投进篮筐？', {
  playground: picture('playground', { y: -40 }),
  stand: picture(
    {
      up: 'shelf1',
      cracked: 'standCracked',
      crumbling: 'standCrumbling',
      failing: 'standFailing',
      leaning: 'shelf2',
      sinking: 'shelf3',
      down: 'shelf4',
    },
    { x: 148, y: 70, springy: false },
  ),
  board: picture('board', { x: 148, y: 205 }),
  ball: picture('basketball', { x: -71, y: 30, active: false }),
  hoop: picture('basket', { x: 148, y: 140 }),
  girl: picture(
    { ready: 'man1', swinging: 'man2', thrown: 'man3', glum: 'girlGlum', cheering: 'girlCheering' },
    { x: -114, y: 10, life: 'breathe', emptyCorners: { upper: [60, 65] } },
  ),
  remark: picture({ none: null, tooHigh: 'complaint', goOn: 'goOn' }, { x: -95, y: 215 }),
  fans: picture({ watching: 'fans', cheering: 'fansCheering' }, { y: -335, life: 'breathe' }),
});

/** The looks of the stand after its first three taps, and how far it leans, in degrees. The fourth brings it down. */
const DAMAGE = [
  { look: 'cracked', lean: 4 },
  { look: 'crumbling', lean: 9 },
  { look: 'failing', lean: 15 },
] as const;
/** The foot of the pole, about which the stand leans. */
const FOOT = { x: 148, y: -100 };
const FALL_SECONDS = 0.25;
/** The x at which the ball rests in the net of the hoop that lies on its side. */
const IN_NET = 108;
/** Where the fans queue below it. */
const BELOW_NET = { x: -2, y: -255 };

/**
 * "There is only one chance. How does the ball get into the hoop?" The girl throws low, so first make the stand bend
 * down with four taps. Now that it's so low, the little ones want to dunk as well.
 */
export class Level2_28 extends FirstLevel.on(scene) {
  openTouch() {
    const { stand, board, ball, hoop, girl, remark, fans } = this;
    let state: 'up' | 'falling' | 'down' | 'thrown' = 'up';
    let taps = 0;
    this.oneChance();

    const shake = () => {
      for (const part of [stand, board, hoop]) part.runIfIdle(wobble(1, 2 + taps));
    };
    const lean = (angle: number) => {
      const radians = (angle * Math.PI) / 180;
      for (const part of [board, hoop]) {
        const height = part.startPos.y - FOOT.y;
        part.stopRuns();
        part.rotation = -angle;
        part.position = { x: FOOT.x - height * Math.sin(radians), y: FOOT.y + height * Math.cos(radians) };
      }
    };
    const fall = () => {
      state = 'falling';
      remark.picture = 'none';
      this.play('click');
      stand.flip(['up', 'leaning', 'sinking', 'down'], { fps: 16 });
      for (const part of [board, hoop]) part.stopRuns();
      board.run(together(turnTo(-90, FALL_SECONDS), moveTo({ x: 45, y: -75 }, FALL_SECONDS)));
      hoop.run(together(turnTo(-90, FALL_SECONDS), moveTo({ x: 91, y: -91 }, FALL_SECONDS)), () => {
        state = 'down';
      });
    };
    const judge = (scored: boolean) => {
      if (scored) this.right(ball, 2.6);
      else this.wrong(ball);
      girl.picture = scored ? 'cheering' : 'glum';
      if (!scored) return;
      fans.picture = 'cheering';
      fans.run(wait(0.7), hopTo(BELOW_NET, 0.7, { height: 40, hops: 2 }));
    };

    // The board and the hoop belong to the stand, so tapping these counts too.
    this.touch([stand, board, hoop], { on: 'move', when: () => state === 'up' }, shake);
    this.touch([stand, board, hoop], { when: () => state === 'up' }, () => {
      taps += 1;
      stand.stopRuns();
      stand.rotation = 0;
      const damage = DAMAGE[taps - 1];
      if (!damage) return fall();
      stand.picture = damage.look;
      lean(damage.lean);
      shake();
      this.react(remark, 'goOn', 1.5);
    });
    this.touch(fans, { on: 'press', silent: true }, () => this.react(fans, 'cheering'));
    this.touch(girl, 'move', () => {
      if (state === 'up') this.react(remark, 'tooHigh');
    });
    const throwBall = () => {
      const scores = state === 'down';
      state = 'thrown';
      this.play('click');
      girl.flip(['ready', 'swinging', 'thrown'], { fps: 12 });
      this.after(0.25, () => {
        ball.active = true;
        if (scores) ball.z = 1; // seen in the net, not behind it
        ball.run(
          hopTo({ x: 0, y: -97 }, 0.25, { height: 10 }),
          eased(moveTo({ x: scores ? IN_NET : 143, y: -97 }, 0.7), 'out'),
          () => judge(scores),
        );
        ball.run(turnBy(1080, 0.95));
      });
    };
    this.touch(girl, { when: () => state === 'up' || state === 'down' }, throwBall);
    // Once the basket lies within reach, her ball can also be pulled over to it.
    this.touch(girl, 'lift', (touch) => {
      if (state === 'down' && (touch.over(hoop) || touch.over(board))) throwBall();
    });
  }
}
