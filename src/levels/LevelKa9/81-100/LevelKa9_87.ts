import { bob, curveBy, hide, KaLevel, levelScene, moveBy, type Node, picture, wait } from '#kit';

const scene = levelScene('运动会上，谁最先到终点？', {
  glade: picture('bg', { y: -40 }),
  fan: picture({ cheering: 'fan', shocked: 'fanShocked' }, { x: 10, y: 90, life: 'breathe' }),
  judge: picture({ waiting: 'judge', peering: 'judgePeering' }, { x: 160, y: 115, life: 'breathe' }),
  finish: picture('line', { x: 185, y: -217 }),
  rabbit: picture(
    { running: 'rabbit', asleep: 'rabbitAsleep', shocked: 'rabbitShocked' },
    { x: -135, y: 0, life: 'breathe' },
    { snore: picture('snore', { x: 95, y: 60, active: false }) },
  ),
  tortoise: picture(
    { running: 'tortoise', spent: 'tortoiseSpent', timing: 'tortoiseTiming', shocked: 'tortoiseShocked' },
    { x: -75, y: -215, life: 'breathe' },
  ),
  ant: picture({ running: 'ant', champion: 'antChampion' }, { x: 130, y: -395, life: 'breathe' }),
  leaf: picture('leaf', { x: 124, y: -391, life: 'hop' }),
  boast: picture('boast', { x: -20, y: -340, active: false }),
});

/** How far rabbit and tortoise get before they give up, and how far the ant has to go. */
const SPRINT = 100;
const LAST_STEP = 50;
/** The height of its middle under the cup. */
const WITH_THE_CUP = -345;

/**
 * "Who reaches the finish first on sports day?" Tap the ant in the third lane: it is one step from the line, under a
 * leaf that it carries. It steps over, and carries the cup off as well.
 */
export class LevelKa9_87 extends KaLevel.on(scene) {
  openTouch() {
    const { fan, judge, rabbit, snore, tortoise, ant, leaf, boast } = this;
    let decided = false;
    // The wind of a sprint takes the ant's leaf away.
    const blowAway = () =>
      leaf.runIfIdle(curveBy({ x: -60, y: 90 }, { x: -20, y: 200 }, { x: -190, y: 150 }, 0.8), hide());
    const sprint = (runner: Node, giveUp: () => void) =>
      this.touch(runner, { when: () => !decided && !runner.busy }, () =>
        runner.run(moveBy({ x: SPRINT }, 0.5), giveUp, blowAway, moveBy({ x: -SPRINT }, 0.5), () => this.wrong(runner)),
      );

    sprint(rabbit, () => {
      this.react(rabbit, 'asleep');
      this.showBriefly(snore);
    });
    sprint(tortoise, () => this.react(tortoise, 'spent'));
    this.touch([fan, judge], (_touch, onlooker) => onlooker.runIfIdle(bob(1)));
    this.touch(ant, { when: () => !decided }, () => {
      decided = true;
      leaf.active = false;
      ant.run(moveBy({ x: LAST_STEP }, 0.5), () => {
        this.right(ant, 2.2);
        ant.picture = 'champion';
        ant.y = WITH_THE_CUP;
        boast.active = true;
        rabbit.picture = 'shocked';
        // Who is last to notice is still timing his own race.
        tortoise.run('timing', wait(1), 'shocked');
        fan.picture = 'shocked';
        judge.picture = 'peering';
      });
    });
  }
}
