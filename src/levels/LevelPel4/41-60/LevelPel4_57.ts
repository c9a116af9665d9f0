import { area, FirstLevel, levelScene, log, middleOf, moveTo, picture, row, show, together, turnTo, wait } from '#kit';

const scene = levelScene(
  { title: '老王的鱼钩丢了，怎么办' },
  {
    pond: picture('pond', { y: -40 }),
    fish: picture(
      { sly: 'fish', laughing: 'fishLaughing', caught: 'fishCaught', asking: 'fishAsking' },
      { x: 90, y: -355, life: 'float' },
    ),
    water: picture('water', { y: -40, opacity: 170 }),
    jetty: picture('jetty', { y: -40 }),
    bucket: picture('bucket', { x: -200, y: -112 }),
    role: picture({ worried: 'role', glad: 'roleGlad' }, { x: -5, y: -25 }),
    // From the tip of the rod down to the water. The hook hangs at its anchor.
    rect: area({ x: 189, y: -92, width: 80, height: 216, anchorY: 0.13 }),
    questionmark: picture('questionmark', { y: 430 }),
    teasing: picture('teasing', { x: 90, y: -250, active: false }),
    why: picture('why', { x: 88, y: -48, active: false }),
    noLine: picture('noLine', { x: 90, y: -250, active: false }),
  },
);

/** The strip at the top of the screen, in units, that the question mark does not enter. */
const TOP_BAR = 88;

/** "Lao Wang has lost his fish hook. What now?" Hang the question mark on his line: upside down, it is a hook. */
export class LevelPel4_57 extends FirstLevel.on(scene) {
  override readonly crossScale = 1;

  openTouch() {
    const { node, title, fish, role, rect, questionmark, teasing, noLine, why } = this;
    row([title, questionmark], -8);
    this.decoy([node, rect], 'lift', () => {
      this.react(fish, 'laughing');
      this.showBriefly(teasing);
    });
    this.drag(questionmark, {
      to: rect,
      by: () => middleOf(questionmark, 0.5), // its picture has a wide empty margin
      within: (place) =>
        this.onScreen(questionmark, 'whole', place) && place.y + questionmark.height / 2 <= node.height / 2 - TOP_BAR,
      // For a moment it shows what it looks like upside down.
      tap: () => questionmark.runAs('turn', turnTo(180, 0.3), wait(0.5), turnTo(0, 0.3)),
      moved: () => log.info('移动'),
      blocked: () => log.info('超出范围'),
      missed: () => {
        this.react(fish, 'laughing');
        this.showBriefly(noLine);
      },
      hit: () => {
        this.win(3.2);
        questionmark.position = rect.position;
        questionmark.runAs('turn', turnTo(180, 1));
        role.picture = 'glad';
        const bite = together(moveTo({ x: rect.x - 21, y: rect.y - 66 }, 0.5), turnTo(-90, 0.5));
        // Whoever has swallowed a question mark can't stop asking.
        fish.run(wait(0.8), bite, 'caught', wait(0.6), 'asking');
        why.run(wait(1.9), show());
      },
    });
  }
}
