import {
  area,
  bob,
  distance,
  hopTo,
  layer,
  levelScene,
  meet,
  type Node,
  offer,
  picture,
  stir,
  WriteLevel,
  wait,
  wobble,
} from '#kit';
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
    meToo: picture('meToo', { active: false }),
    elder: picture('elder', { y: -330, active: false }),
  }),
});

/** The heights of a doll's face and of her moustache, as shares of her own height. */
const FACE_HEIGHT = 0.69;
const MOUSTACHE_HEIGHT = 0.625;
/** The length of a line that makes a moustache, in units. */
const LINE = 45;
/** How near the middle of a face a stroke from the coal has to end, in units. */
const FACE_RADIUS = 65;

/**
 * "Your hands are black with coal: draw a moustache on a nesting doll." Draw a line on any doll's face, or from the
 * coal to it, or rub it to and fro. Putting the dolls into each other, or looking for another one off the screen, is no
 * help. In the end all of them have one, and the tiniest, with the longest beard, sits on top.
 */
export class LevelSorn5_278 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, coal, dolls, moustache, blackEnough, meToo, elder } = this;
    this.add_outside_the_window_right(dolls[3]!);
    this.clickMainLayer(world);
    stir(coal);
    this.clickTarget({
      elementNode: coal,
      stopPropagation: true,
      endType: 'none',
      startCallback: () => this.showBriefly(blackEnough),
    });
    // A stroke that begins on the coal and ends on a face has drawn there.
    coal.on('cancel', ({ point, taken }) => {
      const isAt = (face: Node) => distance(face.toWorld({ x: 0, y: 0 }), point) < FACE_RADIUS;
      const painted = dolls.findIndex((doll) => doll.active && isAt(doll.child('face')!));
      if (!this.gameOver && !taken && painted >= 0) finishes[painted]!();
    });
    /** What completes the moustache of each doll. */
    const finishes: (() => void)[] = [];
    for (const doll of dolls) {
      const face = doll.child('face')!;
      /** How much of the moustache the finger has drawn since it came down. */
      let drawn = 0;
      const show = (share: number) => {
        if (moustache.parent !== doll) doll.add(moustache);
        moustache.position = { x: 0, y: doll.height * MOUSTACHE_HEIGHT };
        moustache.opacity = 255 * share;
        moustache.active = share > 0;
      };
      const finish = () => {
        show(1);
        this.right(doll, 3);
        doll.run(bob(3));
        const others = dolls.filter((other) => other !== doll && other.active);
        for (const other of others) if (other.picture === 'small') other.picture = 'giggling';
        const [jealous] = others;
        if (!jealous) return;
        jealous.run(bob(2));
        meToo.position = { x: jealous.x + 20, y: jealous.y + jealous.height + 45 };
        meToo.active = true;
        // Nobody goes without.
        this.after(0.9, () => {
          meToo.active = false;
          for (const other of others) {
            const another = moustache.copy();
            other.add(another);
            another.position = { x: 0, y: other.height * MOUSTACHE_HEIGHT };
            other.run(bob(2));
          }
          // The smallest one of all has sat inside.
          elder.run(wait(0.7), () => {
            elder.position = { x: doll.x, y: doll.y + doll.height / 2 };
            elder.active = true;
            elder.run(hopTo({ x: doll.x, y: doll.y + doll.height + elder.height / 2 - 12 }, 0.4, { height: 110 }));
          });
        });
      };
      finishes.push(finish);
      this.rubTarget({
        elementNode: face,
        stopPropagation: true,
        axis: 'any',
        progressCallback: (share, wearsOff) => {
          if (!wearsOff || moustache.parent === doll) show(wearsOff ? share : Math.max(share, drawn));
        },
        rubCallback: finish,
      });
      this.clickError({
        elementNode: face,
        wrongCallback: () => {
          offer(doll);
          // A black finger tickles.
          if (doll.picture === 'small') this.react(doll, 'giggling');
        },
      });
      face.on('start', () => {
        drawn = 0;
      });
      face.on('move', ({ start, point }) => {
        const length = Math.min(1, distance(start, point) / LINE);
        if (this.gameOver || length <= drawn) return;
        drawn = length;
        show(drawn);
      });
      face.on('end', () => {
        if (!this.gameOver && drawn === 1) finish();
      });
    }
    nestDolls(this, dolls, {
      missIsWrong: true,
      meeting: (doll, other) => meet(doll.child('core')!, other.child('core')!),
      grown: (doll, size) => {
        doll.picture = size === LARGEST ? 'large' : 'middle';
        doll.child('face')!.y = doll.height * FACE_HEIGHT;
      },
      refused: (doll) => doll.runIfIdle(wobble()),
    });
  }
}
