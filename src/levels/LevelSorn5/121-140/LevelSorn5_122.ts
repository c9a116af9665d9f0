import { area, bob, hide, hopBy, hopTo, levelScene, picture, place, show, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('怎样才能叫醒睡着的公主？', {
  palace: picture('palace', { y: 75 }),
  prince: picture({ offering: 'prince', dozing: 'princeDozing' }, { x: -120, y: 70, life: 'breathe' }),
  princess: picture(
    {
      asleep: 'princess',
      frowning: 'princessFrowning',
      giggling: 'princessGiggling',
      dreaming: 'princessDreaming',
      yawning: 'princessYawning',
      awake: 'princessAwake',
    },
    { x: 10, y: -70, life: 'breathe' },
  ),
  snores: picture('snores', { x: 190, y: 125, life: 'float' }),
  complaint: picture({ pea: 'complaint', notYou: 'notYou' }, { x: 120, y: 165, active: false }),
  pea: picture({ plain: 'peaPlain', sly: 'icon', inBed: 'peaInBed' }, { x: -26, y: 56 }),
  // A player who picks the prince is right too.
  princeAndPea: area({
    x: -95,
    y: 109,
    width: 260,
    height: 312,
    emptyCorners: { upperRight: [140, 190], lowerRight: [150, 80] },
  }),
  drum: picture('drum', { x: 30, y: 35, active: false }),
  rooster: picture('rooster', { x: 30, y: 45, active: false }),
  dinner: picture('dinner', { x: 30, y: 35, active: false }),
  alarm: picture('alarm', { x: 30, y: 35, active: false }),
  beatDrum: picture('bt1', { x: -127, y: -290 }),
  letCrow: picture('bt2', { x: 127, y: -290 }),
  callToDinner: picture('bt3', { x: -127, y: -395 }),
  setAlarm: picture('bt4', { x: 127, y: -395 }),
});

/** Where the pea slips under her quilt. */
const UNDER_HER = { x: 26, y: -133 };

/**
 * "How do you wake the sleeping princess?" Tap the pea that the prince has brought, not one of the four answers: it
 * slips into her bed, and a real princess feels that at once. Then the prince falls asleep.
 */
export class LevelSorn5_122 extends WriteLevel.on(scene) {
  openTouch() {
    const { prince, princess, snores, complaint, pea, princeAndPea } = this;
    const answers = [
      { button: this.beatDrum, prop: this.drum, reaction: 'frowning' },
      { button: this.letCrow, prop: this.rooster, reaction: 'giggling' },
      { button: this.callToDinner, prop: this.dinner, reaction: 'dreaming' },
      { button: this.setAlarm, prop: this.alarm, reaction: 'yawning' },
    ] as const;
    const clearProps = () => {
      for (const { prop } of answers) prop.active = false;
    };

    for (const { button, prop, reaction } of answers) {
      this.clickTarget({
        elementNode: button,
        endType: 'errorBack',
        endCallback: () => {
          clearProps();
          this.showBriefly(prop, 1.2);
          this.react(princess, reaction, 1.2);
          prop.run(wobble(4));
        },
      });
    }
    this.clickTarget({
      elementNode: princess,
      limitedRange: 'callback',
      endType: 'none',
      startCallback: () => snores.run(bob(1)),
      // Shaken, she only grumbles.
      moveCallback: () => this.react(princess, 'frowning', 0.8),
    });
    this.clickTarget({
      elementNode: princeAndPea,
      endType: 'userCallback',
      endCallback: (event) => {
        this.play('click');
        this.right(event, 3.2);
        pea.run('sly', hopTo(UNDER_HER, 0.4, { height: 60 }), 'inBed');
        princess.run(wait(0.5), 'awake');
        complaint.run(wait(0.5), show(), wait(1.3), 'notYou');
        // He has been up since early morning, to find a pea.
        prince.run(wait(0.5), hopBy({}, 0.5, { height: 30, hops: 2 }), wait(0.8), 'dozing');
        snores.run(wait(0.5), hide(), wait(1.3), place({ x: 40, y: 262 }), show());
      },
    });
  }
}
