import { area, bob, isTap, levelScene, meet, offer, picture, RED, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene(
  { speaker: '爸爸说：', plea: '宝宝睡了，请安静。', task: '怎样告诉大家又不吵醒他？' },
  {
    street: picture('night', { y: -40 }),
    taxi: picture({ asleep: 'car', crying: 'taxiCrying', peaceful: 'taxiPeaceful' }, { y: 20, springy: false }),
    board: area({ y: 165, width: 350, height: 90 }),
    drummer: picture(
      { drumming: 'drummer', tiptoeing: 'drummerTiptoes', asleep: 'drummerAsleep' },
      { x: 160, y: -286, life: 'breathe' },
    ),
    noise: picture({ boom: 'boom', hush: 'hush', unread: 'unread', none: null }, { x: -20, y: -190, life: 'float' }),
    wail: picture('wail', { x: -70, y: 165, active: false }),
    tools: [
      picture('bomb', { x: -190, y: -370 }),
      picture('horn', { x: -75, y: -370 }),
      picture('stone', { x: 40, y: -370 }),
    ],
  },
);

/**
 * "Dad says: 'The baby is asleep, please be quiet.' How does one tell everybody without waking it?" Drag those words of
 * the question to the display board on the roof. Then even the drummer falls asleep.
 */
export class LevelSorn7_85 extends WriteLevel.on(scene) {
  openTouch() {
    const { speaker, plea, taxi, board, drummer, noise, wail, tools } = this;
    const wakeBaby = () => {
      this.react(taxi, 'crying');
      this.showBriefly(wail);
    };
    for (const tool of tools) this.clickTarget({ elementNode: tool, limitedRange: 'default', wrongCallback: wakeBaby });
    this.clickError({ elementNode: taxi, wrongCallback: wakeBaby });
    drummer.on('start', () => drummer.runIfIdle(wobble()));

    plea.z = 1;
    this.clickTarget({
      elementNode: plea,
      limitedRange: 'default',
      endType: 'crashCallbackNotClick',
      crashResultFun: () => meet(plea, board),
      crashOtherEndCallback: (event) => {
        if (isTap(event)) return offer(plea);
        if (meet(plea, drummer)) this.react(noise, 'unread');
      },
      endCallback: () => {
        plea.scale = board.width / plea.width;
        plea.tint = RED;
        plea.position = board.position;
        speaker.x = 0;
        this.right(plea, 2.8);
        taxi.picture = 'peaceful';
        drummer.run('tiptoeing', bob(2), wait(0.7), 'asleep');
        noise.run('hush', wait(1.3), 'none');
      },
    });
  }
}
