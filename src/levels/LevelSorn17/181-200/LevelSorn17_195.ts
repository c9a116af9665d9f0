import { bob, levelScene, picture, pointsAt, SornLevel, turnTo, wait } from '#kit';

const scene = levelScene('业绩一路下滑，怎么让老板开心？', {
  office: picture('office', { y: -40 }),
  boss: picture(
    { angry: 'man1', furious: 'manFurious', hopeful: 'manHopeful', happy: 'man2' },
    { x: -95, y: -142, life: 'breathe' },
  ),
  desk: picture('table', { y: -322 }),
  chart: picture('chart', { x: 35, y: 152 }),
  payslip: picture('payslip', { x: 105, y: -221, active: false }),
  speech: picture({ none: null, crooked: 'crooked', hold: 'hold', praise: 'praise' }, { x: 120, y: -90 }),
});

/** The degrees by which the chart may be off a quarter turn, in either direction. */
const TOLERANCE = 10;

/**
 * "The figures keep falling. How do you cheer the boss up?" Give the chart a quarter turn, and its line climbs. He
 * raises the wages in the same way: from 6 to 9.
 */
export class LevelSorn17_195 extends SornLevel.on(scene) {
  openTouch() {
    const { boss, desk, chart, payslip, speech } = this;
    const climbs = () => pointsAt(chart, 90, TOLERANCE) || pointsAt(chart, 270, TOLERANCE);
    const rage = () => {
      this.react(boss, 'furious');
      desk.runIfIdle(bob(2, 14));
    };
    this.decoy(boss, 'tap', rage);
    this.turn(chart, {
      turned: () => {
        boss.picture = climbs() ? 'hopeful' : 'angry';
        speech.picture = climbs() ? 'hold' : 'none';
      },
    });
    this.touch(chart, 'lift', (touch) => {
      if (climbs()) {
        boss.picture = 'happy';
        speech.picture = 'praise';
        this.right(chart, 2.3);
        payslip.active = true;
        payslip.run(wait(0.8), turnTo(180, 0.5));
        chart.run(turnTo(Math.round((chart.rotation - 90) / 180) * 180 + 90, 0.2));
        return;
      }
      this.wrong(touch);
      // Upside down the line falls as before.
      if (!pointsAt(chart, 0, TOLERANCE) && !pointsAt(chart, 180, TOLERANCE)) speech.picture = 'crooked';
      rage();
    });
  }
}
