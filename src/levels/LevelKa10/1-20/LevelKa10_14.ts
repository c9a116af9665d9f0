/*
 * Runs a puzzle in which a number has to be dialled on a keypad. The scene sets out the pictures
 * by name, and openTouch wires them up: the remote toggles the advert, the phone opens the dial
 * panel, and the pad's ok key compares what was typed with PIZZA_NUMBER. A wrong number leaves the
 * panel open, while the right one closes it and starts several runs side by side, kept in step
 * only by their waits.
 */
import { bob, hide, KaLevel, keypad, levelScene, picture, set, shield, show, wait, wobble } from '#kit';

/** The number in the advertisement on the television. */
const PIZZA_NUMBER = '517';

/**
 * The tower sits 104 higher than the pizza: it has 8 more boxes of 26 each, 208 in all, and half
 * of that keeps the feet of both centred piles level.
 */
const scene = levelScene('小猪饿了，帮它订一份披萨', {
  room: picture('room', { y: -40 }),
  leaflet: picture('leaflet', { x: 165, y: 235, rotation: 5 }),
  tvStand: picture('desk_1', { x: -80, y: 20 }),
  tv: picture('tv', { x: -80, y: 190 }),
  advert: picture('text', { x: -100, y: 204, active: false }),
  pig: picture(
    { hungry: 'pig', faint: 'pigFaint', feasting: 'pigFeasting', amazed: 'pigAmazed', thrilled: 'pigThrilled' },
    { x: -135, y: -275, life: 'breathe' },
  ),
  remote: picture('control', { x: -105, y: -305 }),
  courier: picture('courier', { x: 118, y: -210, active: false, life: 'breathe' }),
  table: picture('desk_2', { x: 115, y: -355 }),
  phone: picture('phone', { x: 115, y: -240, life: 'breathe' }),
  pizza: picture('pizza', { x: 115, y: -238, active: false }),
  tower: picture('tower', { x: 115, y: -134, active: false }),
  moreBelow: picture('moreBelow', { x: 118, y: 78, active: false }),
  remark: picture({ bitten: 'bitten', downstairs: 'downstairs' }, { x: -126, y: -88, active: false }),
  dialPanel: picture(
    'call_bg',
    { y: -168, active: false },
    {
      pad: keypad({
        prompt: '请输入密码',
        on: 'press',
        ok: '拨打',
        clear: '挂断',
        faces: { digit: 'call_1', ok: 'call_2', clear: 'call_3' },
      }),
    },
  ),
});

/**
 * "The pig is hungry. Order a pizza." The leaflet is bitten off, but the remote brings the number onto the television.
 * The number sounds like "I want to eat", so there is no end to the boxes.
 */
export class LevelKa10_14 extends KaLevel.on(scene) {
  openTouch() {
    const { leaflet, tv, advert, remote, pig, phone, courier, pizza, tower, moreBelow, remark, dialPanel, pad } = this;
    // Shared by the clear key and a correct call. Emptying the pad here means that the panel opens
    // without old digits next time.
    const hangUp = () => {
      pad.clear();
      dialPanel.active = false;
    };
    shield(dialPanel);
    this.touch([leaflet, tv, pig], (_touch, thing) => {
      thing.runIfIdle(wobble(1, 3));
      this.react(pig, 'faint');
      if (thing === leaflet) this.showBriefly(remark);
    });
    this.touch(remote, () => {
      advert.active = !advert.active;
    });
    this.touch(phone, () => {
      dialPanel.active = true;
    });
    pad.onClear = hangUp;
    pad.onOk = () => {
      // Only the typed digits count, so the number is accepted even if the advert was never
      // switched on.
      if (pad.value !== PIZZA_NUMBER) {
        pad.clear();
        this.wrong(pad.display);
        return;
      }
      hangUp();
      this.right(pizza, 3.4);
      phone.active = remote.active = false;
      courier.active = true;
      pizza.run(show(), bob(1, 50), wait(0.9), hide());
      tower.run(wait(1.2), show(), bob(2, 14));
      moreBelow.run(wait(1.2), show());
      // The waits add up to 1.2 + 1.1 = 2.3, the same as the remark's single wait, so the pig
      // cheers just as its words appear. Change them together.
      pig.run('feasting', wait(1.2), 'amazed', wait(1.1), 'thrilled', set({ life: 'hop' }));
      remark.run(wait(2.3), 'downstairs', show());
    };
  }
}
