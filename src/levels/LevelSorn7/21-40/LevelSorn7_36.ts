import { area, bob, INK, levelScene, meet, moveTo, picture, RED, WriteLevel } from '#kit';

const scene = levelScene('', {
  // The question is two pictures, so that its last character can be touched.
  questionStart: picture('title1', { y: 430 }),
  lastCharacter: picture('title2', { y: 430, tint: INK }),
  sky: picture('sky', { y: -40 }),
  // The line between day and night, above the fairy.
  dusk: area({ y: 250, width: 80, height: 240 }),
  eclipse: picture('eclipse', { y: -40, active: false }),
  fairy: picture(
    { hungry: 'girl1', chewing: 'fairyChewing', full: 'girl2', startled: 'fairyStartled' },
    { y: -100, life: 'breathe' },
    { face: area({ y: 90, width: 170, height: 190 }) },
  ),
  rabbit: picture({ waiting: 'rabbit', happy: 'rabbitHappy' }, { x: 175, y: -220, life: 'breathe' }),
  sum: picture({ none: null, solved: 'sum', asked: 'sumAsked', onlyMe: 'onlyMe' }, { y: 172 }),
  sun: picture({ lonely: 'sun', asleep: 'sunAsleep', happy: 'sunHappy' }, { x: -160, y: 275, life: 'float' }),
  moon: picture({ lonely: 'moon', asleep: 'moonAsleep', happy: 'moonHappy' }, { x: 160, y: 275, life: 'float' }),
  stove: picture('stove', { x: -175, y: -235 }),
  mooncakes: [
    picture('cake1', { x: -140, y: -392 }),
    picture('cake2', { y: -392 }),
    picture('cake3', { x: 140, y: -392 }),
  ],
});

/** How long an eclipse lasts, in seconds. */
const ECLIPSE = 2.5;

/**
 * "Where do the sun and the moon meet? Point it out." Tap the question's last character, 明: it is written as the sign
 * for sun, 日, beside the sign for moon, 月.
 */
export class LevelSorn7_36 extends WriteLevel.on(scene) {
  openTouch() {
    const { questionStart, lastCharacter, eclipse, fairy, face, rabbit, sum, sun, moon, stove, mooncakes } = this;
    this.alignTitle({ elementArr: [questionStart, lastCharacter], offsetX: 18 });
    this.clickCallBack({
      elementNode: lastCharacter,
      endCallback: (event) => {
        lastCharacter.tint = RED;
        sum.picture = 'solved';
        for (const one of [sun, moon, rabbit]) one.picture = 'happy';
        for (const one of [sun, moon]) {
          // Pinned, so that a late touch doesn't send them home again.
          one.isNotMove = true;
          one.run(moveTo({ x: Math.sign(one.startPos.x) * 66, y: one.startPos.y }, 0.3), bob(2, 14));
        }
        this.right(event);
      },
    });

    this.clickError({ elementNode: fairy, wrongCallback: () => this.react(fairy, 'startled', 1) });
    rabbit.on('start', () => this.react(rabbit, 'happy', 1));
    this.dusk.on('start', () => this.react(sum, 'onlyMe'));
    // Whenever one of the two sets out, the other falls asleep. Where one reaches the other, it gets dark: an eclipse.
    const visit = (guest: typeof sun, host: typeof sun) =>
      this.clickTarget({
        elementNode: guest,
        limitedRange: 'default',
        moveCallback: () => this.react(host, 'asleep', 1),
        wrongCallback: () => {
          if (!meet(guest, host)) return;
          this.react(sum, 'asked', ECLIPSE);
          this.showBriefly(eclipse, ECLIPSE);
          this.react(fairy, 'startled', ECLIPSE);
        },
      });
    visit(sun, moon);
    visit(moon, sun);
    this.clickTarget({
      elementNode: stove,
      limitedRange: 'default',
      moveCallback: () => meet(stove, face) && this.react(fairy, 'startled', 0.8),
    });

    // Feeding the fairy is no mistake, but wins nothing.
    for (const cake of mooncakes)
      this.clickTarget({
        elementNode: cake,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => meet(cake, face),
        endCallback: () => {
          if (cake.isNotMove) return;
          cake.isNotMove = true;
          this.absorbAction({ elementNode: cake, movePos: fairy });
          if (mooncakes.every(({ isNotMove }) => isNotMove)) fairy.picture = 'full';
          else this.react(fairy, 'chewing', 0.8);
        },
      });
  }
}
