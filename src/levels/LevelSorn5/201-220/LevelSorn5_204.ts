import {
  answerBox,
  bob,
  label,
  layer,
  levelScene,
  moveTo,
  picture,
  shield,
  show,
  stir,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

/** Hangs from its left end, and grows narrower as it is drawn: the window beside it is free then. */
const hungCurtain = () =>
  picture({ shut: 'curtain1', half: 'curtainHalf', drawn: 'curtain2' }, { x: -83, anchorX: 0, springy: false });

const scene = levelScene('睡着的小熊坐在几号座位？', {
  world: layer({
    carriage: picture('carriage', { y: 75 }),
    dogWindow: picture('windowSpr', { x: -168, y: 215 }, { dogSeat: label('1', { fontSize: 72 }) }),
    foxWindow: picture('windowSpr', { y: 215 }, { foxSeat: label('6', { fontSize: 72 }) }),
    bearWindow: picture(
      'windowSpr',
      { x: 168, y: 215 },
      { bearSeat: label('11', { fontSize: 72 }), curtain: hungCurtain() },
    ),
    ghostWindow: picture(
      'windowSpr',
      { y: 215 },
      { ghost: picture('ghost', { active: false }), ghostCurtain: hungCurtain() },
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
 * "What's the number of the sleeping bear's seat?" 11: it stands on the window, behind the curtain. A pull to the left
 * draws that. A shorter one shows only one of the two digits, and 1 is the dog's seat. Another curtain, off the screen
 * to the left, hides a ghost that travels without a ticket.
 */
export class LevelSorn5_204 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, bearWindow, curtain, ghostWindow, ghost, ghostCurtain, dog, fox, bear, input, announcement } = this;
    this.add_outside_the_window_left(ghostWindow, ghostWindow.width / 2);
    this.clickMainLayer(world);
    for (const window of [bearWindow, ghostWindow]) shield(window);
    for (const one of [curtain, ghostCurtain]) {
      stir(one);
      this.slideTarget({
        elementNode: one,
        direction: 'leftX',
        wrongCallback: () => {
          one.runIfIdle(wobble(2));
          if (one === curtain) this.react(bear, 'frowning');
        },
        missCallback: ({ start, point }) => {
          if (point.x < start.x && one.picture === 'shut') this.react(one, 'half', 1);
        },
        endCallback: () => {
          one.picture = 'drawn';
          if (one === ghostCurtain) ghost.active = true;
        },
      });
    }
    wobbleAtTouch(dog, fox, bear);
    input.onOk = () => {
      // Full-width digits are digits too.
      const seat = Number(input.value.normalize('NFKC'));
      if (seat === 11) {
        this.right(input, 3);
        curtain.picture = 'drawn';
        world.run(moveTo({ x: 0, y: 0 }, 0.1));
        bear.picture = 'awake';
        // Nobody else has watched the stops either.
        for (const one of [dog, fox]) one.run(wait(1.1), 'late', bob(1));
        announcement.run(wait(2), show());
        return;
      }
      this.wrong(input);
      const owner = { 1: dog, 6: fox }[seat];
      if (owner) {
        this.react(owner, 'cross');
        owner.runIfIdle(wobble(2));
      }
      this.after(0.3, () => input.clear());
    };
  }
}
