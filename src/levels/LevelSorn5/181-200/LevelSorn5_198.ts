import { bob, hopTo, levelScene, meet, picture, scaleTo, show, squash, stir, WriteLevel, wait, wobble } from '#kit';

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
    { puzzled: 'cleaner', curious: 'cleanerCurious', happy: 'cleanerHappy' },
    { x: -128, y: -260, life: 'breathe' },
  ),
  hairdo: picture('runaway', { x: -75, y: 130, active: false }),
  brush: picture('paint', { x: 25, y: -350 }),
  shampoo: picture('shampoo', { x: 165, y: -345 }),
  lendIt: picture('lendIt', { x: 175, y: 150, active: false }),
  onlyHair: picture('onlyHair', { x: 90, y: -220, active: false }),
  messier: picture('messier', { x: 20, y: -220, active: false }),
});

/** Where the toothpaste ends up: on the dog. */
const ON_HIS_HEAD = { x: -128, y: -112 };

/**
 * "Get the big mirror spotless." Rub the toothpaste off with a finger: it hops onto the dog's head, and then whoever
 * sat in the tub wants to see her hairdo too. The shampoo is for hair only: in the tub it finds some, with a sheep
 * below it.
 */
export class LevelSorn5_198 extends WriteLevel.on(scene) {
  openTouch() {
    const { tub, wool, mirror, reflection, stain, dog, brush, shampoo, hairdo, lendIt, onlyHair, messier } = this;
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
      endType: 'error',
      wrongCallback: () => {
        this.react(dog, 'curious');
        this.react(stain, 'ticklish');
      },
    });
    this.rubTarget({
      elementNode: mirror,
      rubType: 'opacity',
      opacityTarget: stain,
      progressCallback: (share) => {
        reflection.opacity = 255 * share;
        stain.scale = 1 - 0.45 * Math.sqrt(share); // the first strokes show most
        this.react(dog, 'curious');
        this.react(stain, 'ticklish', 0.6);
      },
      rubCallback: () => {
        this.right(mirror, 2.8);
        reflection.opacity = 255;
        // The toothpaste has only moved, and whoever sits in the tub likes the look of it.
        hairdo.run(show(), hopTo(ON_HIS_HEAD, 0.6, { height: 90 }), squash());
        dog.run('happy', bob(2));
        dog.run(wait(1.5), 'curious');
        reflection.run(wait(1.5), 'crowded');
        wool.run(wait(1.5), 'washed');
        lendIt.run(wait(1.5), show());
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
