import { bob, hide, hopTo, label, levelScene, moveBy, picture, SornLevel, together, turnBy, wait, wobble } from '#kit';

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
    { x: -60, y: -60, life: 'breathe' },
  ),
  blackeyes: picture('blackeyes', { x: -60, y: 0 }),
  speech: picture('bubble', { y: 215 }, { wish: label('黑眼圈呀，你快走开吧…', { y: 10, fontSize: 34 }) }),
  panda: picture({ polarBear: 'polarBear', panda: 'panda' }, { x: 350, y: -165, active: false, life: 'breathe' }),
  treasure: picture('treasure', { x: 140, y: -18, active: false }),
  desk: picture('desk', { y: -370 }),
  phone: picture('phone', { x: -175, y: -255 }),
  statement: picture('statement', { x: 0, y: -255 }),
  watermelon: picture('watermelon', { x: 170, y: -250 }),
});

/** The strokes to and fro that wipe the dark circles off. */
const STROKES = 4;
/** Where the polar bear's face is once it has come. */
const POLAR_FACE = { x: 143, y: -115 };

/** "How does he get rid of the dark circles quickly?" Drag, wipe or knock them off his face: they need not be cured. */
export class LevelSorn18_1 extends SornLevel.on(scene) {
  openTouch() {
    const { man, blackeyes, wish, panda, treasure, phone, statement, watermelon } = this;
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
    let slipped = false;
    const slip = () => {
      slipped = true;
      this.react(man, 'tickled');
      wish.text = '咦，黑眼圈怎么滑下来了？';
    };
    const takeOff = () => {
      this.right(man, 2.8);
      man.picture = 'fresh';
      wish.text = '哇，一下子就精神了！';
      // To a polar bear they are worth a career.
      panda.active = true;
      panda.run(hopTo({ x: 143 }, 0.5, { height: 60 }), wait(0.3));
      blackeyes.z = 1;
      blackeyes.run(wait(0.9), hopTo(POLAR_FACE, 0.4, { height: 50 }), hide(), () => {
        panda.picture = 'panda';
        panda.run(bob());
        treasure.active = true;
      });
    };
    this.drag(blackeyes, {
      from: man,
      hit: takeOff,
      // They have slipped, and stay askew.
      miss: 'stay',
      missed: slip,
      // The first tap loosens them, and the second one knocks them off.
      tap: () => {
        if (slipped) return takeOff();
        slip();
        blackeyes.run(together(moveBy({ x: 14, y: -38 }, 0.2), turnBy(12, 0.2)));
      },
    });
    this.rub(blackeyes, STROKES, { axis: 'both' }, takeOff);
  }
}
