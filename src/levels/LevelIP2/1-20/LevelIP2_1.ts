import { area, levelScene, meet, picture, show, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('大灰狼要睁眼了，别让他看见锅里的煎蛋', {
  kitchen: picture('kitchen', { y: -40 }),
  wolf: picture(
    { counting: 'wolf', drooling: 'wolfDrooling', puzzled: 'wolfPuzzled', salting: 'wolfSalting' },
    { x: -104, y: -135, life: 'breathe' },
  ),
  eyes: area({ x: -100, y: -55, width: 180, height: 120 }),
  steam: picture('steam', { x: 112, y: -75, life: 'float' }),
  saucepan: picture('saucepan', { x: 118, y: -165 }),
  words: picture({ counting: 'count', tugged: 'tugged', found: 'found' }, { x: -112, y: 120, life: 'float' }),
  hand: picture('hand', { active: false }),
  craving: picture('craving', { x: -112, y: 120, active: false }),
  hot: picture('hot', { x: 120, y: 10, active: false }),
});

/** Where the hand lies that covers the egg, or the wolf's eyes. */
const ON_EGG = { x: 84, y: -200, rotation: 0 };
const ON_EYES = { x: -75, y: -30, rotation: 90 };

/**
 * "The wolf is about to open his eyes: don't let him see the fried egg." Cover the pan with a finger and keep it there:
 * the pan is too hot to be carried off, and there is no lid. A finger on the wolf's eyes does it too, and so does his
 * own speech bubble on the egg. Then he takes the hand for a delicacy.
 */
export class LevelIP2_1 extends WriteLevel.on(scene) {
  openTouch() {
    const { wolf, eyes, steam, saucepan, hand, words, craving, hot } = this;
    const peep = () => {
      this.react(wolf, 'drooling');
      this.react(words, 'found');
    };
    const cover = () => {
      steam.active = false;
      wolf.run('puzzled', wait(1), 'salting');
      craving.run(wait(1), show());
      hand.run(show(), wait(1), wobble(3, 6));
    };

    this.clickError({ elementNode: wolf, wrongCallback: peep });
    wolf.on('move', () => this.react(words, 'tugged'));
    saucepan.on('move', () => this.showBriefly(hot));
    this.clickTarget({
      elementNode: words,
      limitedRange: 'visible',
      endType: 'crashCallbackNotClick',
      crashResultFun: () => meet(words, saucepan),
      endCallback: () => {
        this.right(saucepan, 2.4);
        this.moveTargetTo(words, saucepan.position);
        Object.assign(hand, ON_EGG);
        cover();
      },
    });
    for (const [covered, lid] of [
      [saucepan, ON_EGG],
      [eyes, ON_EYES],
    ] as const)
      this.longPressTarget({
        elementNode: covered,
        progressCallback: (share) => {
          hand.active = share > 0;
          Object.assign(hand, lid);
        },
        endCallback: peep,
        winCallback: (event) => {
          this.play('click');
          this.right(event, 2.4);
          words.active = false;
          cover();
        },
      });
  }
}
