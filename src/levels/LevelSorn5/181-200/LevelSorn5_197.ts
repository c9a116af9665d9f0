import {
  bob,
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
const CLEARED = 90;

/**
 * "The dog is waiting for its programme: turn the television on." Clear away the newspaper, the tablet and the table,
 * and tap the remote control that lies under them. The table can also go first, with all that lies on it. Then the dog
 * fetches the star of the programme out of the screen, and is in the news. In the other television, to the left of the
 * screen, sits a boy.
 */
export class LevelSorn5_197 extends WriteLevel.on(scene) {
  openTouch() {
    const {
      world,
      tv,
      programme,
      bone,
      emptyTv,
      boy,
      remote,
      table,
      tablet,
      newspaper,
      dog,
      noButton,
      lockedIn,
      finale,
      pressMe,
    } = this;
    /** What is still to be cleared away, from the top down, and the remote control. */
    const pile: Node[] = [newspaper, tablet, table, remote];
    const hope = () => this.react(dog, 'hoping', 1.2);

    /** Clears a thing away, with all that lies on it. */
    const clearAway = (cover: Node) => {
      hope();
      for (const thing of pile.splice(0, pile.indexOf(cover) + 1)) {
        thing.isNotMove = true;
        thing.run(together(scaleTo(0.2, 0.3), turnBy(900, 0.3), fadeTo(0, 0.3)), () => {
          thing.active = false;
        });
      }
      if (pile[0] !== remote) pile[0]!.isNotMove = false;
    };
    const putBack = (cover: Node) => {
      for (const thing of pile.slice(0, pile.indexOf(cover) + 1)) thing.run(moveTo(thing.startPos, 0.1));
    };
    const carryAlong = () => {
      const { x, y } = table.startPos;
      for (const thing of pile.slice(0, pile.indexOf(table)))
        thing.position = { x: thing.startPos.x + table.x - x, y: thing.startPos.y + table.y - y };
    };
    const switchOn = () => {
      programme.active = true;
      dog.picture = 'happy';
      finale.active = true;
      world.run(moveTo({ x: 0, y: 0 }, 0.1));
      dog.run(wait(0.9), bob(1), () => {
        programme.picture = 'over';
        bone.active = true;
        bone.z = 1;
        bone.run(together(hopTo(MOUTH, 0.5, { height: 90 }), turnBy(360, 0.5)), hide(), () => {
          dog.picture = 'feasting';
          // The boy of the other television has a news flash.
          this.after(0.6, () => {
            finale.active = false;
            programme.picture = 'news';
            dog.picture = 'suspect';
          });
        });
      });
    };

    this.add_outside_the_window_left(emptyTv, emptyTv.width / 2);
    this.clickMainLayer(world);
    for (const thing of pile) {
      thing.isNotMove = thing !== newspaper && thing !== table;
      this.clickTarget({
        elementNode: thing,
        stopPropagation: true,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'userCallback',
        moveCallback: () => {
          if (thing === table && pile.includes(table)) carryAlong();
        },
        endCallback: (event) => {
          if (!pile.includes(thing) || (thing !== pile[0] && thing !== table)) return;
          if (isTap(event)) {
            if (thing !== pile[0]) {
              table.runIfIdle(wobble(1, 3));
              return hope();
            }
            if (thing !== remote) {
              this.wrong(event);
              return offer(thing);
            }
            this.play('lose');
            this.right(event, 3.4);
            switchOn();
          } else if (thing === remote) {
            if (tv.covers(event.point)) {
              this.right(event, 3.4);
              return switchOn();
            }
            remote.runIfIdle(wobble(1));
            this.showBriefly(pressMe);
          } else if (distance(thing, thing.startPos) >= CLEARED) clearAway(thing);
          else {
            putBack(thing);
            // The dog has caught a glimpse of what lies below.
            if (thing === table) hope();
          }
        },
      });
    }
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
