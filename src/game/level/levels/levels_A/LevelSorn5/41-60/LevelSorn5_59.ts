import { faceDown, levelScene, picture, SornLevel } from '#kit';

const scene = levelScene('发型剪坏了，她不想被人看见', {
  salon: picture('salon', { y: -40 }),
  role: picture('role', { x: -110, y: -130, life: 'breathe' }),
  curtain: picture('curtain', { x: -165, y: 60 }),
  girl: picture({ crying: 'girl', staring: 'girlStares', calm: 'girlCalm' }, { x: 85, y: -95, life: 'breathe' }),
  remark: picture({ none: null, stillSeen: 'stillSeen', unseen: 'unseen' }, { x: 120, y: 190 }),
  scissor: picture('scissor', { x: 180, y: -360 }),
  quilt: picture('quilt', { x: -160, y: -355 }),
  water: picture('water', { x: 15, y: -355 }),
});

/**
 * "Her haircut went wrong, and she doesn't want to be seen." Lay the phone on its face: the last one who looks at her is
 * the player.
 */
export class LevelSorn5_59 extends SornLevel.on(scene) {
  openTouch() {
    const { role, curtain, girl, remark, scissor, quilt, water } = this;
    const stare = () => {
      this.react(girl, 'staring');
      this.react(remark, 'stillSeen');
    };
    this.decoy(girl, stare);
    this.drag([scissor, quilt, water, curtain], {
      within: 'middle',
      afterWin: false,
      moved: (_touch, thing) => {
        if (thing === curtain) role.active = false;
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
      this.right(girl);
      role.active = false;
      girl.picture = 'calm';
      remark.picture = 'unseen';
    });
  }
}
