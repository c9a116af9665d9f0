import {
  held,
  levelScene,
  moveTo,
  picture,
  place,
  SornLevel,
  scaleTo,
  set,
  show,
  snapshot,
  together,
  wait,
} from '#kit';

const scene = levelScene('两条浴巾，哪条更轻？', {
  garden: picture('garden', { y: -40 }),
  bear: picture({ hiding: 'girl1', caught: 'bearCaught', proud: 'bearProud' }, { x: -122, y: -160, life: 'breathe' }),
  cat: picture({ hiding: 'girl2', caught: 'catCaught', ashamed: 'catAshamed' }, { x: 122, y: -160, life: 'breathe' }),
  line: picture('line', { y: 196 }),
  puddle: picture('puddle', { x: 104, y: -400, active: false }),
  leftTowel: picture({ hanging: 'curtain', fallen: 'heap' }, { x: -122, y: -52, springy: false }),
  rightTowel: picture({ hanging: 'curtain', fallen: 'heap' }, { x: 122, y: -52, springy: false }),
  heap: picture('heap', { active: false, springy: false }),
  fish: picture('fish', { x: 130, y: -335, active: false, life: 'hop' }),
  bearShadow: picture('shadow1', { x: -122, y: -160 }),
  catShadow: picture('shadow2', { x: 122, y: -160 }),
  complaint: picture('complaint', { x: 70, y: -258, active: false }),
  verdict: picture('verdict', { x: -90, y: 90, active: false, life: 'float' }),
});

/** Where a fallen towel lies. */
const GROUND_Y = -390;
/** The longest time between two taps at once, in seconds. */
const AT_ONCE = 0.1;
/** The same for two fingers that were down together. */
const LIFTED_TOGETHER = 0.3;

/**
 * "Which of the two bath towels is lighter?" Tap both at once, and see which one takes longer to fall. The cat has
 * hidden a fish in the other one. A single towel is hung up again.
 */
export class LevelSorn5_71 extends SornLevel.on(scene) {
  openTouch() {
    const { bear, cat, leftTowel, rightTowel, bearShadow, catShadow, puddle, heap, fish, verdict, complaint } = this;
    const fall = (seconds: number) =>
      together(moveTo({ y: GROUND_Y }, seconds), scaleTo({ y: 0.2 }, seconds), () => this.play('click'));
    const lie = set({ scaleY: 1 });

    const putBack = snapshot(bear, cat, leftTowel, rightTowel, bearShadow, catShadow, heap);
    const hangUp = () => {
      heap.stopRuns();
      putBack();
    };

    const dropBoth = () => {
      hangUp();
      for (const shadow of [bearShadow, catShadow]) shadow.active = false;
      bear.picture = 'caught';
      cat.picture = 'caught';
      leftTowel.run(fall(0.5), 'fallen', lie);
      rightTowel.run(fall(0.3), 'fallen', lie, () => {
        this.right({ x: 0, y: 280 }, 2.7);
        for (const part of [verdict, puddle, fish]) part.active = true;
        bear.picture = 'proud';
        // The fish has a thing or two to tell about the cat's bath.
        cat.run(wait(1.2), 'ashamed');
        complaint.run(wait(1.2), show());
      });
    };
    const dropAlone = (towel: typeof leftTowel) => {
      hangUp();
      const [owner, shadow] = towel === leftTowel ? [bear, bearShadow] : [cat, catShadow];
      shadow.active = false;
      owner.picture = 'caught';
      const land = () => {
        this.wrong();
        heap.run(place(towel), show(), wait(1), hangUp);
        // Unseen, it hangs again at once: the next touch needn't wait for the joke.
        Object.assign(towel, { position: towel.startPos, scaleY: 1, opacity: 0 });
      };
      this.playOut(towel, fall(towel === leftTowel ? 0.5 : 0.3), land);
    };
    let tapped: typeof leftTowel | undefined;
    let cancelFall = () => {};
    const hang = () => !leftTowel.busy && !rightTowel.busy;
    this.touch([leftTowel, rightTowel], { silent: true, when: hang }, (_touch, towel) => {
      if (tapped === towel) return;
      if (tapped) {
        cancelFall();
        return dropBoth();
      }
      tapped = towel;
      const other = towel === leftTowel ? rightTowel : leftTowel;
      cancelFall = this.after(held(other) ? LIFTED_TOGETHER : AT_ONCE, () => {
        tapped = undefined;
        dropAlone(towel);
      });
    });
  }
}
