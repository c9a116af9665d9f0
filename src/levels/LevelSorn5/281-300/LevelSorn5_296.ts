import {
  area,
  fadeTo,
  hopTo,
  isTap,
  layer,
  levelScene,
  meetAlone,
  moveBy,
  type Node,
  offer,
  picture,
  pulse,
  WriteLevel,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('这张钞票送给你，快拿走吧！', {
  studio: layer({
    artRoom: picture('artRoom', { y: -40 }),
    boat: picture({ framed: 'boat', sailing: 'boatSailing' }, { x: -160, y: 230 }),
    sunflower: picture({ framed: 'sunflower', amazed: 'sunflowerAmazed' }, { x: 165, y: 220 }),
    boss: picture('man', { x: 0, y: -60, active: false, life: 'breathe' }),
    painter: picture(
      { offering: 'girl', giggling: 'painterGiggling', amazed: 'painterAmazed' },
      { x: 0, y: -60, life: 'breathe' },
      { paintersTouch: area({ width: 300, height: 400 }) },
    ),
    table: picture({ shut: 'table', open: 'tableOpen' }, { y: -310 }),
    brush: picture('pen', { x: -195, y: -235 }),
    wallet: picture({ shut: 'cover', confessing: 'walletConfessing' }, { x: 140, y: -225 }),
    money: picture('money', { x: -38, y: -225 }),
    change: picture('change', { x: 125, y: 110, active: false }),
    stillHere: picture('stillHere', { x: 152, y: 85, active: false }),
  }),
});

/** Where the middle of the note is when it hangs well over an edge of the picture that the painter lives in. */
const FRAME = { left: -215, right: 215, bottom: -420, top: 350 };

/**
 * "This banknote is a present for you. Take it!" Drag it out of the picture: that is where you are. The wallet is no
 * use, being painted too. Then the painter asks for the change.
 */
export class LevelSorn5_296 extends WriteLevel.on(scene) {
  openTouch() {
    const { boat, sunflower, boss, painter, paintersTouch, table, brush, wallet, money, change, stillHere } = this;
    wobbleAtTouch(boat, sunflower);
    const confess = () => this.react(wallet, 'confessing');
    const leftThePicture = ({ x, y }: Node) => x < FRAME.left || x > FRAME.right || y < FRAME.bottom || y > FRAME.top;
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
      endType: 'userCallback',
      endCallback: (event) => {
        this.react(painter, 'giggling');
        this.wrong(event, 'click');
        if (isTap(event)) return offer(money);
        if (!meetAlone(money, wallet)) this.showBriefly(stillHere);
        this.moveTargetTo(money);
      },
      moveCallback: (event) => {
        if (meetAlone(money, wallet)) confess();
        if (!leftThePicture(money) && !this.isOutScreen({ elementNode: money })) return;
        money.isNotMove = true;
        money.run(fadeTo(0, 0.1));
        this.right(event, 3);
        // A present, but not all of it.
        this.after(1.4, () => {
          painter.picture = 'offering';
          change.active = true;
          change.run(pulse());
        });
        painter.picture = 'amazed';
        // If money can leave a painting, so can others.
        boat.picture = 'sailing';
        boat.run(hopTo({ x: -10, y: 275 }, 0.7, { height: 20 }));
        sunflower.picture = 'amazed';
      },
    });
  }
}
