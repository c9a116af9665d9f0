/** Plain plates whose colours tell whether everything is drawn where, and as, the tree says. */
import { Component } from '#engine/component';
import { area, layer, mask, plate, scene, sketch } from '#engine/scene';

const at = (x: number, y: number, tint: number, more = {}) => plate({ x, y, width: 40, height: 40, tint, ...more });

const parts = scene({
  ground: plate({ width: 852, height: 1136, tint: 0xffffff }),
  turned: layer({ inTurned: at(60, 20, 0xff0000) }, { x: -100, y: 400, rotation: 60, scaleX: -2, scaleY: 0.8 }),
  faded: layer({ inFaded: at(0, 0, 0x0000ff) }, { x: 100, y: 400, opacity: 255 * 0.6 }),
  front: at(-100, 200, 0x00ff00, { z: 1 }),
  back: at(-110, 190, 0xff0000),
  cornered: at(100, 200, 0xff00ff, { anchorX: 0, anchorY: 1, rotation: -90 }),
  hidden: at(-100, 0, 0xff0000, { active: false }),
  window: mask({ x: 100, y: 0, width: 60, height: 60 }, { seen: at(0, 0, 0x00ffff, { width: 200 }) }),
  besideWindow: area({ x: 150, y: 0, width: 10, height: 10 }),
  lamp: mask({ y: -300, radius: 50, inverted: true }, { dark: at(0, 0, 0, { width: 300, height: 150 }) }),
  canvas: mask({ y: -150 }, { paint: at(0, 0, 0xff8800, { width: 400, height: 100 }) }),
  painted: area({ x: 100, y: -125, width: 10, height: 10 }),
  unpainted: area({ x: 0, y: -125, width: 10, height: 10 }),
  inLight: area({ x: 0, y: -300, width: 10, height: 10 }),
  inDark: area({ x: 90, y: -300, width: 10, height: 10 }),
  sheet: sketch({ x: -200, y: 0, lineWidth: 30, strokeColor: 0x0000ff, fillColor: 0x00ff00 }),
  onLine: area({ x: -200, y: 100, width: 10, height: 10 }),
  onCap: area({ x: -188, y: 100, width: 2, height: 2 }),
  inFill: area({ x: -212, y: 35, width: 4, height: 4 }),
});

export class Plates extends Component.on(parts) {
  /** What is seen in the middle of each part. */
  static readonly colours: Readonly<Record<string, string>> = {
    inTurned: 'ff0000',
    inFaded: '6666ff',
    front: '00ff00',
    cornered: 'ff00ff',
    hidden: 'ffffff',
    seen: '00ffff',
    besideWindow: 'ffffff',
    inLight: 'ffffff',
    inDark: '000000',
    painted: 'ff8800',
    unpainted: 'ffffff',
    onLine: '0000ff',
    onCap: '0000ff',
    inFill: '00ff00',
  };

  override onLoad(): void {
    // Two strokes of a brush, with a gap between them.
    for (let x = -150; x < 150; x += 2) if (Math.abs(x) > 40) this.canvas.circle({ x, y: 25 }, 20);
    const { sheet } = this;
    sheet.moveTo({ x: -20, y: 100 });
    sheet.lineTo({ x: 0, y: 100 });
    sheet.stroke();
    sheet.moveTo({ x: -20, y: 40 });
    sheet.lineTo({ x: 20, y: 40 });
    sheet.lineTo({ x: -20, y: 0 });
    sheet.fill();
  }
}
