import { area, bob, EarlySorn17Level, levelScene, moveTo, picture, scaleTo, together } from '#kit';

const scene = levelScene('帮圣诞老人把礼物送进屋', {
  snow: picture('snow', { y: -40 }),
  moon: picture({ asleep: 'moon', winking: 'moonWinking' }, { x: -160, y: 270, life: 'float' }),
  house: picture({ shut: 'house', open: 'houseOpen' }, { x: 35, y: -40 }),
  chimney: area({ x: 147, y: 150, width: 110, height: 130 }),
  sootySanta: picture(
    { coughing: 'santaSooty', baffled: 'santaBaffled' },
    { x: -26, y: -158, active: false, life: 'breathe' },
  ),
  dog: picture({ asleep: 'dog', barking: 'dogBarking', withKey: 'dogWithKey' }, { x: 150, y: -340, life: 'breathe' }),
  snore: picture('snore', { x: 190, y: -275, life: 'float' }),
  santa: picture(
    { cheerful: 'santa', startled: 'santaStartled' },
    { x: -140, y: -295, life: 'breathe' },
    { santaBody: area({ x: 10, y: -20, width: 110, height: 200 }) },
  ),
  bark: picture('bark', { x: 95, y: -210, active: false }),
  hasKey: picture('hasKey', { x: 158, y: -222, active: false }),
  liftMe: picture('liftMe', { x: -120, y: -125, active: false }),
  cough: picture('cough', { x: -30, y: -15, active: false }),
});

/**
 * "Help Santa get the presents indoors." Drag him to the chimney: he has never used a door. The dog had the key all
 * along.
 */
export class LevelSorn17_148 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { moon, house, chimney, sootySanta, dog, snore, santa, santaBody, bark, hasKey, liftMe, cough } = this;
    const wakeDog = () => {
      this.react(dog, 'barking');
      dog.run(bob(3, 30));
      this.showBriefly(bark);
      this.flash(snore, { active: false });
      this.react(santa, 'startled');
    };
    const arrive = () => {
      for (const thing of [sootySanta, cough]) thing.active = true;
      sootySanta.run(bob(2, 12));
      house.picture = 'open';
      moon.picture = 'winking';
      // The chimney wasn't even needed.
      this.after(0.9, () => {
        snore.active = false;
        dog.picture = 'withKey';
        dog.scale = 1.5;
        dog.position = { x: 148, y: -352 };
        hasKey.position = { x: 138, y: -200 };
        dog.run(bob(2, 20));
        hasKey.active = true;
        cough.active = false;
        sootySanta.picture = 'baffled';
        sootySanta.run(bob(1, 20));
      });
    };

    this.decoy(house, 'tap', wakeDog);
    // Right, but he can't get up there alone.
    this.decoy(chimney, 'tap', () => {
      santa.runIfIdle(bob(2, 30));
      this.showBriefly(liftMe);
    });
    this.touch(dog, { silent: true }, wakeDog);
    this.drag(santa, {
      by: santaBody,
      to: chimney,
      hit: () => {
        santa.run(together(scaleTo(0, 0.3), moveTo(chimney.position, 0.3)), arrive);
        this.right(chimney, 3);
      },
      miss: 'lose',
      missed: wakeDog,
    });
  }
}
