import {
  distance,
  fadeTo,
  isTap,
  layer,
  levelScene,
  moveBy,
  moveTo,
  type Node,
  picture,
  scaleTo,
  together,
  turnBy,
  WriteLevel,
  wobble,
} from '#kit';

const scene = levelScene('小狗等着看节目，快打开电视', {
  world: layer({
    livingRoom: picture('livingRoom', { y: -40 }),
    tv: picture('tv', { x: -30, y: 45 }),
    programme: picture('program', { x: -30, y: 45, active: false }),
    emptyTv: picture(
      'tv',
      { y: 45 },
      { boy: picture({ reading: 'boy1', caught: 'boy2', running: 'boy3' }, { x: -37, y: 99, life: 'breathe' }) },
    ),
    remote: picture('remote', { x: -40, y: -350 }),
    table: picture('table', { x: -40, y: -307 }),
    tablet: picture('ipad', { x: -40, y: -170 }),
    newspaper: picture('newspaper', { x: -40, y: -155 }),
    dog: picture({ bored: 'dog', happy: 'dogHappy' }, { x: 185, y: -325, life: 'breathe' }),
    noButton: picture('noButton', { x: 60, y: 235, active: false }),
    loaded: picture('loaded', { x: -60, y: -60, active: false }),
    pressMe: picture('pressMe', { x: -40, y: -250, active: false }),
  }),
});

/** How far a cover must be dragged before it is gone, in units. */
const CLEARED = 170;

/**
 * "The dog is waiting for its programme: turn the television on." Clear away the newspaper, the tablet and the table, and
 * tap the remote control that lies under them. In the other television, to the left of the screen, sits a boy.
 */
export class LevelSorn5_197 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, tv, programme, emptyTv, boy, remote, table, tablet, newspaper, dog, noButton, loaded, pressMe } =
      this;
    const pile: Node[] = [newspaper, tablet, table, remote];
    /** The one thing of the pile that can be dragged or tapped now. */
    let uppermost: Node | undefined = newspaper;

    const clearAway = (cover: Node) => {
      uppermost = undefined;
      cover.isNotMove = true;
      cover.run(together(scaleTo(0.2, 0.3), turnBy(900, 0.3), fadeTo(0, 0.3)), () => {
        cover.active = false;
        uppermost = pile[pile.indexOf(cover) + 1];
        if (uppermost && uppermost !== remote) uppermost.isNotMove = false;
      });
    };
    const putBack = (cover: Node) => {
      uppermost = undefined;
      cover.isNotMove = true;
      cover.run(moveTo(cover.startPos, 0.1), () => {
        uppermost = cover;
        cover.isNotMove = false;
      });
    };
    const switchOn = () => {
      programme.active = true;
      dog.picture = 'happy';
      world.run(moveTo({ x: 0, y: 0 }, 0.1));
    };

    this.add_outside_the_window_left(emptyTv, emptyTv.width / 2);
    this.clickMainLayer(world);
    for (const thing of pile) {
      thing.isNotMove = thing !== newspaper;
      this.clickTarget({
        elementNode: thing,
        stopPropagation: true,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'userCallback',
        endCallback: (event) => {
          if (thing !== uppermost) {
            if (thing !== table) return;
            table.runIfIdle(wobble(1, 3));
            this.showBriefly(loaded);
          } else if (isTap(event)) {
            this.play('lose');
            if (thing !== remote) return this.wrong(event);
            this.right(event, 2);
            switchOn();
          } else if (thing === remote) {
            remote.runIfIdle(wobble(1));
            this.showBriefly(pressMe);
          } else if (distance(thing, thing.startPos) >= CLEARED) clearAway(thing);
          else putBack(thing);
        },
      });
    }
    this.clickTarget({
      elementNode: tv,
      stopPropagation: true,
      endType: 'error',
      endCallback: () => this.showBriefly(noButton),
    });
    this.clickTarget({ elementNode: emptyTv, stopPropagation: true, endType: 'error' });
    let caught = false;
    this.clickTarget({
      elementNode: boy,
      stopPropagation: true,
      singlePoint: true,
      endType: 'userCallback',
      endCallback: (event) => {
        if (!isTap(event) || this.gameOver) return;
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
