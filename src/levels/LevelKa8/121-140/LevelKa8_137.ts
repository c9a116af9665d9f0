import { bob, fadeTo, KaLevel, levelScene, meet, type Node, picture } from '#kit';

const scene = levelScene('熊孩子来了，塞点什么治治他？', {
  room: picture('bg', { y: -40 }),
  brat: picture(
    { jumping: 'role', onSugar: 'bratOnSugar', tooting: 'bratTooting', wary: 'bratWary', sulking: 'bratSulking' },
    { x: -76, y: 10 },
  ),
  taunt: picture('taunt', { x: 85, y: 205, active: false }),
  host: picture({ fretting: 'host', dizzy: 'hostDizzy', atPeace: 'hostAtPeace' }, { x: 160, y: -105, life: 'shiver' }),
  cat: picture({ scared: 'cat', asleep: 'catAsleep' }, { x: -150, y: -245, life: 'shiver' }),
  lollipop: picture('lollipop', { x: -165, y: -375 }),
  homework: picture({ closed: 'book', open: 'book_1' }, { x: 0, y: -362 }),
  trumpet: picture('trumpet', { x: 165, y: -375 }),
});

/** The brat's lap, once he sits on the sofa. */
const LAP = { x: -76, y: -112 };

/**
 * "A little brat has come. What do you hand him to tame him?" Drag the holiday homework to him: sweets and toys only
 * make him wilder.
 */
export class LevelKa8_137 extends KaLevel.on(scene) {
  openTouch() {
    const { room, brat, taunt, host, cat, lollipop, homework, trumpet } = this;
    const stopBouncing = this.every(0.45, () => brat.run(bob(1, brat.picture === 'onSugar' ? 130 : 45)));

    this.decoy(room, (touch) => {
      if (touch.over(brat)) this.showBriefly(taunt);
    });

    // A bribe is no mistake, but makes everything worse.
    const bribe = (gift: Node, look: 'onSugar' | 'tooting') =>
      this.drag(gift, {
        miss: 'home',
        missed: () => {
          if (!meet(gift, brat)) return;
          this.react(brat, look, 1.5);
          this.react(host, 'dizzy', 1.5);
          this.flash(gift, { active: false }, 1.5);
        },
      });
    bribe(lollipop, 'onSugar');
    bribe(trumpet, 'tooting');

    this.drag(homework, {
      to: brat,
      moved: () => this.react(brat, 'wary', 0.5),
      hit: (touch) => {
        stopBouncing();
        brat.picture = 'sulking';
        homework.picture = 'open';
        this.put(homework, LAP, 0.2);
        host.picture = 'atPeace';
        cat.picture = 'asleep';
        for (const one of [brat, host, cat]) one.life = 'breathe';
        for (const thing of [lollipop, trumpet, taunt]) thing.run(fadeTo(0, 0.3));
        this.right(touch, 1.5);
      },
    });
  }
}
