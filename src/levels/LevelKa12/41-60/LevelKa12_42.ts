import {
  customNames,
  isTap,
  levelScene,
  meetAlone,
  moveBy,
  nameTag,
  picture,
  show,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('他老偷看她的牌，怎样让他出局？', {
  room: picture('room', { y: -40 }),
  girl: picture(
    { cross: 'girl', relieved: 'girl_smile' },
    { x: -150, y: -75, life: 'breathe' },
    { herName: nameTag('小美', { y: 232 }) },
  ),
  boy: picture(
    { peeping: 'boy_1', grateful: 'boyGrateful', out: 'boy_2' },
    { x: 108, y: -195, life: 'breathe' },
    { hisName: nameTag('阿强', { y: 214 }) },
  ),
  cards: picture('poker', { x: -105, y: -330 }),
  // It looks like the very thing to send somebody off with.
  redCard: picture('redCard', { x: 170, y: 340, anchorY: 1, life: 'sway' }),
  collects: picture('collects', { x: 108, y: 78, active: false }),
  hand: picture('hand', { y: -40, active: false }),
  remark: picture(
    { complaint: 'bubble', thickSkin: 'thickSkin', inSight: 'inSight', relief: 'bubble2', aces: 'aces' },
    { x: -118, y: 240, life: 'float' },
  ),
  names: customNames(2, { premise: '两人打牌，她一把也没赢过，\n他好像总知道她有什么' }),
});

/** How far the boy's chair must stick out beyond the edge of the screen, in units. */
const OUT_BY = 100;

/**
 * "He keeps peeping at her cards. How do you get him out of the game?" Roll him out of the picture, to either side: 出局,
 * to be out of the game, also means to be out of the scene. The referee's red card only completes his hand.
 */
export class LevelKa12_42 extends WriteLevel.on(scene) {
  get customLabel() {
    return [this.herName, this.hisName];
  }

  openTouch() {
    const { girl, cards, boy, redCard, collects, hand, remark } = this;
    /** His chair rolls after whatever he wants to see. */
    const peep = () => boy.runIfIdle(moveBy({ x: -50 }, 0.3), wait(0.4), moveBy({ x: 50 }, 0.3));
    cards.on('start', peep);
    this.clickTarget({
      elementNode: redCard,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: () => {
        this.moveTargetTo(redCard);
        if (meetAlone(redCard, girl)) return this.react(remark, 'thickSkin');
        this.flash(redCard, { active: false }, 2.2);
        this.react(boy, 'grateful', 2.2);
        this.showBriefly(collects, 2.2);
      },
    });
    this.clickError({
      elementNode: girl,
      wrongCallback: () => {
        girl.runIfIdle(wobble());
        peep();
      },
    });
    boy.on('end', (event) => {
      if (!isTap(event)) this.react(remark, 'inSight');
    });
    this.clickTarget({
      elementNode: boy,
      moveY: false,
      limitedRange: 'default',
      endType: 'crashCallback',
      moveCallback: (event) => {
        if (!this.isOutScreen({ elementNode: boy, extraArr: { xValue: OUT_BY } })) return;
        this.right(event, 2.2);
        girl.picture = 'relieved';
        remark.run('relief', wait(1), 'aces');
        boy.run('out', moveBy({ x: Math.sign(boy.x) * this.node.width }, 0.9));
        // On the right his arm still hangs in the picture, and loses the aces from its sleeve.
        if (boy.x > 0) hand.run(wait(0.5), show());
      },
    });
  }
}
