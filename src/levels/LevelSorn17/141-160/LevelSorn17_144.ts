import { bob, EarlySorn17Level, levelScene, meetAlone, moveBy, picture, stir } from '#kit';

const scene = levelScene('大爷跳广场舞掉下了山，快救他', {
  cliff: picture('bg', { y: -40 }),
  auntie: picture({ aghast: 'auntie', cheering: 'auntieCheering' }, { x: -180, y: 262, life: 'breathe' }),
  man: picture(
    { hanging: 'man', slipping: 'manSlipping', flying: 'manFlying' },
    { x: -60, y: -290, life: 'shiver' },
    { bag: picture('shoppingBag', { x: -41, y: -62 }) },
  ),
  egg: picture('egg', { x: -140, y: 42, active: false }),
  eagle: picture(
    { brooding: 'eagle1', standing: 'eagle2', alarmed: 'eagleAlarmed', flying: 'eagle3' },
    { x: -140, y: 66, life: 'breathe' },
  ),
  nest: picture('nest', { x: -140, y: 10 }),
  remark: picture(
    { none: null, brooding: 'brooding', loyal: 'loyal', myEgg: 'myEgg', encore: 'encore' },
    { x: 110, y: 190 },
  ),
});

/** Where the eagle stands once it has left the nest. */
const BESIDE_NEST = { x: -26, y: 62.2 };
/** Where the egg and the eagle hold on to the man, from his middle. */
const ON_MAN = { egg: { x: -43.9, y: -68.4 }, eagle: { x: -9.1, y: 133.2 } };
/** How far the eagle carries him. */
const FLIGHT = { x: 220, y: 150 };

/**
 * "Grandpa has danced off the cliff. Save him." Poke the eagle off its nest, hand him the egg, and drag the eagle to
 * him: it won't fly for a stranger, but it will for its egg.
 */
export class LevelSorn17_144 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { auntie, man, bag, egg, eagle, remark } = this;
    const hasEgg = () => egg.parent === man;
    const flyOff = () => {
      eagle.picture = 'flying';
      man.add(eagle);
      eagle.position = ON_MAN.eagle;
      man.picture = 'flying';
      man.life = 'float';
      man.run(moveBy(FLIGHT, 0.5));
      auntie.picture = 'cheering';
      auntie.run(bob(3));
      remark.picture = 'encore';
      remark.position = { x: 10, y: 310 };
      this.right({ x: 0, y: 0 });
    };

    stir(man);
    this.decoy(man, () => this.react(man, 'slipping', 0.8));
    this.touch(eagle, { on: 'move', when: () => !hasEgg() }, () => {
      remark.picture = egg.active ? 'loyal' : 'brooding';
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
      remark.picture = 'loyal';
    });
    this.drag(egg, {
      to: man,
      when: () => !hasEgg(),
      miss: 'lose',
      hit: () => {
        man.add(egg);
        egg.position = ON_MAN.egg;
        bag.z = 1;
        eagle.picture = 'alarmed';
        remark.picture = 'myEgg';
      },
    });
  }
}
