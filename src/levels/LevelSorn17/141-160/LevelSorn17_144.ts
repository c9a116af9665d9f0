import { bob, EarlySorn17Level, eased, levelScene, meetAlone, moveBy, picture, stir } from '#kit';

const scene = levelScene('山顶舞会就差大爷，怎么送他上去？', {
  mountain: picture('bg', { y: -40 }),
  music: picture('music', { x: -75, y: 320, life: 'float' }),
  auntie: picture({ beckoning: 'auntie', cheering: 'auntieCheering' }, { x: -175, y: 250, life: 'breathe' }),
  man: picture(
    { waiting: 'man', dancing: 'manDancing', flying: 'manFlying' },
    { x: 120, y: -290, life: 'breathe' },
    { basketFront: picture('basketFront', { y: -72 }) },
  ),
  egg: picture('egg', { x: -140, y: 42, active: false }),
  eagle: picture(
    { brooding: 'eagle1', standing: 'eagle2', glad: 'eagleGlad', flying: 'eagle3' },
    { x: -140, y: 66, life: 'breathe' },
  ),
  nest: picture('nest', { x: -140, y: 10 }),
  remark: picture(
    { none: null, brooding: 'brooding', sitterWanted: 'sitterWanted', coming: 'coming', music: 'musicPlays' },
    { x: 100, y: 175 },
  ),
});

/** Where the eagle stands once it has left the nest. */
const BESIDE_NEST = { x: -26, y: 62.2 };
/** Where the egg lies in the man's basket and the eagle holds its handle, from his middle. */
const ON_MAN = { egg: { x: 48, y: -32 }, eagle: { x: 0, y: 205 } };
/** How far the eagle carries him. */
const FLIGHT = { x: -15, y: 300 };

/**
 * "The dance on the mountain lacks only Grandpa. How does he get up there?" Tap the eagle off its nest, give him the egg
 * to keep warm, and drag the eagle to him: it is glad to fly him up, but it couldn't leave the egg alone.
 */
export class LevelSorn17_144 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { auntie, man, basketFront, egg, eagle, remark } = this;
    const hasEgg = () => egg.parent === man;
    const flyOff = () => {
      eagle.picture = 'flying';
      man.add(eagle);
      eagle.position = ON_MAN.eagle;
      man.picture = 'flying';
      man.life = 'float';
      man.run(eased(moveBy(FLIGHT, 0.9), 'inOut'));
      auntie.picture = 'cheering';
      auntie.run(bob(3));
      remark.picture = 'none';
      this.right({ x: 0, y: 0 }, 1.8);
    };

    stir(man);
    this.decoy(man, () => {
      this.react(man, 'dancing', 1.2);
      man.runIfIdle(bob(2));
      this.react(remark, 'music', 1.5);
    });
    this.touch(eagle, { on: 'move', when: () => !hasEgg() }, () => {
      remark.picture = egg.active ? 'sitterWanted' : 'brooding';
    });
    this.drag(eagle, {
      when: hasEgg,
      tap: 'drop',
      drop: (touch) => {
        this.play('click');
        if (meetAlone(eagle, man)) flyOff();
        else this.reject(touch, eagle);
      },
    });
    this.touch(eagle, { when: () => !hasEgg() }, () => {
      eagle.picture = 'standing';
      eagle.position = BESIDE_NEST;
      eagle.startPos = BESIDE_NEST;
      egg.active = true;
      remark.picture = 'sitterWanted';
    });
    this.drag(egg, {
      to: man,
      when: () => !hasEgg(),
      miss: 'lose',
      hit: () => {
        man.add(egg);
        egg.position = ON_MAN.egg;
        basketFront.z = 1;
        eagle.picture = 'glad';
        remark.picture = 'coming';
      },
    });
  }
}
