import {
  customNames,
  isTap,
  levelScene,
  moveBy,
  moveTo,
  nameTag,
  picture,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('他老偷看她的牌，怎样让他出局？', {
  room: picture('room', { y: -40 }),
  girl: picture(
    { cross: 'girl', relieved: 'girl_smile', cheating: 'girlCheating' },
    { x: -150, y: -75, life: 'breathe' },
    { herName: nameTag('小美', { y: 232 }) },
  ),
  cards: picture('poker', { x: -105, y: -330 }),
  boy: picture(
    { peeping: 'boy_1', grateful: 'boyGrateful', out: 'boy_2' },
    { x: 108, y: -195, life: 'breathe' },
    { hisName: nameTag('阿强', { y: 214 }) },
  ),
  // It looks like the very thing to send somebody off with.
  redCard: picture('redCard', { x: 170, y: 340, anchorY: 1, life: 'sway' }),
  collects: picture('collects', { x: 112, y: 78, active: false }),
  hand: picture('hand', { y: -40, active: false }),
  remark: picture(
    { complaint: 'bubble', relief: 'bubble2', aces: 'aces', lucky: 'lucky' },
    { x: -118, y: 240, life: 'float' },
  ),
  names: customNames(2, { premise: '两人打牌，她一把也没赢过，\n他好像总知道她有什么' }),
});

/** How far the boy's chair must stick out beyond the edge of the screen, in units. */
const OUT_BY = 100;

/** How far up or down he must be pulled, in units. */
const OUT_OF_CARD = 200;

/**
 * "He keeps peeping at her cards. How do you get him out of the game?" Roll him out of the picture: 出局, to be out of
 * the game, also means to be out of the scene. The referee's red card only completes his hand.
 */
export class LevelKa12_42 extends WriteLevel.on(scene) {
  get customLabel() {
    return [this.herName, this.hisName];
  }

  openTouch() {
    const { girl, cards, boy, redCard, collects, hand, remark } = this;
    wobbleAtTouch(cards);
    // Wherever the cards are taken, he rolls after them.
    this.clickTarget({
      elementNode: cards,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) return;
        this.moveTargetTo(cards);
        boy.runIfIdle(moveBy({ x: -60 }, 0.3), wait(0.6), moveBy({ x: 60 }, 0.3));
      },
    });
    this.clickTarget({
      elementNode: redCard,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: (event) => {
        this.moveTargetTo(redCard);
        this.wrong(event, 'click');
        this.flash(redCard, { active: false }, 2.2);
        this.react(boy, 'grateful', 2.2);
        this.showBriefly(collects, 2.2);
        // He laughs so much that his chair rolls.
        boy.runIfIdle(moveBy({ x: 30 }, 0.25), moveBy({ x: -45 }, 0.35), moveBy({ x: 15 }, 0.25));
      },
    });
    this.clickError({ elementNode: girl, wrongCallback: () => girl.runIfIdle(wobble()) });
    // He rolls after her, too.
    this.clickTarget({
      elementNode: girl,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: () => boy.runIfIdle(moveBy({ x: -40 }, 0.3), wait(0.4), moveBy({ x: 40 }, 0.3)),
    });
    this.clickTarget({
      elementNode: boy,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        // His chair has wheels.
        if (isTap(event)) boy.runIfIdle(moveBy({ x: 35 }, 0.2), moveBy({ x: -35 }, 0.3));
        else boy.run(moveTo({ y: boy.startPos.y }, 0.15));
      },
      moveCallback: (event) => {
        const upOrDown = boy.startPos.y - boy.y;
        const sideways = this.isOutScreen({ elementNode: boy, extraArr: { xValue: OUT_BY, yValue: Infinity } });
        if (!sideways && Math.abs(upOrDown) < OUT_OF_CARD) return;
        this.right(event, 3);
        boy.picture = 'out';
        boy.run(moveBy({ x: Math.sign(boy.x) * this.node.width, y: upOrDown }, 0.9));
        // On the right his arm still hangs in the picture, and loses the aces from its sleeve; on the left it would lie
        // on the girl.
        this.after(0.5, () => {
          hand.active = boy.x > 0;
        });
        redCard.active = false;
        // She has some more of them.
        this.after(1.8, () => {
          girl.picture = 'cheating';
          girl.run(wobble(1, 3));
          remark.picture = 'lucky';
        });
        girl.picture = 'relieved';
        remark.picture = boy.x > 0 ? 'aces' : 'relief';
      },
    });
  }
}
