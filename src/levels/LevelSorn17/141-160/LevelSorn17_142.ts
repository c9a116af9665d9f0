import { EarlySorn17Level, levelScene, mask, moveBy, picture, show, wait, wobble } from '#kit';

/** The man as he lies, in the lower part of his box. */
const LYING = [
  [-100, -50],
  [330, -50],
  [330, -247],
  [-100, -247],
] as const;

const scene = levelScene('蜘蛛要来挠痒痒，怎样让它扑个空？', {
  park: picture('park', { y: -40 }),
  man: picture(
    { standing: 'man1', lying: 'man2', relaxed: 'manRelaxed', tickled: 'manTickled' },
    { x: -110, y: -200, life: 'breathe', exact: true },
  ),
  inTheCard: mask({ width: 510, height: 736 }, { thread: picture('line', { x: -110, y: 340 }) }),
  leaves: picture('leaves', { y: -40 }),
  spider: picture(
    { lurking: 'spider', cross: 'spiderCross', stuck: 'spiderStuck', tickled: 'spiderTickled' },
    { x: -110, y: 130, life: 'breathe' },
  ),
  sleepy: picture('sleepy', { x: -20, y: -185, active: false }),
  feather: picture('feather', { x: -34, y: -213, active: false }),
  remark: picture(
    { dare: 'dare', again: 'again', gotYou: 'gotYou', noThread: 'noThread', mercy: 'mercy' },
    { x: 110, y: 205, life: 'float' },
  ),
});

/** How far the spider comes down at each poke, in units. */
const DROP = 40;
/** The number of pokes after which its thread runs out. */
const DROPS = 3;
/**
 * "The spider is out to tickle him. How can it be made to miss?" Tap the sleepy man so that he lies down, then poke the
 * spider three times: its thread reaches only as far as the head of somebody who stands. Then he tickles it.
 */
export class LevelSorn17_142 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { man, thread, spider, sleepy, feather, remark } = this;
    const [lair, threadHome] = [spider.position, thread.position];
    let drops = 0;
    const dangle = () => {
      this.right({ x: 130, y: -60 }, 2.4);
      man.picture = 'relaxed';
      // Now it is his turn.
      feather.run(wait(0.8), show(), wobble(6, 4));
      spider.run('stuck', wobble(2), wait(0.3), 'tickled', wobble(6, 6));
      remark.run('noThread', wait(0.8), 'mercy');
    };
    const pounce = () => {
      this.wrong(spider);
      this.react(man, 'tickled', 1);
      remark.picture = 'dare';
      this.react(remark, 'gotYou');
      spider.run(wait(0.3), 'lurking', () => {
        drops = 0;
        spider.position = lair;
        thread.position = threadHome;
      });
    };

    this.touch(man, 'lift', () => {
      man.picture = man.picture === 'lying' ? 'standing' : 'lying';
      man.outline = man.picture === 'lying' ? LYING : undefined;
      if (man.picture === 'lying') this.showBriefly(sleepy);
      else sleepy.active = false;
    });
    this.touch(spider, { when: () => !spider.busy }, () => {
      const descend = moveBy({ y: -DROP }, 0.3);
      drops += 1;
      remark.picture = 'again';
      thread.run(descend);
      spider.run('cross', descend, () => {
        if (drops < DROPS) return;
        if (man.picture === 'lying') dangle();
        else pounce();
      });
    });
  }
}
