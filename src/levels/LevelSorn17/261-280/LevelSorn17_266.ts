import { levelScene, picture, SornLevel, stir } from '#kit';

const scene = levelScene('房间乱糟糟，班主任突然打来视频，怎么办？', {
  library: picture('library', { y: -40 }),
  room: picture('room', { y: -40, springy: false }),
  call: picture({ ringing: 'callRinging', pleased: 'callPleased' }, { x: 160, y: 170, rotation: 8, life: 'shiver' }),
  boy: picture(
    { panicking: 'boy', hiding: 'boyHiding', studying: 'boyStudying' },
    { y: -382, anchorY: 0.1, life: 'shiver' },
  ),
});

/** How much of the room may still be on the screen when it counts as gone, in units. */
const LEFT_OVER = 240;
/** How far the room must be pushed up or down instead. */
const UP_OR_DOWN = 400;

/** "The room is a mess and the teacher calls on video. What now?" Push the whole room off the screen. */
export class LevelSorn17_266 extends SornLevel.on(scene) {
  openTouch() {
    const { room, call, boy } = this;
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
        this.right(boy);
        room.active = false;
        boy.picture = 'studying';
        boy.life = 'breathe';
        call.picture = 'pleased';
        call.life = 'float';
      },
    });
  }
}
