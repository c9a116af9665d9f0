import {
  area,
  hide,
  hopTo,
  KaLevel,
  levelScene,
  meet,
  moveTo,
  type Node,
  near,
  picture,
  pulse,
  set,
  show,
  spinAway,
  stir,
  wait,
  wobble,
} from '#kit';

const star = (x: number, y: number, rotation = 0) => picture('star', { x, y, rotation, life: 'flicker' });

const scene = levelScene('移动黑洞，吞掉所有星星', {
  space: picture('space', { y: -40 }),
  moon: picture(
    { sly: 'moon', caught: 'moonCaught', robbed: 'moonRobbed', consoled: 'moonConsoled' },
    { x: 145, y: 195, life: 'breathe' },
  ),
  stars: [star(-165, 165, -10), star(-15, 45, 8), star(-35, 285), star(165, -70, 12)],
  hairClip: picture('star', { x: 200, y: 262, rotation: 25, scale: 0.5 }),
  starfish: picture(
    { drifting: 'starfish', cross: 'starfishCross', worn: 'starfishWorn' },
    { x: -150, y: -90, life: 'float' },
  ),
  hole: picture(
    { hungry: 'hole', reaching: 'holeReaching', disgusted: 'holeDisgusted', full: 'holeFull' },
    { y: -295, life: 'breathe' },
    { core: area({ width: 110, height: 110 }) },
  ),
  burp: picture('burp', { x: 135, y: -35, active: false }),
});

/** The factor by which the hole grows with each star. */
const GROWTH = 1.06;
/** The distance from the hole's middle at which it gets a taste of the starfish, in units. */
const TASTE_DISTANCE = 110;
/** Where the starfish lands when the hole spits it out. The next time it flies back home. */
const SPAT_TO = { x: 120, y: -350 };
/** Where the moon wears the starfish. */
const IN_HAIR = { x: 198, y: 255 };

/**
 * "Move the black hole and swallow all the stars." Drag it over all five: four are in plain view, and the moon wears
 * the last as a hair clip. What looks like the fifth is a starfish. No move is a mistake. In the end the moon takes the
 * starfish for a new hair clip.
 */
export class LevelKa9_3 extends KaLevel.on(scene) {
  openTouch() {
    const { stars, hairClip, moon, starfish, hole, core, burp } = this;
    const left = new Set<Node>([...stars, hairClip]);
    const swallow = (star: Node) => {
      left.delete(star);
      star.run(spinAway(hole.position, 0.25, { degrees: 360 }), hide());
      hole.scale *= GROWTH;
      hole.run(pulse());
      if (star === hairClip) moon.picture = 'caught';
    };
    const protest = () => this.react(starfish, 'cross');
    const spitOut = () => {
      protest();
      this.react(hole, 'disgusted', 0.9);
      starfish.runAs('flight', hopTo(starfish.x < 0 ? SPAT_TO : starfish.startPos, 0.4, { height: 60 }));
    };

    for (const star of left) stir(star);
    // A star won't come to the hole.
    this.touch(stars, () => this.react(hole, 'reaching', 1.5));
    this.touch(starfish, protest);
    this.touch([moon, hairClip], () => moon.runIfIdle(wobble()));
    this.drag(hole, {
      miss: 'stay',
      moved: (touch) => {
        for (const star of left) if (meet(star, core)) swallow(star);
        if (starfish.picture !== 'cross' && near(starfish, hole, TASTE_DISTANCE)) spitOut();
        if (left.size > 0) return;
        this.right(touch, 3);
        hole.picture = 'full';
        this.put(hole, { x: 70, y: -240 }, 0.4);
        burp.run(wait(0.5), show());
        moon.run(wait(0.5), 'robbed', wait(1.8), 'consoled');
        starfish.runAs(
          'flight',
          moveTo(starfish.startPos, 0.4),
          wait(1.4),
          'worn',
          set({ life: undefined }),
          hopTo(IN_HAIR, 0.5, { height: 40 }),
        );
      },
    });
  }
}
