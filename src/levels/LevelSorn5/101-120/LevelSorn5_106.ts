import { fadeTo, levelScene, picture, SornLevel, turnTo, wobble } from '#kit';

const scene = levelScene('魔镜的绳子快断了，快救救它！', {
  salon: picture('salon', { y: -40 }),
  rope: picture({ fraying: 'rope', snapped: 'ropeSnapped' }, { y: 292, springy: false }),
  mirror: picture(
    { scared: 'mirror1', tickled: 'mirrorTickled', relieved: 'mirrorRelieved' },
    { y: 94, life: 'shiver', springy: false },
    { polished: picture('mirror2', { opacity: 0 }) },
  ),
  table: picture('table', { y: -210, anchorY: 1, springy: false }),
  handkerchief: picture('handkerchief', { x: 185, y: -375 }),
});

/** The strokes of the handkerchief that polish the mirror. */
const STROKES = 7;
/** The empty space above the cushion, in units. With it, the cushion needn't quite touch the mirror to save it. */
const MARGIN = 30;
/** The units by which the table may be pushed beyond the mirror's lower edge. */
const OVERLAP = 20;

/**
 * "The magic mirror's rope is about to break. Save it!" Push the table up against the wall, below the mirror: the rope
 * can't be mended, but the fall can be shortened.
 */
export class LevelSorn5_106 extends SornLevel.on(scene) {
  openTouch() {
    const { rope, mirror, polished, table, handkerchief } = this;
    const mirrorBottom = mirror.y - mirror.height / 2;
    const strain = () => rope.runIfIdle(wobble(3, 3));
    this.touch(mirror, 'move', () => {
      strain();
      mirror.runIfIdle(wobble(2, 2));
    });
    this.drag(table, {
      axis: 'y',
      within: ({ y }) => y >= -this.node.height / 2 && y <= mirrorBottom + OVERLAP,
      tap: 'drop',
      miss: 'wrong',
      missSound: 'click',
      missed: strain,
      moved: () => {
        if (table.y < mirrorBottom) return;
        this.right(mirror);
        this.put(table, { y: mirrorBottom + MARGIN }, 0.15);
        mirror.picture = 'relieved';
        mirror.life = undefined;
        mirror.stopRuns();
        mirror.run(turnTo(-18, 0.15));
        rope.picture = 'snapped';
      },
    });
    this.drag(handkerchief, { missed: () => this.react(mirror, 'tickled') });
    this.rub(handkerchief, STROKES, { over: mirror, silent: true, when: () => polished.opacity === 0 }, () => {
      this.play('click');
      polished.run(fadeTo(255, 0.3));
    });
  }
}
