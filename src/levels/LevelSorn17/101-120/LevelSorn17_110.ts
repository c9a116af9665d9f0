/*
 * Offers four answer buttons that are all wrong, while the real answer is a plane behind a cloud.
 * The buttons are decoys that make the house and trees shake harder; dragging the big cloud aside
 * uncovers the plane, and touching that solves the level. The ending then stills the house and
 * trees and brings the elephant aboard, with the separate animations kept together only by their
 * matching durations.
 */
import {
  button,
  EarlySorn17Level,
  hopTo,
  levelScene,
  moveTo,
  picture,
  scaleTo,
  set,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('大象在跳绳！待在哪里最稳？', {
  village: picture('village', { y: 75 }),
  trees: picture('trees', { x: 175, y: -36, life: 'shiver' }),
  house: picture(
    { shaking: 'house', spilling: 'houseSpilling', calm: 'houseCalm' },
    { x: -156, y: -25, life: 'shiver' },
  ),
  elephant: picture({ skipping: 'elephant', resting: 'elephantResting' }, { x: 28, y: -98, life: 'hop' }),
  rope: picture({ over: 'rope', under: 'ropeUnder' }, { x: 28, y: -100 }),
  cloud2: picture('cloud2', { x: -150, y: 290, life: 'float' }),
  plane: picture({ cruising: 'plane', found: 'planeFound', boarded: 'planeBoarded' }, { x: 95, y: 200, life: 'float' }),
  cloud1: picture('cloud1', { x: 95, y: 205, life: 'float' }),
  says: picture(
    {
      nothing: null,
      shakesToo: 'shakesToo',
      tableToo: 'tableToo',
      whatBounce: 'whatBounce',
      stillNothing: 'stillNothing',
    },
    { x: -110, y: 110 },
  ),
  lostCount: picture('lostCount', { x: 28, y: 45, active: false }),
  answers: [
    button('A 在家里面', { x: -125, y: -290 }),
    button('B 桌子底下', { x: 125, y: -290 }),
    button('C 小树林里', { x: -125, y: -395 }),
    button('D 卫生间里', { x: 125, y: -395 }),
  ],
});

/**
 * "The elephant is skipping! Where does nothing wobble?" Push the big cloud aside and tap the plane: only the ground
 * shakes. Up there, not even an elephant that comes aboard is felt.
 */
export class LevelSorn17_110 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { house, rope, elephant, trees, plane, cloud1, cloud2, says, lostCount, answers } = this;
    // Relies on the order of the buttons in the scene: index 1 is the one about the table, which
    // has its own reply.
    const underTable = answers[1]!;
    // Two frames at 3 per second make a full turn of the rope take two thirds of a second.
    rope.flip(['over', 'under'], { fps: 3, times: Infinity });
    this.decoy(answers, (touch) => {
      this.react(house, 'spilling');
      this.react(says, touch.over(underTable) ? 'tableToo' : 'shakesToo', 2.5);
      trees.runIfIdle(wobble());
    });
    // The cloud slides only sideways, and a mere tap makes it wobble without revealing anything.
    this.drag(cloud1, {
      axis: 'x',
      within: 'middle',
      tap: () => cloud1.runIfIdle(wobble()),
      miss: 'stay',
    });
    this.touch(elephant, { on: 'press', silent: true }, () => {
      this.react(elephant, 'resting', 1.5);
      this.showBriefly(lostCount);
    });
    this.touch(house, { silent: true }, () => this.react(house, 'spilling', 1));
    // The cloud's box lies over the plane, so this is reached only after the cloud has been moved.
    this.touch(plane, (touch) => {
      this.right(touch, 2.8);
      // The small cloud sits at (-150, 290) and would collide with the bubble, which moves to
      // (-88, 308).
      cloud2.active = false;
      cloud1.run(together(moveTo({ x: -170, y: 175 }, 0.4), scaleTo(0.5, 0.4)));
      // The calm face alone would still shiver, so the idle motion has to be cleared as well.
      house.run('calm', set({ life: undefined }));
      trees.life = undefined;
      rope.picture = 'under';
      // The elephant wants a steady seat too.
      plane.run('found', set({ life: undefined, z: 1 }), moveTo({ x: 15, y: 200 }, 0.4), wait(1.4), 'boarded');
      // The elephant rests for 1.3 seconds and hops for 0.5, landing at 1.8. The plane's 0.4 of
      // moving and 1.4 of waiting add up to the same moment, so grandma's face changes as it
      // lands.
      elephant.run(
        'resting',
        set({ life: 'breathe' }),
        wait(1.3),
        set({ life: undefined, z: 1 }),
        together(hopTo({ x: 72, y: 248 }, 0.5, { height: 60 }), scaleTo(0.6, 0.5)),
      );
      // The second remark also waits 1.8 seconds, so it follows the landing; change these three
      // timings together.
      says.run(set({ x: -88, y: 308, z: 1 }), 'whatBounce', wait(1.8), 'stillNothing');
    });
  }
}
