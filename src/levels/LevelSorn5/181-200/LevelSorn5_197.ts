import {
  distance,
  fadeTo,
  hide,
  hopTo,
  isTap,
  layer,
  levelScene,
  moveBy,
  moveTo,
  type Node,
  offer,
  type Point,
  picture,
  scaleTo,
  set,
  show,
  together,
  turnBy,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** The middle of the television's screen, and the dog's mouth. */
const SCREEN = { x: -67, y: 144 };
const MOUTH = { x: 165, y: -315 };

const scene = levelScene('小狗等着看节目，快打开电视', {
  world: layer({
    livingRoom: picture('livingRoom', { y: -40 }),
    tv: picture('tv', { x: -30, y: 45 }),
    programme: picture({ bone: 'program', over: 'programOver', news: 'programNews' }, { x: -30, y: 45, active: false }),
    emptyTv: picture(
      'tv',
      { y: 45 },
      { boy: picture({ reading: 'boy1', caught: 'boy2', running: 'boy3' }, { x: -37, y: 99, life: 'breathe' }) },
    ),
    bone: picture('bone', { ...SCREEN, active: false }),
    remote: picture('remote', { x: -40, y: -350 }),
    table: picture('table', { x: -40, y: -307 }),
    tablet: picture('ipad', { x: -40, y: -170 }),
    newspaper: picture('newspaper', { x: -40, y: -155 }),
    dog: picture(
      { bored: 'dog', hoping: 'dogHoping', happy: 'dogHappy', feasting: 'dogFeasting', suspect: 'dogSuspect' },
      { x: 185, y: -325, life: 'breathe' },
    ),
    noButton: picture('noButton', { x: 60, y: 235, active: false }),
    lockedIn: picture('lockedIn', { x: 85, y: -5, active: false }),
    finale: picture('finale', { x: 120, y: -185, active: false }),
    pressMe: picture('pressMe', { x: -40, y: -250, active: false }),
  }),
});

/** How far a cover must be dragged before it is gone, in units. */
const CLEARED = 170;

/**
 * "The dog is waiting for its programme: turn the television on." Clear away the newspaper, the tablet and the table,
 * in that order, and tap the remote control that lies under them. Then the dog fetches the star of the programme out of
 * the screen, and is in the news. In the other television, to the left of the screen, sits a boy.
 */
export class LevelSorn5_197 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, tv, programme, bone, emptyTv, boy, remote, table, tablet, newspaper, dog } = this;
    const { noButton, lockedIn, finale, pressMe } = this;
    /** What still covers the remote control, from the top down. */
    const covers: Node[] = [newspaper, tablet, table];
    const hope = () => this.react(dog, 'hoping', 1.2);

    this.add_outside_the_window_left(emptyTv, emptyTv.width / 2);
    this.clickMainLayer(world);
    for (const cover of [...covers]) {
      cover.isNotMove = cover !== newspaper;
      this.clickTarget({
        elementNode: cover,
        stopPropagation: true,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'userCallback',
        endCallback: (event) => {
          hope();
          if (cover !== covers[0]) return cover.runIfIdle(wobble(1, 3));
          if (isTap(event)) {
            this.wrong(event, 'lose');
            return offer(cover);
          }
          if (distance(cover, cover.startPos) < CLEARED) return this.moveTargetTo(cover);
          cover.isNotMove = true;
          cover.run(together(scaleTo(0.2, 0.3), turnBy(900, 0.3), fadeTo(0, 0.3)), hide());
          covers.shift();
          if (covers[0]) covers[0].isNotMove = false;
        },
      });
    }
    this.clickTarget({
      elementNode: remote,
      stopPropagation: true,
      singlePoint: true,
      endType: 'userCallback',
      endCallback: (event) => {
        if (covers.length > 0) return;
        if (!isTap(event)) {
          remote.runIfIdle(wobble(1));
          return this.showBriefly(pressMe);
        }
        this.play('lose');
        this.right(event, 3.4);
        world.run(moveTo({ x: 0, y: 0 }, 0.1));
        programme.run(show(), wait(1.2), 'over', wait(1.1), 'news');
        finale.run(show(), wait(2.3), hide());
        bone.run(
          wait(1.2),
          show(),
          set({ z: 1 }),
          together(hopTo(MOUTH, 0.5, { height: 90 }), turnBy(360, 0.5)),
          hide(),
        );
        // The boy of the other television has a news flash.
        dog.run('happy', wait(1.7), 'feasting', wait(0.6), 'suspect');
      },
    });
    // The television stands in the upper half of its picture, and the cabinet in the lower one.
    const refuse = ({ point }: { point: Point }) => this.showBriefly(tv.fromWorld(point).y > 0 ? noButton : lockedIn);
    this.clickTarget({ elementNode: tv, stopPropagation: true, endType: 'error', endCallback: refuse });
    tv.on('move', refuse);
    this.clickTarget({ elementNode: dog, endType: 'none', startCallback: hope });
    this.clickTarget({ elementNode: emptyTv, stopPropagation: true, endType: 'error' });
    let caught = false;
    this.clickTarget({
      elementNode: boy,
      stopPropagation: true,
      singlePoint: true,
      endType: 'userCallback',
      endCallback: (event) => {
        if (!isTap(event)) return;
        this.wrong(event, 'click');
        if (caught) return;
        caught = true;
        boy.flip(['caught', 'running'], { fps: 2 / 0.6 });
        boy.run(moveBy({ x: -60 }, 0.6), () => {
          boy.active = false;
        });
      },
    });
  }
}
