import { hopTo, levelScene, mask, moveTo, picture, place, Sorn13Level } from '#kit';

const scene = levelScene(
  { helpHim: '帮助老王', jumpOver: '跳过', cliff: '悬崖' },
  {
    sky: picture('sky', { y: -40 }),
    eagle: picture({ gliding: 'eagle', laughing: 'eagleLaughing' }, { x: 120, y: 235, life: 'float' }),
    // The card's window, so that nobody is seen beyond its edges.
    card: mask(
      { y: -40, width: 502, height: 812 },
      { man: picture({ standing: 'boy1', jumping: 'boy2', running: 'boy3' }, { x: -165, y: 32 }) },
    ),
    mountain1: picture('mountain1', { y: -40 }),
    mountain2: picture('mountain2', { y: -40 }),
  },
);

/** "Help Lao Wang / jump over / the cliff." Tap the words "jump over": no other word moves him across. */
export class LevelSorn13_17 extends Sorn13Level.on(scene) {
  openTouch() {
    const { jumpOver, eagle, man } = this;
    let ready = true;
    const walkBack = () => {
      man.flip(['running', 'standing'], { fps: 10, times: Infinity });
      man.run(place({ x: -(this.node.width + man.width) / 2, y: man.startPos.y }), moveTo(man.startPos, 1.5), () => {
        man.picture = 'standing';
        ready = true;
      });
    };
    const fall = () => {
      ready = false;
      man.picture = 'jumping';
      man.run(hopTo({ x: 100, y: -(this.node.height + man.height) / 2 }, 1, { height: 300 }), () => {
        this.wrong({ x: 0, y: 0 });
        this.react(eagle, 'laughing');
        walkBack();
      });
    };

    this.touch(jumpOver, { on: 'release', when: () => ready }, () => {
      ready = false;
      this.win();
      eagle.picture = 'laughing';
      man.picture = 'jumping';
      man.run(hopTo({ x: -man.x, y: man.y }, 1, { height: 240 }), () => {
        man.picture = 'standing';
        this.showTick(man);
      });
    });
    this.touch(this.node, 'release', (touch) => (ready ? fall() : this.wrong(touch)));
  }
}
