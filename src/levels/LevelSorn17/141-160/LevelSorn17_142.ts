import { EarlySorn17Level, lengthOf, levelScene, mask, moveBy, picture, stir, wait, wobble } from '#kit';

const scene = levelScene('蜘蛛要来挠痒痒，怎样让它扑个空？', {
  park: picture('park', { y: -40 }),
  man: picture(
    { standing: 'man1', lying: 'man2', relaxed: 'manRelaxed', tickled: 'manTickled' },
    { x: -110, y: -200, life: 'breathe' },
  ),
  inTheCard: mask({ width: 510, height: 736 }, { thread: picture('line', { x: -110, y: 340 }) }),
  leaves: picture('leaves', { y: -40 }),
  spider: picture(
    { lurking: 'spider', cross: 'spiderCross', stuck: 'spiderStuck', tickled: 'spiderTickled' },
    { x: -110, y: 130, life: 'breathe' },
  ),
  feather: picture('feather', { x: -46, y: -172, active: false }),
  remark: picture(
    { dare: 'dare', again: 'again', gotYou: 'gotYou', noThread: 'noThread', mercy: 'mercy' },
    { x: 110, y: 205, life: 'float' },
  ),
  sleepy: picture('sleepy', { x: 100, y: 12, active: false }),
});

/** How far the spider comes down at each poke while the man stands, in units. */
const DROP = 40;
/** The number of drops after which its thread runs out. */
const DROPS = 3;
/** How far a finger pulls the man, in units, before it makes him lie down. */
const PULL = 80;

/**
 * "The spider is out to tickle him. How can it be made to miss?" Tap the sleepy man so that he lies down, then poke the
 * spider: its thread reaches only as far as the head of somebody who stands. Then he tickles it.
 */
export class LevelSorn17_142 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { man, thread, spider, feather, remark, sleepy } = this;
    const [lair, threadHome] = [spider.position, thread.position];
    let lying = false;
    let drops = 0;
    const showMan = () => {
      man.picture = lying ? 'lying' : 'standing';
    };
    const climbBack = () => {
      drops = 0;
      spider.position = lair;
      thread.position = threadHome;
      spider.picture = 'lurking';
      showMan();
    };
    const dangle = () => {
      man.picture = 'relaxed';
      spider.picture = 'stuck';
      remark.picture = 'noThread';
      this.right({ x: 130, y: -60 }, 2.4);
      // Now it is his turn.
      spider.run(wobble(2), wait(0.3), () => {
        feather.active = true;
        feather.run(wobble(6, 4));
        spider.picture = 'tickled';
        remark.picture = 'mercy';
        spider.run(wobble(6, 6));
      });
    };
    const pounce = () => {
      man.picture = 'tickled';
      remark.picture = 'dare';
      this.react(remark, 'gotYou', 2);
      this.wrong(spider);
      spider.run(wait(0.3), climbBack);
    };

    stir(man);
    let pulledDown = false;
    this.touch(man, { on: 'press', silent: true }, () => {
      pulledDown = false;
      if (!lying) this.showBriefly(sleepy);
    });
    this.touch(man, () => {
      if (pulledDown) return;
      lying = !lying;
      sleepy.active = false;
      showMan();
    });
    this.touch(man, 'move', ({ way }) => {
      if (lying || lengthOf(way) < PULL) return;
      pulledDown = true;
      lying = true;
      sleepy.active = false;
      showMan();
    });
    const poke = () => {
      // Nobody's head stops it any more: it lets itself down to the end of its thread.
      const steps = lying ? DROPS - drops : 1;
      drops += steps;
      spider.picture = 'cross';
      if (!lying) remark.picture = 'again';
      thread.run(moveBy({ y: -DROP * steps }, 0.3));
      spider.run(moveBy({ y: -DROP * steps }, 0.3), () => {
        if (drops < DROPS) return;
        if (lying) dangle();
        else pounce();
      });
    };
    // A pull at it is a poke as well.
    this.touch(spider, { on: 'lift', when: () => !spider.busy }, poke);
  }
}
