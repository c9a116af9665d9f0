import { area, bob, levelScene, picture, pulse, WriteLevel } from '#kit';

const scene = levelScene('她的心碎了，快帮她修好', {
  park: picture('park', { y: -40 }),
  heart: picture(
    { broken: 'heart1', longing: 'heartLonging', whole: 'heart2' },
    { y: 135, life: 'float' },
    { halves: area({ width: 500, height: 430 }) },
  ),
  plea: picture('plea', { y: -55, active: false }),
  woman: picture({ crying: 'girl1', annoyed: 'girl2', happy: 'womanHappy' }, { y: -265, life: 'breathe' }),
});

/** "Her heart is broken. Mend it, quick." Push its halves together with two fingers: each half wants the other. */
export class LevelSorn5_193 extends WriteLevel.on(scene) {
  openTouch() {
    const { heart, halves, plea, woman } = this;
    this.clickError({ elementNode: woman });
    this.tapMoreTarget({
      elementNode: woman,
      endCallback: () => {
        woman.picture = 'annoyed';
      },
    });
    this.clickError({ elementNode: halves });
    this.clickTarget({
      elementNode: halves,
      endType: 'userCallback',
      startCallback: () => this.react(heart, 'longing', 0.8),
      endCallback: () => this.showBriefly(plea),
    });
    this.pinchTarget({
      elementNode: halves,
      endCallback: () => {
        this.right(heart);
        heart.picture = 'whole';
        heart.run(pulse(2));
        woman.picture = 'happy';
        woman.run(bob());
      },
    });
  }
}
