/*
 * Runs a puzzle whose answer is a number set on a counter. `openTouch` wires everything: a right
 * answer leads to `showTimetable`, a wrong one to `sneeze`, while touches and dropped pills bring
 * only short reactions and leave the counter as it is. `doses` and `pills` are parallel lists
 * matched by index, so they must keep the same length and order.
 */
import {
  bob,
  counter,
  inTurn,
  levelScene,
  meet,
  moveTo,
  picture,
  SornLevel,
  scaleTo,
  set,
  show,
  together,
  wait,
} from '#kit';

const scene = levelScene('医生开了3颗药，每小时吃1颗，多久能吃完？', {
  clinic: picture('clinic', { y: 75 }),
  doctor: picture(
    { advising: 'doctor', puzzled: 'doctorPuzzled', glad: 'doctorGlad', sneezing: 'doctorSneezing' },
    { x: -135, y: 5, life: 'breathe' },
  ),
  rabbit: picture(
    {
      ill: 'rabbit',
      sneezing: 'rabbitSneezing',
      chewing: 'rabbitChewing',
      waiting: 'rabbitWaiting',
      cured: 'rabbitCured',
      prescribing: 'rabbitPrescribing',
    },
    { x: 122, y: -28, life: 'shiver' },
  ),
  stillWaiting: picture('stillWaiting', { x: 110, y: 215, active: false }),
  bitter: picture('bitter', { x: 105, y: 215, active: false }),
  notMe: picture('notMe', { x: -110, y: 235, active: false }),
  hotWater: picture('hotWater', { x: 105, y: 166, active: false }),
  table: picture('table', { y: -165 }),
  doses: [
    picture('doseNow', { x: -150, y: 285, scale: 0 }),
    picture('doseAfterOne', { y: 285, scale: 0 }),
    picture('doseAfterTwo', { x: 150, y: 285, scale: 0 }),
  ],
  pills: [-72, 0, 72].map((x) => picture('pill', { x, y: -93 })),
  hours: counter({ unit: '小时' }),
});

const HOURS = 2;
/** The pills fly through this gap, past both faces. */
const BETWEEN_HEADS = { x: 0, y: 150 };

/**
 * "Three pills, one every hour: how long until all are taken?" Answer 2: nobody waits an hour for the first. Then the
 * doctor has caught the cold, and his patient prescribes hot water.
 */
export class LevelSorn17_264 extends SornLevel.on(scene) {
  openTouch() {
    const { doctor, rabbit, stillWaiting, bitter, notMe, hotWater, doses, pills, hours } = this;
    const showTimetable = () => {
      // Card and pill `i` share a delay of 0.2 * i seconds: the pairs start at 0, 0.2 and 0.4, and
      // the last pill lands at 0.8.
      for (const [i, dose] of doses.entries()) {
        dose.run(wait(0.2 * i), scaleTo(1, 0.2));
        // Two legs of 0.2 seconds, as long as the shrinking beside them. The first pill ends at
        // (-150 + 56, 285 + 48) = (-94, 333).
        const flight = inTurn(moveTo(BETWEEN_HEADS, 0.2), moveTo({ x: dose.x + 56, y: dose.y + 48 }, 0.2));
        pills[i]!.run(wait(0.2 * i), together(flight, scaleTo(0.7, 0.4)));
      }
      rabbit.run('cured', set({ life: 'breathe' }), wait(1.9), 'prescribing');
      doctor.run('glad', wait(1.2), 'sneezing');
      // The same 1.9 seconds as the rabbit's wait above, so that the words come with the change of
      // picture.
      hotWater.run(wait(1.9), show());
    };
    const sneeze = () => {
      // An answer of 3 counts an hour for each pill, the first included, and gets its own
      // reaction; other wrong answers go on to the sneeze.
      if (Number(hours.value) === pills.length) {
        // With an hour before the first pill, the patient grows a beard.
        this.react(rabbit, 'waiting', 2.5);
        this.react(doctor, 'puzzled', 2.5);
        this.showBriefly(stillWaiting, 2.5);
        return;
      }
      this.react(rabbit, 'sneezing');
      this.react(doctor, 'puzzled');
      for (const pill of pills) pill.runIfIdle(bob(1, 50));
    };

    this.touch(doctor, { silent: true }, () => this.react(doctor, 'puzzled'));
    this.touch(rabbit, { silent: true }, () => this.react(rabbit, 'sneezing'));
    this.drag(pills, {
      tap: 'nothing',
      miss: 'home',
      missed: (_touch, pill) => {
        // The rabbit is tested first, so a pill that meets both figures gets only the rabbit's
        // reaction.
        if (meet(pill, rabbit)) {
          this.react(rabbit, 'chewing');
          this.showBriefly(bitter);
        } else if (meet(pill, doctor)) {
          this.react(doctor, 'puzzled');
          this.showBriefly(notMe);
        }
      },
    });
    this.answer(hours, HOURS, { delay: 3, solved: showTimetable, missed: sneeze });
  }
}
