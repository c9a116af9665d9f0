import {
  EarlySorn17Level,
  fadeTo,
  levelScene,
  meet,
  moveTo,
  outlinesMeet,
  picture,
  place,
  set,
  turnBy,
  wait,
} from '#kit';

/** The pilot and the dandelion without the empty corners of their pictures. */
const PILOT = [
  [-95, 125],
  [0, 130],
  [45, 70],
  [45, 0],
  [100, 0],
  [121, -55],
  [95, -115],
  [30, -131],
  [-95, -95],
  [-121, 30],
] as const;
const DANDELION = [
  [-45, 75],
  [0, 90],
  [45, 75],
  [65, 25],
  [45, -20],
  [0, -90],
  [-45, -90],
  [-65, 25],
] as const;

const scene = levelScene('飞机坏了，蚂蚁机长怎样安全落地？', {
  sky: picture('sky', { y: -40 }),
  field: picture('field', { y: -40, opacity: 0 }),
  plane: picture({ broken: 'plane', saved: 'planeSaved' }, { x: -110, y: 275, life: 'shiver' }),
  wind: picture('wind', { x: -20, y: 110, life: 'flicker' }),
  pilot: picture(
    { falling: 'man1', baffled: 'pilotBaffled', gliding: 'man2' },
    { x: -30, y: -70, life: 'float', outline: PILOT },
  ),
  socks: picture('socks', { x: 150, y: -130, active: false, life: 'float' }),
  says: picture(
    { nothing: null, onlySocks: 'onlySocks', tooSmall: 'tooSmall', changed: 'changed', wait: 'waitForMe' },
    { x: -140, y: 145 },
  ),
  hat: picture('hat', { x: -165, y: -335, life: 'sway' }),
  luggage: picture('luggage', { x: 150, y: -335, life: 'float' }),
  dandelion: picture(
    { drifting: 'umbrella1', held: 'umbrella2' },
    { x: 158, y: 215, life: 'float', outline: DANDELION },
  ),
});

/** Where the dandelion is, in the pilot's space, when he hangs from it. */
const IN_HAND = { x: 83.1, y: 134.8 };

/**
 * "The plane has failed. How does Captain Ant land safely?" Drag the dandelion to him: his pack holds only socks. The
 * plane is content with the hat.
 */
export class LevelSorn17_116 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { field, plane, wind, pilot, socks, says, hat, luggage, dandelion } = this;
    const tumble = () => {
      this.react(pilot, 'baffled');
      pilot.runIfIdle(turnBy(360, 0.5));
    };

    this.touch(pilot, { silent: true }, tumble);
    this.drag([hat, luggage], {
      miss: 'lose',
      missed: (_touch, thing) => {
        if (!meet(thing, pilot)) return;
        tumble();
        this.react(says, thing === hat ? 'tooSmall' : 'onlySocks');
        if (thing === luggage) this.showBriefly(socks);
      },
    });
    // The broken plane is no help, and he knows it.
    this.drag(plane, { tap: 'offer', missed: tumble });
    this.drag(dandelion, {
      to: pilot,
      fits: () => outlinesMeet(dandelion, pilot),
      miss: 'lose',
      hit: () => {
        this.right(pilot, 3);
        dandelion.picture = 'held';
        pilot.add(dandelion);
        dandelion.position = IN_HAND;
        pilot.run('gliding', moveTo({ x: -68, y: -290 }, 0.9), set({ life: 'breathe' }));
        field.run(fadeTo(255, 0.5));
        wind.active = false;
        plane.active = false;
        hat.run(wait(1.1), set({ active: false }));
        plane.run(
          wait(1.1),
          'saved',
          set({ x: -140, y: 255, life: 'sway', active: true }),
          moveTo({ x: -135, y: 130 }, 0.9),
        );
        says.run('changed', wait(1.1), place({ x: 65, y: 148 }), 'wait');
      },
    });
  }
}
