import { area, levelScene, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('同时按住两只企鹅', {
  sea: picture('sea2', { y: -40 }),
  water: area({ y: -250, width: 510, height: 400 }),
  penguin: picture(
    { floating: 'girl', searching: 'penguinPuzzled', glad: 'penguinGlad' },
    { x: -115, y: -60, springy: false },
  ),
  diver: picture('diver', { x: 112, y: -80, active: false }),
  snorkel: picture('snorkel', { x: 112, y: -75, active: false }),
  waves: picture('sea1', { y: -40 }),
  bubbles: picture('bubbles', { x: 125, y: -190, life: 'float' }),
  divingPlace: area({ x: 125, y: -190, width: 220, height: 300 }),
});

/**
 * "Press both penguins at once." Only one is to be seen: the other is where the bubbles rise. One right after the other
 * will do. The first can be pulled
 * out of the water, but nobody is below it.
 */
export class LevelSorn5_217 extends WriteLevel.on(scene) {
  openTouch() {
    const { water, penguin, snorkel, diver, bubbles, divingPlace } = this;
    this.clickError({ elementNode: water });
    this.pressAtTheSameTime({
      elementArr: [penguin, divingPlace],
      winCallback: () => {
        this.showTick(divingPlace);
        this.right(penguin);
        bubbles.active = false;
        diver.active = true;
        penguin.position = penguin.startPos;
        penguin.picture = 'glad';
      },
    });
    this.clickTarget({
      elementNode: penguin,
      limitedRange: 'custom',
      moveX: false,
      limitedCustomArr: { yMin: penguin.y },
      // Pressed alone, it looks about for the other, who answers from below.
      startCallback: () => {
        this.react(penguin, 'searching');
        bubbles.runIfIdle(wobble(2));
      },
      endType: 'userCallback',
      endCallback: () => {
        if (!this.gameOver) this.moveTargetTo(penguin);
      },
    });
    this.clickTarget({ elementNode: divingPlace, endType: 'none', startCallback: () => this.showBriefly(snorkel, 1) });
  }
}
