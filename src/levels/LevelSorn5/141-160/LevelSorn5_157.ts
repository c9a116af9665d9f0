import {
  bob,
  eased,
  fadeTo,
  hopBy,
  INK,
  label,
  layer,
  levelScene,
  moveTo,
  picture,
  RED,
  show,
  squash,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('她想要的礼物在哪儿？帮他求婚', {
  meadow: picture('meadow', { y: 75 }),
  mountain: picture('mountain', { y: 700, active: false }),
  photo: picture('easel', { x: -175, y: 150 }, { painting: picture('icon', { y: 23 }) }),
  dust: picture('dust', { y: -95, active: false }),
  man: picture(
    { proposing: 'man', worried: 'manWorried', happy: 'manHappy', startled: 'manStartled' },
    { x: -115, y: -42, life: 'breathe' },
  ),
  woman: picture(
    {
      dreaming: 'girl',
      refusing: 'womanRefusing',
      longing: 'womanLonging',
      happy: 'womanHappy',
      startled: 'womanStartled',
    },
    { x: 114, y: -30, life: 'breathe' },
  ),
  wish: picture('text1', { x: 60, y: 235, life: 'float' }),
  vow: picture('vow', { y: -275 }),
  vowStart: label('我对你海誓', { x: -37, y: -275 }),
  vowLast: label('盟', { x: 115, y: -275 }),
  vowEnd: picture('text2', { x: 75, y: -275, tint: INK }),
  flowers: picture('bt1', { x: -165, y: -385 }),
  ring: picture('bt2', { y: -385 }),
  car: picture('bt3', { x: 165, y: -385 }),
  unmoved: picture('unmoved', { x: -90, y: 130, active: false }),
  rollCall: picture('rollCall', { x: 95, y: -205, active: false }),
  tipLayer: layer({ tip: picture('tip', { y: 320 }) }, { opacity: 0 }),
});

/** The height at which the mountain stands behind them. */
const STANDS = 65;

/**
 * "Where is the present that she wants? Help him propose." She wants a mountain. Tap the one in his vow: the vows of
 * eternal love, 海誓山盟, are those "by the sea and by the mountain".
 */
export class LevelSorn5_157 extends WriteLevel.on(scene) {
  openTouch() {
    const { mountain, dust, man, woman, wish, photo, vowEnd, flowers, ring, car, unmoved, rollCall, tipLayer } = this;
    const { painting } = this;
    const refuse = () => {
      this.react(woman, 'refusing');
      this.react(man, 'worried');
      wish.runIfIdle(wobble());
    };
    for (const present of [flowers, ring, car, painting])
      this.clickError({ elementNode: present, wrongCallback: refuse });
    const long = () => {
      this.react(woman, 'longing');
      wish.runIfIdle(wobble());
    };
    this.clickTarget({ elementNode: man, endType: 'none', startCallback: () => this.react(man, 'worried') });
    this.clickTarget({ elementNode: woman, endType: 'none', startCallback: long });
    // She can only dream of this one: he can't carry it.
    this.clickTarget({
      elementNode: wish,
      limitedRange: 'callback',
      endType: 'none',
      startCallback: long,
      moveCallback: () => this.showBriefly(unmoved),
    });
    const swear = () => {
      this.play('click');
      this.right(vowEnd, 2.4);
      vowEnd.tint = RED;
      for (const stray of [wish, photo]) stray.active = false;
      mountain.run(show(), wait(0.2), eased(moveTo({ y: STANDS }, 0.4), 'in'), squash());
      dust.run(wait(0.6), show(), wait(0.5), fadeTo(0, 0.3));
      tipLayer.run(wait(0.6), fadeTo(255, 0));
      // The ground shakes.
      for (const one of [man, woman])
        one.run(wait(0.6), 'startled', hopBy({}, 0.35, { height: 70 }), wait(0.45), 'happy', bob(2));
    };
    this.clickCallBack({ elementNode: vowEnd, endCallback: swear });
    // The mountain stays in his vow until it is called.
    this.clickTarget({
      elementNode: vowEnd,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: () => this.showBriefly(rollCall),
    });
  }
}
