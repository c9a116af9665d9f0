import { area, hide, levelScene, moveBy, moveTo, picture, place, SornLevel, set, show, wait, wobble } from '#kit';

const scene = levelScene(
  { title: '别让瓶子掉下来' },
  {
    meadow: picture('meadow', { y: -40 }),
    clouds: [area({ x: -185, y: 335, width: 140, height: 80 }), area({ x: 200, y: 225, width: 130, height: 100 })],
    cat: picture({ staring: 'cat', glad: 'catGlad' }, { x: 140, y: -310, life: 'breathe' }),
    bottle: picture(
      { worried: 'wine', falling: 'wineFalling', glad: 'wineGlad' },
      { y: 30, springy: false, life: 'shiver' },
    ),
    catSays: picture(
      { nothing: null, excuse: 'excuse', advice: 'advice', tooLow: 'tooLow', tooSoft: 'tooSoft' },
      { x: 95, y: -175 },
    ),
    // The question once it carries the bottle: its middle character bears the brunt.
    shelf: picture('shelf', { active: false, springy: false }),
    groan: picture('groan', { active: false }),
  },
);

/** How far the question gives way under the weight, in units. */
const SAG = 12;

/** "Don't let the bottle fall." It stands on nothing yet: put the question itself under it, as its shelf. */
export class LevelSorn18_17 extends SornLevel.on(scene) {
  openTouch() {
    const { clouds, title, bottle, cat, catSays, shelf, groan } = this;
    title.z = 1;
    const falls = moveTo({ y: -(this.node.height + bottle.height) / 2 }, 0.5);
    this.touch(bottle, { when: () => !bottle.busy }, (touch) => {
      this.react(bottle, 'falling', 0.6);
      bottle.run(falls, wait(0.1), place(bottle.startPos), () => this.wrong(touch));
    });
    // Whoever holds it is told at once that this won't last.
    this.touch(bottle, { on: 'press', silent: true }, () => this.react(catSays, 'advice', 2));
    // Whoever wants to put the cat under the bottle learns what is missing: something flat.
    this.touch(cat, { on: 'press', silent: true }, () => this.react(catSays, 'excuse'));
    this.touch(clouds, { on: 'press', silent: true }, () => this.react(catSays, 'tooSoft'));
    this.drag(title, {
      to: bottle,
      tap: 'nothing',
      fits: () => title.y < bottle.y,
      missed: () => {
        if (title.y < bottle.y) this.react(catSays, 'tooLow', 2);
      },
      hit: () => {
        // It may be caught in the middle of its fall.
        bottle.stopRuns();
        bottle.position = bottle.startPos;
        this.right(bottle, 1.8);
        const underIt = { x: bottle.x, y: bottle.y - bottle.height / 2 };
        this.put(title, underIt);
        title.run(wait(0.6), hide());
        shelf.run(place({ x: underIt.x, y: underIt.y - SAG }), wait(0.6), show(), wobble(3, 2));
        bottle.run('glad', set({ life: 'breathe' }), wait(0.6), moveBy({ y: -SAG }, 0.15));
        groan.run(place({ x: underIt.x - 80, y: underIt.y - 95 }), wait(0.6), show());
        cat.picture = 'glad';
      },
    });
  }
}
