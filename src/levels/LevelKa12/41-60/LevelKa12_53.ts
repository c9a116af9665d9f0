import {
  area,
  bob,
  distance,
  isTap,
  levelScene,
  mask,
  meet,
  offer,
  picture,
  WriteLevel,
  wobble,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('刚搬完家，屋里的怪味是哪儿来的？', {
  room: picture('room', { y: -40 }),
  wardrobe: picture('wardrobe', { x: 119, y: 25 }),
  sister: picture({ hiding: 'sister', delighted: 'sisterGlad' }, { x: 126, y: -5, active: false }),
  girl: picture({ smelling: 'girl', relieved: 'girlRelieved' }, { x: -130, y: -110, life: 'breathe' }),
  boxes: (
    [
      ['box', 'boxOfCaps'],
      ['boxWithTail', 'boxOfSkunk'],
      ['box', 'boxOfToys'],
    ] as const
  ).map(([taped, open], i) => picture({ taped, peeled: 'boxPeeled', open }, { x: 165 * (i - 1), y: -355 })),
  brokenLamp: picture('lamp_2', { x: -195, y: 205 }),
  torch: picture('lamp_1', { x: -85, y: 190 }),
  whiff: picture('whiff', { x: -165, y: -250, active: false, life: 'float' }),
  glass: picture('glass', { x: 170, y: -205 }, { lens: area({ x: -26, y: 26, width: 10, height: 10 }) }),
  notMe: picture(
    {
      none: null,
      skunk: 'notThisTime',
      girl: 'notMe',
      sister: 'notMeEither',
      taped: 'taped',
      dark: 'tooDark',
      mySock: 'mySock',
    },
    { x: -100, y: 150 },
  ),
  notThisTime: picture('notThisTime', { x: 0, y: -205, active: false }),
  inside: mask(
    {},
    {
      contents: picture('contents', { y: -355 }),
      money: picture('money', { x: 30, y: -370 }),
      sock: picture('shit', { x: -150, y: -366 }),
    },
  ),
});

/** The radius of the lens, and how near its middle must come to the sock, in units. */
const LENS = 45;
const FOUND = 40;

/**
 * "They have just moved in. Where does the smell come from?" Sweep the see-through magnifier over the boxes until it
 * shows the smelly sock, or open the box that reeks when it is touched. The skunk, whose tail hangs out of the middle
 * box, is innocent for once. The torch only finds the sister, who plays hide-and-seek in the dark wardrobe.
 */
export class LevelKa12_53 extends WriteLevel.on(scene) {
  openTouch() {
    const { wardrobe, boxes, sister, notMe, notThisTime, girl, whiff, brokenLamp, torch, glass, lens, inside, sock } =
      this;
    wobbleAtTouch(wardrobe, ...boxes);
    const find = () => {
      this.right(sock, 2);
      boxes[0]!.picture = 'open';
      boxes[1]!.picture = 'open';
      boxes[2]!.picture = 'open';
      inside.active = false;
      glass.active = false;
      girl.picture = 'relieved';
      // Its owner comes out of hiding.
      sister.picture = 'delighted';
      sister.active = true;
      sister.run(bob(2));
      notMe.picture = 'mySock';
      notMe.position = { x: 110, y: 165 };
    };
    boxes[0]!.on('start', () => this.showBriefly(whiff));
    // A tap or a pull opens a box. The tape of the one that smells of nothing holds for one more tap.
    for (const box of boxes)
      this.clickTarget({
        elementNode: box,
        singlePoint: true,
        endType: 'userCallback',
        endCallback: (event) => {
          if (box.picture === 'open') return;
          if (isTap(event) && box.picture === 'taped' && box === boxes[2]) {
            box.picture = 'peeled';
            this.react(notMe, 'taped');
          } else if (box === boxes[0]) find();
          else {
            box.picture = 'open';
            box.runIfIdle(bob(1));
            if (box !== boxes[1]) return;
            this.react(notMe, 'none');
            this.showBriefly(notThisTime, 2.5);
            // It knows where the smell comes from.
            this.showBriefly(whiff, 2.5);
          }
        },
      });
    this.clickTarget({
      elementNode: girl,
      singlePoint: true,
      wrongCallback: () => {
        this.react(notMe, 'girl');
        girl.runIfIdle(wobble());
      },
    });
    this.clickTarget({ elementNode: brokenLamp, singlePoint: true, limitedRange: 'visible' });
    this.clickTarget({
      elementNode: torch,
      singlePoint: true,
      limitedRange: 'visible',
      moveCallback: () => {
        sister.active = meet(torch, sister);
        notMe.picture = sister.active ? 'sister' : 'none';
      },
      endCallback: () => {
        sister.active = false;
        if (notMe.picture === 'sister') notMe.picture = 'none';
      },
    });
    this.clickTarget({
      elementNode: glass,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'userCallback',
      moveCallback: () => {
        this.drawCircleInMask(inside, lens, LENS);
        const onSock = distance(lens.placeIn(this.node), sock.placeIn(this.node)) < FOUND;
        // Held over the smell itself, it has found where that comes from as well.
        if (onSock || (whiff.active && meet(lens, whiff))) find();
        else if (meet(lens, wardrobe)) this.react(notMe, 'dark');
      },
      endCallback: (event) => {
        if (!isTap(event)) return;
        this.wrong(event, 'click');
        offer(glass);
      },
    });
  }
}
