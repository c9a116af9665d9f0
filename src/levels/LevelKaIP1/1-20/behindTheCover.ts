import { bob, hopTo, isTap, levelScene, type Outline, picture, show, WriteLevel, wait, wobble } from '#kit';

/** Where the cover ends: wholly on the card, beside the hider, and above the heads of the two friends. */
const LAST_PLACE = { x: -100, y: -60 };

/**
 * A game of hide-and-seek: push the large thing aside, and tap the one who hides behind it. Then the large thing
 * laughs: it is one more player, in the best disguise of all.
 * @param y The y of the hider.
 * @param outline The corners of the cover's shape. Beside it, a finger touches what is seen there.
 * @param push How far the cover has to be pushed until the hider counts as found, in units.
 */
export function behindTheCover(question: string, y: number, outline: Outline, push: number) {
  const scene = levelScene(question, {
    land: picture('land', { y: -40 }),
    tree: picture({ still: 'tree', found: 'treeFound' }, { x: -115, y: 60 }),
    hider: picture({ hiding: 'man', found: 'manFound' }, { x: 100, y, life: 'breathe' }),
    cover: picture({ still: 'stone', laughing: 'stoneLaughing' }, { x: 100, y: -105, outline, exact: true }),
    whisper: picture({ sure: 'whisper', covered: 'covered', pulled: 'pulled' }, { x: 95, y: y + 225, active: false }),
    meToo: picture('meToo', { x: LAST_PLACE.x, y: 130, active: false }),
    tallFriend: picture(
      { seeking: 'bear_1', insulted: 'tallInsulted', glad: 'tallGlad' },
      { x: -165, y: -265, life: 'breathe' },
    ),
    smallFriend: picture(
      { seeking: 'bear_2', insulted: 'smallInsulted', glad: 'smallGlad' },
      { x: -10, y: -325, life: 'breathe' },
    ),
  });

  return class extends WriteLevel.on(scene) {
    openTouch() {
      const { tree, hider, cover, whisper, meToo, tallFriend, smallFriend } = this;
      const aside = () => Math.abs(cover.x - cover.startPos.x) >= push;
      const say = (words: 'sure' | 'covered' | 'pulled') => {
        whisper.picture = words;
        this.showBriefly(whisper, 3);
      };
      // Whoever peeps out behind the tree isn't playing.
      tree.on('start', () => {
        this.react(tree, 'found');
        tree.runIfIdle(wobble(2));
      });
      for (const friend of [tallFriend, smallFriend])
        this.clickTarget({
          elementNode: friend,
          stopPropagation: true,
          singlePoint: true,
          limitedRange: 'visible',
          wrongCallback: () => this.react(friend, 'insulted'),
        });
      this.clickTarget({
        elementNode: cover,
        stopPropagation: true,
        singlePoint: true,
        moveY: false,
        limitedRange: 'default',
        endType: 'crashCallback',
        moveCallback: () => {
          // In full view, and still sure that nobody sees it.
          say(aside() ? 'sure' : 'covered');
        },
        wrongCallback: () => say('covered'),
      });
      hider.on('end', (event) => {
        if (!this.gameOver && !isTap(event)) say('pulled');
      });
      this.clickCallBack({
        elementNode: hider,
        endCallback: (event) => {
          if (!aside()) return say('covered'); // it shows above the cover
          this.right(event, 2.6);
          for (const player of [hider, tallFriend, smallFriend]) player.z = 1;
          hider.run('found', hopTo(hider.startPos, 0.5, { height: 50 }));
          cover.run(wait(0.7), hopTo(LAST_PLACE, 0.4, { height: 40 }), 'laughing');
          meToo.run(wait(1.1), show());
          for (const friend of [tallFriend, smallFriend]) friend.run('glad', bob(3));
        },
      });
    }
  };
}
