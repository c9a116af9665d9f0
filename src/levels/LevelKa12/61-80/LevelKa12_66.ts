import {
  area,
  hide,
  levelScene,
  meet,
  middleOf,
  moveTo,
  picture,
  scaleTo,
  set,
  together,
  turnTo,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

/** What is seen of the baby above the cradle. */
const BABY = [
  [-75, -130],
  [75, -130],
  [183, 75],
  [36, 220],
  [-36, 220],
  [-183, 75],
] as const;

const scene = levelScene('半夜了，怎么哄宝宝睡觉？', {
  bedroom: picture('bedroom', { y: -40 }),
  cradle: picture('fetal', { x: -40, y: -270 }),
  beat: picture('Jitter_line', { x: -40, y: 40, life: 'shiver' }),
  baby: picture(
    {
      dancing: 'baby_1',
      dancing2: 'baby_2',
      shaking: 'baby_4',
      shaking2: 'baby_5',
      yawning: 'babyYawning',
      asleep: 'baby_3',
    },
    { x: -40, y: -85, outline: BABY, exact: true },
    {
      // Up to its forehead: headphones that are lifted a little still sit on it.
      head: area({ y: 89, width: 60, height: 62 }),
      // What is seen of it between the headphones.
      face: area({ y: 95, width: 156, height: 180 }),
    },
  ),
  cradleFront: picture('cradleFront', { x: -40, y: -270 }),
  notes: picture({ notes1: 'film_1', notes2: 'film_2' }, { x: 60, y: 235, life: 'float' }),
  headset: picture('headset', { x: -40, y: 42, scale: 0.88, life: 'shiver' }),
  cat: picture(
    { suffering: 'cat', dancing: 'catDancing', dancing2: 'catDancing2' },
    { x: 178, y: -318, life: 'shiver' },
  ),
  milk: picture('milk', { x: -196, y: -385 }),
  snores: picture('snores', { x: 150, y: 170, active: false, life: 'float' }),
});

/** Where the baby has sunk into the cradle, up to its cheeks. */
const IN_THE_CRADLE = { x: -30, y: -180 };

/**
 * "It's midnight. How do you get the baby to sleep?" Take its headphones off. Patting it only makes it dance, and its
 * milk is a rattle to it. The cat, which couldn't sleep either, then dances itself.
 */
export class LevelKa12_66 extends WriteLevel.on(scene) {
  openTouch() {
    const { beat, baby, head, face, notes, headset, cat, milk, snores } = this;
    const dance = () => {
      baby.flip(['dancing', 'dancing2'], { fps: 4, times: 2 });
      notes.flip(['notes1', 'notes2'], { fps: 4, times: 2 });
    };
    this.clickCallBack({
      elementNode: baby,
      endCallback: (event) => {
        this.showCross(event);
        dance();
      },
    });
    this.clickTarget({
      elementNode: milk,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallbackNotClick',
      crashResultFun: () => false,
      crashOtherEndCallback: () => {
        this.flash(milk, { active: false }, 2);
        this.react(baby, 'shaking', 2);
        baby.flip(['shaking', 'shaking2'], { fps: 4, times: 4 });
        notes.flip(['notes1', 'notes2'], { fps: 4, times: 4 });
      },
    });
    // On a narrow screen there is no room beside the head for all of it.
    const isOff = () => !meet(middleOf(headset, 0.8, 1), head);
    const hear = (music: boolean) => {
      beat.active = notes.active = music;
      baby.picture = music ? 'dancing' : 'yawning';
    };
    wobbleAtTouch(cat);
    let carried = false;
    this.clickTarget({
      elementNode: headset,
      stopPropagation: true,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallbackNotClick',
      startCallback: () => {
        carried = false;
      },
      moveCallback: () => {
        carried = true;
        hear(!isOff());
      },
      takenCallback: () => hear(true),
      crashResultFun: isOff,
      crashOtherEndCallback: (event) => {
        if (!carried && face.covers(event.point)) this.showCross(event);
        else this.wrong(event, 'click');
        hear(true);
        headset.runIfIdle(wobble(3));
        dance();
      },
      endCallback: () => {
        this.right(baby, 2.4);
        hear(false);
        snores.active = true;
        baby.run('asleep', set({ life: 'breathe' }), together(moveTo(IN_THE_CRADLE, 0.6), turnTo(12, 0.6)));
        headset.run(set({ life: undefined }), together(moveTo(cat, 0.4), scaleTo(0.58, 0.4)), hide(), () => {
          cat.life = undefined;
          cat.flip(['dancing', 'dancing2'], { fps: 3, times: Infinity });
        });
        // Now the cat has the music.
        notes.run(wait(0.4), set({ x: 165, y: -160, scale: 0.6, active: true }));
      },
    });
  }
}
