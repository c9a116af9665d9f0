import {
  area,
  bob,
  levelScene,
  meet,
  middleOf,
  moveTo,
  picture,
  place,
  together,
  turnTo,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('怎样才能喝到“进口”奶茶？', {
  cafe: picture('cafe', { y: -40 }),
  woman: picture({ offering: 'girl', worried: 'womanWorried', glad: 'womanGlad' }, { x: 115, y: -100 }),
  man: picture(
    { thirsty: 'man', slurping: 'manSlurping', puzzled: 'manPuzzled', sharing: 'manSharing' },
    { x: -115, y: -100 },
  ),
  mansMouth: area({ x: -115, y: -30, width: 130, height: 90 }),
  womansMouth: area({ x: 88, y: -50, width: 146, height: 130 }),
  menu: picture(
    { treat: 'menu', careful: 'careful', drunk: 'drunk', catToo: 'catToo' },
    { x: 110, y: 165, life: 'float' },
  ),
  handsFull: picture('mouth', { x: -115, y: 165, active: false }),
  tooShort: picture('tooShort', { x: -110, y: 165, active: false }),
  shortStraw: picture('straw1', { x: -165, y: -375 }),
  longStraw: picture({ straight: 'straw2', looped: 'straw2Looped' }, { x: 75, y: -375 }),
});

/** Where the long straw hangs between his mouth and her cup. */
const BETWEEN = { x: -30, y: 3 };
/** Where the short straw lies then: in the mouth of the cat that looks out of his parcel. */
const CATS = { x: -46, y: -108 };

/**
 * "How can he drink imported milk tea?" She treats him to it, but his hands are full of her parcels. Lay the long straw
 * from his mouth to her cup: 进口 means imported, but also "into the mouth". The cat in the parcel takes the short one.
 */
export class LevelSorn7_77 extends WriteLevel.on(scene) {
  /** Whether a joke plays, during which no straw fits. */
  inAction = false;

  openTouch() {
    const { man, woman, womansMouth, menu, handsFull } = this;
    const complain = () => {
      this.react(man, 'puzzled', 1);
      this.showBriefly(handsFull);
    };
    this.clickError({ elementNode: man, wrongCallback: complain });
    // The cup is too full to be carried.
    const warn = () => {
      this.react(woman, 'worried', 1);
      this.react(menu, 'careful');
    };
    this.clickError({ elementNode: woman, wrongCallback: warn });
    womansMouth.on('move', warn);
    this.clickCallBack({
      elementNode: womansMouth,
      stopPropagation: true,
      endCallback: () => {
        if (this.inAction) return;
        this.inAction = true;
        this.wrong();
        complain();
        man.run(moveTo({ x: -90 }, 0.2), wobble(2, 4), place(man.startPos), () => {
          this.inAction = false;
        });
      },
    });
    this.clickStraw1();
    this.clickStraw2();
  }

  /** He stretches for a straw that doesn't reach from his mouth to the cup. */
  missMouth() {
    this.react(this.man, 'puzzled');
    this.showBriefly(this.tooShort);
  }

  clickStraw1() {
    const { mansMouth, shortStraw } = this;
    this.clickTarget({
      elementNode: shortStraw,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => !this.inAction && meet(shortStraw, mansMouth),
      endCallback: () => {
        this.inAction = true;
        shortStraw.position = { x: mansMouth.x + 50, y: mansMouth.y };
        this.missMouth();
        this.after(1, () => {
          this.wrong();
          shortStraw.position = shortStraw.startPos;
          this.inAction = false;
        });
      },
    });
  }

  clickStraw2() {
    const { man, woman, mansMouth, womansMouth, menu, shortStraw, longStraw } = this;
    this.clickTarget({
      elementNode: longStraw,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => {
        // At the height of their mouths, not of their eyes.
        const straw = middleOf(longStraw, 1, 0.3);
        return !this.inAction && meet(straw, mansMouth) && meet(straw, womansMouth);
      },
      wrongCallback: () => meet(longStraw, womansMouth) && this.missMouth(),
      endCallback: () => {
        this.right(undefined, 3);
        longStraw.run('looped', place(BETWEEN));
        woman.picture = 'glad';
        man.run('slurping', bob(3, 10), wait(0.6), 'sharing');
        shortStraw.run(wait(1.1), together(moveTo(CATS, 0.4), turnTo(-14, 0.4)));
        menu.run('drunk', wait(1.5), 'catToo');
      },
    });
  }
}
