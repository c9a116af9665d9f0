import { bob, hide, hopTo, levelScene, moveBy, moveTo, picture, show, WriteLevel, wait } from '#kit';

const scene = levelScene('爸爸来接妈妈，可路被堵住了', {
  street: picture('street', { y: -40 }),
  shopWindow: picture({ dirty: 'window1', clean: 'window2', deserted: 'window3' }, { x: -150, y: 45 }),
  driver: picture({ posing: 'man', astonished: 'driverAstonished' }, { x: -15, y: -95, life: 'breathe' }),
  excuse: picture(
    { selfie: 'bubble', notHere: 'notHere', noHurry: 'noHurry', myCar: 'myCar', silent: null },
    { x: 60, y: 85, life: 'float' },
  ),
  catSays: picture('catSays', { x: -105, y: 175, active: false }),
  mum: picture('girl', { x: 159, y: -110, life: 'breathe' }),
  tired: picture('tired', { x: 90, y: 85, active: false }),
  grass: picture('grass', { x: 98, y: -343 }),
  ourCar: picture(
    { waiting: 'car1', together: 'carTogether' },
    { x: -135, y: -300, life: 'breathe', emptyCorners: { upperRight: [90, 90] } },
  ),
  otherCar: picture('car2', { x: 98, y: -336, emptyCorners: { upperRight: [67, 75] } }),
  stolenCar: picture('stolenCar', { x: -420, y: -336, active: false }),
  honk: picture({ blocked: 'honk', halfBlocked: 'honkHalf' }, { x: -148, y: -130, active: false }),
});

/**
 * "Dad has come to fetch Mum, but the road is blocked." Drag the other car off the screen, and then the bush that it
 * hid. The dirty shop window can be rubbed clean, and shows a cat, who drives off with the other car in the end.
 */
export class LevelSorn5_188 extends WriteLevel.on(scene) {
  openTouch() {
    const { shopWindow, catSays, driver, excuse, mum, tired, grass, ourCar, otherCar, stolenCar, honk } = this;
    const wireGrass = () =>
      this.clickTarget({
        elementNode: grass,
        limitedRange: 'default',
        endType: 'crashCallback',
        // Its middle must be past the left or right edge. Up and down, any part of it will do.
        crashResultFun: () => this.isOutScreen({ elementNode: grass, extraArr: { xValue: grass.width / 2 } }),
        wrongCallback: () => this.showBriefly(honk),
        endCallback: () => {
          this.right(ourCar, 2.8);
          grass.active = false;
          driver.picture = 'astonished';
          mum.run(wait(0.2), hopTo({ x: 20, y: -240 }, 0.35, { height: 60 }), hide());
          ourCar.run(moveTo({ x: 60 }, 0.4), wait(0.15), 'together', moveTo({ x: 130 }, 0.3));
          // The cat from the shop has found the other car.
          if (shopWindow.picture === 'clean') shopWindow.picture = 'deserted';
          stolenCar.run(wait(0.9), show(), moveTo({ x: -108 }, 0.6), bob(1));
          excuse.run('silent', wait(1.7), 'myCar');
        },
      });

    driver.on('move', () => {
      this.react(excuse, 'noHurry');
    });
    this.clickError({ elementNode: driver, wrongCallback: () => this.react(excuse, 'noHurry') });
    this.clickError({ elementNode: shopWindow });
    this.clickTarget({
      elementNode: mum,
      endType: 'error',
      startCallback: () => {
        this.react(excuse, 'silent');
        this.showBriefly(tired);
      },
    });
    this.clickTarget({
      elementNode: ourCar,
      endType: 'none',
      startCallback: () => {
        ourCar.runIfIdle(moveBy({ x: 14 }, 0.1), moveBy({ x: -14 }, 0.2));
        this.showBriefly(honk);
      },
    });
    this.rubTarget({
      elementNode: shopWindow,
      axis: 'any',
      rubCallback: () => {
        shopWindow.picture = 'clean';
        this.react(excuse, 'silent', 3);
        this.showBriefly(catSays, 3);
      },
    });
    this.clickTarget({
      elementNode: otherCar,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => this.isOutScreen({ elementNode: otherCar }),
      wrongCallback: () => {
        this.react(driver, 'astonished');
        this.react(excuse, 'notHere');
      },
      endCallback: () => {
        otherCar.active = false;
        honk.picture = 'halfBlocked';
        wireGrass();
      },
    });
  }
}
