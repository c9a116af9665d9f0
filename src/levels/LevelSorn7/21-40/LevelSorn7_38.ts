import {
  area,
  bob,
  held,
  hide,
  levelScene,
  type Motion,
  meetAlone,
  picture,
  place,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('地铁上洒了一地油，怎么办？', {
  metro: picture('metro', { y: -40 }),
  straps: picture('straps', { y: 368, anchorY: 1, life: 'sway' }),
  passenger: picture(
    { worried: 'passenger', happy: 'passengerHappy', shocked: 'passengerShocked', inCoat: 'passengerInCoat' },
    { x: 140, y: -10, life: 'breathe' },
  ),
  girl: picture({ shocked: 'girl', happy: 'womanHappy' }, { x: -160, y: -22, life: 'breathe' }),
  pants: picture({ hanging: 'pants', slipped: 'pantsSlipped' }, { x: -6, y: 140, springy: false }),
  oil: picture(
    { puddle: 'oil1', lake: 'oil2' },
    { x: 60, y: -355 },
    // Low enough for the crumpled coat, which is shorter than the hanging one, to lie on the oil.
    { wet: area({ y: -40, width: 280, height: 50 }) },
  ),
  bottle: picture('bottle', { x: 145, y: -332, rotation: 80 }),
  shine: picture('shine', { x: -85, y: -340, active: false, life: 'flicker' }),
  duster: picture({ coat: 'duster1', both: 'duster2' }, { x: 60, y: -355, active: false }),
  // The whole raincoat, with its hanger.
  clothesCheckNode: area(
    { x: -6, y: 120, width: 200, height: 330 },
    { clothes: picture({ hanging: 'clothes', wiping: 'duster1', bothWiping: 'duster2' }, { springy: false }) },
  ),
  remark: picture({ none: null, noCloth: 'noCloth', rubMore: 'rubMore', dripping: 'dripping' }, { x: -95, y: 262 }),
  passengerSays: picture({ none: null, notMop: 'notMop', myCoat: 'myCoat', oilskin: 'oilskin' }, { x: 130, y: 232 }),
});

/** Where the hanger with the trousers lies in the coat, once a shake has tied the two together. */
const INSIDE_COAT = { x: 0, y: 20 };
/** Where the dirty coat and the bottle end up, beside the clean floor. */
const ASIDE = { coat: { x: 122, y: -350 }, bottle: { x: -215, y: -330 } };

/**
 * "There is oil all over the floor of the underground. What now?" Rub it up with the raincoat that hangs from a strap.
 * It belongs to the passenger beside it, who likes it even better with oil on it.
 */
export class LevelSorn7_38 extends WriteLevel.on(scene) {
  /** Whether a finger is on the coat. A shake then changes nothing. */
  get isTouchClothes() {
    return held(this.clothesCheckNode);
  }

  openTouch() {
    const { metro, passenger, passengerSays, girl, oil, wet, bottle, shine, duster, clothes, pants, remark } = this;
    const { clothesCheckNode: coat } = this;
    this.setAccelerometerEnabled(true);
    this.clickError({ elementNode: metro });
    // With such curls, he looks like a mop.
    this.clickError({ elementNode: passenger, wrongCallback: () => this.react(passengerSays, 'notMop') });
    this.clickError({ elementNode: girl, wrongCallback: () => girl.runIfIdle(wobble()) });
    // A bare finger only slips.
    this.clickError({
      elementNode: oil,
      wrongCallback: () => {
        oil.runIfIdle(wobble(1, 3));
        this.react(remark, 'noCloth');
      },
    });
    this.rubTargetCrash({
      elementNode: coat,
      crashNode: wet,
      axis: 'any',
      showLose: true,
      progressCallback: (share) => {
        oil.opacity = 255 * (1 - 0.8 * share);
        if (!held(coat)) return;
        const both = duster.picture === 'both';
        clothes.picture = both ? 'bothWiping' : 'wiping';
        pants.active = !both;
      },
      rubCallback: () => {
        this.right(duster, 3.3);
        for (const one of [coat, oil]) one.active = false;
        for (const one of [duster, shine]) one.active = true;
        bottle.rotation = 0;
        bottle.position = ASIDE.bottle;
        girl.run('happy', bob(2));
        // He puts it on all the same: now it is an oilskin.
        duster.run(place(ASIDE.coat), wait(1.6), hide());
        passenger.run('happy', wait(0.6), 'shocked', bob(2), wait(0.4), 'inCoat');
        passengerSays.run(wait(0.6), 'myCoat', wait(1), 'oilskin');
      },
      endCallback: () => {
        this.react(remark, meetAlone(coat, wet) ? 'rubMore' : 'dripping');
        clothes.picture = 'hanging';
        pants.active = true;
        this.moveTargetTo(coat);
      },
    });
  }

  /**
   * A shake spills more oil. The rain trousers slip down on their hanger and get caught in the coat, which then takes
   * them along.
   */
  override onAccelerometerChange(accEvent: Motion) {
    this.onShake({
      accEvent,
      autoClose: false,
      winCallback: () => {
        const { oil, duster, pants, clothesCheckNode: coat } = this;
        if (this.isTouchClothes) return;
        this.vibrate();
        this.setAccelerometerEnabled(false);
        oil.picture = 'lake';
        duster.picture = 'both';
        coat.add(pants);
        pants.z = -1;
        pants.position = INSIDE_COAT;
        pants.picture = 'slipped';
      },
    });
  }
}
