/*
 * Runs a level that is won by dragging the banknote off the screen. The other props only react:
 * the table opens, the wallet confesses, the painter giggles or steps aside. The win is tested
 * while the note moves, not when it is let go, and a failed drag is answered by a remark that
 * depends on where the note ended up.
 */
import {
  area,
  fadeTo,
  isTap,
  layer,
  levelScene,
  meet,
  meetAlone,
  middleOf,
  moveBy,
  picture,
  pulse,
  WriteLevel,
  wait,
  wobbleAtTouch,
} from '#kit';

/**
 * The uncle starts at the same place as the painter, inactive, until the two are parted. Her touch
 * area is her child and so goes along when she steps aside. The remark begins with no picture at
 * all.
 */
const scene = levelScene('这张钞票送给你，快拿走吧！', {
  studio: layer({
    artRoom: picture('artRoom', { y: -40 }),
    boat: picture('boat', { x: -160, y: 230 }),
    sunflower: picture('sunflower', { x: 165, y: 220 }),
    boss: picture('man', { x: 0, y: -60, active: false, life: 'breathe' }),
    painter: picture(
      { offering: 'girl', giggling: 'painterGiggling', amazed: 'painterAmazed' },
      { x: 0, y: -60, life: 'breathe' },
      { paintersTouch: area({ y: 33, width: 200, height: 366, emptyCorners: { upper: [45, 60] } }) },
    ),
    table: picture({ shut: 'table', open: 'tableOpen' }, { y: -310 }),
    brush: picture('pen', { x: -195, y: -235, rotation: -45 }),
    wallet: picture({ shut: 'cover', confessing: 'walletConfessing' }, { x: 140, y: -225 }),
    money: picture('money', { x: -38, y: -225 }),
    remark: picture(
      { none: null, framed: 'stillHere', beyondFrame: 'paintedToo', outside: 'outThere', another: 'another' },
      { x: 150, y: 85 },
    ),
  }),
});

/**
 * "This banknote is a present for you. Take it!" Drag it off the screen: that is where you are. The wallet is no use,
 * being painted too.
 */
export class LevelSorn5_296 extends WriteLevel.on(scene) {
  openTouch() {
    const { artRoom, boat, sunflower, boss, painter, paintersTouch, table, brush, wallet, money, remark } = this;
    wobbleAtTouch(boat, sunflower);
    const confess = () => this.react(wallet, 'confessing');
    this.clickTarget({
      elementNode: table,
      endType: 'userCallback',
      endCallback: () => this.react(table, 'open'),
    });

    this.clickTarget({ elementNode: wallet, stopPropagation: true, limitedRange: 'default', wrongCallback: confess });
    this.clickTarget({
      elementNode: brush,
      stopPropagation: true,
      limitedRange: 'default',
      wrongCallback: () => this.react(painter, 'giggling'),
    });
    this.splitTarget({
      elementNode: paintersTouch,
      stopPropagation: true,
      endCallback: () => {
        // He has to be active before he moves. Both start at x 0 and end at 120 and -120, so 240
        // lies between them.
        boss.active = true;
        painter.run(moveBy({ x: 120 }, 0.2));
        boss.run(moveBy({ x: -120 }, 0.2));
      },
    });
    this.clickError({ elementNode: paintersTouch, wrongCallback: () => this.react(painter, 'giggling') });
    this.clickCallBack({ elementNode: money, stopPropagation: true });
    this.clickTarget({
      elementNode: money,
      limitedRange: 'default',
      wrongCallback: (event) => {
        this.react(painter, 'giggling');
        // No remark after a mere tap, nor over the wallet, which has already confessed during the
        // drag.
        if (isTap(event) || meetAlone(money, wallet)) return;
        // The test takes a part round the middle of the note, not its whole area, so a note that
        // merely overlaps the room's edge can count as beyond it.
        this.react(remark, meet(artRoom, middleOf(money, 0.25)) ? 'framed' : 'beyondFrame');
      },
      moveCallback: (event) => {
        if (meetAlone(money, wallet)) confess();
        // Until the note is off the screen, each move ends here; everything below belongs to the
        // win.
        if (!this.isOutScreen({ elementNode: money })) return;
        this.right(event, 3);
        money.isNotMove = true;
        money.run(fadeTo(0, 0.1));
        // There is more where it came from.
        painter.run('amazed', wait(1.4), 'offering');
        // The wait of 1.4 matches the painter's, so she offers again just as the bubble promises
        // another note.
        remark.run('outside', wait(1.4), 'another', pulse());
      },
    });
  }
}
