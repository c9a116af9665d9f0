import { area, covers, hopTo, levelScene, middleOf, picture, SornLevel, set, wait, wobble } from '#kit';

const scene = levelScene(
  { take: '快把', curtainWord: '窗帘', cover: '遮住' },
  {
    room: picture('room', { y: -40 }),
    pane: picture('pane', { y: 130, springy: false }),
    cat: picture({ hiding: 'cat', caught: 'catCaught', swinging: 'catSwinging' }, { x: 126, y: 78, life: 'breathe' }),
    woman: picture(
      { searching: 'girl', annoyed: 'womanAnnoyed', relieved: 'womanRelieved' },
      {
        x: -95,
        y: -195,
        life: 'breathe',
        emptyCorners: { upperLeft: [60, 210], upperRight: [85, 155] },
      },
      { fish: area({ x: 112, y: 40, width: 100, height: 100 }) },
    ),
    curtain: picture('tshirt', { x: 126, y: 124 }),
    remark: picture({ none: null, glass: 'glass', another: 'another', bait: 'bait' }, { x: 20, y: 50 }),
  },
);

/** Where the curtain comes to hang: over the word, but clear of the top bar. */
const HUNG_Y = 340;
/** Where the cat hangs from its hem. */
const HEM_Y = 112;

/**
 * "Cover the curtain." Hang the curtain in front of the word "curtain", or take the word behind the curtain. The cat
 * behind it is what the woman has been looking for. It soon swings from the hem.
 */
export class LevelSorn5_6 extends SornLevel.on(scene) {
  openTouch() {
    const { curtainWord, pane, cat, woman, fish, curtain, remark } = this;
    // The word's box is higher than its characters, so that a thumb finds it.
    const hidden = () => covers(curtain, middleOf(curtainWord, 1, 0.65));
    const nag = (words: 'glass' | 'another') => {
      this.react(woman, 'annoyed');
      this.react(remark, words, 2);
      if (words === 'another') curtainWord.runIfIdle(wobble(2, 6));
    };
    const catchCat = () => {
      this.right(curtainWord, 2.8);
      curtainWord.z = 0;
      const { x } = curtainWord.startPos;
      this.put(curtain, { x, y: HUNG_Y });
      curtain.run(wait(1.5), wobble(3, 3));
      // A cat can't see a curtain without trying it.
      cat.run('caught', wait(1), set({ z: 1 }), hopTo({ x, y: HEM_Y }, 0.5, { height: 60 }), 'swinging', wobble(3, 3));
      woman.run('relieved', wait(1.5), 'annoyed');
    };
    this.touch(pane, 'move', () => {
      pane.runIfIdle(wobble(2, 1));
      nag('glass');
    });
    this.decoy(woman, 'tap', () => nag('another'));
    this.decoy(fish, 'tap', () => this.react(remark, 'bait', 2));
    this.drag(curtain, {
      within: 'middle',
      fits: hidden,
      hit: catchCat,
      missed: () => nag('another'),
    });
    this.drag(curtainWord, {
      tap: 'nothing',
      picked: () => {
        curtainWord.z = 1;
      },
      fits: hidden,
      miss: 'home',
      hit: () => {
        this.sendHome(curtainWord);
        catchCat();
      },
    });
  }
}
