import { area, bob, fadeTo, levelScene, meetAlone, type Node, picture, SornLevel } from '#kit';

const scene = levelScene('营地乱糟糟，把它变得干干净净', {
  camp: picture('camp', { y: -40 }),
  bear: picture({ tired: 'bear', amazed: 'bearAmazed', feasting: 'bearFeasting' }, { x: 115, y: 85, life: 'breathe' }),
  cones: picture('balloon', { x: 105, y: -150 }),
  twigs: picture('curtain', { x: -110, y: -100 }),
  leaves: picture('garbage', { x: -125, y: -215 }),
  dragon: picture(
    { asleep: 'lighter1', awake: 'lighter2' },
    { x: 125, y: -335, life: 'breathe' },
    {
      fire: picture('fire', { x: -142, y: 8, active: false, life: 'flicker' }),
      snore: picture('snore', { x: -55, y: 30, life: 'float' }),
      head: area({ x: -15, width: 190, height: 180 }),
    },
  ),
  remark: picture({ mess: 'mess', moved: 'onlyMoved', potato: 'potato' }, { x: -85, y: 225, life: 'float' }),
});

/**
 * "The camp is a mess. Make it spick and span." Tap the little dragon awake, and drag the dry leaves, the twigs and
 * the cones into its flame, or the dragon to them: they all burn.
 */
export class LevelSorn17_180 extends SornLevel.on(scene) {
  openTouch() {
    const { bear, cones, twigs, leaves, dragon, fire, snore, head, remark } = this;
    const litter = new Set<Node>([cones, twigs, leaves]);
    const burn = () => {
      for (const heap of litter) {
        if (!fire.active || !meetAlone(heap, fire)) continue;
        litter.delete(heap);
        heap.run(fadeTo(0, 0.1));
      }
    };

    this.touch(head, { when: () => dragon.picture === 'asleep' }, () => {
      dragon.picture = 'awake';
      fire.active = true;
      snore.active = false;
      bear.picture = 'amazed';
    });
    this.drag([...litter, dragon], {
      moved: burn,
      drop: (_touch, thing) => {
        if (litter.has(thing)) this.react(remark, 'moved');
        if (litter.size > 0) return;
        this.right(dragon);
        this.put(dragon, { x: 40, y: -260 }, 0.4);
        fire.active = false;
        bear.picture = 'feasting';
        bear.run(bob());
        remark.picture = 'potato';
      },
    });
  }
}
