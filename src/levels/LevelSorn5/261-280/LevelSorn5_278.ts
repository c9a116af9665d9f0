import { area, bob, hopBy, layer, levelScene, meet, picture, place, set, show, WriteLevel, wait, wobble } from '#kit';
import { LARGEST, nestDolls } from './nesting';

const scene = levelScene('满手都是煤灰，给套娃画个胡子', {
  world: layer({
    cellar: picture('cellar', { y: -40 }),
    coal: picture('coal', { x: 20, y: 0 }),
    dolls: [-170, 0, 170, 0].map((x) =>
      picture(
        { small: 'girl1', giggling: 'girlGiggling', middle: 'girl2', large: 'girl3' },
        { x, y: -405, anchorY: 0, life: 'breathe' },
        { core: area({ y: 115, width: 100, height: 190 }), face: area({ y: 172, width: 115, height: 105 }) },
      ),
    ),
    moustache: picture('dark', { active: false, springy: false }),
    blackEnough: picture('blackEnough', { x: 20, y: 120, active: false }),
    faint: picture('faint', { active: false }),
    elder: picture('elder', { active: false }),
  }),
});

/** The heights of a doll's face and of her moustache, as shares of her own height. */
const FACE_HEIGHT = 0.69;
const MOUSTACHE_HEIGHT = 0.625;
/** The share of the rub from which on a moustache that fades is worth a word. */
const HALF_DRAWN = 0.3;

/**
 * "Your hands are black with coal: draw a moustache on a nesting doll." Rub any doll's face to and fro. Putting the
 * dolls into each other, or looking for another one off the screen, is no help. In the end all of them have one, and
 * the tiniest, with the longest beard, sits on top.
 */
export class LevelSorn5_278 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, coal, dolls, moustache, blackEnough, faint, elder } = this;
    this.add_outside_the_window_right(dolls[3]!);
    this.clickMainLayer(world);
    coal.on('start', () => this.showBriefly(blackEnough));
    for (const doll of dolls) {
      const face = doll.child('face')!;
      const onLip = () => ({ x: 0, y: doll.height * MOUSTACHE_HEIGHT });
      this.rubTarget({
        elementNode: face,
        stopPropagation: true,
        axis: 'any',
        progressCallback: (share, wearsOff) => {
          if (wearsOff && moustache.parent !== doll) return;
          doll.add(moustache);
          moustache.run(set({ ...onLip(), opacity: 255 * share, active: share > 0 }));
          if (!wearsOff || share < HALF_DRAWN) return;
          faint.position = { x: doll.x, y: doll.y + doll.height + 50 };
          this.showBriefly(faint);
        },
        rubCallback: () => {
          this.right(doll, 3);
          doll.run(bob(3));
          // Nobody goes without. The smallest one of all has sat inside.
          for (const other of dolls.filter((one) => one !== doll && one.active)) {
            if (other.picture === 'small') other.picture = 'giggling';
            const another = moustache.copy();
            other.add(another);
            another.run(set({ x: 0, y: other.height * MOUSTACHE_HEIGHT, active: false }), wait(0.9), show());
            other.run(wait(0.9), bob(2));
          }
          elder.run(
            wait(1.6),
            place({ x: doll.x, y: doll.y + doll.height / 2 }),
            show(),
            hopBy({ y: doll.height / 2 + elder.height / 2 - 12 }, 0.4, { height: 110 }),
          );
        },
      });
      // A black finger tickles.
      this.clickError({
        elementNode: face,
        wrongCallback: () => doll.picture === 'small' && this.react(doll, 'giggling'),
      });
    }
    nestDolls(this, dolls, {
      meeting: (doll, other) => meet(doll.child('core')!, other.child('core')!),
      grown: (doll, size) => {
        doll.picture = size === LARGEST ? 'large' : 'middle';
        doll.child('face')!.y = doll.height * FACE_HEIGHT;
      },
      refused: (doll) => doll.runIfIdle(wobble()),
    });
  }
}
