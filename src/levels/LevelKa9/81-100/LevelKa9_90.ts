/*
 * Sets three busy helpers and an electricity tiger against a man who sleeps. Each helper is a
 * decoy that feeds the tiger, and a tap on the tiger itself only makes it boast. A tap on the
 * sleeper wins: the helpers shrink into their windows and go to bed, and the tiger, left without
 * food, falls asleep in the street.
 */
import {
  bob,
  hide,
  hopTo,
  INK,
  KaLevel,
  levelScene,
  moveTo,
  picture,
  plate,
  scaleTo,
  show,
  together,
  wait,
} from '#kit';

const scene = levelScene('全城都在省电，谁立了大功？', {
  street: picture('street', { y: -40 }),
  sleeper: picture({ asleep: 'role_2', honoured: 'sleeperHonoured' }, { x: -20, y: 160, life: 'breathe' }),
  /** His light is off. */
  dark: plate({ y: 203, width: 466, height: 292, tint: INK, opacity: 125 }),
  snore: picture('snore', { x: -20, y: 280, life: 'float' }),
  pennant: picture('pennant', { x: 135, y: 350, anchorY: 1, active: false, life: 'sway' }),
  crierWindow: picture({ shut: 'windowShut', open: 'crierAtHome' }, { x: -160, y: -20, springy: false }),
  printerWindow: picture({ shut: 'windowShut', open: 'printerAtHome' }, { y: -20, springy: false }),
  singerWindow: picture({ shut: 'windowShut', open: 'singerAtHome' }, { x: 160, y: -20, springy: false }),
  tiger: picture({ lurking: 'tiger', fed: 'tigerFed', asleep: 'tigerAsleep' }, { x: -88, y: -99, life: 'breathe' }),
  crier: picture(
    { well: 'role_1', busy: 'crierBusy' },
    { x: -157, y: -300, life: 'breathe', emptyCorners: { upperRight: [90, 50] } },
  ),
  printer: picture({ well: 'role_3', busy: 'printerBusy' }, { x: -8, y: -300, life: 'breathe' }),
  singer: picture({ well: 'role_4', busy: 'singerBusy' }, { x: 155, y: -300, life: 'breathe' }),
  thanks: picture('thanks', { y: 5, active: false }),
  loyal: picture('loyal', { y: 5, active: false }),
  lament: picture('lament', { x: 70, y: -160, active: false }),
});

/**
 * "The whole town saves electricity. Who helps most?" Tap the man who is asleep: the others mean well, but campaign
 * with loudspeaker, printer and microphone. In Chinese, what wastes power is an "electricity tiger", and this one is
 * fed.
 */
export class LevelKa9_90 extends KaLevel.on(scene) {
  openTouch() {
    const {
      sleeper,
      snore,
      pennant,
      crierWindow,
      printerWindow,
      singerWindow,
      crier,
      printer,
      singer,
      tiger,
      thanks,
      loyal,
      lament,
    } = this;
    // Pairs each helper with the window in its own column; the decoys and the ending both read
    // this list.
    const homes = [
      { helper: crier, home: crierWindow },
      { helper: printer, home: printerWindow },
      { helper: singer, home: singerWindow },
    ];
    for (const { helper } of homes)
      this.decoy(helper, () => {
        this.react(helper, 'busy');
        this.react(tiger, 'fed');
        // Less than the full distance, to keep the wide bubble near the middle: for the crier at
        // -157 it is about -110.
        thanks.x = 0.7 * helper.x;
        this.showBriefly(thanks);
        // The height comes from the tiger's start, not from where it is now, so a tap during a hop
        // does not send it higher.
        const above = { x: 0.9 * helper.x, y: tiger.startPos.y };
        tiger.runAs('hop', hopTo(above, 0.3, { height: 50 }), wait(0.9), moveTo(tiger.startPos, 0.3));
      });
    this.touch(tiger, () => {
      this.react(tiger, 'fed');
      this.showBriefly(loyal);
      tiger.runIfIdle(bob(1));
    });
    this.touch(sleeper, (touch) => {
      this.right(touch, 3);
      snore.active = false;
      sleeper.picture = 'honoured';
      pennant.active = true;
      for (const { helper, home } of homes) {
        // The hop, the shrinking and the wait of the window all last 0.4 seconds, so the window
        // opens as the helper vanishes. Change one and the helper is missing for a moment or seen
        // twice.
        helper.run(together(hopTo(home, 0.4, { height: 60 }), scaleTo(0.35, 0.4)), hide());
        home.run(wait(0.4), 'open', bob(2, 8));
      }
      // Where everybody sleeps, the tiger starves.
      tiger.runAs('hop', 'asleep', together(moveTo({ x: 0, y: -300 }, 0.4), scaleTo(1.7, 0.4)));
      lament.run(wait(0.8), show());
    });
  }
}
