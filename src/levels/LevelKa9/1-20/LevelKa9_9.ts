import { KaLevel, levelScene, picture, wobble } from '#kit';

const scene = levelScene('烟花要起飞了，快救救小矮人！', {
  cave: picture('cave', { y: -40 }),
  glimmer: picture('glimmer', { x: 150, y: -375, life: 'flicker' }),
  fuse: picture('fuse', { y: -40 }),
  darkness: picture('darkness', { y: -40, active: false }),
  dwarf: picture({ asleep: 'role', yawning: 'dwarfYawning', awake: 'dwarfAwake' }, { x: 15, y: 5, life: 'breathe' }),
  snore: picture('snore', { x: -140, y: 170, life: 'float' }),
  mumble: picture('mumble', { x: 150, y: 200, active: false }),
  fire: picture('fire', { x: 152, y: -362, life: 'flicker' }),
  smoke: picture('smoke', { x: 145, y: -345, active: false, life: 'float' }),
  complaint: picture('complaint', { x: -105, y: 230, active: false }),
});

/** "The firework is about to take off. Save the dwarf!" Nothing wakes or moves him: pinch out the flame on the fuse. */
export class LevelKa9_9 extends KaLevel.on(scene) {
  openTouch() {
    const { glimmer, dwarf, snore, mumble, fire, darkness, smoke, complaint } = this;
    this.decoy(dwarf, () => {
      this.react(dwarf, 'yawning');
      this.showBriefly(mumble);
      dwarf.runIfIdle(wobble(2, 3));
    });
    this.touch(fire, (touch) => {
      this.right(touch, 1.55);
      fire.active = glimmer.active = snore.active = false;
      darkness.active = smoke.active = complaint.active = true;
      dwarf.picture = 'awake';
    });
  }
}
