import { bob, counter, levelScene, picture, SornLevel, squash, wobble } from '#kit';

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
    // What one gets without a look at the phone. The counter's clearing button sets 0.
    hours.value = '5';
    this.answer(hours, 0, {
      delay: 2.4,
      solved: () => {
        phone.picture = 'full';
        phone.run(squash());
        cable.active = false;
        grandma.picture = 'content';
        words.picture = 'burp';
        words.position = { x: 95, y: 250 };
        this.after(1.2, () => {
          grandma.picture = 'insisting';
          words.picture = 'another';
          words.position = { x: 140, y: 262 };
          phone.run(wobble(2, 3));
        });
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
