import { area, bob, levelScene, meet, picture, scaleTo, WriteLevel, wobble } from '#kit';

const scene = levelScene('爷爷躲到哪儿去了？让他自己出来', {
  park: picture('meadow', { y: -40 }),
  stone: picture(
    { capped: 'stone', caught: 'stoneCat', munching: 'stoneCatMunching', spotted: 'stoneCatSpotted' },
    { x: 165, y: 95 },
  ),
  seeker: picture({ searching: 'girl1', pointing: 'girl2' }, { x: -150, y: 110, life: 'breathe' }),
  man: picture('man', { x: -10, y: -40, active: false, life: 'breathe' }),
  leaves: picture(
    'water',
    { y: -140, springy: false },
    {
      periscope: picture({ still: 'pipe', looking: 'periscopeLooks' }, { x: 20, y: 50, anchorY: 0 }),
      flying: picture('flyingLeaves', { x: 20, y: 90, active: false, life: 'float' }),
    },
  ),
  periscopeEnd: area({ x: 70, y: -85, width: 250, height: 160 }),
  gurgle: picture('gurgle', { x: 90, y: 110, active: false }),
  spyglass: picture('spyglass', { x: 76, y: -60, anchorY: 0, scaleY: 0, active: false, springy: false }),
  smell: picture({ dinner: 'smell', thief: 'thief' }, { x: 10, y: 150, active: false }),
  telescope: picture('telescope', { x: -185, y: -365 }),
  magnifier: picture('magnifier', { x: -62, y: -365 }),
  towel: picture('clothes', { x: 58, y: -365 }),
  buns: picture({ warm: 'pot1', steaming: 'pot2', robbed: 'pot3' }, { x: 178, y: -365, life: 'breathe' }),
});

/** Where the buns end: before the heap, under his nose. */
const UNDER_HIS_NOSE = { x: 125, y: -200 };

/**
 * "Where is Grandpa hiding? Make him come out by himself." He lies under the leaves with a periscope: drag the steaming
 * buns before it, and he can't resist. His cap behind the stone is worn by a cat, which is after the buns as well.
 */
export class LevelSorn7_83 extends WriteLevel.on(scene) {
  openTouch() {
    const {
      stone,
      seeker,
      leaves,
      periscope,
      flying,
      periscopeEnd,
      man,
      gurgle,
      smell,
      spyglass,
      telescope,
      magnifier,
      towel,
      buns,
    } = this;
    let leavesMove = false;
    const growl = () => {
      this.showBriefly(flying);
      this.react(periscope, 'looking');
      this.showBriefly(gurgle);
    };
    // Whatever else comes to the periscope, he answers with a rumbling stomach.
    for (const decoy of [telescope, magnifier, towel])
      this.clickTarget({
        elementNode: decoy,
        limitedRange: 'default',
        wrongCallback: () => meet(decoy, periscopeEnd) && growl(),
      });
    // Whoever looks behind the stone hears that he is elsewhere.
    const findCat = () => {
      this.react(stone, 'caught', 2.5);
      growl();
    };
    this.clickTarget({ elementNode: stone, limitedRange: 'callback', endType: 'none', moveCallback: findCat });
    this.clickError({ elementNode: stone, wrongCallback: findCat });
    this.clickError({ elementNode: seeker, wrongCallback: () => seeker.runIfIdle(wobble()) });
    this.clickTarget({
      elementNode: leaves,
      twoFinger: true,
      limitedRange: 'default',
      moveCallback: () => {
        leavesMove = true;
      },
      takenCallback: () => {
        leavesMove = false;
      },
      endCallback: () => {
        leavesMove = false;
      },
      wrongCallback: growl,
    });
    this.clickTarget({
      elementNode: buns,
      limitedRange: 'default',
      endType: 'crashCallback',
      // The smell has reached him.
      wrongCallback: growl,
      crashResultFun: () => !leavesMove && meet(buns, periscopeEnd),
      endCallback: () => {
        this.right(seeker, 3.4);
        buns.position = UNDER_HIS_NOSE;
        buns.picture = 'steaming';
        this.after(0.6, () => {
          periscope.active = false;
          man.active = true;
          man.run(bob(2));
          smell.active = true;
          seeker.picture = 'pointing';
          stone.picture = 'caught';
        });
        this.after(1.7, () => {
          stone.picture = 'munching';
          stone.run(wobble(2, 3));
          buns.picture = 'robbed';
        });
        // The periscope finds the thief, nose to nose.
        this.after(2.3, () => {
          spyglass.active = true;
          spyglass.run(scaleTo(1, 0.3), () => {
            stone.picture = 'spotted';
            stone.run(wobble(2, 4));
            smell.picture = 'thief';
            smell.x = -15;
          });
        });
      },
    });
  }
}
