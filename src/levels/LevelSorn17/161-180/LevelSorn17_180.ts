import {
  area,
  bob,
  fadeTo,
  hopTo,
  levelScene,
  meetAlone,
  type Node,
  offer,
  picture,
  SornLevel,
  squash,
  wait,
} from '#kit';

const scene = levelScene('营地乱糟糟，把它变得干干净净', {
  camp: picture('camp', { y: -40 }),
  bear: picture(
    { tired: 'bear', amazed: 'bearAmazed', glad: 'bearGlad', hatted: 'bearHatted' },
    { x: 115, y: 85, life: 'breathe' },
  ),
  tent: picture('tent', { x: -125, y: 72 }),
  cones: picture('balloon', { x: 105, y: -142 }),
  twigs: picture('curtain', { x: -110, y: -68 }),
  leaves: picture('garbage', { x: -125, y: -168 }),
  dinosaur: picture(
    { asleep: 'lighter1', awake: 'lighter2', full: 'dinosaurFull' },
    { x: 125, y: -335, life: 'breathe' },
    {
      mouth: picture({ open: 'fire', hungry: 'stillHungry' }, { x: -142, y: 8, active: false, life: 'breathe' }),
      snore: picture('snore', { x: 30, y: 60, life: 'float' }),
      head: area({ x: -15, width: 190, height: 180 }),
    },
  ),
  remark: picture(
    { mess: 'mess', none: null, moved: 'onlyMoved', blownBack: 'blownBack', thanks: 'thanks', myTent: 'myTent' },
    { x: -85, y: 225, life: 'float' },
  ),
  dream: picture('dream', { x: -88, y: -340, active: false }),
});

/** Where the bear wears the tent. */
const ON_HIS_HEAD = { x: 112, y: 238 };

/** The place of a heap from which the wind blows it back: it hangs over the edge of the camp. */
const beyondCamp = ({ x, y }: Node) => Math.abs(x) > 190 || y < -400 || y > 330;

/**
 * "The camp is a mess. Make it spick and span." Bring the dry leaves, the twigs and the cones to the little dinosaur,
 * or the dinosaur to them: once a tap has woken it, it eats them all up.
 */
export class LevelSorn17_180 extends SornLevel.on(scene) {
  openTouch() {
    const { bear, tent, cones, twigs, leaves, dinosaur, mouth, snore, head, remark, dream } = this;
    const litter = new Set<Node>([cones, twigs, leaves]);
    const feed = () => {
      if (!mouth.active) return;
      for (const heap of litter) {
        if (!meetAlone(heap, head)) continue;
        litter.delete(heap);
        heap.run(fadeTo(0, 0.1));
        dinosaur.runIfIdle(squash());
      }
    };

    const wake = () => {
      this.play('click');
      dinosaur.picture = 'awake';
      mouth.active = true;
      snore.active = false;
      dream.active = false;
      bear.picture = 'amazed';
      remark.picture = 'none';
    };

    this.drag([...litter, dinosaur], {
      moved: feed,
      tap: (touch, thing) => {
        if (thing !== dinosaur || !touch.over(head)) {
          this.wrong(touch, 'click');
          return offer(thing);
        }
        if (!mouth.active) return wake();
        dinosaur.runIfIdle(bob());
        this.react(mouth, 'hungry');
      },
      drop: (touch, thing) => {
        // Whoever carries it by its head wakes it too.
        if (thing === dinosaur && !mouth.active && touch.over(head)) wake();
        if (litter.has(thing)) {
          const blownBack = beyondCamp(thing);
          if (blownBack) this.sendHome(thing, 0.4);
          this.react(remark, blownBack ? 'blownBack' : 'moved');
          // It smells them in its sleep.
          if (!mouth.active) this.showBriefly(dream, 3);
        }
        if (litter.size > 0) return;
        this.right(dinosaur, 3);
        this.put(dinosaur, { x: 40, y: -260 }, 0.4);
        mouth.active = false;
        // The burp blows the tent up, and it comes down on the bear's head.
        dinosaur.run('full', wait(1.1), squash());
        tent.run(wait(1.1), hopTo(ON_HIS_HEAD, 0.7, { height: 110 }));
        bear.run('glad', bob(), wait(1.2), 'hatted');
        remark.run('thanks', wait(1.8), 'myTent');
      },
    });
  }
}
