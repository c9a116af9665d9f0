import { area, levelScene, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('大灰狼要睁眼了，别让他看见锅里的煎蛋', {
  kitchen: picture('kitchen', { y: -40 }),
  wolf: picture(
    { counting: 'wolf', drooling: 'wolfDrooling', puzzled: 'wolfPuzzled' },
    { x: -104, y: -135, life: 'breathe' },
  ),
  eyes: area({ x: -100, y: -55, width: 180, height: 120 }),
  steam: picture('steam', { x: 112, y: -75, life: 'float' }),
  saucepan: picture('saucepan', { x: 118, y: -165 }),
  hand: picture('hand', { x: 84, y: -200, active: false }),
  count: picture('count', { x: -112, y: 120, life: 'float' }),
  found: picture('found', { x: -112, y: 120, active: false }),
  hot: picture('hot', { x: 120, y: 10, active: false }),
});

/** The seconds for which a finger has to cover the egg, or the wolf's eyes. */
const COVERED = 1;
/** Where the hand lies that covers the wolf's eyes. */
const ON_EYES = { x: -75, y: -30, rotation: 90 };

/**
 * "The wolf is about to open his eyes: don't let him see the fried egg." Cover the pan with a finger and keep it there:
 * the pan is too hot to be carried off, and there is no lid. A finger on the wolf's eyes does it too.
 */
export class LevelIP2_1 extends WriteLevel.on(scene) {
  openTouch() {
    const { wolf, eyes, steam, saucepan, hand, count, found, hot } = this;
    const peep = () => {
      this.react(wolf, 'drooling');
      this.flash(count, { opacity: 0 });
      this.showBriefly(found);
    };

    this.clickError({ elementNode: wolf, wrongCallback: peep });
    this.clickTarget({
      elementNode: saucepan,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: () => {
        saucepan.runIfIdle(wobble(2));
        this.showBriefly(hot);
      },
    });
    for (const covered of [saucepan, eyes]) {
      this.longPressTarget({
        elementNode: covered,
        dt: COVERED,
        showLose: false,
        progressCallback: (share) => {
          if (covered === saucepan) steam.opacity = 255 * (1 - share);
        },
        endCallback: () => {
          if (!this.gameOver) peep();
        },
        winCallback: (event) => {
          this.play('click');
          this.right(event);
          for (const stray of [steam, count]) stray.active = false;
          if (covered === eyes) Object.assign(hand, ON_EYES);
          hand.active = true;
          wolf.picture = 'puzzled';
        },
      });
    }
  }
}
