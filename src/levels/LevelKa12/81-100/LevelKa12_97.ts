import {
  area,
  fadeTo,
  hopBy,
  label,
  levelScene,
  meetAlone,
  middleOf,
  moveBy,
  picture,
  plate,
  WHITE,
  WriteLevel,
  wobble,
} from '#kit';

const scene = levelScene('拍合影啦，怎样让后面那位也露脸？', {
  palace: picture('palace', { y: -40 }),
  dad: picture(
    { smiling: 'boy_1', squashed: 'dadSquashed', teased: 'dadTeased' },
    { x: -150, y: -40, life: 'breathe' },
  ),
  clerk: picture({ smiling: 'girl_2', squashed: 'clerkSquashed' }, { x: 150, y: -40, life: 'breathe' }),
  man: picture({ nipped: 'boy_2', found: 'boy_3' }, { x: 0, y: -5, active: false }),
  fingers: picture('fingers', { x: 40, y: 120, life: 'sway' }),
  singer: picture({ smiling: 'girl_1', crouching: 'singerCrouching' }, { x: 0, y: -60 }),
  // Dad's hand, which is seen beside the singer's elbow.
  dadsHand: area({ x: -93, y: -105, width: 40, height: 56 }),
  wonder: picture('question', { x: 110, y: -170, active: false }),
  remark: picture(
    {
      none: null,
      noRoom: 'noRoom',
      keepStill: 'keepStill',
      later: 'later',
      ouch: 'ouch',
      taller: 'taller',
      inTheWay: 'inTheWay',
    },
    { y: 250 },
  ),
  camera: picture('block', { x: -180, y: -345 }),
  stool: picture('stool', { x: -50, y: -375 }),
  sweets: picture('sweets', { x: 70, y: -365 }),
  teeth: picture('tooth', { x: 184, y: -365 }),
  print: picture(
    'print',
    { y: -40, active: false, springy: false },
    // "Four smiles, and a pair of rabbit's ears."
    { caption: label('四张笑脸，一对兔耳', { y: -340, fontSize: 50 }) },
  ),
  flashlight: plate({ y: -40, width: 510, height: 820, cornerRadius: 28, tint: WHITE, active: false }),
});

/** How far the singer can be moved up and down, and how far down she must go, in units. */
const RANGE = 30;
const LOW_ENOUGH = 20;

/** The stool and the singer while she stands on it. */
const UNDER_HER_FEET = { x: 0, y: -215, scale: 1.35, isNotMove: true };
const ON_THE_STOOL = { y: 38 };

/**
 * "We're taking a photo. How does the one at the back get his face into it?" Pull the singer in front of him down. To
 * the sides there's no room, and she thinks that the stool is for her.
 */
export class LevelKa12_97 extends WriteLevel.on(scene) {
  openTouch() {
    const {
      dad,
      dadsHand,
      clerk,
      man,
      fingers,
      singer,
      wonder,
      remark,
      camera,
      stool,
      sweets,
      teeth,
      print,
      flashlight,
    } = this;

    const say = (speaker: { x: number }, words: typeof remark.picture, seconds?: number) => {
      remark.x = speaker.x * 0.6;
      this.react(remark, words, seconds);
    };
    for (const [thing, speaker, answer] of [
      [camera, dad, 'keepStill'],
      [sweets, clerk, 'later'],
    ] as const)
      this.clickTarget({
        elementNode: thing,
        singlePoint: true,
        limitedRange: 'visible',
        wrongCallback: () => say(speaker, answer),
      });
    // Whoever it is meant for, she steps onto it.
    this.clickTarget({
      elementNode: stool,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: () => {
        if (stool.isNotMove) return;
        stool.position = stool.startPos;
        this.flash(stool, UNDER_HER_FEET, 2.2);
        this.flash(singer, ON_THE_STOOL, 2.2);
        this.flash(fingers, { active: false }, 2.2);
        say(singer, 'taller', 2.2);
      },
    });
    this.clickTarget({
      elementNode: teeth,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallback',
      // His arms are wide only once he is nipped.
      crashResultFun: () => meetAlone(teeth, middleOf(man, 0.5, 1)),
      endCallback: () => {
        teeth.active = false;
        man.active = true;
        man.run(hopBy({ x: 0 }, 0.6, { height: 60, hops: 2 }));
        say(man, 'ouch', 3);
      },
    });
    const squash = (neighbour: typeof dad | typeof clerk) => {
      if (neighbour === clerk) this.react(clerk, 'squashed', 0.8);
      else this.react(dad, 'squashed', 0.8);
      say(neighbour, 'noRoom');
    };
    this.clickError({ elementNode: clerk, wrongCallback: () => squash(clerk) });
    dad.on('move', () => squash(dad));
    // His arm stretches, but he doesn't grow.
    this.clickTarget({
      elementNode: fingers,
      singlePoint: true,
      limitedRange: 'custom',
      limitedCustomArr: { xMin: fingers.x - 12, xMax: fingers.x + 12, yMin: fingers.y, yMax: fingers.y + 45 },
      endType: 'crashCallbackNotClick',
      crashResultFun: () => {
        say(man, 'inTheWay');
        fingers.run(wobble(3));
        return false;
      },
    });
    // A finger on her ends the joke with the stool, so that she can be pulled down at once.
    singer.on('start', () => {
      for (const thing of [stool, singer, fingers]) this.flash(thing, {}, 0);
    });
    this.clickTarget({
      elementNode: singer,
      singlePoint: true,
      moveX: false,
      limitedRange: 'custom',
      limitedCustomArr: { yMin: singer.y - RANGE, yMax: singer.y + RANGE },
      endType: 'crashCallbackNotBack',
      moveCallback: (event) => {
        if (singer.y >= singer.startPos.y - LOW_ENOUGH) return;
        this.right(event, 2.6);
        man.active = true;
        man.picture = 'found';
        fingers.active = false;
        singer.picture = 'crouching';
        singer.run(moveBy({ y: -40 }, 0.2));
        // Now that he is seen, his fingers are free to be somebody's rabbit ears.
        this.after(1, () => {
          for (const thing of [camera, stool, sweets, teeth]) thing.active = false;
          dad.picture = 'teased';
          for (const sitter of [dad, clerk, man, singer]) sitter.life = undefined;
          print.active = true;
          flashlight.active = true;
          flashlight.run(fadeTo(0, 0.7));
        });
      },
    });
    // Pushed to the side, she only squashes her neighbours.
    this.clickTarget({
      elementNode: singer,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: ({ start, point }) => {
        if (Math.abs(point.x - start.x) >= 30) squash(point.x > start.x ? clerk : dad);
      },
    });
    // He has a look from the front, and goes back to his place.
    let looking = false;
    const look = () => {
      if (looking) return;
      looking = true;
      const place = dad.position;
      wonder.active = man.active;
      dad.position = { x: singer.x + 30, y: singer.y - 130 };
      this.after(0.5, () => {
        looking = false;
        wonder.active = false;
        dad.position = place;
      });
    };
    for (const part of [dad, dadsHand]) this.clickCallBack({ elementNode: part, endCallback: look });
  }
}
