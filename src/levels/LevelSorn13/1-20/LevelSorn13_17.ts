import { hopTo, levelScene, mask, moveTo, picture, place, Sorn13Level, show, stir, wait } from '#kit';

const scene = levelScene(
  { help: '帮助小兔', jumpOver: '跳过', river: '小河' },
  {
    sky: picture('sky', { y: -40 }),
    // The card's window, so that nobody is seen beyond its edges.
    card: mask(
      { y: -40, width: 502, height: 812 },
      {
        rabbit: picture(
          { standing: 'boy1', jumping: 'boy2', running: 'boy3', splashing: 'splashing', proud: 'rabbitProud' },
          { x: -165, y: 32 },
        ),
      },
    ),
    leftBank: picture('mountain1', { y: -40 }),
    rightBank: picture('mountain2', { y: -40 }),
    carrot: picture('carrot', { x: -216, y: -106 }),
    duck: picture({ swimming: 'duck', scoring: 'duckScores' }, { x: 5, y: -300, life: 'float' }),
    remark: picture({ waiting: 'waiting', notThat: 'notThat', dragged: 'dragged', none: null }, { x: -85, y: 225 }),
    myCarrot: picture('myCarrot', { x: 80, y: 185, active: false }),
  },
);

/** Where the rabbit plops into the water, above the duck. */
const IN_RIVER = { x: 0, y: -130 };

/**
 * "Help the rabbit / jump over / the river." Tap the words "jump over": the rabbit waits for its command, and takes any
 * other touch for a false start. His carrot obeys too.
 */
export class LevelSorn13_17 extends Sorn13Level.on(scene) {
  openTouch() {
    const { jumpOver, duck, rabbit, carrot, remark, myCarrot } = this;
    let ready = true;
    const fallIn = () => {
      ready = false;
      remark.picture = 'none';
      rabbit.run(
        'jumping',
        hopTo(IN_RIVER, 1, { height: 240 }),
        () => {
          this.wrong({ x: 0, y: 0 });
          this.react(duck, 'scoring');
        },
        'splashing',
        wait(0.5),
        place({ x: -(this.node.width + rabbit.width) / 2, y: rabbit.startPos.y }),
        () => rabbit.flip(['running', 'standing'], { fps: 10, times: Infinity }),
        moveTo(rabbit.startPos, 1),
        'standing',
        () => {
          remark.picture = 'notThat';
          ready = true;
        },
      );
    };
    const jumpAcross = () => {
      ready = false;
      this.win(2.8);
      duck.picture = 'scoring';
      remark.picture = 'none';
      const across = hopTo({ x: -rabbit.x, y: rabbit.y }, 1, { height: 240 });
      rabbit.run('jumping', across, 'proud', () => this.showTick(rabbit));
      carrot.run(wait(1.2), hopTo({ x: 86, y: 18 }, 0.8, { height: 150 }));
      myCarrot.run(wait(2), show());
    };

    stir(jumpOver);
    this.touch(jumpOver, { on: 'release', when: () => ready }, jumpAcross);
    this.touch(jumpOver, { on: 'lift', when: () => ready, silent: true }, () => this.react(remark, 'dragged'));
    this.touch(this.node, 'release', (touch) => (ready ? fallIn() : this.wrong(touch)));
  }
}
