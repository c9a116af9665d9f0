import {
  bob,
  fadeTo,
  hide,
  hopTo,
  inOutline,
  levelScene,
  line,
  picture,
  SornLevel,
  show,
  stretch,
  turnTo,
  wait,
  wobble,
} from '#kit';

/** The end of the fraying rope, from which a single strand still holds. */
const ROPE_END = { x: 0, y: 235 };
const TAN = 0xd9a066;

/** The table without the room between its legs. */
const TABLE = [
  [-168, -35],
  [168, -35],
  [168, -128],
  [152, -128],
  [152, -240],
  [112, -240],
  [112, -128],
  [-112, -128],
  [-112, -240],
  [-152, -240],
  [-152, -128],
  [-168, -128],
] as const;

const scene = levelScene('魔镜的绳子快断了，快救救它！', {
  salon: picture('salon', { y: -40 }),
  rope: picture({ fraying: 'rope', snapped: 'ropeSnapped' }, { y: 292, springy: false }),
  strand: line(ROPE_END, ROPE_END, { thickness: 5, tint: TAN, active: false }),
  mirror: picture(
    { scared: 'mirror1', tickled: 'mirrorTickled', relieved: 'mirrorRelieved' },
    { y: 94, life: 'shiver', springy: false },
    {
      polished: picture('mirror2', { opacity: 0 }),
      compliment: picture('compliment', { x: 72, y: 165, active: false }),
    },
  ),
  table: picture(
    { modest: 'table', flattered: 'tableFlattered' },
    { y: -200, anchorY: 1, springy: false, outline: TABLE },
  ),
  handkerchief: picture('handkerchief', { x: 185, y: -375 }),
  newRope: picture(
    { coiled: 'newRope', awake: 'newRopeAwake', cosy: 'snakeCosy', jealous: 'snakeJealous' },
    { x: -165, y: -130 },
  ),
  andMe: picture('andMe', { x: -150, y: -62, active: false }),
});

/** The strokes of the handkerchief that polish the mirror. */
const STROKES = 7;
/** The empty space above the cushion, in units. With it, the cushion saves the mirror without touching it. */
const MARGIN = 40;
/** Where the snake lies on the cushion, beside the mirror. */
const ON_CUSHION = { x: -122, y: -158 };
/** The units by which the table may be pushed beyond the mirror's lower edge. */
const OVERLAP = 20;

/**
 * "The magic mirror's rope is about to break. Save it!" Push the table up against the wall, below the mirror, or pull
 * the mirror down to the cushion: the rope can't be mended, but the fall can be shortened. What looks like a new rope
 * is a snake, who would like to sleep on the cushion, and in the end does.
 */
export class LevelSorn5_106 extends SornLevel.on(scene) {
  openTouch() {
    const { rope, strand, mirror, polished, compliment, table, handkerchief, newRope, andMe } = this;
    const mirrorBottom = mirror.y - mirror.height / 2;
    /** Where the mirror stands on the cushion. */
    const landing = table.y - MARGIN + mirror.height / 2;
    const strain = () => rope.runIfIdle(wobble(3, 3));
    const rest = () => {
      this.right(mirror, 2.9);
      strand.active = false;
      rope.run('snapped');
      mirror.life = undefined;
      mirror.stopRuns();
      mirror.run('relieved', turnTo(0, 0.15));
      // The two come together, and the mirror lands softly.
      this.put(table, table.startPos, 0.35);
      this.put(mirror, { y: landing }, 0.35);
      compliment.run(wait(0.5), show(), wait(1.2), hide());
      table.run(wait(0.5), 'flattered');
      newRope.run(wait(0.5), 'cosy', hopTo(ON_CUSHION, 0.5, { height: 90 }), wait(0.7), 'jealous', bob(2));
      andMe.run(wait(1.7), show());
    };
    // Whoever wants to mend the rope only makes it fray.
    this.touch(rope, { on: 'press', silent: true }, strain);
    this.drag(mirror, {
      axis: 'y',
      within: ({ y }) => y >= landing && y <= mirror.startPos.y,
      tap: () => this.react(mirror, 'tickled'),
      miss: 'home',
      moved: () => {
        strain();
        strand.active = true;
        stretch(strand, ROPE_END, { x: 0, y: mirror.y + mirror.height / 2 });
        if (mirror.y <= landing + MARGIN) rest();
      },
      missed: () => {
        strand.active = false;
      },
    });
    this.drag(table, {
      tap: (touch) => {
        if (inOutline(table, touch)) this.wrong(touch, 'click');
      },
      axis: 'y',
      within: ({ y }) => y >= -this.node.height / 2 && y <= mirrorBottom + OVERLAP,
      // Let go too early, it stays where it is.
      miss: 'wrong',
      missSound: 'click',
      missed: strain,
      moved: () => {
        if (table.y >= mirrorBottom) rest();
      },
    });
    const wake = () => this.react(newRope, 'awake', 2.4);
    this.drag(newRope, { tap: wake, miss: 'home', missed: wake });
    this.drag(handkerchief, { missed: () => this.react(mirror, 'tickled') });
    this.rub(handkerchief, STROKES, { over: mirror, silent: true, when: () => polished.opacity === 0 }, () => {
      this.play('click');
      polished.run(fadeTo(255, 0.3));
    });
  }
}
