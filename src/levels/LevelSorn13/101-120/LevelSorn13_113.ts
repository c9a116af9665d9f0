import { area, levelScene, meet, middleOf, picture, Sorn13Level, stir } from '#kit';

const scene = levelScene('太冷了，怎样才能暖和起来？', {
  snow: picture('snow', { y: -40 }),
  man: picture({ freezing: 'man', sneezing: 'manSneezing', warm: 'manWarm' }, { x: 165, y: -25, life: 'shiver' }),
  stuck: picture('stuck', { x: 100, y: 190, active: false }),
  sunlight: area({ x: -50, y: -15, width: 250, height: 420 }),
  /** Where the sunlight ends on the wood. */
  sunlitWood: area({ x: 40, y: -225, width: 180, height: 40 }),
  sun: picture('sun', { x: -160, y: 200, life: 'breathe' }),
  wood: picture('wood', { x: 70, y: -240 }),
  light: picture('light', { active: false }),
  fire: picture('fire', { x: 70, y: -150, active: false, life: 'flicker' }),
  stone: picture('stone', { x: -180, y: -365 }),
  paper: picture('paper', { x: -55, y: -368 }),
  glass: picture('glass', { x: 180, y: -365 }),
});

/** Where the magnifying glass hangs in the sunlight. */
const IN_THE_LIGHT = { x: -51, y: -35 };

/** "It's too cold. How to get warm?" Paper onto the wood, and the magnifying glass between it and the sun. */
export class LevelSorn13_113 extends Sorn13Level.on(scene) {
  openTouch() {
    const { man, stuck, sunlight, sunlitWood, sun, wood, light, fire, stone, paper, glass } = this;
    const sneeze = () => this.react(man, 'sneezing');
    let paperPlaced = false;
    let glassPlaced = false;
    const burn = () => {
      fire.active = true;
      light.active = true;
      paper.active = false;
      man.picture = 'warm';
      man.life = 'breathe';
    };
    const check = () => {
      if (!paperPlaced || !glassPlaced) return;
      this.right(fire);
      this.after(0.5, burn);
    };

    for (const thing of [man, sun, wood]) stir(thing, 8);
    this.touch(man, { on: 'lift', silent: true }, () => this.showBriefly(stuck));
    this.decoy([sun, wood], sneeze);
    this.drag(stone, { missed: sneeze });
    this.drag(paper, {
      to: wood,
      // Beside the wood, a mere corner of the paper reaches it.
      by: () => middleOf(paper, 0.2, 1),
      picked: () => {
        paperPlaced = false;
      },
      hit: () => {
        this.put(paper, wood);
        paperPlaced = true;
        check();
      },
      missed: sneeze,
    });
    this.drag(glass, {
      to: [sunlight, sunlitWood],
      picked: () => {
        glassPlaced = false;
      },
      hit: () => {
        this.put(glass, IN_THE_LIGHT);
        glassPlaced = true;
        check();
      },
      missed: sneeze,
    });
    this.touch([paper, glass], 'taken', () => {
      paperPlaced = meet(paper, wood);
      glassPlaced = meet(glass, sunlight) || meet(glass, sunlitWood);
    });
  }
}
