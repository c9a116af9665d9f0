import {
  bob,
  counter,
  distance,
  levelScene,
  mask,
  meetAlone,
  moveTo,
  near,
  type Point,
  picture,
  place,
  SornLevel,
  scaleTo,
  together,
  wait,
} from '#kit';

/** Where the five eyelashes are, from the middle of the lower photo. */
const LASHES = [
  { x: -213, y: 12 },
  { x: -107, y: 12 },
  { x: 53, y: 12 },
  { x: 109, y: -12 },
  { x: 215, y: -12 },
];

/** All eyes, from the middle of either photo: one of the pig's has no lash. */
const EYES = [...LASHES, { x: -53, y: 12 }];

/** The middle of the lens, from the middle of the magnifier. */
const LENS = { x: -26, y: 26 };
/** The factor by which the lens enlarges. */
const ZOOM = 1.4;
/** The scale of the magnifier while the owl has it. On the photos it is 1. */
const IN_THE_WING = 0.7;
/** The units from an eyelash within which the lens shows it. */
const IN_VIEW = 45;
/** The answer of those who count the animals in place of their eyes. */
const ANIMALS = 3;
/** That of those who don't see that one eye is as before. */
const ALL_EYES = 6;

const scene = levelScene('两张照片有几处不同？', {
  upper: picture('photo', { y: 255 }),
  lower: picture(
    { plain: 'icon', curled: 'iconCurled' },
    { y: 0 },
    { rings: LASHES.map((lash) => picture('circle', { ...lash, scale: 0.28, active: false })) },
  ),
  owl: picture(
    { searching: 'owl', dizzy: 'owlDizzy', happy: 'owlHappy', caught: 'owlCaught' },
    { x: 190, y: -195, life: 'breathe' },
  ),
  remark: picture(
    {
      same: 'same',
      dizzy: 'dizzy',
      lent: 'lent',
      odd: 'odd',
      eachEye: 'eachEye',
      oneShort: 'oneShort',
      lashes: 'lashes',
      thief: 'thief',
    },
    { x: -100, y: -185, life: 'float' },
  ),
  differences: counter(),
  magnifier: picture(
    'magnifier',
    { x: 90, y: -200, scale: IN_THE_WING },
    {
      lens: mask(
        { ...LENS, radius: 49 },
        { upperView: picture('photo', { scale: ZOOM }), lowerView: picture('icon', { scale: ZOOM }) },
      ),
    },
  ),
});

/**
 * "How many differences are there between the photos?" Answer 5: five of the six eyes below have grown an eyelash. The
 * owl's magnifier enlarges them, wherever it is dragged or a photo is tapped. In the end she wears the sixth lash
 * herself, and the pig in the photo sees it.
 */
export class LevelSorn17_295 extends SornLevel.on(scene) {
  openTouch() {
    const { upper, lower, rings, owl, magnifier, lens, remark, differences } = this;
    lens.ignoresTouches = true;
    const wonder = () => rings.some((ring) => near(lens, ring, IN_VIEW)) && this.react(remark, 'odd');
    /** Holds the lens over the eye that is nearest to a place on a photo. */
    const examine = (point: Point) => {
      const eyes = [upper, lower].flatMap((photo) => EYES.map((eye) => ({ x: photo.x + eye.x, y: photo.y + eye.y })));
      const { x, y } = eyes.reduce((a, b) => (distance(b, point) < distance(a, point) ? b : a));
      magnifier.scale = 1;
      this.put(magnifier, { x: x - LENS.x, y: y - LENS.y }, 0.2);
      this.after(0.25, wonder);
    };

    this.touch(owl, { silent: true }, () => this.react(remark, 'lent'));
    this.touch([upper, lower], { silent: true }, examine);
    this.drag(magnifier, {
      within: 'middle',
      picked: () => {
        magnifier.scale = 1;
      },
      drop: () => {
        if ([upper, lower].some((photo) => meetAlone(lens, photo)))
          return examine({ x: magnifier.x + LENS.x, y: magnifier.y + LENS.y });
        magnifier.scale = IN_THE_WING;
        this.sendHome(magnifier);
      },
      tap: 'drop',
    });
    this.answer(differences, LASHES.length, {
      delay: 2.8,
      solved: () => {
        for (const ring of rings) ring.active = true;
        lower.picture = 'curled';
        magnifier.active = false;
        owl.run('happy', together(moveTo({ x: 130 }, 0.3), scaleTo(1.35, 0.3)), bob(3), wait(0.3), 'caught');
        remark.run('lashes', wait(1.5), 'thief', place({ x: -50 }));
      },
      missed: () => {
        this.react(owl, 'dizzy');
        const answer = Number(differences.value);
        this.react(remark, answer === ANIMALS ? 'eachEye' : answer === ALL_EYES ? 'oneShort' : 'dizzy');
      },
    });
  }

  /** Shows in the lens what lies behind it. */
  override update() {
    const { upper, lower, lens, upperView, lowerView } = this;
    for (const [photo, view] of [
      [upper, upperView],
      [lower, lowerView],
    ] as const) {
      const { x, y } = photo.placeIn(lens);
      view.position = { x: ZOOM * x, y: ZOOM * y };
    }
  }
}
