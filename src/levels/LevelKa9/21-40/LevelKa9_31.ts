import { area, bob, isTap, KaLevel, leaning, levelScene, type Motion, meet, picture, shaken, wobble } from '#kit';

/** A sideways pull above this, in g, rocks the bicycle. Only a phone on its side or a shake knocks it over. */
const LEANING_PULL = 0.6;
/** The strokes to and fro with which a finger knocks it over. */
const SHAKES = 5;
/** Where the boy lies down, too. */
const BESIDE_BAY = { x: -70, y: -185 };

const scene = levelScene('帮小明把自行车停规范', {
  park: picture('park', { y: -40 }),
  bay: picture('bicycle_box', { y: -350 }),
  marking: picture('bicycle_2', { y: -350 }, { slot: area({ width: 300, height: 90 }) }),
  warden: picture(
    { strict: 'warden', whistling: 'wardenWhistling', pleased: 'wardenPleased' },
    { x: 150, y: 15, life: 'breathe' },
  ),
  remark: picture({ order: 'order', objection: 'objection', approval: 'approval' }, { x: 100, y: 245 }),
  boy: picture(
    { puzzled: 'boy', shaken: 'boyShaken', proud: 'boyProud', parked: 'boyParked' },
    { x: -135, y: 20, life: 'breathe' },
  ),
  boast: picture('boast', { x: -140, y: 205, active: false }),
  alsoParked: picture('alsoParked', { x: -110, y: -65, active: false }),
  bicycle: picture({ upright: 'bicycle_3', fallen: 'bicycle_1' }, { x: -10, y: -170, life: 'sway' }),
});

/**
 * "Help Xiao Ming park his bicycle properly." Shake the phone, or turn it on its side, until it falls over, then drag
 * it into the bay: the bicycle that is painted there lies flat too.
 */
export class LevelKa9_31 extends KaLevel.on(scene) {
  openTouch() {
    const { marking, slot, warden, remark, boy, alsoParked, bicycle } = this;
    let fallen = false;
    let toldOff = false;
    /** Whether the finger that is on the bicycle has just knocked it over: its lift is no drop. */
    let shakenByHand = false;
    const fallOver = () => {
      if (fallen) return;
      fallen = true;
      bicycle.picture = 'fallen';
      bicycle.life = undefined;
      this.react(boy, 'shaken');
    };
    this.tilt(shaken({ progress: () => bicycle.runIfIdle(wobble(1)) }), fallOver);
    this.tilt(leaning('left'), fallOver);
    this.tilt(leaning('right'), fallOver);
    this.drag(bicycle, {
      to: slot,
      fits: () => fallen,
      hit: () => {
        this.right(marking, 2.8);
        // The fallen bicycle is drawn in the lower half of its box.
        this.put(bicycle, { x: marking.x, y: marking.y + 45 });
        warden.picture = 'pleased';
        remark.picture = 'approval';
        boy.picture = 'proud';
        // Whatever lies flat is parked properly.
        boy.run(bob(3), () => {
          boy.picture = 'parked';
          boy.position = BESIDE_BAY;
          alsoParked.active = true;
        });
      },
      miss: 'home',
      picked: () => {
        shakenByHand = false;
      },
      missed: (touch) => {
        if (shakenByHand) return;
        this.wrong(touch);
        if (isTap(touch.event)) {
          if (!fallen) this.standFirm();
          return;
        }
        const inBay = meet(bicycle, slot);
        // The first attempt to park it upright gets no clue from the boy.
        if (!fallen && (toldOff || !inBay)) this.standFirm();
        if (inBay) {
          toldOff = true;
          this.react(warden, 'whistling', 2);
          this.react(remark, 'objection', 2);
        }
      },
    });
    // A finger that shakes the bicycle is as good as one that shakes the phone.
    this.rub(bicycle, SHAKES, () => {
      shakenByHand = !fallen;
      fallOver();
    });
  }

  override onAccelerometerChange(reading: Motion) {
    super.onAccelerometerChange(reading);
    if (this.bicycle.picture === 'upright' && Math.abs(reading.x) > LEANING_PULL) this.standFirm();
  }

  /** The bicycle rocks, but stays up. */
  private standFirm() {
    this.bicycle.runIfIdle(wobble());
    this.showBriefly(this.boast, 2);
  }
}
