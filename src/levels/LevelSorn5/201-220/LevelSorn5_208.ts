import {
  area,
  bob,
  distance,
  isTap,
  levelScene,
  meet,
  offer,
  picture,
  squash,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('年糕这么黏，怎么分成两块？', {
  restaurant: picture('restaurant', { y: -40 }),
  woman: picture(
    { waiting: 'girl1', drinking: 'girl2', hiccuping: 'girl3', glad: 'womanGlad' },
    { x: -70, y: 40, life: 'breathe' },
  ),
  mouth: area({ x: -70, y: 100, width: 280, height: 360 }),
  hiccup: picture('bubble', { x: 130, y: 225, active: false }),
  cat: picture({ waiting: 'cat', tasting: 'catTasting', chewing: 'catChewing' }, { x: 150, y: -20, life: 'breathe' }),
  table: picture('table', { y: -300 }),
  cakeGrip: area(
    { y: -175, width: 340, height: 190 },
    {
      cake: picture({
        whole: 'cake1',
        stretched: 'cakeStretched',
        stringy: 'cakeStringy',
        dizzy: 'cakeDizzy',
        sour: 'cakeSour',
        halved: 'cake2',
        bitten: 'cakeBitten',
      }),
    },
  ),
  remark: picture({ none: null, itsShare: 'itsShare', slowly: 'slowly' }, { x: 110, y: 40 }),
  stuck: picture('stuck', { x: 10, y: -28, active: false }),
  scraper: picture('scraper', { x: -182, y: -345 }),
  lemonades: [-65, 60, 185].map((x) => picture('beer', { x, y: -350 })),
});

/** The distance between two fingers, in units, from which the cake hangs together by strings. */
const STRINGY = 150;
/** Where the cat sits on the table, beside the right end of the cake. */
const AT_CAKE = { x: 146, y: -150 };
/** Where the scraper sticks in the cake. */
const IN_CAKE = { x: -82, y: -122 };

/**
 * "This rice cake is so sticky. How do you make two of it?" Pull it apart with two fingers. From one finger it springs
 * back. The cat gets its share, and chews and chews. The scraper only gets stuck. The third lemonade gives the woman
 * hiccups.
 */
export class LevelSorn5_208 extends WriteLevel.on(scene) {
  openTouch() {
    const { woman, mouth, hiccup, cat, table, cakeGrip, cake, remark, stuck, scraper, lemonades } = this;
    let drinking = false;
    let drunk = 0;
    const drink = () => {
      drinking = true;
      drunk += 1;
      woman.picture = 'drinking';
      this.after(0.8, () => {
        drinking = false;
        if (this.gameOver) return;
        hiccup.active = drunk === 3;
        woman.picture = drunk === 3 ? 'hiccuping' : 'waiting';
      });
    };

    wobbleAtTouch(cat);
    this.clickError({ elementNode: table });
    this.clickError({ elementNode: woman, wrongCallback: () => woman.runIfIdle(wobble(2)) });
    const tear = () => {
      this.right(cake, 3.2);
      cake.picture = 'halved';
      scraper.stopRuns();
      this.moveTargetTo(scraper);
      hiccup.active = false;
      woman.picture = 'glad';
      cat.z = 1;
      cat.stopRuns();
      cat.position = AT_CAKE;
      // Something so sticky takes a lot of chewing.
      cat.run('tasting', wait(1.5), 'chewing', bob(6, 8));
      cake.run(wait(1.5), 'bitten');
      remark.run('itsShare', wait(1.5), 'slowly');
    };
    this.clickTarget({
      elementNode: cakeGrip,
      limitedRange: 'callback',
      endType: 'userCallback',
      moveCallback: ({ fingers: [one, other] }) => {
        const stringy = one && other && distance(one.point, other.point) > STRINGY;
        this.react(cake, stringy ? 'stringy' : 'stretched', 0.4);
      },
      endCallback: (event) => {
        if (isTap(event)) {
          // The grip reaches up over the cat's paws.
          if (cat.covers(event.point) && !cake.covers(event.point)) return cat.runIfIdle(wobble());
          this.wrong(event, 'click');
          return cake.runIfIdle(wobble(2));
        }
        if (cake.picture === 'stringy') return;
        this.react(cake, 'dizzy', 1);
        cake.runIfIdle(squash());
      },
    });
    this.splitTarget({ elementNode: cakeGrip, endCallback: tear });
    this.clickTarget({
      elementNode: scraper,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) {
          this.wrong(event, 'click');
          return offer(scraper);
        }
        if (!meet(scraper, cake)) return this.moveTargetTo(scraper);
        this.react(cake, 'stretched', 1.8);
        this.showBriefly(stuck, 1.8);
        // It sticks for a while before the cake lets go.
        scraper.position = IN_CAKE;
        scraper.runIfIdle(wobble(4), wait(0.5), () => this.moveTargetTo(scraper));
      },
    });
    for (const lemonade of lemonades)
      this.clickTarget({
        elementNode: lemonade,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => !drinking && meet(lemonade, mouth),
        wrongCallback: () => meet(lemonade, cake) && this.react(cake, 'sour'),
        endCallback: () => {
          lemonade.active = false;
          drink();
        },
      });
  }
}
