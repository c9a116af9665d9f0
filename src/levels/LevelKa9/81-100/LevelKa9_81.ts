import { area, hide, hopTo, KaLevel, levelScene, meet, moveTo, picture, show, squash, wait, wobble } from '#kit';

const scene = levelScene('拼出藏在画里的爱心', {
  lakeside: picture('lakeside', { y: -40 }),
  sun: picture({ shining: 'sun', dizzy: 'sunDizzy' }, { x: 130, y: 270, life: 'breathe' }),
  house: picture({ shut: 'home', open: 'houseOpen' }, { x: 145, y: 72 }),
  grandma: picture('grandma', { x: 175, y: 20, active: false }),
  heart: picture('heart', { fill: 'up', share: 0 }),
  flower: picture(
    { shy: 'plant', kissing: 'plantKissing' },
    { x: -85, y: -275 },
    // Without its top, which the swan would touch as soon as either is moved a little.
    { stalk: area({ y: -15, width: 190, height: 240 }) },
  ),
  swan: picture(
    { swimming: 'bird', puzzled: 'swanPuzzled', inLove: 'swanInLove' },
    {
      x: -200,
      y: 110,
      anchorX: 32 / 250,
      anchorY: 165 / 306,
      life: 'breathe',
    },
    {
      // Its neck and its body, without the air above its back.
      shape: [area({ x: 50, y: 33, width: 150, height: 216 }), area({ x: 90, y: -95, width: 240, height: 120 })],
      hearts: picture('hearts', { x: 140, y: 150, active: false, life: 'float' }),
    },
  ),
  frog: picture('frog', { x: 480, y: -80 }),
  myTurn: picture('myTurn', { x: 26, y: 5, active: false }),
  complaint: picture('complaint', { x: 120, y: 145, active: false }),
});

/** Where the swan settles, measured from the flower. */
const SWAN_OFFSET = { x: 82, y: 9 };
/** The middle of the heart between the two, measured from the flower. */
const HEART_OFFSET = { x: 70, y: 35 };
/** Where the frog sits on its lily pad. */
const LILY_PAD = { x: 168, y: -80 };
/** The heart fills in this many steps of `STEP_SECONDS`. */
const FILL_STEPS = 30;
const STEP_SECONDS = 0.03;

/**
 * "Put together the heart that is hidden in the picture." Bring swan and flower together: neck and stalk are its
 * halves. A frog wants a kiss too.
 */
export class LevelKa9_81 extends KaLevel.on(scene) {
  openTouch() {
    const { sun, house, grandma, heart, flower, stalk, swan, shape, hearts, frog, myTurn, complaint } = this;
    let joined = false;
    const besideFlower = ({ x, y }: typeof SWAN_OFFSET) => ({ x: flower.startPos.x + x, y: flower.startPos.y + y });
    const fillHeart = () => {
      swan.picture = 'inLove';
      hearts.active = true;
      this.put(heart, besideFlower(HEART_OFFSET));
      const stopFilling = this.every(STEP_SECONDS, () => {
        heart.share = Math.min(1, heart.share + 1 / FILL_STEPS);
        if (heart.share < 1) return;
        stopFilling();
        this.right(flower, 2.2);
        flower.picture = 'kissing';
        // Where kisses are given, a frog has hopes.
        frog.run(wait(0.3), hopTo(LILY_PAD, 0.8, { height: 70, hops: 2 }), squash());
        myTurn.run(wait(1.1), show());
        swan.run(wait(1.1), 'puzzled');
        hearts.run(wait(1.1), hide());
      });
    };

    this.drag([swan, house, flower, sun], {
      when: () => !joined,
      fits: () => shape.some((part) => meet(part, stalk)),
      hit: () => {
        joined = true;
        for (const thing of [house, flower, sun]) this.sendHome(thing, 0.4);
        swan.run(moveTo(besideFlower(SWAN_OFFSET), 0.5), fillHeart);
      },
      missed: (_touch, thing) => {
        if (thing === sun) this.react(sun, 'dizzy');
        else if (thing !== house) this.react(swan, 'puzzled');
        else {
          this.react(house, 'open');
          this.showBriefly(grandma);
          this.showBriefly(complaint);
          grandma.runIfIdle(wobble(3, 15));
        }
      },
    });
  }
}
