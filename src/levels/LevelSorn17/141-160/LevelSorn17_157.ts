import { bob, EarlySorn17Level, eased, label, levelScene, picture, turnTo, upsideDown, wait } from '#kit';

const scene = levelScene('小狗不见了，你能找到它吗？', {
  garden: picture('garden', { y: -40 }),
  monkey: picture({ sly: 'monkey', laughing: 'monkeyLaughing' }, { x: -145, y: 320, anchorY: 1, life: 'sway' }),
  branch: picture('branch', { x: -108, y: 322 }),
  owner: picture({ crying: 'owner', glad: 'ownerGlad' }, { x: 155, y: 140, life: 'breathe' }),
  basketBack: picture('basketBack', { y: -345 }),
  pet: picture({ cat: 'cat', dog: 'dog' }, { y: -185, life: 'breathe' }),
  basketFront: picture('basketFront', { y: -345 }),
  meow: label('喵～', { x: -10, y: 20, fontSize: 56, active: false }),
  whatCat: picture('whatCat', { x: 25, y: 262, life: 'float' }),
  woof: picture('woof', { x: -110, y: 20, active: false }),
});

/** "The puppy is gone. Can you find it?" Turn the phone upside down, and see the cat as the monkey does: it is a dog. */
export class LevelSorn17_157 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { monkey, owner, pet, meow, whatCat, woof } = this;
    this.decoy(pet, () => {
      if (!meow.active) this.showBriefly(meow, 0.5);
      this.react(monkey, 'laughing');
    });
    this.tilt(upsideDown, { silent: true }, () => {
      pet.picture = 'dog';
      // It turns round while the player turns the phone back, and so stays a dog.
      pet.run(wait(0.5), eased(turnTo(180, 0.5), 'inOut'));
      whatCat.active = false;
      woof.active = true;
      owner.picture = 'glad';
      owner.run(bob(3));
      this.right({ x: 0, y: 0 });
    });
  }
}
