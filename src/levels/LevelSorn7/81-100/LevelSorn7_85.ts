import { area, bob, isTap, levelScene, meet, offer, picture, RED, WriteLevel, wobble } from '#kit';

const scene = levelScene(
  { speaker: '爸爸说：', plea: '宝宝睡了，请安静。', task: '怎样告诉大家又不吵醒他？' },
  {
    street: picture('night', { y: -40 }),
    taxi: picture(
      { asleep: 'car', crying: 'taxiCrying', peaceful: 'taxiPeaceful', dadAsleep: 'taxiDadAsleep' },
      { y: 20, springy: false },
    ),
    board: area({ y: 165, width: 350, height: 90 }),
    drummer: picture({ drumming: 'drummer', tiptoeing: 'drummerTiptoes' }, { x: 160, y: -262, life: 'breathe' }),
    noise: picture({ boom: 'boom', hush: 'hush', unread: 'unread' }, { x: -20, y: -190, life: 'float' }),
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
 * the question to the display board on the roof. Then the baby needs them for Dad.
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

    plea.z = 1;
    this.clickTarget({
      elementNode: plea,
      limitedRange: 'default',
      endType: 'crashCallbackNotClick',
      crashResultFun: () => meet(plea, board),
      crashOtherEndCallback: (event) => {
        if (isTap(event)) return offer(plea);
        if (!meet(plea, drummer)) return;
        this.react(noise, 'unread');
        drummer.runIfIdle(wobble());
      },
      endCallback: () => {
        plea.scale = board.width / plea.width;
        plea.tint = RED;
        plea.position = board.position;
        speaker.x = 0;
        this.right(drummer, 2.8);
        taxi.picture = 'peaceful';
        drummer.picture = 'tiptoeing';
        drummer.run(bob(2));
        noise.picture = 'hush';
        // In such silence, somebody else has nodded off.
        this.after(1.3, () => {
          taxi.picture = 'dadAsleep';
          plea.text = '爸爸睡了，请安静。';
        });
      },
    });
  }
}
