import { area, bob, levelScene, meet, type Node, offer, picture, Sorn13Level, set, show, type Touch, wait } from '#kit';

const scene = levelScene('太冷了，怎样才能暖和起来？', {
  snow: picture({ winter: 'snow', summer: 'beach' }, { y: -40, springy: false }),
  light: picture('light', { y: -40, active: false, life: 'flicker' }),
  fire: picture('fire', { x: -95, y: -150, active: false }),
  man: picture({ freezing: 'man', sneezing: 'manSneezing', warm: 'manWarm' }, { x: 150, y: -25, life: 'shiver' }),
  stuck: picture('stuck', { x: 100, y: 190, active: false }),
  sun: picture({ mild: 'sun', strong: 'sunStrong', squinting: 'sunSquinting' }, { x: -160, y: 200, life: 'breathe' }),
  weak: picture('weak', { x: -95, y: 320, active: false }),
  dazzled: picture('dazzled', { x: -95, y: 320, active: false }),
  wood: picture('wood', { x: 40, y: -215 }),
  // Without its legs, which the sheet nearly touches.
  board: area({ x: 40, y: -210, width: 174, height: 100 }),
  stone: picture({ freezing: 'stone', warm: 'stoneWarm', frying: 'stoneFrying' }, { x: -180, y: -365 }),
  egg: picture('egg', { x: -141, y: -230, active: false }),
  paper: picture('paper', { x: -35, y: -383 }),
  glass: picture('glass', { x: 165, y: -375 }),
});

/** Where the sun wears its glasses. */
const ON_THE_SUN = { x: -160, y: 208 };

/**
 * "It's too cold. How to get warm?" Make it summer: the sheet "summer" onto the board that says "winter". The snow is
 * gone at once, but the sun is dazzled and won't shine until it gets the sunglasses.
 */
export class LevelSorn13_113 extends Sorn13Level.on(scene) {
  openTouch() {
    const { snow, man, stuck, sun, weak, dazzled, wood, board, light, fire, stone, egg, paper, glass } = this;
    const sneeze = () => this.react(man, 'sneezing');
    let paperPlaced = false;
    let glassPlaced = false;
    /** The board changes the land, but it takes the sun to warm the man. */
    const changeSeason = () => {
      snow.picture = paperPlaced ? 'summer' : 'winter';
      sun.picture = paperPlaced && !glassPlaced ? 'squinting' : 'mild';
      dazzled.active = paperPlaced && !glassPlaced;
      if (paperPlaced) weak.active = false;
    };
    const check = () => {
      changeSeason();
      if (!paperPlaced || !glassPlaced) return;
      this.right(wood, 2.6);
      sun.run(wait(0.3), 'strong');
      man.run(wait(0.3), 'warm', set({ life: 'breathe' }));
      for (const thing of [light, fire]) thing.run(wait(0.3), show());
      // It is soon hot enough to open a kitchen.
      stone.run(wait(0.3), 'warm', wait(1), 'frying', bob());
      egg.run(wait(1.3), show());
    };
    // A tap knocks off what has found its place.
    const tap = (touch: Touch, thing: Node) => {
      this.wrong(touch, 'click');
      if (thing.x === thing.startPos.x) offer(thing);
      else this.sendHome(thing);
    };

    this.touch(man, { on: 'lift', silent: true }, () => this.showBriefly(stuck));
    this.touch(sun, { on: 'lift', silent: true }, () => {
      if (!paperPlaced) this.showBriefly(weak);
    });
    this.decoy([sun, wood], sneeze);
    this.drag(stone, { missed: sneeze });
    this.drag(paper, {
      to: board,
      tap,
      picked: () => {
        paperPlaced = false;
        changeSeason();
      },
      hit: () => {
        this.put(paper, wood);
        paperPlaced = true;
        check();
      },
      missed: sneeze,
    });
    this.drag(glass, {
      to: sun,
      tap,
      picked: () => {
        glassPlaced = false;
        changeSeason();
      },
      hit: () => {
        this.put(glass, ON_THE_SUN);
        glassPlaced = true;
        sun.run(bob());
        check();
      },
      missed: sneeze,
    });
    this.touch([paper, glass], 'taken', () => {
      paperPlaced = meet(paper, board);
      glassPlaced = meet(glass, sun);
      changeSeason();
    });
  }
}
