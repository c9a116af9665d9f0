import {
  hide,
  hopTo,
  layer,
  levelScene,
  meet,
  moveTo,
  picture,
  pulse,
  scaleTo,
  show,
  together,
  turnBy,
  WriteLevel,
  wait,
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
    {
      waiting: 'girl',
      pouting: 'girlPouting',
      short: 'girlHappy',
      shortDisguised: 'girlDisguised',
      tufted: 'body',
      tuftedDisguised: 'bodyDisguised',
    },
    { x: 2, y: 135, springy: false },
  ),
  sword: picture('sword', {
    x: 95,
    y: -245,
    springy: false,
  }),
  hand: picture('hand', { y: -40, springy: false }),
  scissors: picture({ sharp: 'scissors', blunt: 'scissorsBlunt' }, { x: -160, y: -345, springy: false }),
  recruiter: picture('recruiter', { x: -118, y: -215, active: false }),
  locks: picture('locks', { x: 2, y: 60, active: false }),
  glimpse: picture('glimpse', { x: -120, y: -300, active: false }),
});

/** The direction in which the sword leaves its sheath: up and to the left. */
const TRACK = { x: Math.cos((117 * Math.PI) / 180), y: Math.sin((117 * Math.PI) / 180) };
/** How far the sword has to rise for a cut, and for one that takes off far too much, in units. */
const CUT = 250;
const BIG_CUT = 370;
/** Where the sword strikes, beside her, and the degrees by which it turns until its blade points up. */
const STRIKE = { x: -175, y: 110 };
const BLADE_UP = 207;
/** Where the blade's flash meets the hair, in the layer `behindHer`. */
const HAIR = { x: 2, y: 260 };
/** The x to which she steps aside, and where the cut hair ends up, as her moustache. */
const ASIDE = 130;
const UNDER_HER_NOSE = { x: ASIDE, y: 225 };

/**
 * "Mulan joins the army. How is her long hair cut?" The scissors break their teeth on it. Draw the sword high, in one
 * stroke: it never reaches her, but its flash does. It leaps ahead of a fast finger, and lags behind a slow one. The
 * hair becomes her moustache, and the recruiter, whose hand held the sheath, takes her for a fine soldier.
 */
export class LevelSorn7_6 extends WriteLevel.on(scene) {
  openTouch() {
    const { girl, sword, scissors, glimpse } = this;
    // Fingers are no scissors.
    this.clickError({ elementNode: girl, wrongCallback: () => this.react(girl, 'pouting') });
    this.clickTarget({
      elementNode: scissors,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'crashCallbackNotClick',
      crashResultFun: () => meet(scissors, girl),
      endCallback: () => {
        this.react(girl, 'pouting');
        this.react(scissors, 'blunt', 2.5);
        this.moveTargetTo(scissors);
      },
    });

    const home = sword.position;
    /** How far the sword has risen at most during this stroke. */
    let highest = 0;
    this.clickTarget({
      elementNode: sword,
      singlePoint: true,
      limitedRange: 'callback',
      endType: 'userCallback',
      startCallback: () => {
        highest = 0;
      },
      moveCallback: ({ step }) => {
        const leap = 0.1 * (step.x ** 2 + step.y ** 2) * (step.y > 0 ? 1 : -1);
        const rise = Math.min(Math.max(sword.y - home.y + leap * TRACK.y, 0), sword.height);
        sword.position = { x: home.x + (rise * TRACK.x) / TRACK.y, y: home.y + rise };
        highest = Math.max(highest, rise);
      },
      takenCallback: () => this.moveTargetTo(sword),
      endCallback: (event) => {
        if (highest >= CUT) return this.#cut(highest >= BIG_CUT);
        this.wrong(event);
        this.moveTargetTo(sword);
        this.react(girl, 'pouting');
        this.showBriefly(glimpse);
      },
    });
  }

  #cut(big: boolean) {
    const { hair, spirit, girl, sword, hand, scissors, recruiter, locks } = this;
    this.right(girl, 3);
    sword.run(together(moveTo(STRIKE, 0.2), turnBy(BLADE_UP, 0.2)), wait(0.6), hide());
    spirit.run(big ? 'big' : 'small', show(), wait(0.2), together(moveTo(HAIR, 0.4), turnBy(1080, 0.4)), hide());
    hair.run(wait(0.6), hide());
    girl.run(
      wait(0.6),
      big ? 'tufted' : 'short',
      moveTo({ x: ASIDE }, 0.3),
      wait(0.2),
      big ? 'tuftedDisguised' : 'shortDisguised',
    );
    const toHerNose = together(hopTo(UNDER_HER_NOSE, 0.5, { height: 60 }), scaleTo(0.35, 0.5), turnBy(450, 0.5));
    locks.run(wait(0.6), show(), toHerNose, hide());
    for (const stray of [hand, scissors]) stray.run(wait(1.7), hide());
    recruiter.run(wait(1.7), show(), pulse(1));
  }
}
