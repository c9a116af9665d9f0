import { area, bob, hide, levelScene, meet, picture, place, scaleTo, show, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('爷爷躲到哪儿去了？让他自己出来', {
  park: picture('meadow', { y: -40 }),
  stone: picture(
    { capped: 'stone', caught: 'stoneCat', munching: 'stoneCatMunching', spotted: 'stoneCatSpotted' },
    { x: 165, y: 95 },
  ),
  seeker: picture(
    { searching: 'girl1', shrugging: 'seekerShrugging', pointing: 'girl2' },
    { x: -150, y: 110, life: 'breathe' },
  ),
  spyglass: picture('spyglass', { x: 64, y: -110, anchorY: 0, scaleY: 0, active: false, springy: false }),
  man: picture('man', { x: -40, y: -45, active: false, life: 'breathe' }),
  leaves: picture(
    'water',
    { y: -140, springy: false, emptyCorners: { upper: [125, 115] } },
    {
      periscope: picture(
        { still: 'pipe', looking: 'periscopeLooks' },
        { x: 20, y: 50, anchorY: 0 },
        { upperEnd: area({ y: 97, width: 80, height: 74 }) },
      ),
      foot: picture('foot', { x: 20, y: 54 }),
      flying: picture('flyingLeaves', { x: 20, y: 90, active: false, life: 'float' }),
    },
  ),
  gurgle: picture('gurgle', { x: 90, y: 110, active: false }),
  words: picture({ none: null, dinner: 'smell', thief: 'thief' }, { x: -5, y: 150 }),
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
    const { stone, seeker, leaves, periscope, upperEnd, flying, gurgle, telescope, magnifier, towel, buns } = this;
    // Whatever else comes to the periscope, he answers with a rumbling stomach.
    const growl = () => {
      this.showBriefly(flying);
      this.react(periscope, 'looking');
      this.showBriefly(gurgle);
    };
    for (const decoy of [telescope, magnifier, towel])
      this.clickTarget({
        elementNode: decoy,
        limitedRange: 'default',
        wrongCallback: () => meet(decoy, periscope) && growl(),
      });
    // Whoever looks behind the stone hears that he is elsewhere.
    this.clickError({
      elementNode: stone,
      wrongCallback: () => {
        this.react(stone, 'caught', 2.5);
        growl();
      },
    });
    this.clickError({ elementNode: seeker, wrongCallback: () => this.react(seeker, 'shrugging') });

    // It hands its touches on to the leaves.
    periscope.on('start', () => {});
    let leavesMove = false;
    const rest = () => {
      leavesMove = false;
    };
    this.clickTarget({
      elementNode: leaves,
      twoFinger: true,
      limitedRange: 'default',
      moveCallback: () => {
        leavesMove = true;
      },
      takenCallback: rest,
      endCallback: rest,
      wrongCallback: growl,
    });
    this.clickTarget({
      elementNode: buns,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => !leavesMove && meet(buns, upperEnd),
      wrongCallback: growl,
      endCallback: () => this.#comeOut(),
    });
  }

  #comeOut() {
    const { stone, seeker, periscope, man, words, spyglass, buns } = this;
    this.right(seeker, 3.4);
    seeker.run(wait(0.6), 'pointing');
    periscope.run(wait(0.6), hide());
    man.run(wait(0.6), show(), bob(2));
    words.run(wait(0.6), 'dinner', wait(2), place({ x: -32, y: -116 }), 'thief');
    // The periscope finds the thief, nose to nose.
    buns.run(place(UNDER_HIS_NOSE), 'steaming', wait(1.7), 'robbed');
    stone.run(wait(0.6), 'caught', wait(1.1), 'munching', wobble(2, 3), wait(0.6), 'spotted', wobble(2, 4));
    spyglass.run(wait(2.3), show(), scaleTo(1, 0.3));
  }
}
