import { EarlySorn17Level, fadeTo, levelScene, meet, moveTo, picture, turnBy } from '#kit';

const scene = levelScene('飞机坏了，狗机长怎样安全落地？', {
  sky: picture('sky', { y: -40 }),
  field: picture('field', { y: -40, opacity: 0 }),
  plane: picture({ broken: 'plane', saved: 'planeSaved' }, { x: -110, y: 275, life: 'shiver' }),
  wind: picture('wind', { x: -20, y: 110, life: 'flicker' }),
  pilot: picture({ falling: 'man1', baffled: 'pilotBaffled', gliding: 'man2' }, { x: -30, y: -70, life: 'float' }),
  socks: picture('socks', { x: 150, y: -130, active: false, life: 'float' }),
  says: picture(
    { nothing: null, onlySocks: 'onlySocks', tooSmall: 'tooSmall', cartoon: 'cartoon', wait: 'waitForMe' },
    { x: -140, y: 145 },
  ),
  hat: picture('hat', { x: -165, y: -335, life: 'sway' }),
  luggage: picture('luggage', { x: 150, y: -335, life: 'float' }),
  umbrella: picture({ furled: 'umbrella1', open: 'umbrella2' }, { x: 158, y: 215, life: 'sway' }),
});

/** Where the open umbrella is, in the pilot's space. */
const IN_HAND = { x: 83.1, y: 134.8 };

/**
 * "The plane has failed. How does Captain Dog land safely?" Drag the umbrella to him: the pack holds only socks. The
 * plane is content with the hat.
 */
export class LevelSorn17_116 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { field, plane, wind, pilot, socks, says, hat, luggage, umbrella } = this;
    this.drag([hat, luggage], {
      miss: 'lose',
      missed: (_touch, thing) => {
        if (!meet(thing, pilot)) return;
        this.react(pilot, 'baffled');
        pilot.run(turnBy(360, 0.5));
        this.react(says, thing === hat ? 'tooSmall' : 'onlySocks');
        if (thing === luggage) this.showBriefly(socks);
      },
    });
    // The broken plane is no help, and he knows it.
    this.drag(plane, {
      tap: 'nothing',
      miss: 'home',
      missed: () => {
        this.react(pilot, 'baffled');
        pilot.runIfIdle(turnBy(360, 0.5));
      },
    });
    this.drag(umbrella, {
      to: pilot,
      orBring: pilot,
      miss: 'lose',
      hit: () => {
        pilot.picture = 'gliding';
        umbrella.picture = 'open';
        pilot.add(umbrella);
        umbrella.position = IN_HAND;
        for (const thing of [plane, wind]) thing.active = false;
        says.picture = 'cartoon';
        this.right(pilot, 3);
        this.after(1.1, () => {
          hat.active = false;
          plane.picture = 'saved';
          plane.position = { x: -140, y: 255 };
          plane.life = 'sway';
          plane.active = true;
          plane.run(moveTo({ x: -135, y: 130 }, 0.9));
          says.picture = 'wait';
          says.position = { x: 105, y: 235 };
        });
        field.run(fadeTo(255, 0.5));
        pilot.run(moveTo({ x: -30, y: -215 }, 0.9));
      },
    });
  }
}
