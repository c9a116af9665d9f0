import { area, bob, hide, levelScene, type Node, picture, show, WriteLevel, wait } from '#kit';

const scene = levelScene('双胞胎过生日，点亮蜡烛吧！', {
  room: picture('room', { y: -40 }),
  crack: picture({ small: 'crack1', mouse: 'crack2', party: 'crackParty' }, { x: -180, y: 250 }),
  photo: picture('photo', { x: 40, y: 245 }),
  meToo: picture('meToo', { x: -138, y: 332, active: false }),
  leftTwin: picture(
    { waiting: 'twin', jealous: 'twinJealous', happy: 'twinHappy' },
    { x: -143, y: -115, life: 'breathe' },
  ),
  rightTwin: picture(
    { waiting: 'twin', jealous: 'twinJealous', happy: 'twinHappy' },
    { x: 143, y: -115, life: 'breathe' },
  ),
  table: picture('table', { y: -325 }),
  cake: picture('cake', { y: -167 }),
  // Without the corners above its plate, where the twins are seen.
  icing: area({ y: -192, width: 284, height: 106 }),
  leftFlame: picture('fire', { x: -42, y: -30, opacity: 0, life: 'flicker' }),
  rightFlame: picture('fire', { x: 42, y: -30, opacity: 0, life: 'flicker' }),
  leftCandle: area({ x: -34, y: -89, width: 66, height: 158 }),
  rightCandle: area({ x: 34, y: -89, width: 66, height: 158 }),
  third: picture('third', { x: 69, y: -315, active: false, life: 'breathe' }),
});

/**
 * "It's the twins' birthday: light the candles!" Press both candles at the same moment. If only one burns, the other
 * twin blows it out, for neither wants to be second. The mouse in the wall has its birthday today too, and so has a
 * third brother, who has taken the picture on the wall.
 */
export class LevelSorn5_253 extends WriteLevel.on(scene) {
  openTouch() {
    const { crack, meToo, photo, leftTwin, rightTwin, table, cake, icing, leftCandle, rightCandle, third } = this;
    const candles = [
      { candle: leftCandle, flame: this.leftFlame, twin: leftTwin },
      { candle: rightCandle, flame: this.rightFlame, twin: rightTwin },
    ];
    const lightOnly = (candle: Node) => {
      for (const one of candles) {
        one.flame.opacity = one.candle === candle ? 255 : 0;
        one.twin.picture = one.candle === candle ? 'happy' : 'jealous';
      }
    };

    for (const thing of [photo, table, icing]) this.clickError({ elementNode: thing });
    this.tapMoreTarget({
      elementNode: crack,
      endCallback: () => {
        crack.picture = 'mouse';
      },
    });
    for (const { candle, twin } of candles) {
      this.clickTarget({ elementNode: candle, endType: 'none', startCallback: () => lightOnly(candle) });
      this.clickTarget({ elementNode: twin, endType: 'none', startCallback: () => this.react(twin, 'jealous') });
    }
    const lightBoth = () => {
      this.right(cake, 2.8);
      crack.picture = 'party';
      meToo.run(show(), wait(1.2), hide());
      for (const { flame, twin } of candles) {
        flame.opacity = 255;
        twin.run('happy', bob(3));
      }
      // Why there are only two of them in the picture.
      third.run(wait(1.2), show(), bob(2));
    };
    this.pressAtTheSameTime({
      elementArr: [leftCandle, rightCandle],
      stopPropagation: true,
      showLose: true,
      winCallback: lightBoth,
    });
  }
}
