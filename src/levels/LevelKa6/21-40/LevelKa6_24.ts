/*
 * Runs a fight in which three skill buttons are dragged together and the result is tapped. The
 * drop handler sorts each release into a merge, a strike or a miss, in that order. Merges add up
 * the damage kept in `powers`, and a strike reads it from there. Anything below the monster's full
 * hit points is undone half a second later, so only the button that holds all three skills wins.
 */
import {
  distance,
  hide,
  KaLevel,
  type Label,
  label,
  levelScene,
  meet,
  moveTo,
  picture,
  place,
  pulse,
  show,
  type Touch,
  turnTo,
  WHITE,
  wait,
  wobble,
} from '#kit';

/** A skill button, with its name on it. */
const skill = (name: string, x: number) =>
  picture({ blue: 'blue', yellow: 'yellow', red: 'red' }, { x, y: -350 }, { name: label(name, { fontSize: 30 }) });

const scene = levelScene('一招打败大魔王！', {
  cave: picture('cave', { y: -40 }),
  mum: picture('mum', { x: 400, y: -40, active: false }),
  monster: picture(
    {
      smug: 'monster',
      worried: 'monsterWorried',
      laughing: 'monsterLaughing',
      beaten: 'monsterBeaten',
    },
    { x: 10, y: -75, life: 'breathe' },
  ),
  stars: picture('stars', { x: -75, y: 85, active: false, life: 'sway' }),
  barBack: picture('processbar2', { y: 235 }),
  bar: picture('processbar1', { y: 235, fill: 'right', springy: false }),
  hitPoints: label('10000', { y: 235, fontSize: 32, tint: WHITE }),
  damage: label('', { x: 130, y: 155, fontSize: 56, tint: 0xf8312f }),
  remark: picture(
    { none: null, laugh: 'laugh', tickled: 'tickled', surrender: 'surrender', dinner: 'dinner' },
    { x: -100, y: 165 },
  ),
  skills: [skill('技能1', -165), skill('技能2', 0), skill('技能3', 165)],
});

/**
 * The three skills, 2000 + 3000 + 5000, add up to exactly this, so the winning test in `strike`
 * and the bar's share both depend on it.
 */
const ALL_HIT_POINTS = 10000;

/**
 * "Defeat the boss with one blow!" Drag the three skills together, and tap the result: he heals after each blow. Then
 * his mother calls.
 */
export class LevelKa6_24 extends KaLevel.on(scene) {
  openTouch() {
    const { mum, monster, stars, barBack, bar, hitPoints, damage, remark, skills } = this;
    type Skill = (typeof skills)[number];
    /** For each button, the damage of its skills and their number. */
    const powers = new Map(skills.map((skill, i) => [skill, { hurt: [2000, 3000, 5000][i]!, held: 1 }]));
    // Calls off the refill that is still pending. It starts as an empty function so that the first
    // strike can call it too.
    let cancelHealing = () => {};

    // Sets number, label and bar from the full amount, not from what is left: 5000 shows 5000,
    // -5000 and half a bar, and 0 restores everything.
    const showDamage = (hurt: number) => {
      hitPoints.text = String(ALL_HIT_POINTS - hurt);
      damage.text = hurt > 0 ? `-${hurt}` : '';
      bar.share = 1 - hurt / ALL_HIT_POINTS;
    };
    // The first button absorbs the second, whose entry stays in `powers` but is no longer reached
    // once it is inactive. Skills 1 and 2 give 5000 with two held; adding skill 3 gives 10000 with
    // three.
    const merge = (first: Skill, second: Skill) => {
      const [power, added] = [powers.get(first)!, powers.get(second)!];
      power.hurt += added.hurt;
      power.held += added.held;
      second.active = false;
      first.picture = power.held === 2 ? 'yellow' : 'red';
      const name = first.child('name') as Label;
      name.text = power.held === 2 ? '技能4' : '必杀技';
      if (power.held === 3) {
        Object.assign(name, { scale: 1.6, tint: WHITE });
        // The new home in the middle has to be set before `sendHome`, which takes the button
        // there.
        first.startPos = { x: 0, y: first.startPos.y };
        monster.picture = 'worried';
      }
      this.sendHome(first);
      first.run(pulse());
    };
    const strike = (touch: Touch, skill: Skill) => {
      // Without this, a refill from the blow before could wipe out the damage of this one, even
      // after the winning blow.
      cancelHealing();
      const { hurt } = powers.get(skill)!;
      showDamage(hurt);
      if (hurt < ALL_HIT_POINTS) {
        this.wrong(touch);
        monster.runIfIdle(wobble());
        this.react(monster, 'laughing');
        this.react(remark, 'laugh');
        cancelHealing = this.after(0.5, () => showDamage(0));
        return;
      }
      this.right(touch, 2.8);
      // The runs keep time with each other: after 0.3 + 0.9 seconds the monster looks worried,
      // just as `mum` appears, and her words follow at 1.6, when she has slid in.
      monster.run('beaten', turnTo(-12, 0.3), wait(0.9), 'worried', turnTo(0, 0.2));
      for (const part of [stars, damage]) part.run(show(), wait(1.2), hide());
      mum.run(wait(1.2), show(), moveTo({ x: 0 }, 0.4));
      // It makes room for her words.
      for (const part of [barBack, bar, hitPoints]) part.run(wait(1.2), moveTo({ y: 325 }, 0.3));
      remark.run('surrender', wait(1.6), place({ x: 90, y: 242 }), 'dinner');
    };
    const tickle = () => {
      this.react(monster, 'laughing');
      this.react(remark, 'tickled');
      monster.runIfIdle(wobble());
    };
    this.touch(monster, tickle);
    this.drag(skills, {
      when: ({ active }) => active,
      drop: (touch, skill) => {
        const shown = skills.filter(({ active }) => active);
        // Each pair comes once and in the order of `skills`, so the button further left survives,
        // whichever of the two was dragged.
        const pairs = shown.flatMap((first, i) => shown.slice(i + 1).map((second) => [first, second] as const));
        const joined = pairs.find((pair) => meet(...pair));
        if (joined) return merge(...joined);
        // A button let go less than one unit from its home counts as tapped.
        if (distance(skill, skill.startPos) < 1) return strike(touch, skill);
        if (meet(skill, monster)) tickle();
        this.reject(touch, skill);
      },
    });
  }
}
