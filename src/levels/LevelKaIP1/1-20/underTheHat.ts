import { bob, distance, hopTo, levelScene, picture, scaleTo, together, WriteLevel, wobble } from '#kit';

/** Where the hat lands. */
const ON_THE_CHAIR = { x: -140, y: -265 };

/** How far the hat must be pulled, in units, to come off. */
const PULLED = 50;

/**
 * Something is hidden, and everybody searches the room: pull the hat off, and there it is. At a tap it only rustles under
 * there; the next one takes the hat off.
 */
export function underTheHat(question: string) {
  const scene = levelScene(question, {
    room: picture('room', { y: -40 }),
    cabinet: picture({ shut: 'cabinet', open: 'cabinetOpen' }, { x: -150, y: -130 }),
    tool: picture('chainsaw', { x: -150, y: -20 }),
    chair: picture('chair', { x: -150, y: -330 }),
    man: picture(
      { waiting: 'man', shrugging: 'manDenying', tickled: 'manWorried', surprised: 'manCaught' },
      { x: 80, y: -165 },
    ),
    treasure: picture('money', { x: 80, y: 78, opacity: 0 }),
    hat: picture('hat', { x: 80, y: 100 }),
    notHere: picture('notHere', { x: -20, y: 215, active: false }),
  });

  return class extends WriteLevel.on(scene) {
    openTouch() {
      const { cabinet, tool, chair, man, treasure, hat, notHere } = this;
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
            if (thing === cabinet) this.react(cabinet, 'open');
            shrug();
          },
        });
      this.clickError({ elementNode: man, wrongCallback: shrug });
      let rustled = false;
      this.clickTarget({
        elementNode: hat,
        stopPropagation: true,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'userCallback',
        moveCallback: () => {
          treasure.opacity = 255;
        },
        endCallback: () => {
          if (this.gameOver) return;
          if (!rustled && distance(hat, hat.startPos) < PULLED) {
            rustled = true;
            this.react(man, 'tickled');
            this.moveTargetTo(hat);
            hat.run(wobble(3));
            return;
          }
          this.right(treasure, 1.5);
          treasure.opacity = 255;
          man.picture = 'surprised';
          treasure.run(bob(3, 14));
          hat.run(together(hopTo(ON_THE_CHAIR, 0.5, { height: 60 }), scaleTo(0.8, 0.5)));
        },
      });
    }
  };
}
