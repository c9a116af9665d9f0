import { bob, levelScene, mask, moveTo, picture, SornLevel, scaleTo, set, together, wait, wobble } from '#kit';

const scene = levelScene('房间乱糟糟，班主任突然打来视频，怎么办？', {
  library: picture('library', { y: -40 }),
  // The room is cut at the card's edge, so that it never covers the question.
  frame: mask({ y: -40, width: 514, height: 824 }, { room: picture('room', { springy: false }) }),
  call: picture(
    { ringing: 'callRinging', pleased: 'callPleased', envious: 'callEnvious' },
    { x: 160, y: 170, rotation: 8, life: 'shiver' },
  ),
  boy: picture(
    { panicking: 'boy', hiding: 'boyHiding', studying: 'boyStudying' },
    { y: -382, anchorY: 0.1, life: 'shiver' },
  ),
});

/** How much of the room may still be on the screen when it counts as gone, in units. */
const LEFT_OVER = 200;

/**
 * "The room is a mess and the teacher calls on video. What now?" Push the whole room off the screen, to either side.
 * The teacher asks how that is done: hers is no tidier.
 */
export class LevelSorn17_266 extends SornLevel.on(scene) {
  openTouch() {
    const { library, room, call, boy } = this;
    const isGone = () => Math.abs(room.x) - room.width / 2 >= this.node.width / 2 - LEFT_OVER;
    const study = () => {
      this.right(boy, 3);
      room.active = false;
      boy.run('studying', set({ life: 'breathe' }), wait(1.7), bob());
      call.run('pleased', set({ life: 'float' }), wait(1.3), 'envious', wobble(2, 6));
      call.run(wait(1.3), together(moveTo({ x: 90, y: 130 }, 0.3), scaleTo(1.5, 0.3)));
    };

    this.decoy(boy, () => this.react(boy, 'hiding'));
    this.drag(room, {
      axis: 'x',
      tap: (touch) => {
        this.wrong(touch, 'click');
        this.react(boy, 'hiding');
      },
      fits: isGone,
      miss: 'stay',
      hit: study,
    });
    // Once the room is half away, a swipe that starts beside it pushes it on.
    this.touch(library, 'move', ({ step }) => {
      room.x += step.x;
    });
    this.touch(library, { on: 'lift', silent: true }, () => {
      if (isGone()) study();
    });
  }
}
