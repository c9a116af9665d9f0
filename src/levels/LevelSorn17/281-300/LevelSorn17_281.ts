/*
 * Runs the level in which a log must be pulled out from under a leaning house. Touching the walls
 * or the crow, or dropping a log that still props the house, only makes things creak. Once a
 * dropped log's outline is clear of the house's outline, the collapse starts several animations
 * side by side, and these are timed to change together.
 */
import {
  area,
  fadeTo,
  hopTo,
  levelScene,
  type Outline,
  outlinesMeet,
  picture,
  place,
  SornLevel,
  scaleTo,
  set,
  show,
  wait,
  wobble,
} from '#kit';

/** The house, as wide as its roof down to the ground. */
const HOUSE: Outline = [
  [-168, -192],
  [-168, 55],
  [-20, 188],
  [65, 184],
  [168, 45],
  [168, -192],
];
/** The slanting log. */
const PROP: Outline = [
  [22, 114],
  [56, 102],
  [-22, -114],
  [-56, -102],
];

/**
 * The logs start with their tips inside the house's outline. The left one reaches x = -184 + 56 =
 * -128, while the wall ends at -168, so it has to go 40 units sideways to come free. The right one
 * is mirrored and needs 38. Moving a log or the house changes these distances.
 */
const scene = levelScene('破房子后面藏着什么？', {
  village: picture('village', { y: -40 }),
  mushroom: picture({ asleep: 'mushroom', found: 'mushroomFound', hiding: 'mushroomHiding' }, { y: -245, anchorY: 0 }),
  house: picture({ standing: 'house1', collapsed: 'house2' }, { y: -60, outline: HOUSE }),
  walls: area({ y: -60, width: 300, height: 380, emptyCorners: { upperLeft: [115, 110], upperRight: [85, 115] } }),
  crow: picture({ dozing: 'crow', startled: 'crowStartled' }, { x: -18, y: 178, life: 'breathe' }),
  props: [
    picture('column', { x: -184, y: -205, outline: PROP }),
    picture('column', { x: 186, y: -205, scaleX: -1, outline: PROP }),
  ],
  dust: picture('dust', { y: -120, active: false }),
  crowSays: picture(
    { counting: 'counting', careful: 'careful', ready: 'ready', again: 'again' },
    { x: 90, y: 262, life: 'float' },
  ),
  found: picture({ found: 'found', hidden: 'hidden' }, { x: 144, y: 112, active: false }),
});

/** "What hides behind the shabby house?" Pull a prop away: the house falls down, and there is the mushroom. */
export class LevelSorn17_281 extends SornLevel.on(scene) {
  openTouch() {
    const { mushroom, house, walls, crow, props, dust, crowSays, found } = this;
    const creak = () => {
      house.runIfIdle(wobble(2, 2));
      this.react(crow, 'startled');
      this.react(crowSays, 'careful');
    };
    // Four of the runs below switch at 1.5 seconds: the mushroom hides (0.5 + 1), its bubble says
    // so (0.5 + 1), the crow dozes again (0.7 + 0.8) and starts to count once more (1.5). Change
    // one wait and the others must follow.
    const collapse = () => {
      this.right(house, 2.8);
      // Both logs go, not just the one pulled out, as nothing is left for the other to hold up.
      for (const prop of props) prop.active = false;
      house.run('collapsed', place({ y: -265 }));
      dust.run(show(), fadeTo(0, 0.6));
      // One more round of hide-and-seek, and the tallest hides behind a plank.
      mushroom.run('found', set({ y: -322, life: 'breathe' }), scaleTo(1.35, 0.5), wait(1), 'hiding');
      found.run(wait(0.5), show(), wait(1), 'hidden');
      crow.run('startled', hopTo({ x: -38, y: 182 }, 0.7, { height: 90 }), wait(0.8), 'dozing');
      crowSays.run('ready', place({ x: 20, y: 305 }), wait(1.5), 'again');
    };

    this.decoy(walls, creak);
    this.touch(crow, { on: 'press', silent: true }, creak);
    // The test is about leaving the house, not reaching a target, so a log may be dropped anywhere
    // that is clear of it.
    this.drag(props, { fits: (prop) => !outlinesMeet(prop, house), hit: collapse, missed: creak });
  }
}
