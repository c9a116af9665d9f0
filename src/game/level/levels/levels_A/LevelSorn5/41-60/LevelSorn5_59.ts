import { faceDown, levelScene, picture, SornLevel } from '#kit';

const scene = levelScene('发型剪坏了，她不想被人看见', {
  salon: picture('salon', { y: -40 }),
  fox: picture('role', { x: -110, y: -130, life: 'breathe' }),
  curtain: picture('curtain', { x: -165, y: 60 }),
  sheep: picture({ crying: 'girl', staring: 'girlStares', calm: 'girlCalm' }, { x: 85, y: -95, life: 'breathe' }),
  remark: picture({ none: null, stillSeen: 'stillSeen', unseen: 'unseen' }, { x: 120, y: 190 }),
  scissors: picture('scissor', { x: 180, y: -360 }),
  quilt: picture('quilt', { x: -160, y: -355 }),
  water: picture('water', { x: 15, y: -355 }),
});

/**
 * "Her haircut went wrong, and she doesn't want to be seen." Lay the phone on its face: the last one who looks at her is
 * the player.
 */
export class LevelSorn5_59 extends SornLevel.on(scene) {
  openTouch() {
    const { fox, curtain, sheep, remark, scissors, quilt, water } = this;
    const stare = () => {
      this.react(sheep, 'staring');
      this.react(remark, 'stillSeen');
    };
    this.decoy(sheep, stare);
    this.drag([scissors, quilt, water, curtain], {
      within: 'middle',
      afterWin: false,
      moved: (_touch, thing) => {
        if (thing === curtain) fox.active = false;
      },
      tap: (touch) => {
        this.wrong(touch, 'click');
        stare();
      },
      miss: (touch, thing) => {
        if (thing !== curtain) this.sendHome(thing);
        this.wrong(touch, 'click');
        stare();
      },
    });
    this.tilt(faceDown, () => {
      this.right(sheep);
      fox.active = false;
      sheep.picture = 'calm';
      remark.picture = 'unseen';
    });
  }
}
