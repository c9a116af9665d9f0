import { levelScene, moveTo, picture, SornLevel, scaleTo, shaken, together, wobble } from '#kit';

const scene = levelScene('两条浴巾，哪条更轻？', {
  garden: picture('garden', { y: -40 }),
  bear: picture({ hiding: 'girl1', caught: 'bearCaught', proud: 'bearProud' }, { x: -122, y: -160, life: 'breathe' }),
  cat: picture({ hiding: 'girl2', caught: 'catCaught', ashamed: 'catAshamed' }, { x: 122, y: -160, life: 'breathe' }),
  line: picture('line', { y: 196 }),
  puddle: picture('puddle', { x: 104, y: -400, active: false }),
  leftTowel: picture({ hanging: 'curtain', fallen: 'heap' }, { x: -122, y: -52, springy: false }),
  rightTowel: picture({ hanging: 'curtain', fallen: 'heap' }, { x: 122, y: -52, springy: false }),
  fish: picture('fish', { x: 130, y: -335, active: false, life: 'hop' }),
  bearShadow: picture('shadow1', { x: -122, y: -160 }),
  catShadow: picture('shadow2', { x: 122, y: -160 }),
  complaint: picture('complaint', { x: 70, y: -258, active: false }),
  verdict: picture('verdict', { x: -90, y: 90, active: false, life: 'float' }),
});

/** The seconds for which a touched towel still hangs by one peg, and the other one can be touched to fall with it. */
const TOGETHER = 1.5;
/** For how many seconds a single towel lies on the ground, before its owner hangs it up again. */
const LYING = 2.5;
/** Where a fallen towel lies. */
const GROUND_Y = -390;

/**
 * "Which of the two bath towels is lighter?" Tap both or pull them down, at once or soon after each other, and see
 * which one takes longer to fall. The cat has hidden a fish in the other one. A shake of the phone brings down both as
 * well.
 */
export class LevelSorn5_71 extends SornLevel.on(scene) {
  openTouch() {
    const { bear, cat, leftTowel, rightTowel, bearShadow, catShadow, puddle, fish, verdict, complaint } = this;
    const hangings = [
      { towel: leftTowel, shadow: bearShadow, owner: bear, seconds: 0.5 },
      { towel: rightTowel, shadow: catShadow, owner: cat, seconds: 0.3 },
    ] as const;
    let loose: (typeof hangings)[number] | undefined;
    let falling = false;
    let keepHanging = () => {};

    const drop = ({ towel, shadow, owner, seconds }: (typeof hangings)[number], landed = () => {}) => {
      shadow.active = false;
      owner.picture = 'caught';
      towel.run(
        together(moveTo({ y: GROUND_Y }, seconds), scaleTo({ y: 0.2 }, seconds)),
        () => Object.assign(towel, { picture: 'fallen', scaleY: 1 }),
        landed,
      );
    };
    const hangUp = ({ towel, shadow, owner }: (typeof hangings)[number]) => {
      Object.assign(towel, { position: towel.startPos, picture: 'hanging' });
      shadow.active = true;
      owner.picture = 'hiding';
    };

    const dropBoth = () => {
      keepHanging();
      falling = true;
      for (const { towel } of hangings) {
        Object.assign(towel, { picture: 'hanging', rotation: 0, scaleY: 1, position: towel.startPos }).stopRuns();
      }
      drop(hangings[0]);
      drop(hangings[1], () => {
        this.play('click');
        this.right({ x: 0, y: 280 }, 2.7);
        verdict.active = true;
        bear.picture = 'proud';
        puddle.active = true;
        fish.active = true;
        // The fish has a thing or two to tell about the cat's bath.
        this.after(1.2, () => {
          verdict.active = false;
          complaint.active = true;
          cat.picture = 'ashamed';
          bear.picture = 'caught';
        });
      });
    };
    const dropAlone = (alone: (typeof hangings)[number]) => {
      falling = true;
      drop(alone, () => {
        falling = false;
        // It lies there for a while, so that the other one can follow.
        keepHanging = this.after(LYING, () => {
          this.wrong();
          hangUp(alone);
          loose = undefined;
        });
      });
    };

    const swing = () => {
      if (falling) return;
      for (const { towel } of hangings) towel.runIfIdle(wobble(2, 4));
    };
    this.tilt(shaken({ progress: swing }), { when: () => !falling }, dropBoth);
    this.touch([leftTowel, rightTowel], { on: 'lift', when: () => !falling }, (_touch, towel) => {
      if (towel === loose?.towel) return;
      if (loose) return dropBoth();
      const tapped = hangings.find((hanging) => hanging.towel === towel)!;
      loose = tapped;
      towel.run(wobble(5, 4));
      keepHanging = this.after(TOGETHER, () => dropAlone(tapped));
    });
  }
}
