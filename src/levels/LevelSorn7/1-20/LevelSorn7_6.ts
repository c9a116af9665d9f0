import {
  hide,
  hopTo,
  isTap,
  layer,
  levelScene,
  meet,
  moveTo,
  offer,
  picture,
  pulse,
  scaleTo,
  show,
  together,
  turnBy,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('木兰要去参军，怎样把她的长发剪短？', {
  yard: picture('yard', { y: -40 }),
  hair: picture('hair', { x: 2, y: 135, springy: false }),
  // Between her and the hair that hangs behind her: the flash cuts the hair alone.
  behindHer: layer(
    { spirit: picture({ small: 'spirit1', big: 'spirit2' }, { x: -170, y: 320, active: false }) },
    { y: -110 },
  ),
  girl: picture(
    { waiting: 'girl', pouting: 'girlPouting', happy: 'girlHappy', disguised: 'girlDisguised', refused: 'girlRefused' },
    { x: 2, y: 135, springy: false },
  ),
  body: picture({ startled: 'body', disguised: 'bodyDisguised' }, { x: 2, y: 135, active: false, springy: false }),
  sword: picture('sword', { x: 95, y: -245, springy: false }),
  hand: picture('hand', { y: -40, springy: false }),
  scissors: picture({ sharp: 'scissors', blunt: 'scissorsBlunt' }, { x: -160, y: -345, springy: false }),
  recruiter: picture('recruiter', { x: -118, y: -215, active: false }),
  locks: picture('locks', { x: 2, y: 60, active: false }),
  glimpse: picture('glimpse', { x: -120, y: -300, active: false }),
});

/** The direction in which the sword leaves its sheath: up and to the left. */
const TRACK = { x: Math.cos((117 * Math.PI) / 180), y: Math.sin((117 * Math.PI) / 180) };
/** How far the sword has to rise for a cut, and for one that takes off far too much, in units. */
const CUT = 150;
const BIG_CUT = 370;
/** How far the sword has to rise for a try that is no mistake, but only too short. */
const GLIMPSE = 30;
/** Where the sword strikes, beside her, and the degrees by which it turns until its blade points up. */
const STRIKE = { x: -175, y: 110 };
const BLADE_UP = 207;
/** How far the sword stays drawn after the cut, in units, and the x to which she steps aside for it. */
const DRAWN = 190;
const ASIDE = 130;
/** Where the blade's flash meets the hair, in the layer `behindHer`. */
const HAIR = { x: 2, y: 260 };
/** Where the cut hair ends up, as a moustache. */
const UNDER_HER_NOSE = { x: ASIDE, y: 225 };

/**
 * "Mulan joins the army. How is her long hair cut?" The scissors break their teeth on it. Draw the sword: it never
 * reaches her, but its flash does. It leaps ahead of a fast finger. The hair becomes her moustache: who would know her
 * among the soldiers? The recruiter, whose hand held the sheath, takes her for a man far too old.
 */
export class LevelSorn7_6 extends WriteLevel.on(scene) {
  openTouch() {
    const { girl, sword, spirit, scissors } = this;
    // Fingers are no scissors.
    this.clickTarget({ elementNode: girl, endType: 'error', startCallback: () => this.react(girl, 'pouting') });

    this.clickTarget({
      elementNode: scissors,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (scissors.busy) return;
        if (isTap(event)) return offer(scissors);
        if (!meet(scissors, girl)) return this.moveTargetTo(scissors);
        this.react(girl, 'pouting');
        scissors.run(wobble(3, 12), hopTo(scissors.startPos, 0.4, { height: 80 }), () =>
          this.react(scissors, 'blunt', 2.5),
        );
      },
    });

    const home = sword.position;
    const drawn = (rise: number) => ({ x: home.x + (rise * TRACK.x) / TRACK.y, y: home.y + rise });
    /** How far the sword has risen at most during this stroke. */
    let highest = 0;
    this.clickTarget({
      elementNode: sword,
      singlePoint: true,
      limitedRange: 'callback',
      endType: 'userCallback',
      startCallback: () => {
        highest = sword.y - home.y;
      },
      moveCallback: ({ step }) => {
        const way = Math.hypot(step.x, step.y);
        const leap = Math.max(way, 0.1 * way ** 2) * (step.x * TRACK.x + step.y * TRACK.y > 0 ? 1 : -1);
        const rise = Math.min(Math.max(sword.y - home.y + leap * TRACK.y, 0), sword.height);
        sword.position = drawn(rise);
        highest = Math.max(highest, rise);
      },
      takenCallback: () => this.moveTargetTo(sword),
      endCallback: (event) => {
        if (highest < CUT) {
          // Half drawn, it waits for the next pull.
          if (highest < GLIMPSE) {
            this.moveTargetTo(sword);
            if (!isTap(event)) this.wrong(event);
          }
          this.react(girl, 'pouting');
          this.showBriefly(this.glimpse);
          return;
        }
        this.right(girl, 3);
        sword.run(
          together(moveTo(STRIKE, 0.2), turnBy(BLADE_UP, 0.2)),
          wait(0.75),
          together(moveTo(drawn(DRAWN), 0.3), turnBy(-BLADE_UP, 0.3)),
        );
        spirit.active = true;
        if (highest >= BIG_CUT) spirit.picture = 'big';
        spirit.run(wait(0.2), together(moveTo(HAIR, 0.4), turnBy(1080, 0.4)), () => this.#cutHair(highest >= BIG_CUT));
      },
    });
  }

  #cutHair(big: boolean) {
    const { hair, girl, body, spirit, locks, sword, hand, scissors, recruiter } = this;
    spirit.active = false;
    hair.active = false;
    body.active = big;
    girl.active = !big;
    girl.picture = 'happy';
    locks.active = true;
    for (const one of [girl, body]) one.run(moveTo({ x: ASIDE }, 0.3));
    locks.run(
      together(hopTo(UNDER_HER_NOSE, 0.5, { height: 60 }), scaleTo(0.35, 0.5), turnBy(450, 0.5)),
      hide(),
      () => {
        girl.picture = 'disguised';
        body.picture = 'disguised';
      },
      wait(0.6),
      () => {
        for (const stray of [sword, hand, scissors]) stray.active = false;
        recruiter.run(show(), pulse(1));
        girl.picture = 'refused';
      },
    );
  }
}
