import { area, bob, distance, KaLevel, layer, levelScene, meet, middleOf, type Node, picture, wobble } from '#kit';

/** The units by which each dwarf of the tower stands above the one before. */
const STOREY = 60;

/** A dwarf. In the tower his `headroom` also catches whoever is let go just above him. */
const dwarfAt = (number: number, x: number, y: number, life: 'breathe' | 'sway') =>
  picture(
    { alone: `role_${number}`, stacked: `stacked_${number}` },
    { x, y, life },
    { headroom: area({ y: 100, width: 90, height: 70, active: false }) },
  );

/** The part of a dwarf's box that tells standing on another from standing beside him. */
const coreOf = (dwarf: Node) => middleOf(dwarf, 0.5, 1);

const scene = levelScene('小矮人想比白雪公主还高', {
  forest: picture('bg', { y: -40 }),
  princess: picture(
    { proud: 'princess', giggling: 'princessGiggling', amazed: 'princessAmazed' },
    { x: 148, y: -212, life: 'breathe' },
  ),
  crowd: layer({
    // The rows are shifted by half a dwarf: a small move up or down puts nobody on another.
    dwarfs: [
      dwarfAt(1, -160, -56, 'breathe'),
      dwarfAt(2, -45, -56, 'sway'),
      dwarfAt(3, -198, -210, 'sway'),
      dwarfAt(4, -102, -210, 'breathe'),
      dwarfAt(5, 2, -210, 'breathe'),
      dwarfAt(6, -160, -364, 'breathe'),
      dwarfAt(7, -45, -364, 'sway'),
    ],
  }),
  tease: picture('tease', { x: 130, y: 70, active: false }),
  objection: picture('objection', { x: 132, y: 75, active: false }),
  cheer: picture('cheer', { x: 20, y: 135, active: false }),
});

/** "The dwarfs want to be taller than Snow White." Stack all seven: together they are. */
export class LevelKa9_104 extends KaLevel.on(scene) {
  openTouch() {
    const { princess, crowd, dwarfs, tease, objection, cheer } = this;
    type Dwarf = (typeof dwarfs)[number];
    const tower: Dwarf[] = [];
    const join = (dwarf: Dwarf) => {
      const [foot = dwarf] = tower;
      this.put(dwarf, { x: foot.x, y: foot.y + STOREY * tower.length });
      tower.push(dwarf);
      dwarf.picture = 'stacked';
      dwarf.child('headroom')!.active = true;
      dwarf.z = -tower.length;
    };

    this.touch(princess, () => this.react(princess, 'giggling'));
    this.drag(dwarfs, {
      when: (dwarf) => !tower.includes(dwarf),
      drop: (touch, dwarf) => {
        // Before there is a tower, whoever is only moved a little must not end on a neighbour.
        const carriers = tower.length > 0 ? tower : dwarfs.filter((other) => meet(coreOf(dwarf), coreOf(other)));
        const [carrier] = carriers
          .filter((other) => other !== dwarf && meet(dwarf, other))
          .sort((a, b) => distance(a, dwarf) - distance(b, dwarf));
        if (!carrier) {
          this.reject(touch, dwarf);
          this.react(princess, 'giggling');
          objection.active = false;
          this.showBriefly(tease);
          princess.runIfIdle(wobble(1));
          return;
        }
        if (tower.length === 0) join(carrier);
        join(dwarf);
        if (tower.length < dwarfs.length) {
          // A tower in a back row seems to top her before it is complete.
          if (dwarf.y + dwarf.height / 2 > princess.y + princess.height / 2) this.showBriefly(objection, 2.5);
          return;
        }
        this.right(dwarf, 1.5);
        princess.picture = 'amazed';
        // The tower steps up beside her, to be measured.
        this.put(crowd, { x: -70 - dwarf.x, y: -355 - tower[0]!.y }, 0.5);
        dwarf.run(bob());
        cheer.active = true;
      },
    });
  }
}
