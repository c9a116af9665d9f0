import {
  area,
  bob,
  fadeTo,
  levelScene,
  meetAlone,
  moveTo,
  type Outline,
  picture,
  stir,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

/** The lamp on its cord, without the empty end of its picture below it. */
const LAMP = [
  [-102, -366],
  [102, -366],
  [102, 0],
  [-102, 0],
] as const;

/**
 * A level with somebody who fears the dark, and an empty lamp. Drag into it what can stand in for its light.
 * @param harmless The area in which a touch only frightens them: below the desk, or on somebody else who hides.
 * @param outline The corners of the shape of whoever fears the dark. Default: the whole picture.
 */
export function emptyLamp(question: string, harmless: Parameters<typeof area>[0], outline?: Outline) {
  const scene = levelScene(question, {
    land: picture('land', { y: -40 }),
    darkness: picture('darkness', { y: -40 }),
    glow: picture('glow', { y: -40, opacity: 0 }),
    timid: picture(
      { scared: 'girl1', pouting: 'princessPouting', glad: 'girl2', outwitted: 'timidOutwitted' },
      { x: -112, y: -140, life: 'breathe', ...(outline && { outline, exact: true }) },
    ),
    desk: picture('desk', { x: 105, y: -290 }),
    aside: area(harmless),
    lamp: picture(
      'lamp',
      { x: 70, y: 366, anchorY: 1, life: 'sway', outline: LAMP, exact: true },
      { lampSpot: area({ y: -236, width: 140, height: 160 }) },
    ),
    water: picture('water', { x: 180, y: -135 }),
    lightSwitch: picture({ off: 'lightSwitch', on: 'lightSwitchOn' }, { x: -170, y: 135 }),
    noLight: picture('noLight', { x: -105, y: 240, active: false }),
    bulb: picture({ idle: 'pear', shining: 'pearShining', cheeky: 'pearCheeky' }, { x: 55, y: -140 }),
  });

  return class extends WriteLevel.on(scene) {
    openTouch() {
      const { darkness, glow, timid, desk, aside, lamp, lampSpot, water, bulb, lightSwitch, noLight } = this;
      const pout = () => this.react(timid, 'pouting');

      for (const thing of [desk, timid]) this.clickError({ elementNode: thing, wrongCallback: pout });
      aside.on('start', pout);
      wobbleAtTouch(lamp);
      // Everybody tries the switch first, but there is nothing in the lamp for it to switch on.
      stir(lightSwitch);
      const moan = () => {
        this.react(lightSwitch, 'on', 2.2);
        this.showBriefly(noLight, 2.2);
        lamp.runIfIdle(wobble(2, 5));
        pout();
      };
      this.clickCallBack({ elementNode: lightSwitch, endCallback: moan });
      this.clickTarget({ elementNode: water, limitedRange: 'default', wrongCallback: pout });
      this.clickTarget({
        elementNode: bulb,
        limitedRange: 'default',
        orBring: lamp,
        endType: 'crashCallback',
        wrongCallback: () => {
          pout();
          this.react(bulb, 'shining', 0.8);
        },
        crashResultFun: () => meetAlone(bulb, lampSpot),
        endCallback: () => {
          this.right(lampSpot, 2.8);
          // The new light has a catch.
          lightSwitch.picture = 'on';
          darkness.run(fadeTo(0, 0.3));
          glow.run(fadeTo(255, 0.3));
          bulb.run('shining', moveTo(lampSpot.placeIn(this.node), 0.1), wait(1.1), 'cheeky', bob(2));
          timid.run('glad', wait(1.2), 'outwitted');
          timid.run(bob(3));
        },
      });
    }
  };
}
