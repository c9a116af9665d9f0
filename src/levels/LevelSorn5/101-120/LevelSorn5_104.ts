import { area, hide, INK, levelScene, meet, picture, RED, SornLevel, scaleTo, show, wait, wobble } from '#kit';

const scene = levelScene('', {
  question: picture('title1', { y: 430 }),
  restaurant: picture('restaurant', { y: -40 }),
  frame: picture('frame', { x: -70, y: 100 }, { frameMiddle: area({ width: 326, height: 212 }) }),
  detective: picture(
    {
      pondering: 'detective',
      annoyed: 'detectiveAnnoyed',
      triumphant: 'detectiveTriumphant',
      caught: 'detectiveCaught',
      chewing: 'detectiveChewing',
    },
    { x: 112, y: -247, life: 'breathe' },
  ),
  photo: picture(
    { innocent: 'photo1', giggling: 'photo2', mocking: 'photo3', confessing: 'photoConfessing' },
    { x: -95, y: -270 },
  ),
  demand: picture({ none: null, truth: 'wantsTruth', noPhoto: 'noPhoto', exhibit: 'exhibit' }, { x: 118, y: -16 }),
  tellTale: picture('tellTale', { x: -150, y: -88, active: false }),
  truth: picture('title2', { x: -37, y: 407, tint: INK }),
});

/** The quick taps after which the photo drops its mask. */
const TAPS = 4;

/**
 * "Somebody ate the cake. Put the truth into the frame!" Drag the word 真相, "truth", from the question: it also reads
 * "true photo", but the cat's photo lies. It then owns up, and gives away who has the other half.
 */
export class LevelSorn5_104 extends SornLevel.on(scene) {
  openTouch() {
    const { frame, frameMiddle, detective, photo, demand, tellTale, truth } = this;
    let unmasked = false;
    const complain = (remark: 'truth' | 'noPhoto') => {
      this.react(detective, 'annoyed');
      this.react(demand, remark);
    };
    this.touch(detective, { on: 'press', silent: true }, () => complain('truth'));
    this.decoy(frame, () => {
      frame.runIfIdle(wobble(2, 3));
      complain('truth');
    });
    this.drag(photo, {
      within: 'middle',
      tap: 'nothing',
      miss: 'stay',
      missed: () => {
        if (meet(photo, frame)) complain('noPhoto');
      },
    });
    this.decoy(photo, { when: () => unmasked });
    this.quickTaps(photo, TAPS, { progress: (share) => share > 0 && photo.runIfIdle(wobble(1, 5)) }, () => {
      unmasked = true;
      photo.flip(['giggling', 'mocking'], { fps: 10, times: 6 });
    });
    this.drag(truth, {
      to: frameMiddle,
      tap: 'drop',
      miss: 'home',
      missed: () => {
        if (meet(truth, photo)) this.react(photo, 'giggling');
      },
      hit: () => {
        this.right(frame, 3);
        this.put(truth, frame, 0.2);
        truth.run(scaleTo(2.4, 0.2));
        truth.tint = RED;
        this.sendHome(photo);
        photo.run('confessing');
        tellTale.run(wait(0.9), show(), wait(1.1), hide());
        detective.run('triumphant', wait(0.9), 'caught', wait(1.1), 'chewing');
        // He has an excuse, and a full mouth.
        demand.run('none', wait(2), 'exhibit');
      },
    });
  }
}
