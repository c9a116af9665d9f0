import { blink, bob, levelScene, meet, picture, show, WriteLevel, wait } from '#kit';

const scene = levelScene('怎样让两只青蛙都潜到水里？', {
  meadow: picture('meadow', { y: -40 }),
  pool: picture(
    'pool',
    { y: -75, springy: false },
    {
      fish: picture('fish', { y: 150, active: false }),
      leftFrog: picture(
        { floating: 'frog', jeering: 'frogJeering', laughing: 'frogLaughing', under: 'frogUnder' },
        { x: -114, y: 110, scale: 0.9 },
      ),
      rightFrog: picture(
        { floating: 'frog', jeering: 'frogJeering', laughing: 'frogLaughing', under: 'frogUnder' },
        { x: 114, y: 110, scale: 0.9 },
      ),
    },
  ),
  laughter: picture('electricshock', { y: 190, active: false }),
  defiance: picture('defiance', { y: 190, active: false }),
  protest: picture('protest', { x: -20, y: 225, active: false }),
  feather: picture('prod', { x: -150, y: -335 }),
  stone: picture('stone', { x: 160, y: -340 }),
});

/** The seconds that a frog stays under at most while a finger holds it. */
const LONGEST_HOLD = 60;

/**
 * "How do you get both frogs under water?" Press both at the same moment: whenever one is pushed down, the other bobs
 * up. The feather only makes them laugh. With both down, a fish is short of room.
 */
export class LevelKa12_83 extends WriteLevel.on(scene) {
  openTouch() {
    const { pool, fish, protest, leftFrog, rightFrog, laughter, defiance, feather, stone } = this;
    const frogs = [leftFrog, rightFrog];
    const tickled = () => feather.isNotMove === true;

    this.clickTarget({
      elementNode: feather,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallback',
      crashResultFun: () => !tickled() && meet(feather, pool),
      endCallback: () => {
        feather.isNotMove = true;
        laughter.active = true;
        for (const frog of frogs) this.react(frog, 'laughing', 1);
        laughter.run(blink(3, 1), () => {
          laughter.active = false;
          feather.isNotMove = false;
          this.moveTargetTo(feather);
        });
      },
    });
    this.clickTarget({ elementNode: pool, singlePoint: true });
    const win = () => {
      if (tickled()) return;
      this.right(pool, 1.5);
      for (const frog of frogs) frog.picture = 'under';
      fish.run(wait(0.5), show(), bob(2));
      protest.run(wait(0.9), show());
    };
    const letGo = (frog: typeof leftFrog) => {
      if (!tickled()) this.react(frog, 'under', 0.8);
    };
    for (const [frog, other] of [
      [leftFrog, rightFrog],
      [rightFrog, leftFrog],
    ] as const)
      this.clickTarget({
        elementNode: frog,
        endType: 'userCallback',
        startCallback: () => {
          if (tickled()) return;
          this.react(frog, 'under', LONGEST_HOLD);
          this.react(other, 'jeering', 0.8);
        },
        endCallback: () => letGo(frog),
        takenCallback: () => letGo(frog),
      });
    this.pressAtTheSameTime({ elementArr: frogs, winCallback: win });
    this.clickTarget({
      elementNode: stone,
      singlePoint: true,
      limitedRange: 'default',
      wrongCallback: () => this.showBriefly(defiance),
    });
  }
}
