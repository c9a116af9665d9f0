import {
  answerBox,
  bob,
  label,
  layer,
  levelScene,
  moveTo,
  picture,
  shield,
  stir,
  WriteLevel,
  wobble,
  wobbleAtTouch,
} from '#kit';

const curtainLooks = {
  shut: 'curtain1',
  ajar: 'curtainAjar',
  half: 'curtainHalf',
  drawn: 'curtain2',
  lifted: 'curtainLifted',
  up: 'curtainUp',
} as const;
/** The units by which a curtain must be pulled to the left or right, or up. */
const PULL = 55;

const scene = levelScene('睡着的小熊坐在几号座位？', {
  world: layer({
    carriage: picture('carriage', { y: 75 }),
    dogWindow: picture('windowSpr', { x: -168, y: 215 }, { dogSeat: label('1', { fontSize: 72 }) }),
    foxWindow: picture('windowSpr', { y: 215 }, { foxSeat: label('6', { fontSize: 72 }) }),
    bearWindow: picture(
      'windowSpr',
      { x: 168, y: 215 },
      { bearSeat: label('11', { fontSize: 72 }), curtain: picture(curtainLooks, { springy: false }) },
    ),
    ghostWindow: picture(
      'windowSpr',
      { y: 215 },
      { ghost: picture('ghost', { active: false }), ghostCurtain: picture(curtainLooks, { springy: false }) },
    ),
    dog: picture(
      { glad: 'dog', cross: 'dogCross', late: 'dogLate' },
      { x: -160, y: -53, scale: 0.94, life: 'breathe' },
    ),
    fox: picture({ calm: 'fox', cross: 'foxCross', late: 'foxLate' }, { y: -53, scale: 0.94, life: 'breathe' }),
    bear: picture(
      { asleep: 'bear', frowning: 'bearFrowning', awake: 'bearAwake' },
      { x: 160, y: -53, scale: 0.94, life: 'breathe' },
    ),
  }),
  announcement: picture('announcement', { x: 0, y: 318, active: false, life: 'shiver' }),
  input: answerBox({ hint: '请输入答案', keepsText: true }),
});

/**
 * "What's the number of the sleeping bear's seat?" 11: it stands on the window, behind the curtain. The first pull to
 * either side draws it half, and shows only one of the two digits: but 1 is the dog's seat. The second pull draws it
 * fully, and two pulls upwards raise it. A tap draws it as well, and the light falls on the bear. Another curtain, off
 * the screen to the left, hides a ghost that travels without a ticket.
 */
export class LevelSorn5_204 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, bearWindow, curtain, ghostWindow, ghost, ghostCurtain, dog, fox, bear, input, announcement } = this;
    const grumble = () => {
      curtain.runIfIdle(wobble(2));
      this.react(bear, 'frowning');
    };

    const draw = (one: typeof curtain, side: number) => {
      one.scaleX = side;
      one.picture = one === curtain && one.picture === 'shut' ? 'half' : 'drawn';
      if (one === ghostCurtain) ghost.active = true;
    };

    const raise = (one: typeof curtain) => {
      one.picture = one === curtain && one.picture === 'shut' ? 'lifted' : 'up';
      if (one === ghostCurtain) ghost.active = true;
    };

    this.add_outside_the_window_left(ghostWindow, ghostWindow.width / 2);
    this.clickMainLayer(world);
    for (const window of [bearWindow, ghostWindow]) shield(window);
    for (const one of [curtain, ghostCurtain]) {
      stir(one);
      this.slideTarget({
        elementNode: one,
        direction: 'leftX',
        winDis: PULL,
        showLose: false,
        missCallback: ({ start, point }) => {
          if (point.x - start.x >= PULL) draw(one, -1);
          else if (point.y - start.y >= PULL) raise(one);
          // Pulled down, it gives at its free edge.
          else if (one.picture === 'shut') this.react(one, 'ajar', 0.6);
        },
        endCallback: () => draw(one, 1),
      });
      this.clickCallBack({
        elementNode: one,
        endCallback: () => {
          draw(one, Math.sign(one.scaleX));
          if (one === curtain) grumble();
        },
      });
    }
    wobbleAtTouch(dog, fox, bear);
    input.onOk = () => {
      if (/^\s*0*11\s*$/.test(input.value)) {
        this.right(input, 3);
        if (curtain.picture !== 'up') curtain.picture = 'drawn';
        world.run(moveTo({ x: 0, y: 0 }, 0.1));
        bear.picture = 'awake';
        // Nobody else has watched the stops either.
        this.after(1.1, () => {
          for (const one of [dog, fox]) {
            one.picture = 'late';
            one.run(bob(1));
          }
        });
        this.after(2, () => {
          announcement.active = true;
        });
        return;
      }
      this.wrong(input);
      const owner = { 1: dog, 6: fox }[Number(input.value)];
      if (owner) {
        this.react(owner, 'cross');
        owner.runIfIdle(wobble(2));
      }
      this.after(0.3, () => input.clear());
    };
  }
}
