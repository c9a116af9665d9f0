import { area, INK, levelScene, markFound, picture, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene('', {
  question: picture('text1', { y: 430 }),
  matchWord: picture('text2', { x: -40, y: 430, springy: false }),
  cellar: picture('cellar', { y: -40 }),
  air: picture({ gloomy: 'gloom', glowing: 'glow' }, { y: -40, springy: false }),
  lights: [
    picture({ out: 'candles', lit: 'candlesLit' }, { x: -150, y: 120 }),
    picture({ out: 'light', lit: 'lightLit' }, { y: 108 }),
    picture({ out: 'oil', lit: 'oilLit' }, { x: 148, y: 80 }),
    picture({ out: 'fire', lit: 'fireLit' }, { x: 130, y: -300 }),
  ],
  // Above the firewood, where the flames will be.
  dark: area({ x: 130, y: -252, width: 218, height: 138 }),
  dwarf: picture(
    { freezing: 'dwarf', shrugging: 'dwarfShrugging', warm: 'dwarfWarm' },
    { x: -110, y: -232, life: 'shiver' },
  ),
  doubt: picture('doubt', { x: 85, y: -120, active: false }),
  // It hangs from the ceiling, and nobody saw it in the dark.
  bat: picture('bat', { x: -62, y: 278, active: false }),
  complaint: picture('complaint', { x: 128, y: 285, active: false }),
});

/**
 * "With only one match, what do you light first?" Tap the word "match" in the question: the match has to be lit before
 * anything else.
 */
export class LevelSorn17_184 extends SornLevel.on(scene) {
  override onLoad() {
    super.onLoad();
    this.matchWord.tint = INK;
  }

  openTouch() {
    const { matchWord, air, lights, dark, dwarf, doubt, bat, complaint } = this;
    const wonder = () => {
      this.react(dwarf, 'shrugging');
      this.showBriefly(doubt);
    };
    this.decoy(lights, 'tap', (_touch, light) => {
      light.run(wobble());
      wonder();
    });
    // The match on the candles would need a flame, too.
    this.touch([...lights, dwarf, matchWord], 'move', wonder);
    this.touch([dark, dwarf], { on: 'tap', silent: true }, wonder);
    this.touch(matchWord, 'tap', (touch) => {
      this.right(touch, 2);
      markFound(matchWord);
      dwarf.picture = 'warm';
      dwarf.life = 'breathe';
      air.picture = 'glowing';
      for (const [i, light] of lights.entries()) light.run(wait(0.15 * (i + 1)), 'lit');
      bat.run(wait(0.8), show(), wobble());
      complaint.run(wait(0.8), show());
    });
  }
}
