import {
  bob,
  EarlySorn17Level,
  eased,
  hopTo,
  levelScene,
  meet,
  meetAlone,
  moveTo,
  picture,
  set,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('山顶舞会就差大爷，怎么送他上去？', {
  mountain: picture('bg', { y: -40 }),
  music: picture('music', { x: -75, y: 320, life: 'float' }),
  auntie: picture(
    { beckoning: 'auntie', cheering: 'auntieCheering', partnered: 'couple' },
    { x: -175, y: 250, life: 'breathe' },
  ),
  man: picture(
    { waiting: 'man', dancing: 'manDancing', openArmed: 'manFlying', dizzy: 'manDizzy', gone: 'emptyBasket' },
    { x: 120, y: -290, life: 'breathe' },
    { basketFront: picture('basketFront', { y: -72 }) },
  ),
  egg: picture(
    { cold: 'egg', cosy: 'eggCosy', dancing: 'eggDancing' },
    { x: -140, y: 42, active: false, life: 'shiver' },
  ),
  eagle: picture(
    { brooding: 'eagle1', standing: 'eagle2', glad: 'eagleGlad', flying: 'eagle3', amazed: 'eagleAmazed' },
    { x: -140, y: 66, life: 'breathe' },
  ),
  nest: picture('nest', { x: -140, y: 10 }),
  remark: picture(
    {
      none: null,
      brooding: 'brooding',
      sitterWanted: 'sitterWanted',
      cantLeave: 'cantLeave',
      hugWanted: 'hugWanted',
      restless: 'restless',
      coming: 'coming',
    },
    { x: 100, y: 175 },
  ),
  tooSteep: picture('tooSteep', { x: 105, y: -108, active: false }),
});

/** Where the eagle stands once it has left the nest. */
const BESIDE_NEST = { x: -26, y: 62.2 };
/** Where the egg lies in the man's basket and the eagle holds its handle, from his middle. */
const ON_MAN = { egg: { x: 48, y: -32 }, eagle: { x: 0, y: 205 } };
/** Where the eagle carries him to. */
const BESIDE_SUMMIT = { x: 112, y: 55 };
/** Where the egg dances, on the eagle's ledge. */
const ON_LEDGE = { x: -62, y: 80 };

/**
 * "The dance on the mountain lacks only Grandpa. How does he get up there?" Tap the eagle off its nest, give him the
 * egg to keep warm, and drag the eagle to him: it is glad to fly him up, but it couldn't leave the egg alone. The egg
 * can't wait to hatch before it dances.
 */
export class LevelSorn17_144 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { auntie, man, basketFront, egg, eagle, remark, tooSteep } = this;
    const hasEgg = () => egg.parent === man;
    const flyOff = () => {
      this.right({ x: 0, y: 0 }, 3);
      man.add(eagle);
      eagle.position = ON_MAN.eagle;
      eagle.run('flying', wait(1.5), 'amazed');
      man.run('openArmed', set({ life: 'float' }), eased(moveTo(BESIDE_SUMMIT, 0.9), 'inOut'), wait(0.6), 'gone');
      auntie.run('cheering', wait(1.5), 'partnered', bob(3));
      remark.picture = 'none';
      egg.run(
        wait(1),
        () => this.node.adopt(egg),
        'dancing',
        set({ life: 'hop' }),
        hopTo(ON_LEDGE, 0.5, { height: 60 }),
      );
    };
    const takeEgg = () => {
      man.add(egg);
      egg.position = ON_MAN.egg;
      egg.picture = 'cosy';
      egg.life = undefined;
      basketFront.z = 1;
      eagle.picture = 'glad';
      remark.picture = 'coming';
    };
    this.decoy(man, () => {
      this.react(man, 'dizzy', 1.6);
      man.runIfIdle(bob(2));
      this.showBriefly(tooSteep, 2.4);
    });
    this.drag(auntie, {
      tap: 'offer',
      missed: () => {
        this.react(auntie, 'cheering', 1.5);
        if (meetAlone(auntie, man)) this.react(man, 'dancing', 1.5);
        else if (egg.active && !hasEgg() && meet(auntie, egg)) remark.picture = 'restless';
      },
    });
    this.drag(eagle, {
      when: hasEgg,
      drop: (touch) => {
        this.play('click');
        if (meetAlone(eagle, man)) flyOff();
        else this.reject(touch, eagle);
      },
    });
    this.touch(eagle, { on: 'lift', when: () => !hasEgg() }, () => {
      if (eagle.picture === 'standing') {
        eagle.runIfIdle(wobble(2, 5));
        remark.picture = 'cantLeave';
        return;
      }
      eagle.picture = 'standing';
      eagle.position = BESIDE_NEST;
      eagle.startPos = BESIDE_NEST;
      egg.active = true;
      man.picture = 'openArmed';
      remark.picture = 'sitterWanted';
    });
    const wantHug = () => {
      egg.picture = 'cold';
      remark.picture = 'hugWanted';
    };
    this.drag(egg, {
      to: man,
      when: () => !hasEgg(),
      picked: () => {
        egg.picture = 'cosy';
      },
      tap: (touch) => {
        this.wrong(touch, 'click');
        wantHug();
      },
      miss: 'lose',
      missed: wantHug,
      hit: takeEgg,
    });
    this.touch(egg, { on: 'taken', when: () => !hasEgg() }, wantHug);
  }
}
