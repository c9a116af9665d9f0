import {
  covers,
  fadeTo,
  hide,
  hopTo,
  levelScene,
  type Motion,
  picture,
  show,
  upsideDown,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** The pull towards the screen side from which the maker feels better hidden, in g. Face down is 1. */
const TURNING_AWAY = 0.4;
/** The furthest that the loose sign swings to either side, in degrees. */
const WIDEST_SWING = 70;
/** The distance by which a finger pulls at the maker, in units. */
const PULL = 30;
/** The share of its way to the plumb line that the sign swings at each reading. */
const SWING = 0.25;

/**
 * A level with somebody who prepares a thing that nobody may see. The screen hides the two from all others, but not
 * from the player: lay the phone on its face. A sign on the screen hangs loosely, and swings as the phone is tilted.
 * @param side The half of the card in which it happens: 1 for the left, -1 for the right.
 */
export function noPeeping(question: string, side: 1 | -1) {
  const scene = levelScene(question, {
    land: picture('land', { y: -40 }),
    confetti: picture('confetti', { y: 170, active: false, life: 'float' }),
    maker: picture(
      {
        wrapping: 'girl1',
        scolding: 'girl2',
        annoyed: 'princessAnnoyed',
        giving: 'princessGiving',
        surprised: 'makerSurprised',
      },
      { x: -145 * side, y: -150, life: 'breathe' },
    ),
    curtain: picture(
      'curtain',
      { x: 92 * side, y: -140 },
      { keepOut: picture('keepOut', { y: 206, anchorY: 1, life: 'sway' }) },
    ),
    remark: picture(
      {
        none: null,
        coverMe: 'coverMe',
        youToo: 'youToo',
        stillLooking: 'stillLooking',
        fromBelow: 'fromBelow',
        nearly: 'nearly',
      },
      { x: -100 * side, y: 70, life: 'float' },
    ),
    forYou: picture('forYou', { x: 0, y: 75, active: false }),
  });

  return class extends WriteLevel.on(scene) {
    openTouch() {
      const { maker, curtain, remark } = this;
      const complain = () => {
        this.react(maker, 'annoyed');
        if (remark.picture !== 'youToo') this.react(remark, 'coverMe');
      };

      this.setAccelerometerEnabled(true);
      // Pulled at, the maker hides behind the screen, looks out again and finds the player still there.
      maker.on('move', ({ start, point }) => {
        if (this.gameOver || maker.busy || Math.hypot(point.x - start.x, point.y - start.y) < PULL) return;
        maker.run(hopTo({ x: curtain.startPos.x, y: maker.y }, 0.3, { height: 20 }), wait(0.3), () => {
          this.react(maker, 'annoyed');
          this.react(remark, 'stillLooking');
        });
        maker.run(wait(0.6), hopTo(maker.startPos, 0.3, { height: 20 }));
      });
      this.clickError({ elementNode: maker, wrongCallback: complain });
      this.clickTarget({
        elementNode: curtain,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => covers(curtain, maker),
        wrongCallback: complain,
        endCallback: () => {
          curtain.run(wobble(2));
          this.moveTargetTo(curtain);
          maker.picture = 'scolding';
          remark.picture = 'youToo';
        },
      });
    }

    override onAccelerometerChange(accEvent: Motion) {
      const { keepOut, remark } = this;
      const { x, y, z } = accEvent;
      const plumb = Math.max(-WIDEST_SWING, Math.min(WIDEST_SWING, (-Math.atan2(x, Math.abs(y)) * 180) / Math.PI));
      keepOut.rotation += (plumb - keepOut.rotation) * SWING;
      const answer = upsideDown(accEvent) ? 'fromBelow' : z < -TURNING_AWAY ? 'nearly' : undefined;
      if (answer && remark.picture !== answer) this.react(remark, answer);

      this.onDown({ accEvent, winCallback: () => this.#unseen() });
    }

    #unseen() {
      const { maker, curtain, remark, forYou, confetti } = this;
      this.right(maker, 2.6);
      remark.picture = 'none';
      // Somebody has seen all of it.
      forYou.run(show(), wait(1.3), hide());
      maker.stopRuns();
      maker.run('giving', hopTo({ x: 0, y: -150 }, 0.5, { height: 60 }), wait(0.8), 'surprised');
      curtain.run(fadeTo(0, 0.3));
      confetti.active = true;
    }
  };
}
