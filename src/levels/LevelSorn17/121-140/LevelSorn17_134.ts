import { EarlySorn17Level, levelScene, moveTo, picture, place, pulse, scaleTo, stir, together } from '#kit';

const scene = levelScene('毒蛇挡住了去路，大公鸡该怎么办？', {
  farm: picture('farm', { y: -40 }),
  snake: picture(
    { rearing: 'snake', hissing: 'snakeHissing', baffled: 'snakeBaffled' },
    { x: 135, y: -170, life: 'sway' },
  ),
  dust: picture('dust', { x: -125, y: -250, active: false, life: 'float' }),
  rooster: picture(
    { scared: 'roosterStand', run1: 'rooster1', run2: 'rooster2', run3: 'rooster3', safe: 'roosterSafe' },
    { x: -105, y: -230, life: 'shiver' },
  ),
  snakeSays: picture(
    { dare: 'dare', closer: 'closer', staying: 'staying', tall: 'tall', onlyThat: 'onlyThat', gone: 'gone' },
    { x: 82, y: 45, life: 'float' },
  ),
});

/** The units to the left that a swipe must cover. */
const RETREAT = 40;

/** Where he is safe, on the grass before the barn, and how small he looks from here. */
const FAR_AWAY = { x: -165, y: -40 };
const FAR_SCALE = 0.5;

/** "A venomous snake blocks the way. What should the rooster do?" Swipe him to the left: running away is best. */
export class LevelSorn17_134 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { snake, dust, rooster, snakeSays } = this;
    const hiss = (words: 'closer' | 'staying' | 'tall' | 'onlyThat' = 'closer') => {
      snake.runIfIdle(pulse(1, 1.25));
      this.react(snake, 'hissing');
      this.react(snakeSays, words);
    };

    this.decoy([snake, rooster], 'tap', () => hiss());
    this.touch(snake, 'move', () => !snake.busy && hiss('staying'));
    stir(rooster, 80);
    this.swipe(rooster, 'left', RETREAT, () => {
      this.right();
      rooster.flip(['run1', 'run2', 'run3'], { fps: 10, times: Infinity });
      rooster.life = undefined;
      rooster.run(together(moveTo(FAR_AWAY, 0.8), scaleTo(FAR_SCALE, 0.8)), 'safe');
      dust.active = true;
      snake.picture = 'baffled';
      snakeSays.run(place({ x: 75, y: 110 }), 'gone');
    });
    this.touch(rooster, { on: 'lift', silent: true }, ({ way }) => {
      if (way.y >= RETREAT) hiss('tall');
      else if (way.x >= RETREAT) hiss('closer');
      else if (way.x < 0) hiss('onlyThat');
    });
  }
}
