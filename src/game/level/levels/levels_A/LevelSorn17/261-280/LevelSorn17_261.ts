import { area, inTurn, levelScene, picture, SornLevel, times, turnTo } from '#kit';

const scene = levelScene('大力士永远举不起什么？', {
  street: picture('street', { y: -20 }),
  strongman: picture(
    { liftingBarbell: 'man', liftingHimself: 'manLiftingHimself' },
    { y: 76 },
    { weights: [-168, 168].map((x) => area({ x, y: 100, width: 100, height: 150 })) },
  ),
  bus: picture('bus', { x: -171, y: -240 }),
  elephant: picture('elephant', { y: -238 }),
  house: picture('house', { x: 171, y: -236 }),
});

/** "What can the strongman never lift?" Tap the man, not his weights: however strong, nobody can lift himself. */
export class LevelSorn17_261 extends SornLevel.on(scene) {
  openTouch() {
    const { strongman, weights, bus, elephant, house } = this;
    this.decoy([...weights, bus, elephant, house]);
    this.touch(strongman, () => {
      this.right(strongman);
      strongman.picture = 'liftingHimself';
      strongman.run(times(8, inTurn(turnTo(2, 0.05), turnTo(-2, 0.05))), turnTo(0, 0.05));
    });
  }
}
