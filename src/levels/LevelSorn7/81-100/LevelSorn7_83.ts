import { area, bob, levelScene, meet, picture, WriteLevel } from '#kit';

const scene = levelScene('老王躲到哪儿去了？让他自己出来', {
  meadow: picture('meadow', { y: -40 }),
  stone: picture('stone', { x: 165, y: 95 }),
  seeker: picture({ searching: 'girl1', pointing: 'girl2' }, { x: -150, y: 110, life: 'breathe' }),
  water: picture(
    'water',
    { y: -120, springy: false },
    {
      pipe: picture('pipe', { x: 20, y: 50, life: 'sway', anchorY: 0 }),
      bubbles: picture('bubbles', { x: 20, y: 60, active: false, life: 'float' }),
    },
  ),
  pipeEnd: area({ x: 70, y: -85, width: 250, height: 160 }),
  man: picture('man', { x: 0, y: -50, active: false, life: 'breathe' }),
  gurgle: picture('gurgle', { x: 90, y: 110, active: false }),
  smell: picture('smell', { x: 10, y: 150, active: false }),
  telescope: picture('telescope', { x: -185, y: -365 }),
  magnifier: picture('magnifier', { x: -62, y: -365 }),
  towel: picture('clothes', { x: 58, y: -365 }),
  pot: picture({ warm: 'pot1', steaming: 'pot2' }, { x: 178, y: -365, life: 'breathe' }),
});

/** Where the pot stands: on the lily pad beside the pipe. */
const ON_THE_PAD = { x: 122, y: -92 };

/**
 * "Where is Lao Wang hiding? Make him come out by himself." He sits in the pond and breathes through a pipe: drag the hot
 * pot to it, and the smell lures him up.
 */
export class LevelSorn7_83 extends WriteLevel.on(scene) {
  openTouch() {
    const { stone, seeker, water, pipe, bubbles, pipeEnd, man, gurgle, smell, telescope, magnifier, towel, pot } = this;
    let waterMoves = false;
    const growl = () => {
      this.showBriefly(bubbles);
      this.showBriefly(gurgle);
    };
    // Whatever else comes to the pipe, he answers with a rumbling stomach.
    for (const decoy of [telescope, magnifier, towel])
      this.clickTarget({
        elementNode: decoy,
        limitedRange: 'default',
        wrongCallback: () => meet(decoy, pipeEnd) && growl(),
      });
    for (const one of [stone, seeker]) this.clickError({ elementNode: one });
    this.clickTarget({
      elementNode: water,
      twoFinger: true,
      limitedRange: 'default',
      moveCallback: () => {
        waterMoves = true;
      },
      takenCallback: () => {
        waterMoves = false;
      },
      endCallback: () => {
        waterMoves = false;
      },
      wrongCallback: growl,
    });
    this.clickTarget({
      elementNode: pot,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => !waterMoves && meet(pot, pipeEnd),
      endCallback: () => {
        this.right(seeker, 2);
        pot.position = ON_THE_PAD;
        pot.picture = 'steaming';
        this.after(0.6, () => {
          pipe.active = false;
          man.active = true;
          man.run(bob(2));
          smell.active = true;
          seeker.picture = 'pointing';
        });
      },
    });
  }
}
