import { area, Ka1Level, label, levelScene, picture, show, wait } from '#kit';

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

/** What two fingers can say, thumb first: six, eight, and "Cheese!" for a photo. */
const SIGNS = [
  { up: [true, false, false, false, true], look: 'six', means: 6 },
  { up: [true, true, false, false, false], look: 'eight', means: 8 },
  { up: [false, true, true, false, false], look: 'victory', means: 2 },
] as const;

/** "Why is 5-3=6?" Fold the three middle fingers: a thumb and a little finger are the sign for six. */
export class LevelKa1_20 extends Ka1Level.on(scene) {
  openTouch() {
    const { sum, fingers, bent, places, call, operator } = this;
    const shows = (sign: readonly boolean[]) => fingers.every((finger, i) => finger.active === sign[i]);

    this.oneChance();
    this.touch(places, { when: (place) => fingers[places.indexOf(place)]!.active }, (touch, place) => {
      const i = places.indexOf(place);
      fingers[i]!.active = false;
      bent[i]!.active = true;
      const left = fingers.filter((finger) => finger.active).length;
      const sign = SIGNS.find(({ up }) => shows(up));
      sum.text = `5-${5 - left}=${sign?.means ?? left}`;
      call.active = sign !== undefined;
      if (sign) call.picture = sign.look;
      if (left === 0) this.wrong(touch);
      if (sign?.look !== 'six') return;
      this.right(touch, 2.4);
      // The thumb is the receiver.
      operator.run(wait(1), show());
    });
  }
}
