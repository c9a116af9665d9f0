import { fadeTo, levelScene, middleOf, picture, Sorn13Level, wobble } from '#kit';

const scene = levelScene('谁工作最努力？', {
  office: picture('office', { y: -40 }),
  role1: picture({ busy: 'role1', boasting: 'clerkBoasting' }, { x: -122, y: 165, life: 'breathe' }),
  role2: picture({ busy: 'role2', boasting: 'manBoasting' }, { x: 122, y: 165, life: 'shiver' }),
  role3: picture({ cool: 'role3', tired: 'manTired', proud: 'manProud' }, { x: -122, y: -190, life: 'breathe' }),
  role4: picture({ busy: 'role4', boasting: 'auntieBoasting' }, { x: 122, y: -190, life: 'breathe' }),
  desks: picture('desks', { y: -40 }),
  glasses: picture('glasses', { x: -122, y: -165 }),
  protest: picture('protest', { x: 30, y: -88, active: false }),
});

/** "Who works hardest?" The one in sunglasses: take them off to see the rings round his eyes, and tap him. */
export class LevelSorn13_58 extends Sorn13Level.on(scene) {
  openTouch() {
    const { role1, role2, role3, role4, glasses, protest } = this;
    let seen = false;
    this.touch([role1, role2, role3, role4], (touch, role) => {
      if (role === role3 && seen) {
        this.right(touch);
        role3.picture = 'proud';
        return;
      }
      this.wrong(touch);
      role.runIfIdle(wobble(1, 4));
      if (role !== role3) this.react(role, 'boasting');
    });
    const takeOff = () => {
      seen = true;
      glasses.ignoresTouches = true;
      role3.picture = 'tired';
      glasses.run(fadeTo(0, 0.8));
    };
    this.drag(glasses, {
      when: () => !seen,
      from: role3,
      // So that they needn't be wholly clear of his shoulders.
      by: (it) => middleOf(it, 0.3),
      alone: true,
      miss: 'home',
      missed: () => this.showBriefly(protest),
      tap: takeOff,
      hit: takeOff,
    });
  }
}
