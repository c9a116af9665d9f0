import { bob, levelScene, picture, SornLevel } from '#kit';

const scene = levelScene('业绩一路下滑，怎么让老板开心？', {
  office: picture('office', { y: -40 }),
  boss: picture(
    { angry: 'man1', furious: 'manFurious', hopeful: 'manHopeful', happy: 'man2' },
    { x: -95, y: -142, life: 'breathe' },
  ),
  desk: picture('table', { y: -322 }),
  chart: picture('chart', { x: 35, y: 152 }),
  speech: picture({ none: null, crooked: 'crooked', hold: 'hold', praise: 'praise' }, { x: 120, y: -90 }),
});

/** The degrees by which the chart may be off a quarter turn, in either direction. */
const TOLERANCE = 10;

/** Whether a chart with this rotation, from 0 to 360, is within the tolerance of `angle` or of its opposite. */
const hangsAt = (rotation: number, angle: number) =>
  [angle, angle + 180, angle + 360].some((straight) => Math.abs(rotation - straight) <= TOLERANCE);

/** "The figures keep falling. How do you cheer the boss up?" Give the chart a quarter turn, and its line climbs. */
export class LevelSorn17_195 extends SornLevel.on(scene) {
  openTouch() {
    const { boss, desk, chart, speech } = this;
    const climbs = () => hangsAt(chart.rotation, 90);
    const rage = () => {
      this.react(boss, 'furious');
      if (!desk.busy) desk.run(bob(2, 14));
    };
    this.decoy(boss, 'tap', rage);
    this.turn(chart, {
      when: () => !this.gameOver,
      turned: () => {
        boss.picture = climbs() ? 'hopeful' : 'angry';
        speech.picture = climbs() ? 'hold' : 'none';
      },
    });
    this.touch(chart, 'lift', (touch) => {
      if (climbs()) {
        boss.picture = 'happy';
        speech.picture = 'praise';
        this.right(chart);
        return;
      }
      this.wrong(touch);
      rage();
      if (!hangsAt(chart.rotation, 0)) speech.picture = 'crooked';
    });
  }
}
