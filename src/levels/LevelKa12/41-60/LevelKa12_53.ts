import {
  area,
  bob,
  distance,
  levelScene,
  mask,
  meet,
  picture,
  place,
  show,
  WriteLevel,
  wobble,
  wobbleAtTouch,
} from '#kit';

/** A closed box, without the room above it that its contents take when it is open. */
const BOX = [
  [-85, -85],
  [85, -85],
  [85, 60],
  [-85, 60],
] as const;
/** The box with the tail, without the corners beside the tail, where the girl's dress is seen. */
const BOX_WITH_TAIL = [
  [-101, -85],
  [101, -85],
  [101, 60],
  [68, 60],
  [68, 170],
  [-48, 170],
  [-48, 60],
  [-101, 60],
] as const;

const scene = levelScene('刚搬完家，屋里的怪味是哪儿来的？', {
  room: picture('room', { y: -40 }),
  wardrobe: picture('wardrobe', { x: 119, y: 25 }),
  sister: picture({ hiding: 'sister', delighted: 'sisterGlad' }, { x: 126, y: -5, active: false }),
  girl: picture({ smelling: 'girl', relieved: 'girlRelieved' }, { x: -130, y: -110, life: 'breathe' }),
  boxes: [
    picture({ taped: 'box', open: 'boxOfCaps' }, { x: -155, y: -355, outline: BOX, exact: true }),
    picture({ taped: 'boxWithTail', open: 'boxOfSkunk' }, { y: -355, outline: BOX_WITH_TAIL, exact: true }),
    picture({ taped: 'box', open: 'boxOfToys' }, { x: 155, y: -355, outline: BOX, exact: true }),
  ],
  brokenLamp: picture('lamp_2', { x: -195, y: 205 }),
  torch: picture('lamp_1', { x: -85, y: 190 }),
  glass: picture(
    'glass',
    { x: 170, y: -205, emptyCorners: { upperRight: [40, 95] } },
    { lens: area({ x: -26, y: 26, width: 10, height: 10 }) },
  ),
  notMe: picture(
    {
      none: null,
      girl: 'notMe',
      sister: 'notMeEither',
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
const FOUND = 10;

/**
 * "They have just moved in. Where does the smell come from?" Sweep the see-through magnifier over the boxes until it
 * shows the smelly sock. The skunk, whose tail hangs out of the middle box, is innocent for once. The torch only finds
 * the sister, who plays hide-and-seek in the dark wardrobe.
 */
export class LevelKa12_53 extends WriteLevel.on(scene) {
  openTouch() {
    const { wardrobe, boxes, sister, notMe, notThisTime, girl, brokenLamp, torch, glass, lens, inside, sock } = this;
    wobbleAtTouch(wardrobe, ...boxes);
    boxes[1].on('start', () => this.showBriefly(notThisTime, 2.5));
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
        notMe.picture = 'none';
      },
    });
    this.clickTarget({
      elementNode: glass,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallbackNotBack',
      moveCallback: () => {
        this.drawCircleInMask(inside, lens, LENS);
        const off = distance(lens.placeIn(this.node), sock.placeIn(this.node));
        // The sock comes into view only about where it is found.
        sock.opacity = 255 * Math.min(1, Math.max(0, 2.5 - off / FOUND));
        // She smells that it is close.
        if (off < LENS) girl.runIfIdle(wobble());
        else if (meet(lens, wardrobe)) this.react(notMe, 'dark');
        if (off >= FOUND) return;
        this.right(sock, 2);
        for (const box of boxes) box.picture = 'open';
        for (const gone of [inside, glass]) gone.active = false;
        girl.picture = 'relieved';
        // Its owner comes out of hiding.
        sister.run('delighted', show(), bob(2));
        notMe.run('mySock', place({ x: 110, y: 165 }));
      },
    });
  }
}
