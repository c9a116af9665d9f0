import { fadeTo, hopTo, levelScene, picture, Sorn13Level, show, wait, wobble } from '#kit';

const scene = levelScene('谁工作最努力？', {
  office: picture('office', { y: -40 }),
  role1: picture({ busy: 'role1', boasting: 'clerkBoasting' }, { x: -122, y: 165, life: 'breathe' }),
  role2: picture({ busy: 'role2', boasting: 'manBoasting' }, { x: 122, y: 165, life: 'shiver' }),
  role3: picture(
    { cool: 'role3', tired: 'manTired', proud: 'manProud', buried: 'manBuried' },
    { x: -122, y: -190, life: 'breathe' },
  ),
  role4: picture({ busy: 'role4', boasting: 'auntieBoasting' }, { x: 122, y: -190, life: 'breathe' }),
  desks: picture('desks', { y: -40 }),
  glasses: picture('glasses', { x: -122, y: -165 }),
  piles: [
    { x: 122, y: 60 },
    { x: -122, y: 60 },
    { x: 122, y: -290 },
  ].map((place) => picture('pile', { ...place, active: false })),
  reward: picture('reward', { x: 110, y: -62, active: false }),
  protest: picture('protest', { x: 30, y: -88, active: false }),
});

/** Where his colleagues' work comes to lie: beside him, and on his head. */
const PILED_UP = [
  { x: -122, y: -35 },
  { x: -206, y: -232 },
  { x: -38, y: -232 },
];

/** "Who works hardest?" The one in sunglasses: take them off to see the rings round his eyes, and tap him. */
export class LevelSorn13_58 extends Sorn13Level.on(scene) {
  openTouch() {
    const { role1, role2, role3, role4, glasses, piles, reward, protest } = this;
    this.touch([role1, role2, role3, role4], (touch, role) => {
      if (role3.picture !== 'tired' || role !== role3) {
        this.wrong(touch);
        role.runIfIdle(wobble(1, 4));
        if (role !== role3) this.react(role, 'boasting');
        return;
      }
      this.right(touch, 2.6);
      // Who works hardest gets the others' work too.
      piles.forEach((pile, i) => {
        pile.run(wait(0.6 + 0.2 * i), show(), hopTo(PILED_UP[i]!, 0.5, { height: 90 }));
      });
      role3.run('proud', wait(1.5), 'buried');
      for (const other of [role1, role2, role4]) other.run(wait(1.5), 'boasting');
      reward.run(wait(1.5), show());
    });
    this.drag(glasses, {
      from: role3,
      alone: true,
      tap: 'drop',
      missed: () => this.showBriefly(protest),
      hit: () => {
        glasses.ignoresTouches = true;
        role3.picture = 'tired';
        glasses.run(fadeTo(0, 0.8));
      },
    });
  }
}
