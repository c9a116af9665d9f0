/*
 * Lets a bird foul a man's head until its own nest is put there. Tapping the bird drops three
 * droppings and counts as a mistake, while pushing the man aside or shaking the tree only brings a
 * remark. Two flags in openTouch, busy and dodging, keep these scenes from overlapping. Dropping
 * the nest on the splat stops what is still running and plays the ending.
 */
import {
  area,
  bob,
  EarlySorn17Level,
  fadeTo,
  hide,
  inTurn,
  levelScene,
  moveBy,
  moveTo,
  offer,
  on,
  picture,
  place,
  pulse,
  shaken,
  together,
  wait,
} from '#kit';

const scene = levelScene('小鸟的便便总掉他头上，怎么办？', {
  park: picture('park', { y: -40 }),
  tree: picture('tree', { y: -40 }),
  crown: area({ x: 112, y: 250, width: 284, height: 238, emptyCorners: { upperLeft: [60, 55] } }),
  branch: area({ x: -40, y: 105, width: 320, height: 60 }),
  trunk: area({ x: 160, y: -118, width: 140, height: 500 }),
  man: picture(
    { annoyed: 'man1', hit: 'manHit', safe: 'manSafe', dad: 'manDad' },
    { x: -105, y: -255, life: 'breathe' },
  ),
  splat: picture('poo', { x: -105, y: -88 }),
  mess: area({ x: -105, y: -63, width: 100, height: 98 }),
  droppings: [0, 1, 2].map(() => picture('poo', { x: -105, y: 110, scale: 0.5, opacity: 0 })),
  bird: picture(
    { smug: 'bird', straining: 'birdStraining', holding: 'birdHolding', amazed: 'birdAmazed' },
    { x: -105, y: 180, life: 'breathe' },
  ),
  nest: picture({ eggs: 'nest', hatched: 'nestHatched' }, { x: 150, y: 215 }),
  birdSays: picture(
    { nothing: null, view: 'view', follow: 'follow', notMyHome: 'notMyHome', dad: 'dad' },
    { x: 20, y: 290 },
  ),
});

/** The units by which he steps aside in vain. */
const ASIDE = 90;

/**
 * "The bird keeps soiling his head. What can he do?" Put its nest on his head: no bird soils its own home. The chicks
 * take him for their father.
 */
export class LevelSorn17_130 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { crown, branch, trunk, man, splat, mess, droppings, bird, nest, birdSays } = this;
    let busy = false;
    let dodging = false;
    const land = () => {
      for (const dropping of droppings) {
        dropping.opacity = 0;
        // Back to just below the bird, ready for the next fall: 180 - 70 = 110, the height given
        // in the scene.
        dropping.y = bird.y - 70;
      }
      // Cleared before the check for the end of the game, so the flag never stays set after a fall
      // that has landed.
      busy = false;
      if (this.gameOver) return;
      bird.picture = 'smug';
      this.react(man, 'hit', 1);
      this.wrong(splat);
    };
    // Nobody shakes it off its branch.
    const hangOn = () => {
      if (busy) return;
      this.react(birdSays, 'view');
      bird.runIfIdle(bob(2, 24));
    };

    // Wherever he goes, the bird goes too.
    const dodge = () => {
      // The sidesteps are relative, so a second one begun halfway could leave him off his place.
      if (busy || dodging) return;
      dodging = true;
      this.react(birdSays, 'follow');
      const aside = inTurn(moveBy({ x: ASIDE }, 0.25), wait(0.7), moveBy({ x: -ASIDE }, 0.25));
      for (const part of [man, splat]) part.run(aside);
      // The bird starts 0.2 later and so is the last one back. Only then may the next dodge begin.
      bird.run(wait(0.2), aside, () => {
        dodging = false;
      });
    };

    const tree = [crown, branch, trunk];
    this.decoy(tree, 'tap');
    this.decoy(man, 'tap', () => this.react(man, 'hit', 1.5));
    this.touch([man, mess], 'move', dodge);
    this.touch(mess, { silent: true }, dodge);
    this.touch([...tree, bird], 'move', hangOn);
    // Shaking the device only feeds hangOn through progress. The empty callback means that it
    // solves nothing.
    this.tilt(shaken({ progress: hangOn }), () => {});
    this.touch(bird, { when: () => !busy }, () => {
      busy = true;
      bird.picture = 'straining';
      // Each dropping starts 0.1 after the one before and stops 10 higher. With the splat at -88
      // they end at -78, -68 and -58.
      const falls = droppings.map((dropping, i) =>
        on(dropping, inTurn(wait(0.1 * i), fadeTo(255, 0), moveTo({ y: splat.y + 10 * (i + 1) }, 0.2), wait(0.1))),
      );
      bird.run(together(...falls), land);
    });
    this.drag(nest, {
      // Whoever touches its home makes the bird hold back at once.
      tap: (touch) => {
        this.wrong(touch, 'click');
        offer(nest);
        this.react(bird, 'holding');
      },
      to: splat,
      movable: () => !busy,
      hit: () => {
        this.right(splat, 3);
        // A dodge still under way would go on shifting them after the nest has taken its target
        // from the splat's position.
        for (const part of [man, splat, bird]) part.stopRuns();
        splat.run(wait(0.2), hide());
        // Its 0.2 + 1.1 matches the 1.3 of the others, so the chicks hatch just as the man turns
        // into 'dad'.
        nest.run(moveTo({ x: splat.x, y: splat.y + 14 }, 0.2), wait(1.1), 'hatched', pulse());
        man.run('safe', wait(1.3), 'dad');
        bird.run('holding', wait(1.3), 'amazed');
        birdSays.run('notMyHome', wait(1.3), place({ x: man.x + 150, y: 40 }), 'dad');
      },
    });
  }
}
