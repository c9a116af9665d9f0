import { area, Ka1Level, label, levelScene, picture } from '#kit';

const scene = levelScene('为什么 5-3=6？', {
  page: picture('page', { y: -40 }),
  sum: label('5-0=5', { y: 285, fontSize: 84 }),
  fingers: [
    picture('finger1', { x: -143, y: -191 }),
    picture('finger2', { x: -101, y: -15 }),
    picture('finger3', { x: -22, y: 8 }),
    picture('finger4', { x: 57, y: -10 }),
    picture('finger5', { x: 124, y: -66 }),
  ],
  fist: picture('fist', { x: 1, y: -247 }),
  bent: [
    picture('bent1', { x: -39, y: -233, active: false }),
    picture('bent2', { x: -80, y: -129, active: false }),
    picture('bent3', { x: -22, y: -121, active: false }),
    picture('bent4', { x: 36, y: -126, active: false }),
    picture('bent5', { x: 88, y: -147, active: false }),
  ],
  // Where each finger is touched: the pictures' own boxes overlap.
  places: [
    area({ x: -160, y: -180, width: 80, height: 190, rotation: -49 }),
    area({ x: -104, y: -5, width: 76, height: 230, rotation: -13 }),
    area({ x: -22, y: 8, width: 76, height: 250 }),
    area({ x: 60, y: 0, width: 76, height: 230, rotation: 12 }),
    area({ x: 135, y: -55, width: 80, height: 200, rotation: 28 }),
  ],
  operator: picture('noSuchSum', { x: -115, y: 25, active: false }),
  call: picture({ six: 'call', eight: 'eight', victory: 'victory' }, { x: 138, y: 165, active: false, life: 'float' }),
});

/** The fingers that stay up in the sign for six, thumb first. */
const SIX = [true, false, false, false, true];
/** What two other fingers say: the sign for eight, and the one for a photo. */
const OTHER_SIGNS = [
  { fingers: [true, true, false, false, false], look: 'eight', sum: '5-3=8' },
  { fingers: [false, true, true, false, false], look: 'victory', sum: '5-3=2' },
] as const;

/** "Why is 5-3=6?" Fold the three middle fingers: a thumb and a little finger are the sign for six. */
export class LevelKa1_20 extends Ka1Level.on(scene) {
  openTouch() {
    const { sum, fingers, bent, places, call, operator } = this;
    const left = () => fingers.filter((finger) => finger.active).length;

    this.oneChance();
    this.touch(places, { when: (place) => fingers[places.indexOf(place)]!.active }, (touch, place) => {
      const i = places.indexOf(place);
      fingers[i]!.active = false;
      bent[i]!.active = true;
      sum.text = `5-${5 - left()}=${left()}`;
      if (fingers.every((finger, k) => finger.active === SIX[k])) {
        this.right(touch, 2.4);
        sum.text = '5-3=6';
        call.picture = 'six';
        call.active = true;
        // The thumb is the receiver.
        this.after(1, () => {
          operator.active = true;
        });
        return;
      }
      if (left() === 0) this.wrong(touch);
      const sign = OTHER_SIGNS.find((other) => fingers.every((finger, k) => finger.active === other.fingers[k]));
      call.active = sign !== undefined;
      if (!sign) return;
      call.picture = sign.look;
      sum.text = sign.sum;
    });
  }
}
