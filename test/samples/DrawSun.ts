/*
 * Builds a level that is won by drawing a circle. Eight areas stand in a ring inside the `pattern`
 * layer, and `drawnSuitableGraphics_1` gets them together with the radius. Its callback wipes the
 * stroke, and then either frightens the flowers and calls `wrong`, or shows the sun, freshens the
 * flowers and calls `right`.
 */
import { sketch } from '#engine/scene';
import { area, layer, levelScene, picture } from '#kit';
import { WriteLevel_1 } from '#mechanics/write/writeLevel1';
import type { Plays } from '../table';

/** The radius of the sun that has to be drawn. The checks are wide, so that any from 60 to 130 or so will do. */
const RADIUS = 90;
/**
 * Eight angles, 45 degrees apart. For i = 2 the angle is a quarter turn, which puts that check at
 * about 0/90 within its layer.
 */
const around = Array.from({ length: 8 }, (_, i) => (i * Math.PI) / 4);

const scene = levelScene('给没精神的花儿画个大太阳', {
  garden: picture('garden', { y: -40 }),
  flowers: [-160, 0, 160].map((x, i) =>
    picture({ limp: 'limp', fresh: 'fresh', afraid: 'afraid' }, { x, y: i === 1 ? -330 : -290, life: 'sway' }),
  ),
  pattern: layer({
    checks: around.map((angle) =>
      area({ x: RADIUS * Math.cos(angle), y: RADIUS * Math.sin(angle), width: 150, height: 150 }),
    ),
  }),
  graphicsCom: sketch({ lineWidth: 16, strokeColor: 0xf59a23 }),
  sun: picture('sun', { active: false, life: 'breathe' }),
});

/** "Draw a big sun for the drooping flowers." A circle, anywhere: `drawnSuitableGraphics_1`. */
export class DrawSun extends WriteLevel_1.on(scene) {
  openTouch() {
    const { checks, pattern, sun, flowers, graphicsCom } = this;
    this.drawnSuitableGraphics_1({
      checkNodeArr: checks,
      dis: RADIUS,
      endCallback: (event, passed) => {
        // A stroke that ends after the game is decided must not bring a second verdict.
        if (this.gameOver) return;
        this.clearLine(graphicsCom);
        if (!passed) {
          for (const flower of flowers) this.react(flower, 'afraid');
          this.wrong(event);
          return;
        }
        // The sun has no place of its own in the scene and takes that of `pattern`. The first play
        // circles from y = 60 to y = 240 and finds the sun at the middle, 0/150.
        Object.assign(sun, { active: true, position: pattern.position });
        for (const flower of flowers) flower.picture = 'fresh';
        this.right(event);
      },
    });
  }
}

export const plays: Plays = {
  'drag -90/150 via -64/214 0/240 64/214 90/150 64/86 0/60 -64/86 -90/150, see sun at 0/150': 'tick won',
  'drag 100/0 via 164/26 190/90 164/154 100/180 36/154 10/90 36/26 100/0, see sun at 100/90': 'tick won',
  'drag -90/150 via 0/240 90/150, see flowers.0 afraid': 'cross lost',
  'tap 0/0': 'cross lost',
};
