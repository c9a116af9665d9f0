import { hopTo, KaLevel, levelScene, meet, picture, place, pulse, scaleTo, show, together, wait, wobble } from '#kit';

/** The degrees of the minute hand that are one hour back. */
const HOUR_BACK = -360;
/** Whoever lets the minute hand go this close to the full hour, in degrees, means it: one minute. */
const SLACK = 6;

const CLOCK_PLACE = { x: -100, y: 215 };

const scene = levelScene('一小时前，是谁打开了保险柜？', {
  office: picture('office', { y: -40 }),
  dial: picture('clock_1', CLOCK_PLACE),
  hourHand: picture('clock_3', CLOCK_PLACE),
  minuteHand: picture('clock_2', { ...CLOCK_PLACE, springy: false }),
  axle: picture('clock_4', CLOCK_PLACE),
  safe: picture('cupboard', { x: 135, y: -20 }),
  officer: picture({ pondering: 'policewoman', stern: 'officerStern' }, { x: -160, y: -175, life: 'breathe' }),
  wolf: picture({ shady: 'role', hurt: 'wolfHurt' }, { x: 0, y: -205, life: 'breathe' }),
  rabbit: picture(
    { sweet: 'thief_1', innocent: 'rabbitInnocent', caught: 'thief_2' },
    { x: 165, y: -215, life: 'breathe', emptyCorners: { upper: [25, 130] } },
  ),
  objection: picture(
    { none: null, proof: 'objection', smell: 'smell', open: 'openAlready', orders: 'orders' },
    { x: -110, y: 25 },
  ),
  rewound: picture('rewound', { x: 95, y: 60, active: false }),
  safeKey: picture('key', { x: 70, y: -395 }),
  lens: picture('feather_duster', { x: -100, y: -386 }),
});

/** "Who opened the safe an hour ago?" Turn the minute hand back by a turn, and see: it wasn't the shady wolf. */
export class LevelKa10_6 extends KaLevel.on(scene) {
  openTouch() {
    const { hourHand, minuteHand, safe, officer, wolf, rabbit, objection, safeKey, lens, rewound } = this;
    let total = 0;
    this.drag(safeKey, {
      missed: () => {
        if (!meet(safeKey, safe)) return;
        this.react(objection, 'open', 2.5);
        this.react(officer, 'stern', 2.5);
      },
    });
    this.drag(lens, {
      missed: () => {
        if (!meet(lens, safe)) return;
        this.react(objection, 'smell', 2.5);
        this.react(rabbit, 'innocent', 2.5);
      },
    });
    this.touch(safe, () => safe.runIfIdle(wobble(1, 3)));
    this.decoy([officer, wolf, rabbit], (_touch, suspect) => {
      this.react(officer, 'stern');
      this.react(objection, 'proof');
      if (suspect === wolf) this.react(wolf, 'hurt');
      if (suspect === rabbit) this.react(rabbit, 'innocent');
    });
    this.touch(hourHand, 'press', () => total === 0 && this.react(objection, 'orders', 2.5));
    const turned = (step: number) => {
      total += step;
      hourHand.rotation += step / 12;
      // An hour ago these two weren't here yet.
      for (const latecomer of [officer, wolf]) latecomer.opacity = 255 - 200 * Math.max(0, total / HOUR_BACK);
      if (total > HOUR_BACK) return;
      this.right(rabbit, 2.4);
      // The clock ends on the full hour.
      minuteHand.rotation = 0;
      hourHand.rotation = HOUR_BACK / 12;
      for (const absent of [officer, wolf, safeKey, lens]) absent.active = false;
      // It makes room for the bag.
      const flight = hopTo({ x: -60, y: -180 }, 0.9, { height: 50, hops: 3 });
      rabbit.run('caught', place({ x: 100 }), together(flight, scaleTo(1.3, 0.9)));
      rewound.run(wait(0.9), show(), pulse());
    };
    this.turn(minuteHand, { turned });
    this.touch(minuteHand, 'lift', () => total <= HOUR_BACK + SLACK && turned(HOUR_BACK - total));
  }
}
