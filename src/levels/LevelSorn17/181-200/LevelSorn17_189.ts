import { area, bob, button, levelScene, meet, meetAlone, moveTo, picture, SornLevel, snapshot, wait } from '#kit';

/** The x between which the patient can be moved. He starts at the right end, behind the finish line. */
const PATIENT_X = { min: -185, max: 190 };

const scene = levelScene('让蜗牛先到终点', {
  stadium: picture('stadium', { y: -40 }),
  finish: picture('line', { x: 120, y: -140 }),
  ambulance: picture(
    { racing: 'car', onDuty: 'carOnDuty' },
    { x: -145, y: -30, life: 'shiver' },
    { words: picture({ none: null, duty: 'duty', tooFast: 'tooFast' }, { x: 55, y: 205 }) },
  ),
  patient: picture(
    { ill: 'man', waving: 'manWaving' },
    { x: PATIENT_X.max, y: 12, life: 'breathe' },
    // His body stops the ambulance, and not the arm that he waves.
    {
      body: area({ width: 111, height: 200 }),
      call: picture({ none: null, sneeze: 'sneeze', doctor: 'doctor' }, { x: -5, y: 165 }),
    },
  ),
  snail: picture(
    { waiting: 'snailWaiting', stretched: 'snail1', bunched: 'snail2', winning: 'snailWinning' },
    { x: -150, y: -225 },
    { cup: picture('cup', { x: -22, y: 80, active: false }) },
  ),
  fairPlay: picture('fairPlay', { y: 215, active: false }),
  startButton: button('开始', { y: -380 }),
});

/** Where the snail comes to rest once it has won. */
const BEYOND_FINISH = 180;
/** The speeds of the two racers, in units a second. */
const SPEED = { ambulance: 100, snail: 50 };

/** "Let the snail reach the finish first." Slide the patient onto the track: an ambulance stops for the sick. */
export class LevelSorn17_189 extends SornLevel.on(scene) {
  #racing = false;
  #putRacersBack = () => {};

  openTouch() {
    const { ambulance, patient, call, snail, finish, fairPlay, startButton } = this;
    this.#putRacersBack = snapshot(ambulance, snail);
    this.touch(startButton, { on: 'press', when: () => !this.#racing }, () => {
      this.#racing = true;
      snail.flip(['stretched', 'bunched'], { fps: 5, times: Infinity });
    });
    this.touch([ambulance, snail], { on: 'press', silent: true }, () => this.showBriefly(fairPlay));
    this.drag(patient, {
      axis: 'x',
      within: ({ x }) => x >= PATIENT_X.min && x <= PATIENT_X.max,
      tap: () => this.react(call, 'sneeze', 0.8),
      miss: 'stay',
      missed: () => !this.#racing && patient.x < finish.x && this.react(call, 'doctor', 1.2),
    });
  }

  override update(seconds: number) {
    if (this.gameOver || !this.#racing) return;
    const { ambulance, words, patient, body, snail, finish } = this;
    const stopped = meetAlone(ambulance, body);
    words.picture = stopped ? 'duty' : 'none';
    patient.picture = stopped ? 'waving' : 'ill';
    if (!stopped) ambulance.x += SPEED.ambulance * seconds;
    snail.x += SPEED.snail * seconds;
    if (meetAlone(ambulance, finish)) this.#loseRace();
    else if (meet(snail, finish)) this.#winRace();
  }

  #loseRace() {
    this.#racing = false;
    this.snail.stopFlip();
    this.words.picture = 'none';
    this.patient.picture = 'ill';
    this.wrong();
    this.after(0.3, this.#putRacersBack);
  }

  #winRace() {
    const { ambulance, words, patient, snail, cup } = this;
    // The patient gets in, is driven home the other way, and marvels at the snail.
    patient.active = false;
    ambulance.run('onDuty', moveTo({ x: -145 }, 0.8));
    words.run('none', wait(1.2), 'tooFast');
    cup.active = true;
    snail.run('winning', moveTo({ x: BEYOND_FINISH }, 0.5), bob());
    this.right(undefined, 2.6);
  }
}
