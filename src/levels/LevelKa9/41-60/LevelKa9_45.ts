import { area, bob, KaLevel, levelScene, moveTo, picture, scaleTo, squash, together, turnTo, wobble } from '#kit';

const scene = levelScene('真假猪八戒，揭下冒牌货的面具', {
  palace: picture('palace', { y: -40 }),
  realPig: picture(
    { sweating: 'pig_1', pinched: 'pigPinched', laughing: 'pigLaughing', hatted: 'pigHatted' },
    { x: -122, y: -150, life: 'breathe' },
  ),
  impostor: picture(
    { disguised: 'pig_2_1', peeping: 'monkeyPeeping', exposed: 'monkeyExposed', full: 'monkeyFull' },
    { x: 122, y: -142, life: 'breathe' },
    { nose: area({ y: 67, width: 10, height: 10 }) },
  ),
  pigMask: picture('pig_2_2', { x: 122, y: -68, life: 'breathe' }),
  remark: picture({ none: null, myFace: 'myFace', brother: 'brother', rind: 'rind' }, { x: -100, y: 120 }),
  giggle: picture('giggle', { x: 130, y: 120, active: false }),
});

/**
 * "Two of Pigsy: take the mask off the false one." Pull the face off the calm one on the right, who has a monkey's
 * tail. The real one only looks guilty because he has been at the watermelon.
 */
export class LevelKa9_45 extends KaLevel.on(scene) {
  openTouch() {
    const { realPig, impostor, nose, pigMask, remark, giggle } = this;
    this.decoy(realPig, () => {
      this.react(realPig, 'pinched');
      this.react(remark, 'myFace');
      realPig.runIfIdle(squash(), wobble(1, 4));
    });
    this.decoy(impostor, () => this.showBriefly(giggle));
    this.drag(pigMask, {
      from: nose,
      moved: ({ way }) => {
        if (Math.hypot(way.x, way.y) > 25) impostor.picture = 'peeping';
      },
      missed: () => {
        impostor.picture = 'disguised';
        pigMask.runIfIdle(wobble(1));
      },
      hit: (touch) => {
        this.right(touch, 3.2);
        impostor.picture = 'exposed';
        realPig.picture = 'laughing';
        remark.picture = 'brother';
        realPig.run(bob());
        // He had come for the watermelon, and leaves the rind.
        this.after(1.5, () => {
          realPig.picture = 'hatted';
          realPig.run(wobble(2, 4));
          impostor.picture = 'full';
          remark.picture = 'rind';
          remark.position = { x: 85, y: 125 };
        });
        pigMask.run(together(moveTo({ x: 20, y: -360 }, 0.4), turnTo(-25, 0.4), scaleTo(0.6, 0.4)));
      },
    });
  }
}
