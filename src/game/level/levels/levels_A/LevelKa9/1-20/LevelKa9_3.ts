import { area, hide, KaLevel, levelScene, meet, type Node, picture, pulse, spinAway, stir } from '#kit';

const star = (x: number, y: number, rotation = 0) => picture('star', { x, y, rotation, life: 'flicker' });

const scene = levelScene('移动黑洞，吞掉所有星星', {
  space: picture('space', { y: -40 }),
  // The last star peeps out from behind the moon.
  stars: [star(-165, 165, -10), star(-15, 45, 8), star(-20, 280), star(165, -70, 12), star(160, 250, 12)],
  moon: picture({ sly: 'moon', caught: 'moonCaught' }, { x: 145, y: 185, life: 'float' }),
  hole: picture(
    { hungry: 'hole', disgusted: 'holeDisgusted', full: 'holeFull' },
    { y: -295, life: 'breathe' },
    { core: area({ width: 110, height: 110 }) },
  ),
  starfish: picture({ drifting: 'starfish', cross: 'starfishCross' }, { x: -150, y: -90, life: 'float' }),
  burp: picture('burp', { x: 135, y: -35, active: false }),
});

/** The factor by which the hole grows with each star. */
const GROWTH = 1.06;

/**
 * "Move the black hole and swallow all the stars." Drag it over all five: four are in plain view, and the last hides
 * behind the moon. What looks like the fifth is a starfish. No move is a mistake.
 */
export class LevelKa9_3 extends KaLevel.on(scene) {
  openTouch() {
    const { stars, moon, starfish, hole, core, burp } = this;
    const left = new Set<Node>(stars);
    const swallow = (star: Node) => {
      left.delete(star);
      star.run(spinAway(hole.position, 0.25, { degrees: 360 }), hide());
      hole.scale *= GROWTH;
      hole.run(pulse());
    };
    const protest = () => this.flash(starfish, { picture: 'cross' }, 1.2, { restart: true });

    for (const star of stars) stir(star);
    this.touch(starfish, protest);
    this.drag(moon, { picked: () => this.flash(moon, { picture: 'caught' }, 1), miss: 'stay' });
    this.drag(hole, {
      miss: 'stay',
      moved: (touch) => {
        for (const star of left) if (meet(star, core)) swallow(star);
        // The starfish lies in front, and must not keep a finger from the hole.
        starfish.ignoresTouches = meet(starfish, hole);
        if (meet(starfish, core)) {
          protest();
          this.flash(hole, { picture: 'disgusted' }, 0.6, { restart: true });
        }
        if (left.size > 0) return;
        this.right(touch, 1.55);
        hole.picture = 'full';
        moon.picture = 'caught';
        this.put(hole, { x: 70, y: -240 }, 0.4);
        this.after(0.5, () => (burp.active = true));
      },
    });
  }
}
