import { levelScene, picture, show, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('大灰狼要睁眼了，别让他看见锅里的煎蛋', {
  kitchen: picture('kitchen', { y: -40 }),
  wolf: picture(
    { counting: 'wolf', drooling: 'wolfDrooling', puzzled: 'wolfPuzzled', salting: 'wolfSalting' },
    { x: -104, y: -135, life: 'breathe' },
  ),
  steam: picture('steam', { x: 112, y: -75, life: 'float' }),
  // The table shows below its handle.
  saucepan: picture('saucepan', { x: 118, y: -165, emptyCorners: { lowerLeft: [40, 40], lowerRight: [110, 60] } }),
  words: picture({ counting: 'count', tugged: 'tugged', found: 'found' }, { x: -112, y: 120, life: 'float' }),
  hand: picture('hand', { x: 98, y: -140, active: false }),
  craving: picture('craving', { x: -112, y: 120, active: false }),
  hot: picture('hot', { x: 120, y: 10, active: false }),
});

/**
 * "The wolf is about to open his eyes: don't let him see the fried egg." Cover the pan with a finger and keep it there:
 * the pan is too hot to be carried off, and there is no lid. Then he takes the hand for a delicacy.
 */
export class LevelIP2_1 extends WriteLevel.on(scene) {
  openTouch() {
    const { wolf, steam, saucepan, hand, words, craving, hot } = this;
    const peep = () => {
      this.react(wolf, 'drooling');
      this.react(words, 'found');
    };

    this.clickError({ elementNode: wolf, wrongCallback: peep });
    wolf.on('move', () => this.react(words, 'tugged'));
    saucepan.on('move', () => this.showBriefly(hot));
    this.longPressTarget({
      elementNode: saucepan,
      progressCallback: (share) => {
        hand.active = share > 0;
      },
      endCallback: peep,
      winCallback: (event) => {
        this.play('click');
        this.right(event, 2.4);
        for (const stray of [steam, words]) stray.active = false;
        wolf.run('puzzled', wait(1), 'salting');
        craving.run(wait(1), show());
        hand.run(show(), wait(1), wobble(3, 6));
      },
    });
  }
}
