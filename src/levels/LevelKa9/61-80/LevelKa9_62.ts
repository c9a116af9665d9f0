import {
  bob,
  hopTo,
  KaLevel,
  type Label,
  label,
  levelScene,
  meet,
  moveTo,
  picture,
  scaleTo,
  show,
  type Touch,
  together,
  turnTo,
  wait,
} from '#kit';

const START_SCALE = 0.4;
/** What a merge adds to the scale, or takes from it if one of the two numbers is not above 0. */
const SCALE_STEP = 0.1;
/** The least scale that wins: three merges of positive numbers reach it. */
const WINNING_SCALE = 0.69;

const numbered = (text: string, x: number, y: number, active = true) =>
  picture(
    {
      smiling: 'seersucker',
      queasy: 'planetQueasy',
      proud: 'planetProud',
      blazing: 'planetBlazing',
      smitten: 'planetSmitten',
      begging: 'planetBegging',
    },
    { x, y, scale: START_SCALE, active, life: 'float' },
    { digits: label(text, { y: 52, fontSize: 170 }) },
  );

const scene = levelScene('把星球合起来，凑出最大的数', {
  space: picture('space', { y: -40 }),
  astronaut: picture(
    { waving: 'astronaut', shocked: 'astronautShocked', cheering: 'astronautCheering' },
    { x: -156, y: -62, rotation: 8, life: 'float' },
  ),
  rocket: picture('rocket', { x: 175, y: -55, life: 'float' }),
  planets: [
    numbered('1', -140, 175),
    numbered('-2', 0, -60),
    numbered('3', 140, 175),
    numbered('4', -140, -300),
    numbered('9', 140, -300),
  ],
  partner: numbered('-2', 330, -268, false),
  twoMinuses: picture('twoMinuses', { x: 55, y: -150, active: false }),
  plea: picture({ none: null, first: 'plea', second: 'plea2' }, { x: 45, y: 52 }),
});

/**
 * "Merge the planets into the biggest number." Drag 1, 3, 4 and 9 together and leave -2 alone: it only makes the sum
 * smaller. Only a merge with -2, those after it and a drop on empty space are answered with a cross.
 */
export class LevelKa9_62 extends KaLevel.on(scene) {
  openTouch() {
    const { astronaut, rocket, planets, partner, twoMinuses, plea } = this;
    type Planet = (typeof planets)[number];
    const digitsOf = (planet: Planet) => planet.child('digits') as Label;
    const numberOf = (planet: Planet) => Number(digitsOf(planet).text);
    const firstTexts = planets.map((planet) => digitsOf(planet).text);
    const outsider = planets[1]!;
    let scale = START_SCALE;
    let shrunk = false;

    const merge = (dropped: Planet, into: Planet) => {
      const grows = numberOf(dropped) > 0 && numberOf(into) > 0;
      scale += grows ? SCALE_STEP : -SCALE_STEP;
      shrunk ||= !grows;
      dropped.active = false;
      digitsOf(into).text = String(numberOf(dropped) + numberOf(into));
      into.scale = scale;
      this.react(into, grows ? 'proud' : 'queasy');
      this.react(astronaut, grows ? 'cheering' : 'shocked');
    };
    /** The -2 wants to come along: only the hard-hearted leave it out. */
    const beg = () => {
      if (shrunk || !outsider.active || outsider.busy) return;
      this.react(outsider, 'begging', 2.2);
      this.react(plea, planets.filter(({ active }) => active).length > 3 ? 'first' : 'second', 2.2);
      outsider.run(bob(2));
    };
    const attemptIsOver = () => planets.filter((planet) => planet.active).length === (shrunk ? 1 : 2);
    const startAgain = () => {
      scale = START_SCALE;
      shrunk = false;
      planets.forEach((planet, i) => {
        planet.active = true;
        planet.scale = START_SCALE;
        digitsOf(planet).text = firstTexts[i]!;
      });
    };
    const celebrate = (touch: Touch, giant: Planet) => {
      this.right(touch, 1.8);
      giant.run('blazing', together(moveTo({ x: 35, y: 160 }, 0.5), scaleTo(0.82, 0.5)));
      // The rocket takes the one that is left over to another like it: two minuses make a plus.
      rocket.run(together(moveTo({ x: 50, y: -360 }, 0.5), turnTo(45, 0.5), scaleTo(1.5, 0.5)));
      outsider.run('smitten', hopTo({ x: -22, y: -268 }, 0.7, { height: 90 }));
      partner.run(show(), 'smitten', hopTo({ x: 122, y: -268 }, 0.7, { height: 90 }));
      twoMinuses.run(wait(0.7), show());
      astronaut.run('cheering', bob(4));
    };

    this.touch(astronaut, () => this.react(astronaut, 'shocked'));
    this.drag(planets, {
      drop: (touch, dropped) => {
        let mergedWell = false;
        for (const planet of planets) {
          if (planet === dropped || !planet.active || !dropped.active || !meet(planet, dropped)) continue;
          merge(dropped, planet);
          mergedWell = !shrunk;
          if (!attemptIsOver()) continue;
          if (scale >= WINNING_SCALE) return celebrate(touch, planet);
          plea.picture = 'none';
          // The spoilt attempt costs a loss of its own, besides that of its last merge.
          this.wrong(touch);
          startAgain();
        }
        if (mergedWell) {
          this.sendHome(dropped);
          beg();
        } else this.reject(touch, dropped);
      },
    });
  }
}
