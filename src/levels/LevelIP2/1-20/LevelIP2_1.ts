import { area, levelScene, meet, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('大灰狼要睁眼了，别让他看见锅里的煎蛋', {
  kitchen: picture('kitchen', { y: -40 }),
  wolf: picture(
    { counting: 'wolf', drooling: 'wolfDrooling', puzzled: 'wolfPuzzled', salting: 'wolfSalting' },
    { x: -104, y: -135, life: 'breathe' },
  ),
  eyes: area({ x: -100, y: -55, width: 180, height: 120 }),
  steam: picture('steam', { x: 112, y: -75, life: 'float' }),
  saucepan: picture('saucepan', { x: 118, y: -165 }),
  hand: picture('hand', { x: 84, y: -200, active: false }),
  count: picture({ counting: 'count', tugged: 'tugged' }, { x: -112, y: 120, life: 'float' }),
  found: picture('found', { x: -112, y: 120, active: false }),
  craving: picture('craving', { x: -112, y: 120, active: false }),
  hot: picture('hot', { x: 120, y: 10, active: false }),
});

/** The seconds for which a finger has to cover the egg, or the wolf's eyes. */
const COVERED = 1;
/** Where the hand lies that covers the wolf's eyes. */
const ON_EYES = { x: -75, y: -30, rotation: 90 };
/** Where the speech bubble lies that covers the egg. */
const ON_EGG = { x: 100, y: -150 };

/**
 * "The wolf is about to open his eyes: don't let him see the fried egg." Cover the pan with a finger and keep it there:
 * the pan is too hot to be carried off, and there is no lid. A finger on the wolf's eyes does it too, and so does his
 * own speech bubble on the egg. Then he takes the hand for a delicacy.
 */
export class LevelIP2_1 extends WriteLevel.on(scene) {
  openTouch() {
    const { wolf, eyes, steam, saucepan, hand, count, found, craving, hot } = this;
    const peep = () => {
      this.react(wolf, 'drooling');
      this.flash(count, { opacity: 0 });
      this.showBriefly(found);
    };

    /** Hides the egg, or the wolf's eyes, for good. */
    const cover = () => {
      steam.active = false;
      hand.active = true;
      wolf.picture = 'puzzled';
      this.after(1, () => {
        wolf.picture = 'salting';
        craving.active = true;
        hand.run(wobble(3, 6));
      });
    };

    this.clickError({ elementNode: wolf, wrongCallback: peep });
    wolf.on('move', () => {
      if (this.gameOver) return;
      wolf.runIfIdle(wobble());
      this.react(count, 'tugged');
    });
    this.clickTarget({
      elementNode: count,
      limitedRange: 'visible',
      endType: 'crashCallbackNotClick',
      crashResultFun: () => meet(count, saucepan),
      endCallback: () => {
        this.right(saucepan, 2.4);
        cover();
        count.position = ON_EGG;
        hand.z = 1;
      },
    });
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
          // The hand shows from the first moment, so that even a tap tells what can serve as a lid.
          hand.active = share > 0;
          Object.assign(hand, covered === eyes ? ON_EYES : { ...hand.startPos, rotation: 0 });
          if (covered === saucepan) steam.opacity = 255 * (1 - share);
        },
        endCallback: () => {
          peep();
        },
        winCallback: (event) => {
          this.play('click');
          this.right(event, 2.4);
          cover();
          count.active = false;
        },
      });
    }
  }
}
