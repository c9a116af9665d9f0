import { area, bob, levelScene, mask, picture, WriteLevel, wobbleAtTouch } from '#kit';

const scene = levelScene('包里的小鸟老夸她，怎样让她不再害羞？', {
  park: picture('station', { y: -40 }),
  woman: picture({ hiding: 'girl', shyer: 'womanShyer', relaxed: 'womanRelaxed' }, { x: 145, y: -90, life: 'breathe' }),
  backpack: picture(
    { open: 'boy1', shut: 'boy2' },
    { x: -105, y: -100, springy: false },
    {
      view: mask(
        {},
        {
          lining: picture('lining'),
          lunch: picture('lunch', { x: -50, y: -100 }),
          poems: picture('poems', { x: 50, y: -105 }),
        },
      ),
    },
  ),
  bird: picture({ gazing: 'bird', singing: 'birdSinging' }, { x: -105, y: -50, life: 'sway' }),
  zipper: picture('zipper', { x: -105, y: -186 }),
  remark: picture({ praise: 'praise', louder: 'louder', muffled: 'muffled' }, { x: -70, y: 160, life: 'float' }),
  handle: area(
    { x: -160, y: -340, width: 150, height: 150 },
    { glass: picture('mirror', { x: 14, y: -14 }), lens: area({ x: -6, y: 6, width: 10, height: 10 }) },
  ),
  headphones: picture('disturb', { x: -20, y: -370 }),
  latchkey: picture('key', { x: 88, y: -370 }),
  peg: picture('clip', { x: 185, y: -370 }),
});

/** The length of the zip, and how far up its pull must be let go. */
const ZIP = 130;
const CLOSED = 90;
/** The radius of the lens. */
const LENS = 52;

/**
 * "The bird in the backpack keeps praising her. How do you stop her blushing?" Pull the zip up: then nobody hears the
 * flatterer.
 */
export class LevelSorn7_148 extends WriteLevel.on(scene) {
  openTouch() {
    const { woman, backpack, bird, remark, headphones, latchkey, peg } = this;
    const flatter = () => {
      this.react(bird, 'singing');
      this.react(remark, 'louder');
      this.react(woman, 'shyer');
    };
    for (const decoy of [headphones, latchkey, peg])
      this.clickTarget({
        elementNode: decoy,
        stopPropagation: true,
        limitedRange: 'default',
        wrongCallback: flatter,
      });
    for (const one of [backpack, woman]) this.clickError({ elementNode: one });
    wobbleAtTouch(bird);
    this.clickzipper();
    this.clickMagnifier();
  }

  clickzipper() {
    const { woman, backpack, view, bird, zipper, remark } = this;
    this.clickTarget({
      elementNode: zipper,
      moveX: false,
      limitedRange: 'custom',
      limitedCustomArr: { yMin: zipper.y, yMax: zipper.y + ZIP },
      endType: 'crashCallback',
      crashResultFun: () => zipper.y >= zipper.startPos.y + CLOSED,
      endCallback: () => {
        this.right(backpack);
        view.active = false;
        bird.active = false;
        zipper.y = zipper.startPos.y + ZIP;
        backpack.picture = 'shut';
        remark.picture = 'muffled';
        woman.picture = 'relaxed';
        woman.run(bob());
      },
    });
  }

  clickMagnifier() {
    const { view, handle, lens } = this;
    this.clickTarget({
      elementNode: handle,
      singlePoint: true,
      limitedRange: 'custom',
      moveCallback: () => this.drawCircleInMask(view, lens.toWorld({ x: 0, y: 0 }), LENS),
      endCallback: () => view.clear(),
    });
  }
}
