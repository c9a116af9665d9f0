import {
  area,
  hide,
  levelScene,
  moveBy,
  moveTo,
  picture,
  SornLevel,
  scaleTo,
  shaken,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('怎样一脚把可乐踢爆？', {
  beach: picture('beach', { y: -40 }),
  fountain: picture('fountain', { x: 110, y: -410, anchorY: 0, scale: 0, life: 'breathe' }),
  duck: picture({ resting: 'duck', riding: 'duckRiding' }, { x: 190, y: -85, life: 'float' }),
  leg: picture('leg', { x: -120, y: -268, anchorX: 0.12, anchorY: 0.86, springy: false }),
  kicker: picture(
    { ready: 'kicker', puzzled: 'kickerPuzzled', cheering: 'kickerCheering' },
    { x: -125, y: -148, springy: false },
    { face: area({ y: 120, width: 180, height: 200 }) },
  ),
  cola: picture({ calm: 'coke1', dizzy: 'colaDizzy', swollen: 'coke2' }, { x: 112, y: -292, life: 'breathe' }),
  blast: picture({ small: 'bomb1', large: 'bomb2' }, { x: 110, y: -250, active: false }),
  flat: picture('flat', { x: -50, y: 140, active: false }),
  boast: picture('boast', { x: -40, y: 140, active: false }),
});

/** The units by which a kick sends the bottle up. */
const FLIGHT = 250;
/** The seconds of the leg's swing, and of each half of the bottle's flight. */
const BEAT = 0.3;

/** "How do you burst the cola with one kick?" Shake the phone until the bottle swells, as its label forbids; then kick. */
export class LevelSorn17_202 extends SornLevel.on(scene) {
  openTouch() {
    const { fountain, duck, leg, kicker, face, cola, blast, flat, boast } = this;
    let swollen = false;
    let kicking = false;
    const flyUp = together(moveBy({ y: FLIGHT }, BEAT), turnTo(1440, BEAT));
    const burst = () => {
      this.right(cola);
      cola.run(flyUp, hide());
      blast.active = true;
      blast.flip(['small', 'large'], { fps: 10, times: 2 });
      blast.run(wait(0.4), hide());
      fountain.run(scaleTo(1, 0.5));
      duck.picture = 'riding';
      duck.run(wait(0.2), moveTo({ x: 120, y: 185 }, 0.3));
      kicker.picture = 'cheering';
    };
    const land = () => {
      kicking = false;
      leg.rotation = 0;
      cola.rotation = 0;
      if (!swollen) this.react(cola, 'dizzy');
      this.react(kicker, 'puzzled');
      this.showBriefly(flat);
    };

    this.tilt(shaken({ progress: () => cola.runIfIdle(wobble(1)) }), () => {
      swollen = true;
      cola.picture = 'swollen';
      cola.life = 'shiver';
    });
    this.touch([leg, cola], { when: () => !kicking }, (touch) => {
      kicking = true;
      flat.active = false;
      boast.active = false;
      leg.run(turnTo(-15, BEAT), () => {
        if (swollen) burst();
        else cola.run(flyUp, moveBy({ y: -FLIGHT }, BEAT), land, () => this.wrong(touch));
      });
    });
    this.touch(face, { silent: true, when: () => !kicking && !flat.active }, () => this.showBriefly(boast));
  }
}
