import { covers, levelScene, meet, picture, SornLevel } from '#kit';

const scene = levelScene(
  { take: '快把', curtainWord: '窗帘', cover: '遮住' },
  {
    room: picture('room', { y: -40 }),
    cat: picture({ hiding: 'cat', caught: 'catCaught' }, { x: 126, y: 78, life: 'breathe' }),
    woman: picture(
      { searching: 'girl', annoyed: 'womanAnnoyed', relieved: 'womanRelieved' },
      { x: -95, y: -195, life: 'breathe' },
    ),
    curtain: picture('tshirt', { x: 126, y: 120 }),
    tooSmall: picture('tooSmall', { x: 20, y: 50, active: false }),
  },
);

/** Where the curtain comes to hang: over the word, but clear of the top bar. */
const HUNG_Y = 345;

/**
 * "Cover the curtain." Hang the curtain in front of the word "curtain". The cat behind it is what the woman has been
 * looking for.
 */
export class LevelSorn5_6 extends SornLevel.on(scene) {
  openTouch() {
    const { curtainWord, cat, woman, curtain, tooSmall } = this;
    this.drag(woman, {
      tap: (touch) => {
        this.wrong(touch, 'click');
        this.react(woman, 'annoyed');
      },
      picked: () => {
        woman.z = 1;
      },
      miss: 'home',
      missed: () => {
        const inFront = meet(woman, curtain);
        this.react(woman, 'annoyed');
        if (inFront) this.showBriefly(tooSmall);
      },
    });
    this.drag(curtain, {
      picked: () => {
        woman.z = 0;
      },
      within: 'middle',
      fits: () => covers(curtain, curtainWord),
      hit: () => {
        this.right(curtainWord);
        this.put(curtain, { x: curtainWord.placeIn(this.node).x, y: HUNG_Y });
        cat.picture = 'caught';
        woman.picture = 'relieved';
      },
      missed: () => this.react(woman, 'annoyed'),
    });
  }
}
