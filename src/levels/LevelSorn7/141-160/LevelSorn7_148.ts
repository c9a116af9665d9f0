import {
  area,
  hide,
  hopTo,
  isTap,
  levelScene,
  mask,
  meet,
  type Node,
  offer,
  picture,
  place,
  set,
  show,
  times,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** The tent, without the evening on both sides of its top. */
const TENT = [
  [-180, -150],
  [-50, 150],
  [50, 150],
  [180, -150],
] as const;

const scene = levelScene('小鸟露营冷得睡不着，怎么办？', {
  camp: picture({ evening: 'station', night: 'campNight' }, { y: -40, springy: false }),
  camper: picture(
    { worried: 'girl', helpless: 'camperHelpless', left: 'camperLeft', stargazing: 'camperLies' },
    { x: 160, y: -130, life: 'breathe' },
  ),
  tent: picture(
    { open: 'boy1', shut: 'boy2' },
    { x: -75, y: -120, springy: false, outline: TENT, exact: true },
    {
      view: mask(
        {},
        {
          lining: picture('lining'),
          lunch: picture('lunch', { x: -96, y: -82 }),
          poems: picture('poems', { x: 96, y: -82 }),
        },
      ),
    },
  ),
  bird: picture({ freezing: 'bird', sneezing: 'birdSneezing' }, { x: -46, y: -182, life: 'shiver' }),
  scarf: picture('scarf', { x: 156, y: -150, springy: false }),
  zipper: picture('zipper', { x: -75, y: -264 }),
  wind: picture('wind', { x: 120, y: 230, life: 'float' }),
  remark: picture(
    {
      cold: 'cold',
      draught: 'draught',
      colder: 'colder',
      tooSmall: 'tooSmall',
      blown: 'blown',
      goodNight: 'goodNight',
    },
    { x: -70, y: 140, life: 'float' },
  ),
  outside: picture('outside', { x: 144, y: 78, active: false }),
  handle: area(
    { x: -150, y: -350, width: 170, height: 170, emptyCorners: { upperRight: [70, 75] } },
    { glass: picture('mirror', { x: 4, y: -4 }), lens: area({ x: -16, y: 16, width: 10, height: 10 }) },
  ),
  headphones: picture('disturb', { x: -20, y: -370 }),
  latchkey: picture('key', { x: 88, y: -370 }),
  peg: picture('clip', { x: 185, y: -370 }),
  counting: picture('counting', { x: 110, y: -245, active: false }),
});

/** The length of the zip, and how far up its pull must be let go, in units: from there it runs to the top by itself. */
const ZIP = 212;
const FAR_ENOUGH = 20;
/** Where the wind plays with the scarf. */
const IN_THE_WIND = { x: 130, y: 245 };
/** The seconds from the win until it gets dark. */
const NIGHT = 1.9;
/** The radius of the lens. */
const LENS = 52;

/**
 * "The bird is camping, and too cold to sleep. What now?" Pull the zip of its tent up: the wind comes in at the door.
 * It also blows away the scarf that the bird asks for. In the end the camper is the one without a bed.
 */
export class LevelSorn7_148 extends WriteLevel.on(scene) {
  openTouch() {
    const { camper, tent, bird, scarf, remark, headphones, latchkey, peg } = this;
    const sneeze = () => this.react(bird, 'sneezing');
    // After the first flop the bird knows what is wrong.
    const feelDraught = () => {
      remark.picture = 'draught';
    };
    const complain = (tool: Node) => {
      this.react(bird, 'sneezing');
      feelDraught();
      this.react(remark, tool === headphones ? 'colder' : 'tooSmall');
      this.react(camper, 'helpless');
    };
    for (const decoy of [headphones, latchkey, peg])
      this.clickTarget({
        elementNode: decoy,
        stopPropagation: true,
        limitedRange: 'default',
        wrongCallback: () => complain(decoy),
      });
    this.clickTarget({
      elementNode: scarf,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) {
          this.wrong(event, 'click');
          sneeze();
          return offer(scarf);
        }
        if (!meet(scarf, tent)) return this.moveTargetTo(scarf);
        this.react(bird, 'sneezing', 2.4);
        feelDraught();
        this.react(remark, 'blown', 2.4);
        this.react(camper, 'helpless', 2.4);
        scarf.runUntouched(
          hopTo(IN_THE_WIND, 0.6, { height: 60 }),
          times(3, wobble(1, 14)),
          hopTo(scarf.startPos, 0.6, { height: 40 }),
        );
      },
    });
    for (const one of [tent, camper]) this.clickError({ elementNode: one, wrongCallback: sneeze });
    this.clickzipper();
    this.clickMagnifier();
  }

  clickzipper() {
    const { camp, camper, tent, view, bird, scarf, zipper, wind, remark, outside, counting } = this;
    this.clickTarget({
      elementNode: zipper,
      moveX: false,
      limitedRange: 'custom',
      limitedCustomArr: { yMin: zipper.y, yMax: zipper.y + ZIP },
      endType: 'crashCallback',
      crashResultFun: () => zipper.y >= zipper.startPos.y + FAR_ENOUGH,
      wrongCallback: () => this.react(bird, 'sneezing'),
      endCallback: () => {
        this.right(tent, 3);
        for (const one of [view, bird, wind]) one.active = false;
        zipper.y = zipper.startPos.y + ZIP;
        tent.picture = 'shut';
        remark.run('goodNight', wait(NIGHT), hide());
        // And where does the camper sleep?
        outside.run(wait(0.8), show(), wait(NIGHT - 0.8), hide());
        camper.run(wait(0.8), 'left', wait(NIGHT - 0.8), 'stargazing', place({ x: 10, y: -350 }));
        scarf.run(wait(NIGHT), set({ rotation: -90 }), place({ x: 14, y: -354 }));
        camp.run(wait(NIGHT), 'night');
        counting.run(wait(NIGHT), show());
        for (const tool of [this.handle, this.headphones, this.latchkey, this.peg]) tool.run(wait(NIGHT), hide());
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
