import {
  area,
  bob,
  INK,
  KaLevel,
  levelScene,
  meet,
  middleOf,
  moveBy,
  type Node,
  picture,
  plate,
  set,
  show,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('狐狸要来找了，别让它看见小猪', {
  room: picture('room', { y: -40 }),
  lamp: area({ y: 295, width: 110, height: 110 }),
  fox: picture({ counting: 'fox', peeping: 'foxTurning', baffled: 'foxBaffled' }, { x: 95, y: 50, life: 'breathe' }),
  count: picture(
    { numbers: 'count', covered: 'covered', seenHim: 'seenHim', nightSight: 'nightSight' },
    { x: -70, y: 205, life: 'float' },
  ),
  /** Already hides where the pig should go: half beyond the edge of the screen. */
  rabbit: picture({ hiding: 'rabbit', leaningIn: 'rabbitLeaningIn' }, { x: 262, y: -165, life: 'breathe' }),
  pig: picture(
    { hoping: 'pig', worried: 'pigWorried', sneaking: 'pigSneaking', running: 'pigRunning' },
    { x: -30, y: -215, life: 'shiver' },
  ),
  giggle: picture({ right: 'giggleRight', left: 'giggleLeft' }, { y: -130, active: false, life: 'float' }),
  curtain: picture('curtain', { x: -190, y: 40 }),
  box: picture('box', { x: -165, y: -385 }),
  umbrella: picture('umbrella', { x: 160, y: -345 }),
  complaint: picture({ none: null, small: 'tooSmall', short: 'tooShort', thin: 'tooThin' }, { x: 60, y: -50 }),
  dark: plate({ y: -40, width: 852, height: 820, tint: INK, opacity: 130, active: false }),
});

/** The units from the edge of the screen at which the pig slips away. */
const EDGE = 80;
/** The units from the middle at which he begins to see the point. */
const ASIDE = 90;

/** Where a complaint stands, measured from the pig, and how far to the right and up it may go. */
const BESIDE = { x: 90, y: 165 };
const BUBBLE_LIMIT = { x: 150, y: 215 };

/**
 * "The fox is about to look. Don't let her see the pig!" Drag him off the screen, where the rabbit hides: everything in
 * the room is too small for him.
 */
export class LevelKa5_116 extends KaLevel.on(scene) {
  openTouch() {
    const { fox, count, rabbit, pig, giggle, curtain, box, umbrella, complaint, lamp, dark } = this;
    rabbit.x = this.node.width / 2;
    this.touch(rabbit, () => rabbit.runIfIdle(wobble()));
    this.touch(fox, () => {
      this.react(fox, 'peeping', 0.8);
      this.react(pig, 'worried', 0.8);
    });
    // No use: foxes see at night.
    this.touch(lamp, () => {
      this.showBriefly(dark, 1.6);
      this.react(fox, 'peeping', 1.6);
      this.react(count, 'nightSight', 1.6);
      this.react(pig, 'worried', 1.6);
    });
    const nearEdge = () =>
      Math.abs(pig.x) > this.node.width / 2 - EDGE || Math.abs(pig.y) > this.node.height / 2 - EDGE;
    const faults = new Map<Node, 'small' | 'short' | 'thin'>([
      [box, 'small'],
      [curtain, 'short'],
      [umbrella, 'thin'],
      [fox, 'thin'],
    ]);

    const hides = (cover: Node) => meet(cover, middleOf(pig, 0.25));
    const complainOf = (cover: Node) => {
      complaint.position = {
        x: Math.min(pig.x + BESIDE.x, BUBBLE_LIMIT.x),
        y: Math.min(pig.y + BESIDE.y, BUBBLE_LIMIT.y),
      };
      this.react(pig, 'worried');
      this.react(complaint, faults.get(cover)!);
    };

    this.drag([box, curtain, umbrella], {
      missed: (_touch, cover) => {
        if (hides(cover)) return complainOf(cover);
        if (!meet(cover, fox)) return;
        this.react(count, 'covered', 2);
        fox.runIfIdle(wobble());
      },
    });
    this.drag(pig, {
      tap: 'offer',
      miss: 'stay',
      missed: () => {
        const cover = [box, curtain, umbrella, fox].find(hides);
        if (cover) complainOf(cover);
      },
      moved: (touch) => {
        pig.picture = Math.abs(pig.x) > ASIDE ? 'sneaking' : 'hoping';
        if (!nearEdge()) return;
        this.right(touch, 2.6);
        const side = pig.x > 0 ? 1 : -1;
        pig.scaleX = side;
        pig.run('running', moveBy({ x: 300 * side }, 1));
        // She asks the player. The pig is only heard, and the rabbit hopes that nobody tells.
        fox.run('peeping', wait(0.7), 'baffled');
        count.run(wait(0.7), 'seenHim');
        const beyondEdge = this.node.width / 2 + 150;
        giggle.picture = side > 0 ? 'right' : 'left';
        giggle.x = side * (this.node.width / 2 - 115);
        giggle.run(wait(1.2), show(), bob(2, 12));
        rabbit.run(
          moveBy({ x: 150 }, 0.5),
          'leaningIn',
          set({ x: -side * beyondEdge, scaleX: -side }),
          wait(0.7),
          moveBy({ x: 200 * side }, 0.3),
        );
      },
    });
  }
}
