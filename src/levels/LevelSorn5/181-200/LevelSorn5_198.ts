import {
  bob,
  hopTo,
  isTap,
  levelScene,
  meet,
  picture,
  scaleTo,
  squash,
  stir,
  together,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('把大镜子擦得干干净净', {
  bathroom: picture('street', { y: -40 }),
  wool: picture({ tuft: 'hair', washed: 'ghost' }, { x: 145, y: -80, life: 'breathe' }),
  tub: picture('sewer', { x: 145, y: -150 }),
  mirror: picture(
    'wellcover',
    { x: -75, y: 130 },
    {
      reflection: picture({ alone: 'reflection', crowded: 'reflectionCrowded' }, { opacity: 0 }),
      stain: picture({ thick: 'paint2', ticklish: 'paint2Ticklish' }),
    },
  ),
  dog: picture(
    { puzzled: 'cleaner', curious: 'cleanerCurious', happy: 'cleanerHappy', stunned: 'cleanerStunned' },
    { x: -128, y: -260, life: 'breathe' },
  ),
  runaway: picture('runaway', { x: -75, y: 130, active: false }),
  brush: picture('paint', { x: 25, y: -350 }),
  shampoo: picture('shampoo', { x: 165, y: -345 }),
  itself: picture('itself', { x: 80, y: 268, active: false }),
  lendIt: picture('lendIt', { x: 175, y: 150, active: false }),
  onlyHair: picture('onlyHair', { x: 90, y: -220, active: false }),
  messier: picture('messier', { x: 20, y: -220, active: false }),
});

/** What each step of the finger takes from the stain's opacity beyond the usual 2. */
const WEARS_FASTER = 2;
/** Where the toothpaste ends up: on the dog. */
const ON_HIS_HEAD = { x: -128, y: -112 };

/**
 * "Get the big mirror spotless." Rub the toothpaste off with a finger: it hops onto the dog's head, and then whoever
 * sat in the tub wants to see her hairdo too. The shampoo is for hair only: in the tub it finds some, with a sheep
 * below it.
 */
export class LevelSorn5_198 extends WriteLevel.on(scene) {
  openTouch() {
    const { tub, wool, mirror, reflection, stain, dog, brush, shampoo, runaway, lendIt, onlyHair, messier } = this;
    const { itself } = this;
    this.clickTarget({
      elementNode: brush,
      limitedRange: 'default',
      endCallback: () => this.showBriefly(messier),
    });
    stir(dog);
    dog.on('start', () => {
      this.react(dog, 'curious');
    });
    this.clickTarget({ elementNode: tub, endType: 'error', startCallback: () => wool.runIfIdle(wobble()) });
    this.clickTarget({
      elementNode: mirror,
      twoFinger: true,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: (event) => {
        if (!isTap(event)) return;
        this.play('click');
        this.react(dog, 'curious');
        this.flash(reflection, { opacity: 120 }, 0.6);
      },
    });
    this.rubTarget({
      elementNode: mirror,
      rubType: 'opacity',
      opacityTarget: stain,
      progressCallback: (share) => {
        stain.opacity -= WEARS_FASTER;
        reflection.opacity = 255 * share;
        this.react(dog, 'curious');
        this.react(stain, 'ticklish', 0.6);
      },
      rubCallback: () => {
        this.right(mirror, 3.4);
        dog.picture = 'happy';
        dog.run(bob(2), wait(0.3), () => {
          reflection.picture = 'crowded';
          dog.picture = 'curious';
          wool.picture = 'washed';
          lendIt.active = true;
        });
        // The toothpaste would like to see itself as well.
        this.after(2.4, () => {
          lendIt.active = false;
          runaway.run(together(hopTo(mirror.position, 0.4, { height: 90 }), scaleTo(1.9, 0.4)), squash(), () => {
            itself.active = true;
          });
          dog.picture = 'stunned';
        });
        reflection.opacity = 255;
        // The toothpaste has only moved.
        runaway.active = true;
        runaway.run(hopTo(ON_HIS_HEAD, 0.6, { height: 90 }), squash());
      },
    });
    this.clickTarget({
      elementNode: shampoo,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(shampoo, tub),
      endCallback: () => {
        if (shampoo.isNotMove) return;
        shampoo.isNotMove = true;
        this.absorbAction({ elementNode: shampoo, movePos: tub });
        wool.picture = 'washed';
        wool.scale = 0.5;
        wool.run(scaleTo(1, 1));
      },
      crashOtherEndCallback: () => this.showBriefly(onlyHair),
    });
  }
}
