import {
  area,
  fadeTo,
  hide,
  hopTo,
  levelScene,
  mask,
  meetAlone,
  type Node,
  picture,
  scaleTo,
  show,
  squash,
  WriteLevel,
  wait,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('天黑黑的，怎样让太阳出来？', {
  room: picture('room', { y: -40 }),
  easel: picture('easel', { y: 100 }),
  darkness: picture('darkness', { y: -40 }),
  canvas: picture('card1', { y: 150, springy: false }),
  painted: mask({ y: 150 }, { colours: picture('card2', {}, { paintedSun: picture('sunAwake', { y: 24 }) }) }),
  // What must be painted: four places on the sleeping sun, too far apart for a single straight stroke.
  spots: [
    { x: -42, y: 224 },
    { x: 42, y: 224 },
    { x: -42, y: 124 },
    { x: 42, y: 124 },
  ].map((place) => area({ ...place, width: 10, height: 10 })),
  cat: picture({ asleep: 'cat', yawning: 'catYawning', awake: 'catAwake' }, { x: 160, y: -215, life: 'breathe' }),
  candle: picture('candle', { x: -180, y: -200 }, { wick: area({ y: 56, width: 10, height: 10 }) }),
  fire: picture('fire', { x: -185, y: -365, life: 'flicker' }),
  palette: picture('palette', { x: 165, y: -365 }),
  brush: picture(
    { dry: 'brush2', dipped: 'brush' },
    { x: -50, y: -340 },
    { tip: area({ y: 62, width: 36, height: 50 }) },
  ),
  risenSun: picture('sunAwake', { y: 174, active: false, life: 'breathe' }),
  tickled: picture('sunTickled', { y: 174, active: false }),
  nightfall: picture('nightfall', { y: 150, opacity: 0 }),
  sheep: picture('sheep', { x: 120, y: 90, scale: 0 }),
  giveBack: picture('giveBack', { x: 60, y: 205, active: false }),
  dim: picture('dim', { x: -90, y: -75, active: false }),
  dry: picture('dry', { x: 0, y: -75, active: false }),
  dontTickle: picture('dontTickle', { x: 0, y: 300, active: false }),
  patchy: picture('patchy', { x: 0, y: -75, active: false }),
});

/** The radius of the brush, in units. */
const BRUSH = 25;

/**
 * "It's so dark. How do you make the sun come out?" Dip the brush into the paint, and paint the sun that sleeps on the
 * easel: it comes out indeed, right out of the picture. A finger only tickles it. The candle gives a little light, but
 * no sun.
 */
export class LevelKa12_88 extends WriteLevel.on(scene) {
  openTouch() {
    const { darkness, canvas, painted, spots, cat, candle, wick, fire, palette, brush, tip } = this;
    const { dim, dry, patchy, dontTickle, tickled, paintedSun, risenSun, nightfall, sheep, giveBack } = this;
    const unpainted = new Set<Node>(spots);
    this.clickCallBack({ elementNode: cat, endCallback: () => this.react(cat, 'yawning') });
    this.clickError({ elementNode: candle });
    this.clickTarget({
      elementNode: fire,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meetAlone(fire, candle),
      endCallback: () => {
        fire.position = wick.placeIn(this.node);
        darkness.opacity = 215;
        this.showBriefly(dim);
      },
    });

    this.clickTarget({
      elementNode: brush,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meetAlone(brush, palette),
      endCallback: () => {
        brush.picture = 'dipped';
        this.moveTargetTo(brush);
      },
      wrongCallback: () => this.showBriefly(brush.picture === 'dry' ? dry : patchy),
      moveCallback: () => {
        if (brush.picture === 'dry') return;
        this.drawCircleInMask(painted, tip, BRUSH, false);
        for (const spot of unpainted) if (meetAlone(tip, spot)) unpainted.delete(spot);
        if (unpainted.size > 0) return;
        this.right(brush, 3);
        painted.circle({ x: 0, y: 0 }, 300); // the ending shows all the colours
        darkness.run(fadeTo(0, 0.5));
        cat.picture = 'awake';
        this.moveTargetTo(brush);
        paintedSun.run(wait(0.6), hide());
        risenSun.run(wait(0.6), show(), hopTo({ x: -20, y: -115 }, 0.6, { height: 90 }), squash());
        risenSun.run(wait(0.6), scaleTo(1.35, 0.6));
        // Now it is dark in the picture, and somebody lives there.
        nightfall.run(wait(1.4), fadeTo(255, 0.3));
        sheep.run(wait(1.6), scaleTo(1, 0.25));
        giveBack.run(wait(1.85), show());
      },
    });
    wobbleAtTouch(palette);
    this.clickTarget({
      elementNode: canvas,
      endType: 'none',
      startCallback: () => {
        this.showBriefly(tickled, 1.5);
        this.showBriefly(dontTickle, 1.5);
      },
    });
  }
}
