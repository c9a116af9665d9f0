import {
  area,
  bob,
  hopBy,
  layer,
  levelScene,
  meet,
  moveBy,
  picture,
  scaleTo,
  set,
  show,
  together,
  turnTo,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';
import { LARGEST, nestDolls } from './nesting';

const doll = (x: number, first: 'fan' | 'star') =>
  picture(
    first === 'fan'
      ? { fan: 'girl1', middle: 'girl2_1', large: 'girl3' }
      : { fan: 'girl2_2', middle: 'girl2_1', large: 'girl3' },
    { x, y: -375, anchorY: 0, life: 'breathe' },
    { core: area({ y: 140, width: 110, height: 230 }) },
  );

const scene = levelScene('哪个套娃是大明星？', {
  world: layer({
    premiere: picture('premiere', { y: -40 }),
    reporter: picture('reporter', { x: 192, y: -170, life: 'breathe' }),
    flashlight: picture('flashlight', { x: 246, y: -172, life: 'flicker' }),
    dolls: [doll(-165, 'fan'), doll(18, 'fan'), doll(0, 'star')],
    cat: picture('cat', { x: -520, y: -290, life: 'breathe' }),
    inner: picture('inner', { y: -375, anchorY: 0, scale: 0, active: false }),
    tiny: picture('tiny', { y: -392, anchorY: 0, scale: 0, active: false }),
    remark: picture({ none: null, fan: 'remark', autograph: 'autograph', asleep: 'asleep' }),
    confetti: picture('confetti', { active: false, life: 'float' }),
  }),
});

/**
 * "Which nesting doll is the famous actress?" The third one, off the screen to the right, where the reporter points his
 * camera: slide the scene and tap her. Another way: put the dolls into each other until one is of the largest size.
 */
export class LevelSorn5_277 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, reporter, cat, dolls, inner, tiny, remark, confetti } = this;
    const star = dolls[2]!;
    this.add_outside_the_window_right(star);
    this.clickMainLayer(world);
    wobbleAtTouch(reporter, cat);
    for (const doll of dolls)
      this.clickCallBack({
        elementNode: doll,
        endCallback: (event) => {
          if (doll !== star && sizeOf(doll) < LARGEST) return;
          this.right(event, 2.8);
          confetti.run(set({ x: doll.x, y: 150, active: true }));
          // Inside are more stars, who come out towards the middle of the screen. The smallest wants the carpet for
          // herself, and pushes the big one aside.
          const side = world.x + doll.x > 0 ? -1 : 1;
          doll.run(bob(3), wait(1.05), turnTo(-16 * side, 0.15));
          inner.run(
            set({ x: doll.x, z: 1 }),
            wait(0.8),
            show(),
            together(moveBy({ x: 300 * side }, 0.5), scaleTo(1, 0.5)),
          );
          tiny.run(
            set({ x: doll.x, z: 2 }),
            wait(1.3),
            show(),
            together(moveBy({ x: 80 * side }, 0.3), scaleTo(1, 0.3)),
            hopBy({ x: -15 * side }, 0.35, { height: 60 }),
            bob(2),
          );
        },
      });
    const sizeOf = nestDolls(this, dolls, {
      startSize: (doll) => (doll === star ? 1 : 0),
      meeting: (doll, other) => meet(doll.child('core')!, other.child('core')!),
      grown: (doll, size) => {
        doll.picture = size === LARGEST ? 'large' : 'middle';
      },
      refused: (doll) => {
        doll.runIfIdle(wobble());
        remark.position = { x: doll.startPos.x + 45, y: 25 };
        // Whoever pulls at a doll wants to open it.
        const pulled = doll.x !== doll.startPos.x || doll.y !== doll.startPos.y;
        this.react(remark, pulled ? 'asleep' : doll === dolls[0] ? 'fan' : 'autograph');
      },
    });
  }
}
