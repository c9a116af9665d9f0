import { hopTo, KaLevel, label, levelScene, picture, set, wait, wobble } from '#kit';

const scene = levelScene('小王愁云满面，怎么让他笑起来？', {
  office: picture('office', { y: -40 }),
  clerk: picture('role', { y: 20, life: 'breathe' }),
  wisp: picture({ drifting: 'wisp', jobless: 'wispJobless' }, { y: 142, springy: false }),
  face: picture({ gloomy: 'expression_1', cheerful: 'expression_2' }, { y: 84, springy: false }),
  desk: picture('desk', { y: -40, springy: false }),
  remark: picture(
    {
      none: null,
      idol: 'idolDoubt',
      mansion: 'mansionDoubt',
      car: 'carDoubt',
      holiday: 'holidayDoubt',
      lighter: 'lighter',
      jobless: 'jobless',
    },
    { x: 90, y: 235 },
  ),
  wishes: [
    { x: -122, y: -275 },
    { x: 122, y: -275 },
    { x: -122, y: -380 },
    { x: 122, y: -380 },
  ].map((place) => picture('button', place)),
  captions: [
    label('见到偶像', { x: -122, y: -273, fontSize: 38 }),
    label('住大豪宅', { x: 122, y: -273, fontSize: 38 }),
    label('开辆豪车', { x: -122, y: -378, fontSize: 38 }),
    label('不用上班', { x: 122, y: -378, fontSize: 38 }),
  ],
});

/** What he finds to worry about in each wish, in the order of the buttons. */
const DOUBTS = ['idol', 'mansion', 'car', 'holiday'] as const;
/** What stands on the buttons when he laughs. */
const LAUGHTER = ['哈哈', '嘿嘿', '嘻嘻', '呵呵'];

/**
 * "Xiao Wang's face is clouded with worry. How can he be made to smile?" Rub the cloud off: no wish does it, he worries
 * about them all.
 */
export class LevelKa5_161 extends KaLevel.on(scene) {
  openTouch() {
    const { clerk, wisp, face, remark, wishes, captions } = this;
    this.decoy(clerk, () => face.runIfIdle(wobble(2, 4)));
    this.decoy(wishes, (_touch, wish) => this.react(remark, DOUBTS[wishes.indexOf(wish)] ?? 'none', 2));
    this.rubAway(face, (touch) => {
      this.right(touch, 2.2);
      // The cloud has nobody left to hang over.
      wisp.run('jobless', set({ z: 1 }), hopTo({ x: -140, y: 220 }, 0.7, { height: 50 }), set({ life: 'float' }));
      remark.run(wait(0.7), set({ x: -52, y: 322 }), 'jobless');
      face.picture = 'cheerful';
      face.opacity = 255;
      captions.forEach((caption, i) => {
        caption.text = LAUGHTER[i] ?? '';
      });
    });
    // Whoever stops too early finds the rest still there.
    this.decoy(face, 'lift', () => {
      if (face.opacity < 255) this.react(remark, 'lighter', 2);
    });
  }
}
