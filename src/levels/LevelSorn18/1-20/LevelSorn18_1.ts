import { area, bob, hide, hopTo, label, levelScene, moveTo, picture, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene('怎样快速去掉黑眼圈？', {
  office: picture('office', { y: -40 }),
  man: picture(
    {
      tired: 'man',
      yawning: 'manYawning',
      smug: 'manSmug',
      chewing: 'manChewing',
      tickled: 'manTickled',
      fresh: 'manFresh',
    },
    { x: -25, y: -60, life: 'breathe' },
    // Down to the sign, which hides the rest of him.
    { seen: area({ y: 28, width: 220, height: 280 }) },
  ),
  speech: picture('bubble', { y: 215 }, { wish: label('黑眼圈呀，你快走开吧…', { y: 10, fontSize: 34 }) }),
  panda: picture({ polarBear: 'polarBear', panda: 'panda' }, { x: 350, y: -165, active: false, life: 'breathe' }),
  treasure: picture('treasure', { x: 140, y: -18, active: false }),
  desk: picture('desk', { y: -370 }),
  phone: picture('phone', { x: -175, y: -225 }),
  statement: picture('statement', { x: 0, y: -235 }),
  watermelon: picture('watermelon', { x: 170, y: -238 }),
  // In front of everything, so that they are seen wherever they are taken.
  blackeyes: picture('blackeyes', { x: -25, y: 0 }),
});

/** Where the polar bear's face is once it has come. */
const POLAR_FACE = { x: 143, y: -115 };

/** "How does he get rid of the dark circles quickly?" Drag them off him: they need not be cured. */
export class LevelSorn18_1 extends SornLevel.on(scene) {
  openTouch() {
    const { man, seen, blackeyes, wish, panda, treasure, phone, statement, watermelon } = this;
    const excuses = [
      { thing: phone, face: 'yawning', text: '都怪昨晚五个人开黑，通宵了' },
      { thing: statement, face: 'smug', text: '声明：只是熬夜，放心交朋友' },
      { thing: watermelon, face: 'chewing', text: '别看我，我只是个吃瓜群众' },
    ] as const;
    for (const { thing, face, text } of excuses)
      this.decoy(thing, () => {
        wish.text = text;
        this.react(man, face);
        thing.runIfIdle(wobble());
      });
    this.drag(blackeyes, {
      from: seen,
      missed: () => this.react(man, 'tickled'),
      hit: () => {
        this.right(man, 2.8);
        man.run('fresh', moveTo({ x: -60 }, 0.4));
        wish.text = '哇，一下子就精神了！';
        // To a polar bear they are worth a career.
        blackeyes.run(wait(0.9), hopTo(POLAR_FACE, 0.4, { height: 50 }), hide());
        panda.run(show(), hopTo({ x: 143 }, 0.5, { height: 60 }), wait(0.8), 'panda', bob());
        treasure.run(wait(1.3), show());
      },
    });
  }
}
