import { bob, eased, levelScene, meet, moveBy, picture, SornLevel, show, stir, wait, wobble } from '#kit';

const scene = levelScene('成绩单怎么拿，爸爸才会高兴？', {
  livingRoom: picture('livingRoom', { y: -40 }),
  dad: picture({ cross: 'man1', furious: 'dadFurious', proud: 'dadProud' }, { x: -120, y: -95, life: 'breathe' }),
  boy: picture({ worried: 'boy', scared: 'boyScared', cheering: 'boyCheering' }, { x: 80, y: -186 }),
  sheet: picture(
    'paper',
    { x: 70, y: -310, springy: false },
    {
      lateOne: picture('lateOne', { x: 88, y: 52, active: false }),
      // The lower edge of the sheet, behind the table.
      fullMarks: picture('fullMarks', { y: -124, active: false, springy: false }),
    },
  ),
  hand: picture('hand', { x: 5, y: -240, springy: false }),
  tableEdge: picture('tableEdge', { y: -40 }),
  crayon: picture('crayon', { x: -190, y: -395 }),
  outcry: picture({ zero: 'outcryZero', one: 'outcryOne', hundred: 'outcryHundred' }, { x: 95, y: 130, life: 'float' }),
  remark: picture({ none: null, covered: 'covered', tearing: 'tearing', noRoom: 'noRoom' }, { x: 130, y: -15 }),
});

/** How far the sheet slides to the left, and how far it must until the whole mark is seen. */
const SLIDE = 20;
const MARK_SEEN = 11;
/** How far to the left of the sheet's middle a finger holds its corner, in units. */
const TO_ITS_CORNER = 138;
/** How high the boy holds it up in the end, in units. */
const JUMP = 80;

/**
 * "How to hold the report so that Dad is happy?" Slide the sheet to the left: a finger hides the 1 of 100. The boy
 * jumps for joy, and shows the sheet's lower edge: out of 1000.
 */
export class LevelSorn17_318 extends SornLevel.on(scene) {
  openTouch() {
    const { dad, boy, sheet, lateOne, fullMarks, hand, crayon, outcry, remark } = this;
    const home = sheet.x;
    const scold = () => {
      this.react(dad, 'furious');
      this.react(boy, 'scared');
      dad.runIfIdle(wobble(2, 3));
    };

    // There is only room for a 1 behind the zeros.
    this.drag(crayon, {
      tap: 'offer',
      miss: 'home',
      missed: () => {
        if (!meet(crayon, sheet)) return;
        if (meet(crayon, hand)) return this.react(remark, 'noRoom');
        this.showBriefly(lateOne);
        this.react(outcry, 'one');
        scold();
      },
    });
    for (const figure of [dad, boy]) stir(figure);
    this.decoy([dad, boy], 'tap', scold);
    this.drag(sheet, {
      axis: 'x',
      within: ({ x }) => x >= home - SLIDE && x <= home,
      fits: () => sheet.x <= home - MARK_SEEN,
      miss: 'wrong',
      missed: ({ way }) => {
        scold();
        // To the right, the sheet doesn't give.
        this.react(remark, way.x > 0 ? 'tearing' : 'covered');
      },
      hit: () => {
        this.right(sheet, 2.4);
        // The finger holds the sheet at its left corner, where it hides nothing.
        this.put(sheet, { x: home - SLIDE });
        hand.scaleX = -1;
        this.put(hand, { x: home - SLIDE - TO_ITS_CORNER, y: hand.y });
        dad.run('proud', bob());
        boy.picture = 'cheering';
        outcry.picture = 'hundred';
        fullMarks.run(wait(1), show());
        for (const one of [boy, sheet, hand]) one.run(wait(1), eased(moveBy({ y: JUMP }, 0.3), 'out'));
      },
    });
  }
}
