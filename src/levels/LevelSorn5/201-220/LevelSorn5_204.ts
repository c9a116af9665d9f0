import {
  answerBox,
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

const curtainLooks = { shut: 'curtain1', ajar: 'curtainAjar', drawn: 'curtain2' } as const;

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
    dog: picture('dog', { x: -168, y: -45, life: 'breathe' }),
    fox: picture('fox', { y: -45, life: 'breathe' }),
    bear: picture(
      { asleep: 'bear', frowning: 'bearFrowning', awake: 'bearAwake' },
      { x: 168, y: -45, life: 'breathe' },
    ),
  }),
  input: answerBox({ hint: '请输入答案', keepsText: true }),
});

/**
 * "What's the number of the sleeping bear's seat?" 11: it stands on the window, behind the curtain, which a swipe to the
 * left draws. A second curtain, off the screen to the left, hides a ghost that travels without a ticket.
 */
export class LevelSorn5_204 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, bearWindow, curtain, ghostWindow, ghost, ghostCurtain, dog, fox, bear, input } = this;
    const grumble = () => {
      curtain.runIfIdle(wobble(2));
      this.react(bear, 'frowning');
    };

    this.add_outside_the_window_left(ghostWindow, ghostWindow.width / 2);
    this.clickMainLayer(world);
    for (const window of [bearWindow, ghostWindow]) shield(window);
    for (const one of [curtain, ghostCurtain]) {
      stir(one);
      this.slideTarget({
        elementNode: one,
        direction: 'leftX',
        wrongCallback: grumble,
        // Pulled another way, it gives at its free edge.
        missCallback: () => this.react(one, 'ajar', 0.6),
        endCallback: () => {
          one.picture = 'drawn';
          if (one === ghostCurtain) ghost.active = true;
        },
      });
    }
    wobbleAtTouch(dog, fox, bear);
    input.onOk = () => {
      if (/^\s*0*11\s*$/.test(input.value)) {
        this.right(input);
        curtain.picture = 'drawn';
        world.run(moveTo({ x: 0, y: 0 }, 0.1));
        bear.picture = 'awake';
        return;
      }
      this.wrong(input);
      this.after(0.3, () => input.clear());
    };
  }
}
