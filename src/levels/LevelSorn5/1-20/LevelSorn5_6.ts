import { covers, hopTo, levelScene, meet, picture, SornLevel, wait, wobble } from '#kit';

const scene = levelScene(
  { take: '快把', curtainWord: '窗帘', cover: '遮住' },
  {
    room: picture('room', { y: -40 }),
    pane: picture('pane', { y: 130, springy: false }),
    cat: picture({ hiding: 'cat', caught: 'catCaught', swinging: 'catSwinging' }, { x: 126, y: 78, life: 'breathe' }),
    woman: picture(
      { searching: 'girl', annoyed: 'womanAnnoyed', relieved: 'womanRelieved' },
      { x: -95, y: -195, life: 'breathe' },
    ),
    curtain: picture('tshirt', { x: 126, y: 124 }),
    remark: picture({ none: null, tooSmall: 'tooSmall', glass: 'glass', another: 'another' }, { x: 20, y: 50 }),
  },
);

/** Where the curtain comes to hang: over the word, but clear of the top bar. */
const HUNG_Y = 340;
/** Where the cat hangs from its hem. */
const HEM_Y = 146;

/**
 * "Cover the curtain." Hang the curtain in front of the word "curtain", or take the word behind the curtain. The cat
 * behind it is what the woman has been looking for. It soon swings from the hem.
 */
export class LevelSorn5_6 extends SornLevel.on(scene) {
  openTouch() {
    const { curtainWord, pane, cat, woman, curtain, remark } = this;
    remark.z = 2; // before the woman, who is carried in front of all else
    const nag = (words: 'tooSmall' | 'glass' | 'another') => {
      this.react(woman, 'annoyed');
      this.react(remark, words, 2);
      if (words === 'another') curtainWord.runIfIdle(wobble(2, 6));
    };
    const catchCat = () => {
      this.right(curtainWord, 2.8);
      curtainWord.z = 0;
      this.put(curtain, { x: curtainWord.startPos.x, y: HUNG_Y });
      cat.picture = 'caught';
      woman.picture = 'relieved';
      // A cat can't see a curtain without trying it.
      cat.z = 1;
      cat.run(wait(1), hopTo({ x: curtainWord.startPos.x, y: HEM_Y }, 0.5, { height: 60 }), () => {
        cat.picture = 'swinging';
        woman.picture = 'annoyed';
        for (const one of [cat, curtain]) one.run(wobble(3, 3));
      });
    };
    this.touch(pane, 'move', () => {
      pane.runIfIdle(wobble(2, 1));
      nag('glass');
    });
    this.drag(woman, {
      tap: (touch) => {
        this.wrong(touch, 'click');
        nag('another');
      },
      picked: () => {
        woman.z = 1;
      },
      miss: 'home',
      missed: () => nag(meet(woman, curtain) ? 'tooSmall' : 'another'),
    });
    this.drag(curtain, {
      picked: () => {
        woman.z = 0;
      },
      within: 'middle',
      fits: () => covers(curtain, curtainWord),
      hit: catchCat,
      missed: () => nag('another'),
    });
    this.drag(curtainWord, {
      tap: 'nothing',
      picked: () => {
        curtainWord.z = 1;
      },
      to: curtain,
      miss: 'home',
      missed: () => {
        curtainWord.z = 0;
      },
      hit: () => {
        this.sendHome(curtainWord);
        catchCat();
      },
    });
  }
}
