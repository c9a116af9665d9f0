import {
  counter,
  EarlySorn17Level,
  levelScene,
  meet,
  middleOf,
  near,
  picture,
  scaleTo,
  show,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('数一数，爷爷嘴里长着几颗牙？', {
  washroom: picture('washroom', { y: 60 }),
  grandpa: picture({ grinning: 'grandpa', sly: 'grandpaSly', foundOut: 'grandpaFoundOut' }, { y: 60 }),
  glass: picture('glass', { x: 200, y: 0 }),
  lips: picture('lips', { x: -55, y: -12 }),
  teeth: picture('teeth', { x: -55, y: -12 }),
  grandpaSays: picture({ nothing: null, bought: 'bought', lisp: 'lisp' }, { x: 163, y: 305 }),
  denturesSay: picture('denturesSay', { x: 190, y: 128, active: false }),
  // As many as his dentures let one count.
  toothCount: counter({ start: 15 }),
});

const OWN_TEETH = 2;
/** The scale at which the dentures fit into the glass. */
const SOAKING = 0.36;

/** "Count them: how many teeth grow in grandpa's mouth?" Answer 2: the others are dentures, and can be dragged out. */
export class LevelSorn17_132 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { grandpa, lips, teeth, glass, grandpaSays, denturesSay, toothCount } = this;
    const inHisMouth = () => meet(middleOf(teeth, 0.4), lips);
    const admire = () => {
      if (!inHisMouth()) return;
      this.react(grandpa, 'sly');
      this.react(grandpaSays, 'bought');
      teeth.runIfIdle(wobble(2, 5));
    };
    const soakDentures = () => {
      this.put(teeth, { x: glass.x, y: teeth.startPos.y });
      teeth.run(scaleTo(SOAKING, 0.2));
      grandpa.picture = 'foundOut';
      grandpaSays.picture = 'lisp';
    };

    this.drag(teeth, {
      within: 'middle',
      tap: admire,
      drop: () => (inHisMouth() ? this.sendHome(teeth) : soakDentures()),
      moved: () => {
        teeth.scale = near(teeth, glass, 70) ? SOAKING : 1;
        grandpa.picture = inHisMouth() ? 'grinning' : 'foundOut';
      },
    });
    this.touch(grandpa, { silent: true }, admire);
    this.answer(toothCount, OWN_TEETH, {
      solved: () => {
        soakDentures();
        // They are used to talking.
        denturesSay.run(wait(0.6), show());
        teeth.run(wait(0.6), wobble(4, 8));
      },
      missed: admire,
    });
  }
}
