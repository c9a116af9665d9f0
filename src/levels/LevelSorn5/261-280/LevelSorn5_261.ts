import { levelScene, meet, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene(
  { before: '请把花瓶放到', safePlace: '安全的地方' },
  {
    room: picture('room', { y: -40 }),
    painting: picture('vase2', { x: -150, y: 180 }),
    players: picture({ playing: 'people', shocked: 'peopleShocked' }, { x: 135, y: -120, life: 'breathe' }),
    table: picture('table', { x: -95, y: -300 }),
    cloth: picture({ smooth: 'cloth1', pulled: 'cloth2' }, { x: -95, y: -235, springy: false }),
    vase: picture('vase1', { x: -95, y: -118 }),
  },
);

/** "Please put the vase in / a safe place." Drag the vase onto the words "a safe place": nowhere else is it safe from the ball. */
export class LevelSorn5_261 extends WriteLevel.on(scene) {
  openTouch() {
    const { safePlace, painting, players, table, cloth, vase } = this;
    const shake = () => vase.runIfIdle(wobble(2));
    for (const fixed of [painting, table]) this.clickError({ elementNode: fixed, wrongCallback: shake });
    this.slideTarget({
      elementNode: cloth,
      twoFinger: true,
      direction: 'topY',
      showLose: false,
      endCallback: () => {
        cloth.active = false;
      },
    });
    this.slideTarget({
      elementNode: cloth,
      direction: 'rightX',
      wrongCallback: shake,
      endCallback: () => {
        cloth.picture = 'pulled';
        shake();
      },
    });
    this.clickTarget({
      elementNode: vase,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(vase, safePlace),
      endCallback: () => {
        // Below the words' middle, so that the flowers stay clear of the top bar.
        this.moveTargetTo(vase, { x: safePlace.x, y: safePlace.y - 70 });
        this.right(safePlace);
      },
      wrongCallback: () => this.react(players, 'shocked'),
    });
  }
}
