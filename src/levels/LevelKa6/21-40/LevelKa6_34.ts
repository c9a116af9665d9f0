import { area, distance, engine, KaLevel, levelScene, mask, picture } from '#kit';

/** The poster's scale at the start, and the one at which it fits its frame and counts as seen. */
const CLOSE = 0.6;
const SEEN = 0.25;
/** What the poster's scale loses for each unit by which two fingers come closer. */
const SHRINKS = 1 / 500;
/** The units by which the poster gives way to a single finger. */
const GIVES_WAY = 40;

/** The extras' middles at the start, and the units round them in which a touch means them. */
const EXTRAS = [
  { x: -134, y: -220 },
  { x: 5, y: -50 },
  { x: 139, y: -220 },
];
const REACH = 95;

const scene = levelScene('这张海报的主角是谁？', {
  foyer: picture('foyer', { y: -40 }),
  window: mask(
    { y: -40, width: 452, height: 700 },
    // The drawing is stretched to twice its size.
    { poster: picture('gf', { width: 1808, height: 2800, scale: CLOSE, springy: false }) },
  ),
  edge: picture('edge', { y: -40 }),
  wall: area({ y: -40, width: 510, height: 820 }),
  denial: picture('denial', { active: false }),
  tease: picture('tease', { y: 262, active: false }),
  reveal: picture('reveal', { x: 187, y: 205, active: false }),
});

/** "Who is the star of this poster?" Pinch the poster smaller: the brown wall behind the extras is a giant bear. */
export class LevelKa6_34 extends KaLevel.on(scene) {
  openTouch() {
    const { poster, wall, denial, tease, reveal } = this;
    this.touch(wall, 'move', (touch) => {
      const { point, previous, fingers } = touch.event;
      const other = fingers.find((finger) => finger !== touch.event.finger);
      // A single finger can only tug at the poster, and gets a glimpse of the star's chin.
      if (!other) return this.put(poster, { y: Math.max(-GIVES_WAY, Math.min(0, touch.way.y / 3)) });
      const apart = distance(point, other.point);
      // Where one finger follows the other, it only makes up for that one's last step.
      const closer = Math.min(distance(previous, other.point), distance(previous, other.previous)) - apart;
      poster.scale -= SHRINKS * Math.max(0, closer);
      if (poster.scale > SEEN) return;
      this.right(touch, 2);
      poster.scale = SEEN;
      this.sendHome(poster, 0.1);
      reveal.active = true;
    });
    this.touch(wall, 'lift', (touch) => {
      // The last finger decides, and the one that lifts is still among those that are down.
      if (engine.fingers.down.length > 1) return;
      this.sendHome(poster, 0.2);
      this.wrong(touch);
      // A tap on an extra names somebody who isn't the star.
      const tapped = poster.scale === CLOSE && Math.hypot(touch.way.x, touch.way.y) < GIVES_WAY;
      const extra = tapped && EXTRAS.find((middle) => distance(middle, touch) < REACH);
      if (extra) this.put(denial, { x: extra.x * 0.8, y: extra.y + 140 });
      this.showBriefly(extra ? denial : tease);
    });
    this.touch(wall, 'taken', () => this.sendHome(poster));
  }
}
