import { bob, distance, KaLevel, layer, levelScene, meet, type Node, picture, wobble } from '#kit';

/** The units by which each dwarf of the tower stands above the one before. */
const STOREY = 60;

const scene = levelScene('小矮人想比白雪公主还高', {
  forest: picture('bg', { y: -40 }),
  princess: picture(
    { proud: 'princess', giggling: 'princessGiggling', amazed: 'princessAmazed' },
    { x: 142, y: -212, life: 'breathe' },
  ),
  crowd: layer({
    dwarfs: [
      picture('role_1', { x: -160, y: -62, life: 'breathe' }),
      picture('role_2', { x: -45, y: -62, life: 'sway' }),
      picture('role_3', { x: -202, y: -213, life: 'sway' }),
      picture('role_4', { x: -106, y: -213, life: 'breathe' }),
      picture('role_5', { x: -10, y: -213, life: 'breathe' }),
      picture('role_6', { x: -160, y: -364, life: 'breathe' }),
      picture('role_7', { x: -45, y: -364, life: 'sway' }),
    ],
  }),
  tease: picture('tease', { x: 130, y: 70, active: false }),
  cheer: picture('cheer', { x: 20, y: 135, active: false }),
});

/** "The dwarfs want to be taller than Snow White." Stack all seven: together they are. */
export class LevelKa9_104 extends KaLevel.on(scene) {
  openTouch() {
    const { princess, crowd, dwarfs, tease, cheer } = this;
    const tower: Node[] = [];
    const join = (dwarf: Node) => {
      const [foot = dwarf] = tower;
      this.put(dwarf, { x: foot.x, y: foot.y + STOREY * tower.length });
      tower.push(dwarf);
      dwarf.z = -tower.length;
    };

    this.touch(princess, () => this.react(princess, 'giggling'));
    this.drag(dwarfs, {
      when: (dwarf) => !tower.includes(dwarf),
      drop: (touch, dwarf) => {
        const carriers: readonly Node[] = tower.length > 0 ? tower : dwarfs;
        const [carrier] = carriers
          .filter((other) => other !== dwarf && meet(dwarf, other))
          .toSorted((a, b) => distance(a, dwarf) - distance(b, dwarf));
        if (!carrier) {
          this.reject(touch, dwarf);
          this.react(princess, 'giggling');
          this.showBriefly(tease);
          princess.runIfIdle(wobble(1));
          return;
        }
        if (tower.length === 0) join(carrier);
        join(dwarf);
        if (tower.length < dwarfs.length) return;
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
