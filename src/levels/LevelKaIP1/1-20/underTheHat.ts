import { bob, hopTo, isTap, levelScene, picture, scaleTo, together, WriteLevel, wait, wobble } from '#kit';

/** Where the large hat lands, and where the small one does: on his mum, who comes out of the cupboard. */
const ON_THE_CHAIR = { x: -140, y: -265 };
const ON_MUM = { x: -140, y: 62 };
const ON_THE_FLOOR = { x: -45, y: -385 };

/** How far a hat has to be carried to come off, in units. */
const OFF = 60;
/** How high a hat can be carried, in units, so that the question stays free. */
const BELOW_THE_QUESTION = 270;

/**
 * Something is hidden, and everybody searches the room: pull the hat off, or tap it. Under it is a smaller hat, and
 * there it is.
 */
export function underTheHat(question: string) {
  const scene = levelScene(question, {
    room: picture('room', { y: -40 }),
    cabinet: picture({ shut: 'cabinet', open: 'cabinetOpen' }, { x: -150, y: -130 }),
    tool: picture('chainsaw', { x: -150, y: -20 }),
    chair: picture('chair', { x: -150, y: -330 }),
    mum: picture({ innocent: 'mum', glad: 'mumGlad' }, { x: -140, y: -150, active: false }),
    man: picture(
      { waiting: 'man', shrugging: 'manDenying', tickled: 'manWorried', surprised: 'manCaught' },
      { x: 80, y: -165 },
    ),
    treasure: picture('money', { x: 80, y: 78, opacity: 0 }),
    second: picture('second', { x: -140, y: 62, active: false }),
    smallHat: picture('hat', { x: 80, y: 62, scale: 0.62, opacity: 0 }),
    hat: picture('hat', { x: 80, y: 100 }),
    notHere: picture('notHere', { x: -20, y: 215, active: false }),
    notPeeping: picture({ denial: 'notPeeping', meToo: 'meToo' }, { x: -135, y: 105, active: false }),
  });

  return class extends WriteLevel.on(scene) {
    openTouch() {
      const { cabinet, tool, chair, man, treasure, second, smallHat, hat, mum, notHere, notPeeping } = this;
      const shrug = () => {
        this.react(man, 'shrugging');
        this.showBriefly(notHere);
      };
      for (const thing of [tool, chair, cabinet])
        this.clickTarget({
          elementNode: thing,
          stopPropagation: true,
          singlePoint: true,
          limitedRange: 'default',
          wrongCallback: () => {
            if (thing !== cabinet) return shrug();
            this.react(cabinet, 'open');
            this.react(man, 'tickled');
            // It's his mum who hides in there.
            this.showBriefly(mum);
            this.showBriefly(notPeeping);
          },
        });
      this.clickError({ elementNode: man, wrongCallback: shrug });
      man.on('move', () => {
        if (!this.gameOver) shrug();
      });
      /** Lets a hat be taken off. One that is hardly moved goes back, and something rustles under it. */
      const canComeOff = (worn: typeof hat, reveal: () => void, off: () => void) =>
        this.clickTarget({
          elementNode: worn,
          stopPropagation: true,
          singlePoint: true,
          limitedRange: 'visible',
          endType: 'userCallback',
          moveCallback: () => {
            worn.y = Math.min(worn.y, BELOW_THE_QUESTION);
            reveal();
          },
          endCallback: (event) => {
            const { x, y } = worn.startPos;
            if (isTap(event) || Math.hypot(worn.x - x, worn.y - y) >= OFF) {
              reveal();
              off();
              return;
            }
            this.moveTargetTo(worn);
            this.react(man, 'tickled');
          },
        });
      canComeOff(
        hat,
        () => {
          smallHat.opacity = 255;
        },
        () => {
          this.offTouchEvent({ elementNode: hat });
          this.react(man, 'tickled');
          hat.run(together(hopTo(ON_THE_CHAIR, 0.5, { height: 60 }), scaleTo(0.8, 0.5)));
          smallHat.run(wobble(2));
        },
      );
      canComeOff(
        smallHat,
        () => {
          treasure.opacity = 255;
        },
        () => {
          this.right(treasure, 2.9);
          treasure.opacity = 255;
          man.picture = 'surprised';
          treasure.run(bob(3, 14));
          // Mum has been in the cupboard all the time.
          for (const thing of [tool, chair, hat]) thing.active = false;
          cabinet.picture = 'open';
          mum.active = notPeeping.active = true;
          mum.picture = 'glad';
          notPeeping.y = 210;
          mum.run(bob(2));
          // Like mother, like child: something comes from under her hat, too.
          smallHat.run(hopTo(ON_MUM, 0.5, { height: 60 }), wait(0.8), hopTo(ON_THE_FLOOR, 0.5, { height: 90 }));
          this.after(1.45, () => {
            second.active = true;
            second.run(bob(2));
            notPeeping.picture = 'meToo';
          });
        },
      );
    }
  };
}
