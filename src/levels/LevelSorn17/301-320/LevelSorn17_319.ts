import { counter, hopTo, levelScene, moveTo, picture, place, SornLevel, scaleTo, together, wait, wobble } from '#kit';

const scene = levelScene('三角形有几只脚？', {
  shop: picture('shop', { y: 75 }),
  clerk: picture(
    { eager: 'clerk', measuring: 'clerkMeasuring', baffled: 'clerkBaffled', delighted: 'clerkDelighted' },
    { x: 150, y: 25, life: 'breathe' },
  ),
  triangle: picture(
    { calm: 'icon', cross: 'triangleCross', gleeful: 'triangleGleeful', hatted: 'triangleHatted' },
    { x: -112, y: 0, life: 'breathe' },
  ),
  shoes: picture('shoes', { x: 62, y: -178 }),
  offer: picture(
    { welcome: 'offer', wrongSize: 'wrongSize', none: 'noFeet', three: 'three' },
    { x: 70, y: 240, life: 'float' },
  ),
  feet: counter(),
});

/** Where the triangle leaps to, so that everybody sees that nothing is under it, and where the shoes wait in vain. */
const LEAP = { x: -112, y: 85 };
const UNDER_IT = { x: -112, y: -160 };

/**
 * "How many feet does a triangle have?" Answer 0: it has three corners ("jiǎo"), but no feet ("jiǎo"). It has come for
 * a hat.
 */
export class LevelSorn17_319 extends SornLevel.on(scene) {
  openTouch() {
    const { clerk, triangle, shoes, offer, feet } = this;
    const refuse = () => {
      this.react(triangle, 'cross');
      this.react(clerk, 'measuring');
      this.react(offer, 'wrongSize');
    };
    this.touch([triangle, clerk], { silent: true }, (_touch, figure) => figure.runIfIdle(wobble()));
    this.touch(triangle, 'move', refuse);
    this.drag(shoes, { tap: 'offer', miss: 'home', missed: refuse });
    this.answer(feet, 0, {
      delay: 2.9,
      solved: () => {
        // It has three heads for hats.
        const tryOn = together(moveTo({ x: -85, y: 60 }, 0.3), scaleTo(0.8, 0.3));
        triangle.run('gleeful', hopTo(LEAP, 0.4, { height: 50 }), wait(1.1), 'hatted', tryOn);
        clerk.run('baffled', place({ x: 168, y: 10 }), wait(1.5), 'delighted');
        offer.run('none', wait(1.5), 'three');
        shoes.run(moveTo(UNDER_IT, 0.3));
      },
      missed: () => {
        refuse();
        shoes.runIfIdle(wobble(2, 4));
      },
    });
  }
}
