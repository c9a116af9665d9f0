import { covers, levelScene, picture, SornLevel, stir } from '#kit';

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
    const { curtainWord, cat, woman, curtain } = this;
    stir(woman);
    this.decoy(woman, 'tap', () => this.react(woman, 'annoyed'));
    this.drag(curtain, {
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
