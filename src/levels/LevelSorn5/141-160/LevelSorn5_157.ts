import {
  bob,
  eased,
  fadeTo,
  hopBy,
  INK,
  label,
  layer,
  levelScene,
  meetAlone,
  moveTo,
  picture,
  RED,
  squash,
  stir,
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
  vowEnd: picture('text2', { x: 95, y: -275, tint: INK }),
  flowers: picture('bt1', { x: -165, y: -385 }),
  ring: picture('bt2', { y: -385 }),
  car: picture('bt3', { x: 165, y: -385 }),
  unmoved: picture('unmoved', { x: -90, y: 130, active: false }),
  tipLayer: layer({ tip: picture('tip', { y: 320 }) }, { opacity: 0 }),
});

/** The height at which the mountain stands behind them. */
const STANDS = 65;

/**
 * "Where is the present that she wants? Help him propose." She wants a mountain. Tap the end of his vow, or give it to
 * her or him: the vows of eternal love, 海誓山盟, are those "by the sea and by the mountain".
 */
export class LevelSorn5_157 extends WriteLevel.on(scene) {
  openTouch() {
    const { mountain, dust, man, woman, wish, photo, vowEnd, flowers, ring, car, unmoved, tipLayer } = this;
    const refuse = () => {
      if (this.gameOver) return;
      this.react(woman, 'refusing');
      this.react(man, 'worried');
      wish.runIfIdle(wobble());
    };
    for (const present of [flowers, ring, car, photo]) {
      this.clickTarget({ elementNode: present, endType: 'error', endCallback: refuse });
      stir(present);
      present.on('move', refuse);
    }
    // She can only dream of this one: he can't carry it.
    this.clickTarget({
      elementNode: wish,
      limitedRange: 'callback',
      endType: 'none',
      startCallback: () => {
        this.react(woman, 'longing');
        wish.runIfIdle(wobble());
      },
      moveCallback: () => this.showBriefly(unmoved),
    });
    const rejoice = () => {
      vowEnd.tint = RED;
      for (const stray of [wish, photo]) stray.active = false;
      mountain.active = true;
      mountain.run(
        wait(0.2),
        eased(moveTo({ y: STANDS }, 0.4), 'in'),
        () => {
          tipLayer.opacity = 255;
          dust.active = true;
          dust.run(wait(0.5), fadeTo(0, 0.3));
          man.picture = 'startled';
          woman.picture = 'startled';
          // The ground shakes.
          for (const one of [man, woman]) {
            one.run(
              hopBy({}, 0.35, { height: 70 }),
              wait(0.45),
              () => {
                one.picture = 'happy';
              },
              bob(2),
            );
          }
        },
        squash(),
      );
    };
    this.clickTarget({
      elementNode: vowEnd,
      limitedRange: 'default',
      endType: 'crashCallbackNotClick',
      moveCallback: () => this.react(woman, 'longing'),
      crashResultFun: () => [man, woman, wish].some((one) => meetAlone(vowEnd, one)),
      endCallback: (event) => {
        this.right(event, 2.4);
        rejoice();
        this.moveTargetTo(vowEnd);
      },
    });
    this.clickCallBack({
      elementNode: vowEnd,
      endCallback: (event) => {
        this.play('click');
        this.right(event, 2.4);
        rejoice();
      },
    });
  }
}
