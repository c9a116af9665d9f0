import { area, bob, fadeTo, levelScene, meetAlone, type Node, picture, SornLevel } from '#kit';

const scene = levelScene('营地乱糟糟，把它变得干干净净', {
  camp: picture('camp', { y: -40 }),
  bear: picture({ tired: 'bear', amazed: 'bearAmazed', glad: 'bearGlad' }, { x: 115, y: 85, life: 'breathe' }),
  cones: picture('balloon', { x: 105, y: -150 }),
  twigs: picture('curtain', { x: -110, y: -100 }),
  leaves: picture('garbage', { x: -125, y: -215 }),
  dinosaur: picture(
    { asleep: 'lighter1', awake: 'lighter2', full: 'dinosaurFull' },
    { x: 125, y: -335, life: 'breathe' },
    {
      mouth: picture('fire', { x: -142, y: 8, active: false, life: 'breathe' }),
      snore: picture('snore', { x: 30, y: 60, life: 'float' }),
      head: area({ x: -15, width: 190, height: 180 }),
    },
  ),
  remark: picture(
    { mess: 'mess', none: null, moved: 'onlyMoved', thanks: 'thanks' },
    { x: -85, y: 225, life: 'float' },
  ),
});

/**
 * "The camp is a mess. Make it spick and span." Tap the little dinosaur awake, and drag the dry leaves, the twigs and
 * the cones into its mouth, or the dinosaur to them: it eats them all up.
 */
export class LevelSorn17_180 extends SornLevel.on(scene) {
  openTouch() {
    const { bear, cones, twigs, leaves, dinosaur, mouth, snore, head, remark } = this;
    const litter = new Set<Node>([cones, twigs, leaves]);
    const feed = () => {
      for (const heap of litter) {
        if (!mouth.active || !meetAlone(heap, mouth)) continue;
        litter.delete(heap);
        heap.run(fadeTo(0, 0.1));
        dinosaur.run(bob());
      }
    };

    this.touch(head, { when: () => dinosaur.picture === 'asleep' }, () => {
      dinosaur.picture = 'awake';
      mouth.active = true;
      snore.active = false;
      bear.picture = 'amazed';
      remark.picture = 'none';
    });
    this.drag([...litter, dinosaur], {
      moved: feed,
      drop: (_touch, thing) => {
        if (litter.has(thing)) this.react(remark, 'moved');
        if (litter.size > 0) return;
        this.right(dinosaur);
        this.put(dinosaur, { x: 40, y: -260 }, 0.4);
        mouth.active = false;
        dinosaur.picture = 'full';
        bear.picture = 'glad';
        bear.run(bob());
        remark.picture = 'thanks';
      },
    });
  }
}
