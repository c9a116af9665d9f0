import {
  area,
  KaLevel,
  layer,
  levelScene,
  moveTo,
  picture,
  place,
  show,
  together,
  turnTo,
  upsideDown,
  wait,
  wobble,
} from '#kit';
import { onSideways } from '../../LevelSorn17/onSideways';

const scene = levelScene('让他的眉毛跑到眼睛下面', {
  view: layer({
    gym: picture('gym', { y: -40 }),
    bat: picture({ asleep: 'bat', delighted: 'batDelighted' }, { x: 135, y: 332, anchorY: 1, life: 'sway' }),
    man: picture(
      { smug: 'face', straining: 'faceStraining', upended: 'faceUpended' },
      { y: -341, anchorY: 0.2, life: 'breathe' },
    ),
    pockets: picture('pockets', { x: -110, y: 130, active: false }),
    ouch: picture('ouch', { x: -70, y: 200, active: false }),
    praise: picture('praise', { x: 75, y: 152, active: false }),
    plea: picture('plea', { y: -372, active: false }),
  }),
  head: area({ y: -130, width: 380, height: 460 }),
});

/** The seconds that the player sees the ending before it becomes a photo. */
const ENDING = 3;
/** A finger nearer to the middle of his head than this, in units, turns nothing: it pulls at his brows. */
const HUB = 90;
/** The degrees round his head from which a finger means to turn him, and from which it has. */
const TURN = { tried: 30, done: 110 };
/** How far the gym leans for each degree that the finger goes round. */
const LEAN = 0.15;

/** "Get his eyebrows below his eyes." Turn the phone upside down, the way the bat hangs, or him with a finger. */
export class LevelKa9_97 extends KaLevel.on(scene) {
  openTouch() {
    const { view, bat, man, pockets, ouch, plea, praise, head } = this;
    const pullHisBrows = () => {
      this.react(man, 'straining');
      this.showBriefly(ouch);
    };
    const upend = () => {
      this.right(man, ENDING);
      man.picture = 'upended';
      bat.picture = 'delighted';
      plea.active = true;
      // To the bat, he is the right way up at last.
      this.after(1.5, () => {
        praise.active = true;
        bat.run(wobble(2, 8));
      });
      pockets.run(show(), moveTo({ y: 250 }, 0.5));
    };

    this.decoy(man, pullHisBrows);
    let swept = 0;
    let atHub = false;
    this.touch(head, 'press', () => {
      swept = 0;
    });
    this.touch(head, 'move', ({ x, y }) => {
      atHub = Math.hypot(x - head.x, y - head.y) < HUB;
    });
    this.turn(head, {
      when: () => !atHub && !this.gameOver,
      turned: (by) => {
        swept += by;
        view.rotation = LEAN * swept;
        if (Math.abs(swept) < TURN.done) return;
        upend();
        view.run(together(moveTo({ y: -80 }, 0.4), turnTo(180 * Math.sign(swept), 0.4)));
      },
    });
    for (const on of ['lift', 'taken'] as const)
      this.touch(head, on, (touch) => {
        view.run(turnTo(0, 0.2));
        if (on === 'taken' || Math.abs(swept) >= TURN.tried) return;
        this.wrong(touch);
        pullHisBrows();
      });
    onSideways(this, () => {
      this.react(man, 'straining', 1);
      this.react(bat, 'delighted', 1);
    });
    this.tilt(upsideDown, () => {
      upend();
      // By then the phone is upright again: the photo hangs upside down, turned about the middle of the card.
      view.run(wait(ENDING), place({ y: -80 }), turnTo(180, 0));
    });
  }
}
