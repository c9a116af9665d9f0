import { area, hide, levelScene, moveBy, moveTo, outlinesMeet, picture, SornLevel, set, wait } from '#kit';

/** The earplugs, without the boy's face between them. */
const EARPLUGS = [
  [-95, 27],
  [-38, 27],
  [-38, -26],
  [38, -26],
  [38, 27],
  [95, 27],
  [95, -27],
  [-95, -27],
] as const;

/** The wolf in both steps of its dance, without the air beside its legs and ears. */
const WOLF = [
  [-100, 200],
  [115, 200],
  [139, 60],
  [139, 0],
  [75, -60],
  [75, -200],
  [-63, -200],
  [-63, -125],
  [-138, -60],
  [-138, 0],
] as const;

const scene = levelScene('大灰狼听着音乐跳个没完，怎么赶走它？', {
  village: picture('village', { y: -40 }),
  tube: picture('tube', { x: -140, y: 10 }),
  sound: picture(['sound1', 'sound2'], { x: -124, y: 180, life: 'float' }),
  wolf: picture({ wolf1: 'wolf1', wolf2: 'wolf2', puzzled: 'wolfPuzzled' }, { x: 113, y: 40, outline: WOLF }),
  stuck: picture('stuck', { x: -105, y: 105, active: false }),
  boy: picture(
    { annoyed: 'boy', deafened: 'boyDeafened', glad: 'boyGlad', dancing: 'boyDancing' },
    { x: -140, y: -295, life: 'breathe' },
  ),
  earplugs: area(
    { x: -140, y: -260, width: 190, height: 54, outline: EARPLUGS, exact: true },
    { earplug1: picture('earplug', { x: -70 }), earplug2: picture('earplug', { x: 70 }) },
  ),
});

/** Where the earplugs sit, from the wolf's middle. */
const IN_EARS = { x: 0, y: 140 };
/** The units that the wolf runs off to the right, with the earplugs. */
const AWAY = 400;
/** How far each earplug lies from the middle of the head. */
const EAR_X = 62;

/**
 * "The wolf dances to the music without end. How to drive it away?" Put the earplugs into its ears: no music, no dance.
 */
export class LevelSorn18_24 extends SornLevel.on(scene) {
  openTouch() {
    const { tube, sound, wolf, stuck, boy, earplugs, earplug1, earplug2 } = this;
    sound.flip(['sound1', 'sound2'], { fps: 10, times: Infinity });
    wolf.flip(['wolf1', 'wolf2'], { fps: 8, times: Infinity });
    this.decoy([boy, sound, wolf, tube], 'tap', (_touch, thing) => {
      this.react(boy, 'deafened');
      if (thing === tube) this.showBriefly(stuck);
    });
    this.drag(earplugs, {
      fits: () => outlinesMeet(earplugs, wolf),
      moved: () => {
        boy.picture = 'deafened';
      },
      missed: () => {
        boy.picture = 'annoyed';
      },
      hit: () => {
        this.right(wolf, 2.8);
        wolf.picture = 'wolf1';
        wolf.adopt(earplugs);
        this.put(earplugs, IN_EARS, 0);
        this.put(earplug1, { x: -EAR_X });
        this.put(earplug2, { x: EAR_X });
        wolf.run(wait(0.4), 'puzzled', wait(0.4), set({ scaleX: -1 }), moveBy({ x: AWAY }, 0.8), hide());
        // Now there's another who dances without end.
        boy.run('glad', wait(1.4), moveTo({ x: 75, y: -260 }, 0.3));
        this.after(1.4, () => boy.flip(['glad', 'dancing'], { fps: 5, times: Infinity }));
      },
    });
    this.touch(earplugs, 'taken', () => {
      boy.picture = 'annoyed';
    });
  }
}
