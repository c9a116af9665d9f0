/*
 * Runs a level in which a crying bear wants its lollipop, which lies behind a video button.
 * Dragging the button away uncovers the lollipop, and dropping that on the bear wins and starts a
 * chain of timed reactions. Offering the teddy only brings a refusal.
 */
import { AdUtils, bob, hopTo, levelScene, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('小熊哭了，怎样让它笑起来？', {
  park: picture('park', { y: -40 }),
  baby: picture({ crying: 'baby1', sulking: 'babySulking', happy: 'baby2' }, { y: 10, life: 'breathe' }),
  remark: picture({ crying: 'crying', no: 'noToy', yum: 'yum', offering: 'offer' }, { x: 95, y: 240, life: 'float' }),
  toy: picture({ smiling: 'toy', crying: 'toyCrying' }, { x: -180, y: -210, life: 'breathe' }),
  candy: picture('candy', { x: 0, y: -314 }),
  video: picture({ sly: 'bt', sniggering: 'btSniggering', crying: 'btCrying' }, { x: 0, y: -345, rotation: -3 }),
});

/**
 * "The little bear cries. How to make it laugh?" Drag the sly video button aside: he hides a lollipop behind his back.
 */
export class LevelSorn17_346 extends SornLevel.on(scene) {
  openTouch() {
    const { baby, remark, toy, candy, video } = this;
    // Bear and bubble react together, so that the refusal is seen and read at once.
    const refuse = () => {
      this.react(baby, 'sulking');
      this.react(remark, 'no');
      baby.runIfIdle(wobble(2, 3));
    };
    this.touch(baby, { on: 'tap', silent: true }, () => this.react(baby, 'sulking', 1));
    this.drag(toy, { tap: () => toy.runIfIdle(bob()), miss: 'home', missed: refuse });
    this.drag(candy, {
      to: baby,
      within: 'middle',
      miss: 'wrong',
      hit: () => {
        // The bear's happy picture already holds a lollipop, so the loose one must go, or there
        // would be two.
        candy.active = false;
        // The button stays wherever the player dropped it, so it goes back first: the teddy hops
        // to a fixed point near its starting place.
        this.put(video, video.startPos);
        this.right(baby, 2.4);
        baby.picture = 'happy';
        baby.run(bob());
        remark.picture = 'yum';
        // Now the button has lost its lollipop, and gets the same comfort.
        this.after(0.8, () => {
          video.picture = 'crying';
          video.run(wobble(3, 4));
          remark.picture = 'offering';
          // The teddy changes its face in the callback, once it has landed.
          toy.run(hopTo({ x: -100, y: -212 }, 0.5, { height: 90 }), () => {
            toy.picture = 'crying';
          });
        });
      },
    });
    this.drag(video, {
      miss: 'stay',
      tap: () => {
        this.play('click');
        this.react(video, 'sniggering', 0.9);
        video.runIfIdle(wobble(2, 3));
        AdUtils.instance.showVideoLevelTips(() => {});
      },
    });
  }
}
