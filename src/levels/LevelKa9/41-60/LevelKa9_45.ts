import {
  area,
  bob,
  KaLevel,
  levelScene,
  moveTo,
  picture,
  place,
  scaleTo,
  squash,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('真假猪八戒，揭下冒牌货的面具', {
  palace: picture('palace', { y: -40 }),
  realPig: picture(
    { sweating: 'pig_1', pinched: 'pigPinched', laughing: 'pigLaughing', hatted: 'pigHatted' },
    { x: -116, y: -150, life: 'breathe' },
  ),
  impostor: picture(
    { disguised: 'pig_2_1', peeping: 'monkeyPeeping', exposed: 'monkeyExposed', full: 'monkeyFull' },
    { x: 122, y: -142, life: 'breathe' },
    // Narrower on the right, where the screen soon ends.
    { face: area({ x: -15, y: 67, width: 90, height: 70 }) },
  ),
  pigMask: picture({ worn: 'pig_2_2', off: 'maskOff' }, { x: 122, y: -68, life: 'breathe' }),
  remark: picture({ none: null, myFace: 'myFace', brother: 'brother', rind: 'rind' }, { x: -100, y: 120 }),
  giggle: picture('giggle', { x: 130, y: 120, active: false }),
});

/**
 * "Two of Pigsy: take the mask off the false one." Pull the face off the calm one on the right, who has a monkey's
 * tail. The real one only looks guilty because he has been at the watermelon.
 */
export class LevelKa9_45 extends KaLevel.on(scene) {
  openTouch() {
    const { realPig, impostor, face, pigMask, remark, giggle } = this;
    this.decoy(realPig, () => {
      this.react(realPig, 'pinched');
      this.react(remark, 'myFace');
      realPig.runIfIdle(squash(), wobble(1, 4));
    });
    this.decoy(impostor, () => this.showBriefly(giggle));
    this.drag(pigMask, {
      from: face,
      moved: ({ way }) => {
        if (Math.hypot(way.x, way.y) > 25) impostor.picture = 'peeping';
      },
      missed: () => {
        impostor.picture = 'disguised';
        pigMask.runIfIdle(wobble(1));
        this.showBriefly(giggle);
      },
      hit: (touch) => {
        this.right(touch, 3.2);
        // He had come for the watermelon, and they share it.
        impostor.run('exposed', wait(1.5), 'full');
        realPig.run('laughing', bob(), wait(0.9), 'hatted', wobble(2, 4));
        remark.run('brother', wait(1.5), place({ x: 85, y: 125 }), 'rind');
        pigMask.run('off', together(moveTo({ x: 20, y: -360 }, 0.4), turnTo(-25, 0.4), scaleTo(0.6, 0.4)));
      },
    });
  }
}
