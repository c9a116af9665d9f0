import { engine, label, levelScene, picture, pulse, SornLevel, show, textBox, wait } from '#kit';

/** The borders of the speech bubbles that are not stretched. */
const SLICES = { top: 18, bottom: 24, left: 46, right: 46 };
/** What a bubble is wider than its text. */
const MARGIN = 24;
const FONT = { fontSize: 32, y: 5 };

const scene = levelScene('快找到人工客服！', {
  bg: picture('bg', { y: -40 }),
  robot: picture('robot', { x: -198, y: 5, life: 'breathe' }),
  frame1: picture(
    'bubble1',
    { x: 11, y: 5, width: 310, height: 116, slices: SLICES },
    { greeting: label('您好，转人工服务\n请回复人工客服哦', FONT) },
  ),
  player: picture({ calm: 'player', cross: 'playerCross', glad: 'playerGlad' }, { x: 198, y: -112, active: false }),
  frame2: picture('bubble2', { y: -112, height: 84, slices: SLICES, active: false }, { request: label('', FONT) }),
  replier: picture({ robot: 'robot', agent: 'agent' }, { x: -198, y: -222, active: false }),
  frame3: picture('bubble1', { y: -222, height: 84, slices: SLICES, active: false }, { reply: label('', FONT) }),
  box: picture('box', { x: -70, y: -385 }),
  entry: textBox({ x: -70, y: -385, width: 300, height: 76, fontSize: 32, placeholder: '请输入答案', maxLength: 12 }),
  send: picture('bt', { x: 175, y: -385 }),
  clerk: picture('clerk', { y: 122, active: false }),
  atLast: picture('atLast', { x: 88, y: 245, active: false }),
});

const PASSWORD = '人工客服哦';
/** The seconds for which a wrong answer stands, and no other can be typed. */
const LOCKED = 1;

/** "Find a human agent, quick." Reply with the whole phrase that the robot asks for, and that includes its "哦". */
export class LevelSorn18_2 extends SornLevel.on(scene) {
  openTouch() {
    const { frame1, player, frame2, request, replier, frame3, reply, entry, send, box, clerk, atLast } = this;
    const talk = [frame2, player, frame3, replier];
    const say = (text: string) => {
      reply.text = text;
      frame3.width = reply.width + MARGIN;
      frame3.x = -144 + frame3.width / 2;
      for (const thing of talk) thing.active = true;
    };
    entry.node.on('return', () => engine.fingers.tapOn(send));
    this.touch(send, { silent: true, when: () => entry.enabled && entry.text !== '' }, () => {
      const text = entry.text;
      entry.text = '';
      entry.enabled = false;
      request.text = text;
      frame2.width = request.width + MARGIN;
      frame2.x = 141 - frame2.width / 2;
      if (text === PASSWORD) {
        this.right(box, 2.8);
        replier.picture = 'agent';
        say('您好，工号9587为您服务');
        player.picture = 'glad';
        // Nobody has ever got through to her.
        clerk.run(wait(1), show(), pulse());
        atLast.run(wait(1.4), show());
        return;
      }
      for (const thing of talk) this.showBriefly(thing, LOCKED);
      say('该指令不存在');
      this.wrong(box);
      this.react(player, 'cross');
      this.after(LOCKED, () => {
        entry.enabled = true;
        frame1.run(pulse());
      });
    });
  }
}
