import { eased, levelScene, mask, moveTo, picture, SornLevel, show, squash, stir, wait, wobble } from '#kit';

const scene = levelScene('房间乱糟糟，班主任突然打来视频，怎么办？', {
  library: picture('library', { y: -40 }),
  // The room is cut at the card's edge, so that it never covers the question.
  frame: mask({ y: -40, width: 514, height: 824 }, { room: picture('room', { springy: false }) }),
  call: picture(
    { ringing: 'callRinging', pleased: 'callPleased', aghast: 'callAghast' },
    { x: 160, y: 170, rotation: 8, life: 'shiver' },
  ),
  boy: picture(
    { panicking: 'boy', hiding: 'boyHiding', studying: 'boyStudying', buried: 'boyBuried' },
    { y: -382, anchorY: 0.1, life: 'shiver' },
  ),
  mess: picture('mess', { y: 250, active: false }),
});

/** The height at which the mess lies on the floor, round the boy. */
const MESS_Y = -335;
/** How much of the room may still be on the screen when it counts as gone, in units. */
const LEFT_OVER = 240;
/** How far the room must be pushed up or down instead. */
const UP_OR_DOWN = 400;

/**
 * "The room is a mess and the teacher calls on video. What now?" Push the whole room off the screen. All of the mess
 * comes down on the boy before he has hung up.
 */
export class LevelSorn17_266 extends SornLevel.on(scene) {
  openTouch() {
    const { room, call, boy, mess } = this;
    const roomIsGone = () =>
      Math.abs(room.x) - room.width / 2 >= this.node.width / 2 - LEFT_OVER ||
      Math.abs(room.y - room.startPos.y) >= UP_OR_DOWN;

    this.decoy(boy, () => this.react(boy, 'hiding'));
    stir(boy);
    this.touch(boy, 'move', () => this.react(boy, 'hiding'));
    this.drag(room, {
      tap: () => {
        this.play('click');
        this.react(boy, 'hiding');
      },
      fits: roomIsGone,
      miss: 'stay',
      hit: () => {
        this.right(boy, 3.2);
        room.active = false;
        boy.picture = 'studying';
        boy.life = 'breathe';
        call.picture = 'pleased';
        call.life = 'float';
        mess.run(wait(1.5), show(), eased(moveTo({ y: MESS_Y }, 0.35), 'in'), () => {
          boy.picture = 'buried';
          call.picture = 'aghast';
          mess.run(squash());
          call.run(wobble(3, 8));
        });
      },
    });
  }
}
