import { area, bob, hopTo, KaLevel, levelScene, meet, picture, together, turnBy, wait, wobble } from '#kit';

const scene = levelScene('老两口吵架了，怎样才能和好？', {
  livingRoom: picture('livingRoom', { y: -40 }),
  hisGrumble: picture(
    { stubborn: 'hisGrumble', unmoved: 'unmoved', pressed: 'pressed' },
    { x: -150, y: 215, life: 'float' },
  ),
  herGrumble: picture({ stubborn: 'herGrumble', unmoved: 'unmoved' }, { x: 150, y: 215, life: 'float' }),
  grandpa: picture(
    { sulking: 'role_1_1', fuming: 'grandpaFuming', glad: 'role_1_2' },
    { x: -150, y: -40, life: 'breathe' },
    { hisBody: area({ width: 190, height: 380 }) },
  ),
  grandma: picture(
    { sulking: 'role_2_1', fuming: 'grandmaFuming', glad: 'role_2_2' },
    { x: 150, y: -40, life: 'breathe' },
    { herBody: area({ width: 190, height: 380 }) },
  ),
  present: picture('present', { x: -75, y: -326 }),
  cake: picture({ whole: 'cake', eaten: 'cakeEaten' }, { x: 75, y: -326 }),
  peace: picture('peace', { y: 290, active: false }),
  hearts: picture('hearts', { y: 190, active: false, life: 'float' }),
});

/** The units by which his head must be pressed down for him to complain. */
const PRESSED = 30;

/**
 * "The old couple has quarrelled. How do they make up?" Drag one to the other: they want no presents, only somebody to
 * take the first step. Meanwhile the cat takes the cake.
 */
export class LevelKa9_23 extends KaLevel.on(scene) {
  openTouch() {
    const { hisGrumble, herGrumble, grandpa, hisBody, grandma, herBody, present, cake, peace, hearts } = this;
    const fume = (one: typeof grandpa | typeof grandma) => {
      this.react(one, 'fuming');
      one.runIfIdle(wobble(2, 4));
    };
    this.touch(hisGrumble, () => fume(grandpa));
    this.touch(herGrumble, () => fume(grandma));
    // Whoever is given something throws it back.
    this.drag([present, cake], {
      miss: 'stay',
      missed: (_touch, gift) => {
        fume(gift.x < 0 ? grandpa : grandma);
        this.react(gift.x < 0 ? hisGrumble : herGrumble, 'unmoved');
        // Until it is back, a tap there touches whoever threw it.
        gift.runUntouched(together(hopTo(gift.startPos, 0.5, { height: 120 }), turnBy(360, 0.5)));
      },
    });
    this.drag([grandpa, grandma], {
      fits: () => meet(hisBody, herBody),
      missed: (_touch, one) => {
        fume(one);
        if (one === grandpa && one.y < one.startPos.y - PRESSED) this.react(hisGrumble, 'pressed');
      },
      hit: () => {
        this.right(grandpa, 2.4);
        grandpa.run('glad', hopTo({ x: -68, y: -45 }, 0.6, { height: 20, hops: 2 }));
        grandma.run('glad', hopTo({ x: 68, y: -45 }, 0.6, { height: 20, hops: 2 }));
        for (const grumble of [hisGrumble, herGrumble]) grumble.active = false;
        for (const sign of [peace, hearts]) sign.active = true;
        cake.run(wait(1.2), 'eaten', bob(1, 24));
      },
    });
  }
}
