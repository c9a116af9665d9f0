import { KaLevel, levelScene, moveBy, picture } from '#kit';

const scene = levelScene('猜猜谁最高？', {
  meadow: picture('meadow', { y: -20 }),
  giraffe: picture(['giraffe', 'giraffe_2'], { x: -140, y: -82 }),
  ostrich: picture(['ostrich', 'ostrich_2'], { x: 2, y: -185 }),
  role: picture(['role', 'role_2'], { x: 108, y: -225 }),
  balloon: picture(['balloon', 'highest'], { x: 198, y: -228 }),
});

/** Whoever flies is higher than whoever is tall. */
export class LevelKa9_37 extends KaLevel.on(scene) {
  openTouch() {
    const { giraffe, ostrich, role, balloon } = this;
    let flies = false;
    const onGround = { when: () => !flies };
    this.decoy([giraffe, ostrich, role], onGround);
    this.touch(balloon, onGround, () => {
      flies = true;
      giraffe.picture = 'giraffe_2';
      ostrich.picture = 'ostrich_2';
      role.picture = 'role_2';
      balloon.picture = 'highest';
      balloon.run(moveBy({ y: 400 }, 1), () => this.right(balloon, 1.5));
    });
  }
}
