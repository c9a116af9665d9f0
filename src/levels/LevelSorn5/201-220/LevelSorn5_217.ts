import { area, bob, eased, levelScene, moveTo, picture, show, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('同时按住两只企鹅', {
  sea: picture('sea2', { y: -40 }),
  water: area({ y: -250, width: 510, height: 400 }),
  penguin: picture(
    { floating: 'girl', searching: 'penguinPuzzled', glad: 'penguinGlad' },
    { x: -115, y: -60, springy: false },
  ),
  diver: picture('diver', { x: 112, y: -80, active: false }),
  snorkel: picture('snorkel', { x: 112, y: -75, active: false }),
  whale: picture('whale', { y: -290, active: false, springy: false }),
  waves: picture('sea1', { y: -40 }),
  bubbles: picture('bubbles', { x: 125, y: -190, life: 'float' }),
  divingPlace: area({ x: 115, y: -165, width: 200, height: 250 }),
});

/** How high the whale comes up below them, and how high they then sit. */
const WHALE_UP = -76;
const ON_TOP = 146;

/**
 * "Press both penguins at once." Only one is to be seen: the other is where the bubbles rise. They sit on a whale, who
 * takes them for its doorbell.
 */
export class LevelSorn5_217 extends WriteLevel.on(scene) {
  openTouch() {
    const { water, whale, penguin, snorkel, diver, bubbles, divingPlace } = this;
    this.clickError({ elementNode: water });
    this.pressAtTheSameTime({
      elementArr: [penguin, divingPlace],
      showLose: true,
      winCallback: () => {
        this.showTick(divingPlace);
        this.right(penguin, 2.6);
        bubbles.active = false;
        diver.active = true;
        penguin.position = penguin.startPos;
        penguin.picture = 'glad';
        // They have pressed something, too.
        whale.run(wait(0.6), show(), eased(moveTo({ y: WHALE_UP }, 0.7), 'out'));
        penguin.run(wait(0.8), eased(moveTo({ x: -122, y: ON_TOP }, 0.5), 'out'), bob(1, 8));
        diver.run(wait(0.8), eased(moveTo({ x: 40, y: ON_TOP }, 0.5), 'out'), bob(1, 8));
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
      endType: 'none',
    });
    this.clickTarget({ elementNode: divingPlace, endType: 'none', startCallback: () => this.showBriefly(snorkel, 1) });
  }
}
