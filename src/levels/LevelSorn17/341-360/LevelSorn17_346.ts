import { AdUtils, bob, levelScene, picture, SornLevel, stir, wobble } from '#kit';

const scene = levelScene('小熊哭了，怎样让它笑起来？', {
  park: picture('park', { y: -40 }),
  baby: picture({ crying: 'baby1', sulking: 'babySulking', happy: 'baby2' }, { y: 10, life: 'breathe' }),
  remark: picture({ crying: 'crying', no: 'noToy', yum: 'yum' }, { x: 95, y: 240, life: 'float' }),
  toy: picture('toy', { x: -180, y: -210, life: 'breathe' }),
  candy: picture('candy', { x: 0, y: -314 }),
  video: picture('bt', { x: 0, y: -345, rotation: -3 }),
});

/**
 * "The little bear cries. How to make it laugh?" Drag the sly video button aside: he hides a lollipop
 * behind his back.
 */
export class LevelSorn17_346 extends SornLevel.on(scene) {
  openTouch() {
    const { baby, remark, toy, candy, video } = this;
    const refuse = () => {
      this.react(baby, 'sulking');
      this.react(remark, 'no');
      baby.runIfIdle(wobble(2, 3));
    };
    stir(baby);
    this.drag(toy, { tap: 'nothing', miss: 'home', missed: refuse });
    this.drag(candy, {
      to: baby,
      within: 'middle',
      miss: 'wrong',
      hit: () => {
        candy.active = false;
        this.put(video, video.startPos);
        this.right(baby);
        baby.picture = 'happy';
        baby.run(bob());
        remark.picture = 'yum';
      },
    });
    this.drag(video, {
      miss: 'stay',
      tap: () => {
        this.play('click');
        AdUtils.instance.showVideoLevelTips(() => {});
      },
    });
  }
}
