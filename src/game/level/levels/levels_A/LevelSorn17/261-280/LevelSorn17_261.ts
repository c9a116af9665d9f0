import { area, inTurn, levelScene, picture, SornLevel, times, turnTo } from '#kit';

const scene = levelScene('大力士永远举不起什么？', {
  street: picture('street', { y: -20 }),
  man: picture(
    ['man', 'man2'],
    { y: 76 },
    { checkNode: [-168, 168].map((x) => area({ x, y: 100, width: 100, height: 150 })) },
  ),
  bus: picture('bus', { x: -171, y: -240 }),
  elephant: picture('elephant', { y: -238 }),
  house: picture('house', { x: 171, y: -236 }),
});

/** Himself; his weights don't count as him. */
export class LevelSorn17_261 extends SornLevel.on(scene) {
  openTouch() {
    const { man, checkNode, bus, elephant, house } = this;
    this.decoy([...checkNode, bus, elephant, house]);
    this.touch(man, () => {
      this.right(man);
      man.picture = 'man2';
      man.run(times(8, inTurn(turnTo(2, 0.05), turnTo(-2, 0.05))), turnTo(0, 0.05));
    });
  }
}
