import {
  area,
  bob,
  hide,
  hopTo,
  levelScene,
  meet,
  picture,
  scaleTo,
  set,
  show,
  together,
  WriteLevel,
  wait,
} from '#kit';

/** Where the hat lands: on his mum, who comes out of the cupboard, and then on the floor. */
const ON_MUM = { x: -140, y: 62 };
const ON_THE_FLOOR = { x: -45, y: -385 };

/** Something is hidden, and everybody searches the room: pull the hat off, and there it is. */
export function underTheHat(question: string) {
  const scene = levelScene(question, {
    room: picture('room', { y: -40 }),
    cabinet: picture({ shut: 'cabinet', open: 'cabinetOpen' }, { x: -150, y: -130 }),
    tool: picture('chainsaw', { x: -150, y: -20 }),
    mum: picture({ innocent: 'mum', glad: 'mumGlad' }, { x: -140, y: -150, active: false }),
    chair: picture('chair', { x: -150, y: -330 }),
    man: picture(
      { waiting: 'man', shrugging: 'manDenying', tickled: 'manWorried', surprised: 'manCaught' },
      { x: 80, y: -165 },
    ),
    treasure: picture('money', { x: 80, y: 78, opacity: 0 }),
    second: picture('second', { x: -140, y: 62, active: false }),
    // The treasure without what its picture may have beside it, such as a bubble.
    hidingPlace: area({ x: 80, y: 78, width: 95, height: 100 }),
    // What of the hat hides anything: all but the ends of its brim.
    hat: picture('hat', { x: 80, y: 100 }, { cover: area({ y: -12, width: 200, height: 135 }) }),
    notHere: picture('notHere', { x: -20, y: 215, active: false }),
    notPeeping: picture({ denial: 'notPeeping', meToo: 'meToo' }, { x: -135, y: 105, active: false }),
  });

  return class extends WriteLevel.on(scene) {
    openTouch() {
      const { cabinet, tool, chair, man, treasure, second, hidingPlace, hat, cover, mum, notHere, notPeeping } = this;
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
      this.clickTarget({
        elementNode: hat,
        stopPropagation: true,
        singlePoint: true,
        limitedRange: 'visible',
        endType: 'crashCallback',
        moveCallback: () => {
          treasure.opacity = 255;
        },
        wrongCallback: () => {
          treasure.opacity = 0;
          this.react(man, 'tickled');
        },
        crashResultFun: () => !meet(cover, hidingPlace),
        endCallback: () => {
          this.right(treasure, 2.9);
          man.picture = 'surprised';
          treasure.run(bob(3, 14));
          tool.run(hide());
          // Mum has been in the cupboard all the time. Like mother, like child: something comes from under her hat,
          // too.
          cabinet.picture = 'open';
          mum.run(show(), 'glad', bob(2));
          hat.run(together(hopTo(ON_MUM, 0.5, { height: 60 }), scaleTo(0.62, 0.5)));
          hat.run(wait(1.3), hopTo(ON_THE_FLOOR, 0.5, { height: 90 }));
          second.run(wait(1.45), show(), bob(2));
          notPeeping.run(set({ active: true, x: -120, y: 168 }), wait(1.45), 'meToo');
        },
      });
    }
  };
}
