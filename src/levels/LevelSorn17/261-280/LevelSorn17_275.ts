import { counter, levelScene, picture, SornLevel, squash, wobble } from '#kit';

const scene = levelScene('每小时充电20%，这部手机还要几小时充满？', {
  table: picture('table', { y: 75 }),
  cable: picture('cable', { x: 30, y: -124, springy: false }),
  charger: picture({ busy: 'charger', offDuty: 'chargerOffDuty' }, { x: 150, y: -30, life: 'breathe' }),
  phone: picture({ charging: 'icon', overfed: 'phoneSick', full: 'phoneFull' }, { x: -90, y: 85, life: 'breathe' }),
  burp: picture('burp', { x: 95, y: 175, active: false }),
  hours: counter(),
});

/** "It charges 20% an hour. How many hours until this phone is full?" Answer 0: its status bar says 100% already. */
export class LevelSorn17_275 extends SornLevel.on(scene) {
  openTouch() {
    const { cable, charger, phone, burp, hours } = this;
    this.answer(hours, 0, {
      solved: () => {
        phone.picture = 'full';
        phone.run(squash());
        cable.active = false;
        charger.picture = 'offDuty';
        burp.active = true;
      },
      missed: () => {
        this.react(phone, 'overfed');
        phone.run(wobble(3, 3));
      },
    });
  }
}
