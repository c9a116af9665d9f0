import { bob, EarlySorn17Level, eased, label, levelScene, picture, turnTo, upsideDown, wait, wobble } from '#kit';
import { onSideways } from '../onSideways';

const scene = levelScene('小狗不见了，你能找到它吗？', {
  garden: picture('garden', { y: -40 }),
  monkey: picture(
    { sly: 'monkey', laughing: 'monkeyLaughing', startled: 'monkeyStartled' },
    { x: -145, y: 320, anchorY: 1, life: 'sway' },
  ),
  branch: picture('branch', { x: -108, y: 322 }),
  owner: picture({ crying: 'owner', glad: 'ownerGlad' }, { x: 155, y: 140, life: 'breathe' }),
  basketBack: picture('basketBack', { y: -345 }),
  pet: picture({ cat: 'cat', dog: 'dog' }, { y: -185, life: 'breathe' }),
  basketFront: picture('basketFront', { y: -345 }),
  meow: label('喵～', { x: -10, y: 20, fontSize: 56, active: false }),
  whatCat: picture({ whatCat: 'whatCat', none: null, nowCat: 'nowCat' }, { x: 25, y: 262, life: 'float' }),
  woof: picture('woof', { x: -110, y: 20, active: false }),
});

/**
 * "The puppy is gone. Can you find it?" Turn the phone upside down, and see the cat as the monkey does: it is a dog.
 */
export class LevelSorn17_157 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { monkey, owner, basketFront, pet, meow, whatCat, woof } = this;
    const bark = () => {
      this.right({ x: 0, y: 0 }, 3.3);
      // It turns round when the player has seen it and turns the phone back, and so stays a dog.
      pet.run('dog', wait(1.2), eased(turnTo(180, 0.5), 'inOut'));
      woof.active = true;
      owner.run('glad', bob(3));
      // The monkey still sees everything upside down.
      whatCat.run('none', wait(1.8), 'nowCat');
      monkey.run(wait(1.8), 'startled', wobble(3, 8));
    };
    const meowAtFinger = () => {
      if (!meow.active) this.showBriefly(meow, 0.5);
      this.react(monkey, 'laughing');
    };
    // Neither the boy nor the monkey hides it.
    this.touch([monkey, owner], { on: 'press', silent: true }, (_touch, searched) => {
      this.react(monkey, 'laughing');
      searched.runIfIdle(wobble(2, 5));
    });
    this.decoyAsOne([pet, basketFront], meowAtFinger);
    onSideways(this, meowAtFinger);
    this.tilt(upsideDown, { silent: true }, bark);
  }
}
