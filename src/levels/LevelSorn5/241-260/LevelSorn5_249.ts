import {
  bob,
  customNames,
  hopTo,
  levelScene,
  moveBy,
  nameTag,
  picture,
  show,
  stir,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('她闷闷不乐，怎么让她开心？', {
  village: picture('village', { y: -40 }),
  gloom: picture('rain', { x: -145, y: 165, life: 'float' }),
  girl: picture(
    { glum: 'girl1', refusing: 'girlRefusing', wondering: 'girlWondering', sighing: 'girlSighing', overjoyed: 'girl2' },
    { x: -145, y: -130, life: 'breathe' },
    { girlName: nameTag('小美', { y: -210 }) },
  ),
  hearts: picture('hearts', { x: -20, y: 220, active: false, life: 'float' }),
  bear: picture(
    { dressedUp: 'man1', slipping: 'bearSlipping', unmasked: 'man2', adopted: 'bearAdopted' },
    { x: 120, y: -130, life: 'breathe' },
    { bearName: nameTag('大熊', { y: -220 }) },
  ),
  vipCard: picture('vip', { x: -12, y: -400 }),
  iceCream: picture('ice', { x: 213, y: -395 }),
  cub: picture('cub', { x: -400, y: -330, active: false }),
  mummy: picture('mummy', { x: -42, y: -182, active: false }),
  names: customNames(2, { premise: '她今天谁也不想理，\n偏偏门口来了只大熊' }),
});

/**
 * "She is gloomy. How do you cheer her up?" Swipe the bear upwards: its head comes off, and inside is the one that she
 * has been missing. A card and an ice cream are no comfort. A lost cub takes the costume for its mother.
 */
export class LevelSorn5_249 extends WriteLevel.on(scene) {
  get customLabel() {
    return [this.girlName, this.bearName];
  }

  openTouch() {
    const { girl, gloom, hearts, bear, vipCard, iceCream, cub, mummy } = this;

    stir(girl);
    this.clickTarget({
      elementNode: girl,
      endType: 'none',
      startCallback: () => {
        this.react(girl, 'sighing');
        gloom.runIfIdle(wobble(2, 4));
      },
    });
    stir(gloom);
    gloom.on('start', () => this.react(girl, 'sighing'));
    for (const present of [vipCard, iceCream])
      this.clickTarget({
        elementNode: present,
        limitedRange: 'default',
        wrongCallback: () => this.react(girl, 'refusing'),
      });
    stir(bear);
    this.slideTarget({
      elementNode: bear,
      direction: 'topY',
      wrongCallback: () => {
        bear.run(wobble());
        this.react(girl, 'wondering');
      },
      // Any other pull makes the head slip.
      missCallback: () => {
        this.react(bear, 'slipping', 1);
        this.react(girl, 'wondering');
      },
      endCallback: () => {
        this.right(bear, 3);
        gloom.active = vipCard.active = false;
        hearts.active = true;
        girl.run('overjoyed', moveBy({ x: 42 }, 0.2), bob(2));
        bear.run('unmasked', bob(2), wait(1.3), 'adopted');
        // Somebody else has been looking for a bear.
        cub.run(wait(0.9), show(), hopTo({ x: 15, y: -330 }, 0.8, { height: 50, hops: 3 }));
        mummy.run(wait(1.7), show());
      },
    });
  }
}
