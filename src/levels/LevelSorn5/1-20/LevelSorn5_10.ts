import { bob, hopTo, levelScene, meet, moveTo, picture, SornLevel, show, wait, wobble, worldBox } from '#kit';

const scene = levelScene(
  { use: '用', stockingsWord: '丝袜', cover: '盖住', bannerWord: '横幅' },
  {
    shop: picture('shop', { y: -40 }),
    shopkeeper: picture(
      { smiling: 'girl', sorry: 'shopkeeperSorry', cheering: 'shopkeeperCheering' },
      { y: -185, life: 'breathe' },
    ),
    counter: picture('counter', { y: -350 }),
    bannerOfShop: picture({ bare: 'skirt', covered: 'bannerCovered' }, { y: 190 }),
    octopus: picture('octopus', { x: -420, y: -322, active: false, life: 'breathe' }),
    allOfThem: picture('allOfThem', { x: -115, y: -172, active: false }),
    remark: picture({ none: null, soldOut: 'soldOut', tooSmall: 'tooSmall' }, { x: 125, y: 65 }),
  },
);

/**
 * "Use stockings to cover the banner." Drag the word "stockings" onto the word "banner": the shop has sold out. Then
 * comes a customer with eight feet.
 */
export class LevelSorn5_10 extends SornLevel.on(scene) {
  openTouch() {
    const { stockingsWord, bannerWord, shopkeeper, counter, bannerOfShop, octopus, allOfThem, remark } = this;
    const apologise = () => {
      this.react(shopkeeper, 'sorry');
      this.react(remark, 'soldOut');
    };
    this.decoy([shopkeeper, counter], 'lift', apologise);
    this.drag(bannerOfShop, { tap: 'drop', missSound: 'click', missed: apologise });

    stockingsWord.z = 1;
    this.drag(stockingsWord, {
      tap: 'drop',
      miss: 'home',
      to: bannerWord,
      orBring: bannerWord,
      fits: () => worldBox(stockingsWord).y >= worldBox(bannerWord).y,
      hit: (touch) => {
        this.play('click');
        this.right(touch, 2.6);
        this.put(stockingsWord, bannerWord);
        bannerWord.opacity = 0;
        bannerOfShop.picture = 'covered';
        shopkeeper.run('cheering', moveTo({ x: 75 }, 0.3));
        // The right customer for so many stockings has heard of it.
        octopus.run(wait(0.7), show(), hopTo({ x: -115, y: -322 }, 0.8, { height: 40, hops: 2 }));
        allOfThem.run(wait(1.5), show());
      },
      missed: () => {
        // Too low: the other word peeps out above.
        if (meet(stockingsWord, bannerWord)) bannerWord.runIfIdle(bob());
        // A word can't cover the shop's banner. The other word stirs: it is of the right size.
        if (!meet(stockingsWord, bannerOfShop)) return;
        this.react(remark, 'tooSmall');
        bannerOfShop.runIfIdle(wobble(1, 2));
        bannerWord.runIfIdle(wobble(2, 6));
      },
    });
  }
}
