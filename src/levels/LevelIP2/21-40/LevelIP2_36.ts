import {
  area,
  covers,
  fadeTo,
  isTap,
  levelScene,
  meet,
  middleOf,
  moveBy,
  near,
  picture,
  stir,
  turnTo,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('把小马的皇冠藏到谁也看不见的地方', {
  farm: picture('farm', { y: -40 }),
  pony: picture(
    {
      worried: 'twilightsparkle',
      straining: 'ponyStraining',
      pouting: 'ponyPouting',
      blind: 'ponyBlind',
      relieved: 'ponyRelieved',
    },
    { x: 25, y: -150, life: 'breathe' },
  ),
  bush: picture(
    { still: 'bush', crowned: 'bushCrowned', searching: 'bushSearching' },
    { x: 152, y: -372, life: 'sway' },
  ),
  /** The pony's, which is touched through the bush. */
  hindLeg: area({ x: 101, y: -343, width: 60, height: 54 }),
  /** What the card frames. */
  view: area({ y: -40, width: 510, height: 820 }),
  eyes: area({ x: -98, y: -76, width: 90, height: 40 }),
  crown: picture('crown', { x: -95, y: 85, springy: false }),
  crack: picture('crack', { x: -192, y: 35, active: false }),
  ponySays: picture(
    {
      none: null,
      inView: 'inView',
      onlyYou: 'onlyYou',
      sticksOut: 'sticksOut',
      almost: 'almost',
      stuck: 'stuck',
      strawHat: 'strawHat',
      secret: 'secret',
    },
    { x: 112, y: 98 },
  ),
});

/** How near to the pony's eyes the crown slips over them, in units. */
const OVER_EYES = 80;
/** How far the crown falls from the pony's head to the ground, in units. */
const FALL = 400;
/** How far five taps tilt the crown before it falls, in degrees. */
const LOOSE = 50;

/**
 * "Hide the pony's crown where nobody sees it." Five quick taps knock it off his head. Then drag it off the screen: in
 * the bush a chick puts it on. In the end the chick searches for it in vain.
 */
export class LevelIP2_36 extends WriteLevel.on(scene) {
  openTouch() {
    const { pony, hindLeg, bush, crown, crack, ponySays } = this;
    for (const part of [pony, hindLeg])
      this.clickError({ elementNode: part, wrongCallback: () => this.react(pony, 'pouting') });
    // The bush may be brought to the fallen crown as well, and with it the chick.
    this.clickTarget({
      elementNode: bush,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        const overCrown = meet(bush, crown);
        if (overCrown && crown.tapIsWin) this.tryOn();
        else if (overCrown) this.react(ponySays, 'strawHat');
        bush.runIfIdle(wobble());
        this.moveTargetTo(bush);
      },
    });
    // It sits tight: pulling hurts.
    stir(crown);
    crown.on('move', () => {
      this.react(pony, 'straining');
      this.react(ponySays, 'stuck');
    });
    this.tapMoreTarget({
      elementNode: crown,
      progressCallback: (share) => {
        // After a pause it slips back into place.
        crown.runAs('tilt', turnTo(-LOOSE * share, share > 0 ? 0.05 : 0.25));
        if (share === 0) return;
        crack.scale = 0.7 + 0.5 * share;
        this.showBriefly(crack, 0.3);
        this.react(pony, 'straining', 0.6);
      },
      errorCallback: (event) => {
        this.react(pony, 'pouting');
        this.react(ponySays, isTap(event) ? 'almost' : 'stuck');
      },
      endCallback: () => {
        this.offTouchEvent({ elementNode: crown });
        crown.run(moveBy({ y: -FALL }, 0.2), () => this.clickCrown());
      },
    });
  }

  /** The chick in the bush wears the crown for a moment. */
  tryOn() {
    this.react(this.bush, 'crowned', 1.6);
    this.flash(this.crown, { active: false }, 1.6);
  }

  /** Lets the fallen crown be dragged away. */
  clickCrown() {
    const { pony, view, eyes, crown, bush, ponySays } = this;
    this.clickTarget({
      elementNode: crown,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) return this.wrong(event, 'click');
        if (this.isOutScreen({ elementNode: crown })) {
          this.right(pony, 3);
          crown.run(fadeTo(0, 0.2));
          // The chick would love to wear it.
          bush.run(wait(0.4), 'searching', wobble());
          pony.picture = 'relieved';
          ponySays.run(wait(1.5), 'secret');
          return;
        }
        if (meet(crown, bush)) this.tryOn();
        const overEyes = near(crown, eyes, OVER_EYES);
        const sticksOut = !covers(view, middleOf(crown, 0.5));
        this.react(pony, overEyes ? 'blind' : 'pouting');
        if (overEyes) this.flash(crown, { active: false });
        this.moveTargetTo(crown);
        this.react(ponySays, sticksOut ? 'sticksOut' : overEyes ? 'onlyYou' : 'inView');
      },
    });
  }
}
