import {
  area,
  bob,
  eased,
  held,
  isTap,
  levelScene,
  type Motion,
  meetAlone,
  moveTo,
  offer,
  picture,
  WriteLevel,
  wobble,
} from '#kit';

const scene = levelScene('地铁上洒了一地油，怎么办？', {
  metro: picture('metro', { y: -40 }),
  straps: picture('straps', { y: 368, anchorY: 1, life: 'sway' }),
  passenger: picture(
    { worried: 'passenger', happy: 'passengerHappy', shocked: 'passengerShocked', sliding: 'passengerSliding' },
    { x: 140, y: -10, life: 'breathe' },
  ),
  girl: picture({ shocked: 'girl', happy: 'womanHappy' }, { x: -160, y: -22, life: 'breathe' }),
  pants: picture({ hanging: 'pants', slipped: 'pantsSlipped' }, { x: -6, y: 140, springy: false }),
  oil: picture({ puddle: 'oil1', lake: 'oil2' }, { x: 60, y: -355 }),
  bottle: picture('bottle', { x: 145, y: -332, rotation: 80 }),
  shine: picture('shine', { x: -85, y: -340, active: false, life: 'flicker' }),
  duster: picture({ coat: 'duster1', both: 'duster2' }, { x: 60, y: -355, active: false }),
  // The whole raincoat, with its hanger.
  clothesCheckNode: area(
    { x: -6, y: 120, width: 200, height: 330 },
    { clothes: picture({ hanging: 'clothes', wiping: 'duster1', bothWiping: 'duster2' }, { springy: false }) },
  ),
  remark: picture(
    { none: null, noCloth: 'noCloth', onlyCovered: 'onlyCovered', fading: 'fading', dripping: 'dripping' },
    { x: -95, y: 262 },
  ),
  passengerSays: picture({ none: null, notMop: 'notMop', myCoat: 'myCoat', whee: 'whee' }, { x: 120, y: 225 }),
});

/** Where the hanger with the trousers lies in the coat, once a shake has tied the two together. */
const INSIDE_COAT = { x: 0, y: 20 };
/** The strokes that wipe the oil up, over any number of touches. */
const STROKES = 4;
/** Where the dirty coat and the bottle end up, beside the clean floor. */
const ASIDE = { coat: { x: 122, y: -350 }, bottle: { x: -215, y: -330 } };

/**
 * "There is oil all over the floor of the underground. What now?" Rub it up with the raincoat that hangs from a strap.
 * It belongs to the passenger beside it, who slides along the carriage in it.
 */
export class LevelSorn7_38 extends WriteLevel.on(scene) {
  /** Whether a finger is on the coat. A shake then changes nothing. */
  get isTouchClothes() {
    return held(this.clothesCheckNode);
  }

  openTouch() {
    const { metro, passenger, passengerSays, girl, oil, bottle, shine, duster, clothes, pants, remark } = this;
    const { clothesCheckNode: coat } = this;
    this.setAccelerometerEnabled(true);
    this.clickError({ elementNode: metro });
    this.clickTarget({
      elementNode: passenger,
      endType: 'error',
      startCallback: () => passenger.runIfIdle(wobble(1, 3)),
    });
    // With such curls, he looks like a mop.
    passenger.on('move', () => {
      this.react(passengerSays, 'notMop');
    });
    // A bare finger only slips.
    this.clickTarget({
      elementNode: oil,
      endType: 'error',
      startCallback: () => {
        oil.runIfIdle(wobble(1, 3));
        this.react(remark, 'noCloth', 2);
      },
    });
    let strokes = 0;
    let strokesBefore = 0;
    this.rubTargetCrash({
      elementNode: coat,
      crashNode: oil,
      axis: 'any',
      startCallback: () => {
        strokesBefore = strokes;
      },
      // What is wiped away stays away.
      progressCallback: (_share, wearsOff) => {
        if (wearsOff) return;
        strokes += 1;
        oil.opacity = 255 * (1 - (0.8 * strokes) / STROKES);
        const both = duster.picture === 'both';
        clothes.picture = both ? 'bothWiping' : 'wiping';
        if (both) pants.active = false;
        if (strokes < STROKES) return;
        this.vibrate();
        this.right(duster, 4);
        duster.active = true;
        duster.position = ASIDE.coat;
        bottle.rotation = 0;
        bottle.position = ASIDE.bottle;
        shine.active = true;
        coat.active = false;
        oil.active = false;
        passenger.picture = 'happy';
        girl.picture = 'happy';
        girl.run(bob(2));
        this.after(0.8, () => {
          passenger.picture = 'shocked';
          passenger.run(bob(2));
          passengerSays.picture = 'myCoat';
        });
        // He puts it on all the same. The oil is now on the coat.
        this.after(2.2, () => {
          duster.active = false;
          passenger.picture = 'sliding';
          passenger.z = 1;
          passengerSays.picture = 'whee';
          passengerSays.z = 1;
          passengerSays.run(moveTo({ x: 10, y: -60 }, 0.7));
          passenger.run(eased(moveTo({ x: 15, y: -255 }, 0.7), 'out'));
          girl.picture = 'shocked';
        });
      },
      endCallback: (event) => {
        if (isTap(event)) {
          this.wrong(event, 'click');
          offer(coat);
          this.react(remark, meetAlone(coat, oil) ? 'onlyCovered' : 'dripping', 2);
          return;
        }
        // It stays on the oil, where a finger can go on rubbing with it.
        if (meetAlone(coat, oil)) {
          this.react(remark, strokes - strokesBefore > 1 ? 'fading' : 'onlyCovered', 2);
          this.moveTargetTo(coat, oil.position);
          return;
        }
        this.react(remark, 'dripping', 2);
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
