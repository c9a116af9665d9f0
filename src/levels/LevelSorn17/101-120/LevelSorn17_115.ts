/*
 * Solving the level takes two drags in a fixed order: the egg onto the pan or its fire, then the
 * yolk into the sky. The yolk is inactive until the egg is fried, so the second step can't come
 * first. Failed drags of the egg, yolk, hen and needle share one handler, which picks the reaction
 * from what was dropped and where.
 */
import {
  area,
  bob,
  EarlySorn17Level,
  hopTo,
  levelScene,
  meet,
  type Node,
  picture,
  place,
  scaleTo,
  set,
  type Touch,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('胆小的狼想变成真正的狼人', {
  hills: picture('hills', { y: -40 }),
  moonlight: picture('moonlight', { y: -40, active: false }),
  sky: area({ y: 250, width: 502, height: 240 }),
  wolf: picture({ timid: 'wolf1', scared: 'wolfScared', werewolf: 'wolf2' }, { x: -108, y: -70, life: 'shiver' }),
  says: picture(
    {
      tooDark: 'tooDark',
      notHungry: 'notHungry',
      noMoon: 'noMoon',
      noNeedle: 'noNeedle',
      noHen: 'noHen',
      noPan: 'noPan',
      howl: 'howl',
    },
    { x: 92, y: 90 },
  ),
  pan: picture(
    'pan',
    { x: 108, y: -325 },
    {
      // Beside the fire, below the handle, is air.
      iron: area({ y: 61, width: 257, height: 82 }),
      fire: area({ x: -42, y: -41, width: 134, height: 122 }),
    },
  ),
  protein: picture('protein', { x: 68, y: -259, active: false }),
  hen: picture({ dozing: 'hen', staring: 'henStares' }, { x: 160, y: -105, life: 'breathe' }),
  needle: picture('needle', { x: -205, y: -350 }),
  egg: picture('egg', { x: -115, y: -345 }),
  yolk: picture('yolk', { x: 68, y: -242, active: false }),
});

/** Where the moon hangs. */
const MOON = { x: 60, y: 250 };

/** "The timid wolf wants to be a real werewolf." Fry the egg, and hang its yolk in the sky: it is a full moon. */
export class LevelSorn17_115 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { moonlight, sky, wolf, says, pan, iron, fire, protein, hen, needle, egg, yolk } = this;
    // The special places are checked before the wolf, so an egg in the sky gets the moon remark
    // even if it also touches him. Egg and yolk share the last answer, that eating won't help.
    const frighten = (_touch: Touch, thing: Node) => {
      if (thing === egg && meet(egg, sky)) {
        wolf.runIfIdle(wobble(2, 6));
        this.react(says, 'noMoon', 2.5);
        return;
      }
      if (thing === hen && meet(hen, pan)) {
        this.react(hen, 'staring');
        // A missed hen stays where it was dropped, so it has to hop off the pan by itself.
        hen.run(hopTo(hen.startPos, 0.5, { height: 160 }));
        return;
      }
      if (!meet(thing, wolf)) return;
      wolf.runIfIdle(bob(1, 70));
      this.react(wolf, 'scared');
      this.react(says, thing === hen ? 'noHen' : thing === needle ? 'noNeedle' : 'notHungry');
    };
    const carried = { within: 'middle', miss: 'lose', missed: frighten } as const;

    this.decoy(pan, 'tap', () => {
      wolf.runIfIdle(wobble(2, 6));
      this.react(says, 'noPan', 2.5);
    });
    this.touch(wolf, { silent: true }, () => this.react(wolf, 'scared'));
    this.drag(hen, { ...carried, miss: 'stay' });
    this.drag(needle, carried);
    this.drag(egg, {
      ...carried,
      to: [iron, fire],
      // Egg white and yolk already wait at x 68 over the pan, so frying only swaps which pictures
      // are active.
      hit: () => {
        egg.active = false;
        protein.active = true;
        yolk.active = true;
      },
    });
    this.drag(yolk, {
      ...carried,
      to: sky,
      hit: () => {
        this.right(wolf, 2.2);
        // This must match the glow in the moonlight card: drawn at y 290 on a card placed at -40,
        // it shines at 250.
        this.put(yolk, MOON);
        yolk.run(scaleTo(2, 0.4));
        moonlight.active = true;
        wolf.run('werewolf', set({ life: 'breathe' }));
        says.run(place({ x: 140 }), 'howl');
        // The hen may have been left anywhere, so it goes home before it stares at the moon.
        this.sendHome(hen);
        hen.run(wait(0.7), 'staring', bob(1, 40));
      },
    });
  }
}
