import { levelScene, middleOf, moveTo, picture, Sorn13Level, stir, wobble } from '#kit';

const scene = levelScene('怎样让女神主动追小伙子？', {
  beach: picture('beach', { y: -40 }),
  hat: picture('hat', { x: -205, y: 130, active: false, life: 'float' }),
  glasses: picture('glasses', { x: -130, y: 185, active: false, life: 'float' }),
  girl: picture({ aloof: 'girl1', posing: 'girlPosing', chasing: 'girl2' }, { x: -140, y: -60, life: 'breathe' }),
  boy: picture({ hoping: 'boy1', sad: 'boySad', fleeing: 'boy2' }, { x: 135, y: -60, life: 'breathe' }),
  phone: picture('phone', { x: 0, y: -345 }),
});

/** "How to make the beauty run after the young man?" Give him her phone: she will run after that. */
export class LevelSorn13_42 extends Sorn13Level.on(scene) {
  openTouch() {
    const { girl, boy, phone, hat, glasses } = this;
    const ignoreHim = () => {
      this.react(girl, 'posing');
      this.react(boy, 'sad');
    };

    stir(girl);
    stir(boy);
    this.decoy([girl, boy], 'release', ignoreHim);
    this.drag(phone, {
      to: boy,
      // Between the two, it is nobody's.
      by: () => middleOf(phone, 0.5, 1),
      missed: () => {
        phone.runIfIdle(wobble());
        ignoreHim();
      },
      hit: () => {
        this.right({ x: 0, y: 0 });
        phone.active = false;
        boy.picture = 'fleeing';
        girl.picture = 'chasing';
        hat.active = true;
        glasses.active = true;
        boy.run(moveTo({ x: 145 }, 0.4));
        girl.run(moveTo({ x: -95 }, 0.6));
      },
    });
  }
}
