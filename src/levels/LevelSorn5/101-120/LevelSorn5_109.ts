import {
  beyondEdge,
  bob,
  fadeTo,
  hopTo,
  INK,
  layer,
  levelScene,
  meet,
  middleOf,
  picture,
  RED,
  SornLevel,
  show,
  spinAway,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('', {
  question: picture('title1', { y: 430 }),
  mainLayer: layer({
    yard: picture('yard', { x: -250, y: -40 }),
    crack: picture(
      { still: 'crack', teasing: 'crackTeasing', content: 'crackContent', burping: 'crackBurping' },
      { x: -60, y: 70, springy: false },
    ),
    eyes: picture('eye', { x: -60, y: 70, opacity: 0, life: 'shiver' }),
    apple: picture('apple', { x: -52, y: -365 }),
    money: picture('money', { x: -180, y: -365 }),
    gold: picture('gold', { y: -350 }),
    thief: picture(
      { sneaking: 'thief', gloating: 'thiefGloating', stumped: 'thiefStumped', snubbed: 'thiefSnubbed' },
      { x: 128, y: -215, life: 'breathe', emptyCorners: { lowerLeft: [90, 185] } },
    ),
  }),
  onlyCore: picture('onlyCore', { x: 95, y: -40, active: false }),
  burp: picture('burp', { x: -60, y: 195, active: false }),
  core: picture('core', { x: -60, y: 70, active: false }),
  wallet: picture('title2', { x: -58, y: 407, tint: INK }),
});

/** The colour of the word over the crack. */
const LEMON = 0xffe14d;
/** Where the apple core ends. */
const IN_HIS_HANDS = { x: 138, y: -262 };
/** How far the yard can be panned. */
const PAN = 500;

/**
 * "A thief is coming. Quick, hide the wallet in the crack of the wall!" Drag the word 钱包, "wallet", into the crack:
 * there is no other wallet. The crack then takes all the rest, and leaves the thief an apple core.
 */
export class LevelSorn5_109 extends SornLevel.on(scene) {
  override onLoad() {
    super.onLoad();
    beyondEdge(this.gold, 'left');
  }

  openTouch() {
    const { burp, core, onlyCore, mainLayer, crack, eyes, apple, money, gold, thief, wallet } = this;
    const middle = () => middleOf(crack, 0.6);
    const gloat = () => this.react(thief, 'gloating');

    this.scroll(mainLayer, 0, PAN);
    this.decoy(crack, gloat);
    this.touch(crack, 'move', () => this.react(crack, 'teasing'));
    this.touch(thief, { on: 'press', silent: true, pass: true }, gloat);
    this.drag([apple, money], {
      tap: 'drop',
      missed: (_touch, thing) => {
        if (meet(thing, middle())) this.react(crack, 'teasing');
        gloat();
      },
    });
    this.drag(gold, {
      fits: () => meet(gold, middle()),
      tap: 'drop',
      when: () => !gold.busy,
      missed: gloat,
      hit: () => {
        this.put(mainLayer, { x: 0 }, 0);
        gold.run(spinAway(crack.position, 0.6), () => {
          gold.active = false;
        });
        eyes.run(fadeTo(255, 0.3), wait(2.5), fadeTo(0, 0.2));
      },
    });
    this.drag(wallet, {
      fits: () => meet(wallet, middle()),
      tap: 'drop',
      miss: 'home',
      missed: () => meet(wallet, thief) && gloat(),
      // Dark writing can't be read on the dark crack.
      moved: () => {
        wallet.tint = meet(wallet, crack) ? LEMON : INK;
      },
      hit: () => {
        this.put(mainLayer, { x: 0 }, 0);
        this.right(crack, 3.4);
        wallet.tint = RED;
        wallet.run(spinAway(crack.position, 1, { degrees: 1800 }));
        eyes.stopRuns();
        eyes.run(fadeTo(0, 0.2));
        // The crack takes whatever else lies about.
        crack.run(wait(0.8), 'content', wait(1.6), 'burping', wobble(2, 4));
        for (const loot of [apple, money]) loot.run(wait(0.8), spinAway(crack.position, 0.7));
        thief.run('stumped', wait(1.7), 'snubbed', bob(2));
        onlyCore.run(wait(2.4), show());
        burp.run(wait(2.4), show());
        // All that the thief gets.
        core.run(wait(2.4), show(), hopTo(IN_HIS_HANDS, 0.5, { height: 90 }));
      },
    });
  }
}
