import { hopTo, levelScene, moveTo, picture, Sorn13Level, scaleTo, show, stir, together, wait, wobble } from '#kit';

const scene = levelScene('怎样让舞后主动追小伙子？', {
  beach: picture('beach', { y: -40 }),
  girl: picture({ aloof: 'girl1', posing: 'girlPosing', chasing: 'girl2' }, { x: -140, y: -60, life: 'breathe' }),
  boy: picture({ hoping: 'boy1', sad: 'boySad', leading: 'boy2' }, { x: 135, y: -60, life: 'breathe' }),
  notMyHat: picture('notMyHat', { x: -68, y: 190, active: false }),
  music: picture('music', { x: 110, y: 165, active: false, life: 'float' }),
  crab: picture(
    { asleep: 'crab', dancing: 'crabDancing' },
    { x: -185, y: -290 },
    {
      glasses: picture('glasses', { x: -9, y: 8, active: false }),
      hat: picture('hat', { x: -9, y: 36, active: false }),
    },
  ),
  phone: picture('phone', { x: -38, y: -345 }),
  tune: picture('tune', { x: 26, y: -270, life: 'float' }),
  newQueen: picture('newQueen', { x: -140, y: -300, active: false }),
});

/**
 * "How to make the dance queen run after the young man?" Give him the phone: she comes after its music. The crab gets
 * her hat.
 */
export class LevelSorn13_42 extends Sorn13Level.on(scene) {
  openTouch() {
    const { girl, boy, music, notMyHat, crab, phone, tune, hat, glasses, newQueen } = this;
    const ignoreHim = () => {
      this.react(girl, 'posing');
      this.react(boy, 'sad');
    };

    for (const person of [girl, boy]) stir(person);
    this.touch(girl, { on: 'move', silent: true }, () => {
      ignoreHim();
      this.showBriefly(notMyHat);
    });
    this.decoy([girl, boy], 'release', ignoreHim);
    this.drag(phone, {
      to: boy,
      tap: 'drop',
      picked: () => {
        tune.active = false;
      },
      missed: () => {
        tune.active = true;
        phone.runIfIdle(wobble());
        ignoreHim();
      },
      hit: () => {
        this.right({ x: 0, y: 0 }, 2.2);
        phone.active = false;
        for (const thing of [hat, glasses, music]) thing.active = true;
        boy.run('leading', moveTo({ x: 145 }, 0.4));
        girl.run('chasing', moveTo({ x: -95 }, 0.6));
        // The picnic cloth is its stage.
        crab.run('dancing', together(hopTo({ x: 50, y: -355 }, 0.8, { height: 40, hops: 3 }), scaleTo(1.6, 0.8)));
        newQueen.run(wait(0.8), show());
      },
    });
  }
}
