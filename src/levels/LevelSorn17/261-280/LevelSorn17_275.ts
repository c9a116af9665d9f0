/*
 * Compares the counter with 0 and plays a reaction for either result. A right answer fills the
 * phone, removes the cable and shares one bubble between two speakers. A wrong one uses the same
 * faces as tapping the phone and Grandma, with movement added.
 */
import { bob, counter, levelScene, picture, place, SornLevel, squash, wait, wobble } from '#kit';

const scene = levelScene('每小时充电20%，这部手机还要几小时充满？', {
  kitchen: picture('kitchen', { y: 75 }),
  grandma: picture(
    { feeding: 'grandma', insisting: 'grandmaInsisting', content: 'grandmaContent' },
    { x: 145, y: 15, life: 'breathe' },
  ),
  cable: picture('cable', { x: 30, y: -150, springy: false }),
  phone: picture({ charging: 'icon', overfed: 'phoneSick', full: 'phoneFull' }, { x: -95, y: 85, life: 'breathe' }),
  words: picture({ eatUp: 'eatUp', burp: 'burp', another: 'another' }, { x: 140, y: 262 }),
  hours: counter(),
});

/**
 * "It charges 20% an hour. How many hours until this phone is full?" Answer 0: its status bar says 100% already. Only
 * Grandma thinks that it must be hungry.
 */
export class LevelSorn17_275 extends SornLevel.on(scene) {
  openTouch() {
    const { grandma, cable, phone, words, hours } = this;
    this.touch(grandma, { silent: true }, () => this.react(grandma, 'insisting'));
    this.touch(phone, { silent: true }, () => this.react(phone, 'overfed'));
    this.answer(hours, 0, {
      delay: 2.4,
      solved: () => {
        phone.run('full', squash(), wait(0.9), wobble(2, 3));
        cable.active = false;
        grandma.run('content', wait(1.2), 'insisting');
        // The bubble moves towards the phone for the burp, then returns to its starting place for
        // Grandma's offer. Both waits are 1.2 s, so her words come as she turns to 'insisting'.
        words.run('burp', place({ x: 95, y: 250 }), wait(1.2), 'another', place(words.startPos));
      },
      missed: () => {
        this.react(phone, 'overfed');
        this.react(grandma, 'insisting');
        grandma.run(bob());
        phone.run(wobble(3, 3));
      },
    });
  }
}
