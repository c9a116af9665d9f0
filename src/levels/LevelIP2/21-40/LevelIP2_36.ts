import {
  area,
  fadeTo,
  hopBy,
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
  wobble,
} from '#kit';

const scene = levelScene('把小马的皇冠藏到谁也看不见的地方', {
  farm: picture('farm', { y: -40 }),
  // It has found the crown beyond the edge of the screen.
  crow: picture({ hiding: 'crow', reigning: 'crowReigning' }, { x: -138, y: 200, active: false }),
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
    { still: 'bush', crowned: 'bushCrowned', searching: 'bushSearching', bowing: 'bushBowing' },
    { x: 152, y: -372, life: 'sway' },
  ),
  eyes: area({ x: -98, y: -76, width: 90, height: 40 }),
  crown: picture('crown', { x: -95, y: 85, springy: false }),
  crack: picture('crack', { x: -192, y: 35, active: false }),
  ponySays: picture(
    { inView: 'inView', onlyMe: 'onlyMe', almost: 'almost', stuck: 'stuck', strawHat: 'strawHat' },
    { x: -40, y: 230, active: false },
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
 * the bush a chick puts it on. In the end a crow on the barn wears it, and the chick bows to her.
 */
export class LevelIP2_36 extends WriteLevel.on(scene) {
  openTouch() {
    const { pony, bush, crown, crack } = this;
    this.clickError({ elementNode: pony, wrongCallback: () => this.react(pony, 'pouting') });
    this.clickTarget({
      elementNode: pony,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: () => this.react(pony, 'straining', 0.6),
    });
    // The bush may be brought to the fallen crown as well, and with it the chick.
    this.clickTarget({
      elementNode: bush,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        const overCrown = meet(middleOf(bush, 0.5), crown);
        if (overCrown && crown.tapIsWin) this.tryOn();
        else bush.runIfIdle(wobble());
        if (overCrown && !crown.tapIsWin) this.complain('strawHat');
        this.moveTargetTo(bush);
      },
    });
    // It sits tight: pulling hurts.
    stir(crown);
    crown.on('move', () => {
      this.react(pony, 'straining', 0.6);
      this.complain('stuck');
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
        this.complain(isTap(event) ? 'almost' : 'stuck');
      },
      endCallback: () => {
        this.offTouchEvent({ elementNode: crown });
        crown.run(moveBy({ y: -FALL }, 0.2), () => this.clickCrown());
      },
    });
  }

  /** Lets the pony say something for a moment. */
  complain(about: typeof this.ponySays.picture) {
    this.ponySays.picture = about;
    this.showBriefly(this.ponySays);
  }

  /** The chick in the bush wears the crown for a moment. */
  tryOn() {
    const { bush, crown } = this;
    this.react(bush, 'crowned', 1.6);
    this.flash(crown, { active: false }, 1.6);
    bush.runIfIdle(wobble());
  }

  /** Lets the fallen crown be dragged away. */
  clickCrown() {
    const { pony, eyes, crown, bush, crow } = this;
    this.clickTarget({
      elementNode: crown,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) {
          this.wrong(event, 'click');
        } else if (this.isOutScreen({ elementNode: crown })) {
          this.right(pony, 3);
          crown.run(fadeTo(0, 0.2));
          pony.picture = 'relieved';
          // Even the chick that would love to wear it can't find it.
          this.after(0.4, () => {
            bush.picture = 'searching';
            bush.run(wobble());
          });
          this.after(1.2, () => {
            crow.active = true;
            crow.run(hopBy({}, 0.4, { height: 30 }));
          });
          // Whoever wears the crown is king.
          this.after(2, () => {
            bush.picture = 'bowing';
            bush.run(wobble());
            crow.picture = 'reigning';
            pony.picture = 'worried';
          });
        } else {
          if (meet(middleOf(crown, 0.3), bush)) this.tryOn();
          const overEyes = near(crown, eyes, OVER_EYES);
          this.react(pony, overEyes ? 'blind' : 'pouting');
          if (overEyes) this.flash(crown, { active: false }, 2);
          this.moveTargetTo(crown);
          this.complain(overEyes ? 'onlyMe' : 'inView');
        }
      },
    });
  }
}
