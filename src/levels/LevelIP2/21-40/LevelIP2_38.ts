/*
 * Runs a level that is won by pressing two ponies at once. Touching either one makes it proud and
 * the other cry, which hints that choosing one leaves the other out. Pressing both together
 * triggers the win, which cheers up both ponies and then brings in a hippo.
 */
import { bob, levelScene, picture, scaleTo, show, WriteLevel, wait } from '#kit';

/**
 * The hippo starts at scale 0 so that the win can grow it into view, while the hearts and the
 * bubble start inactive.
 */
const scene = levelScene('两匹小马，你更喜欢哪一匹？', {
  village: picture('village', { y: -40 }),
  brownPony: picture(
    { smiling: 'pinkiepie', proud: 'brownProud', crying: 'brownCrying', happy: 'brownHappy' },
    { x: -85, y: 50, life: 'breathe' },
  ),
  whitePony: picture(
    { smiling: 'twilightsparkle', proud: 'whiteProud', crying: 'whiteCrying', happy: 'whiteHappy' },
    { x: 92, y: -260, life: 'breathe' },
  ),
  hearts: picture('hearts', { y: -85, active: false, life: 'float' }),
  hippo: picture('hippo', { x: -150, y: -330, scale: 0 }),
  meToo: picture('meToo', { x: -105, y: -195, active: false }),
});

/** "Which of the two ponies do you like better?" Press both at the same time: the one left out cries. */
export class LevelIP2_38 extends WriteLevel.on(scene) {
  openTouch() {
    const { brownPony, whitePony, hippo, meToo, hearts } = this;
    // Listing the pair in both orders lets one handler serve either pony.
    for (const [liked, other] of [
      [brownPony, whitePony],
      [whitePony, brownPony],
    ] as const)
      liked.on('start', () => {
        this.react(liked, 'proud');
        this.react(other, 'crying');
      });
    this.pressAtTheSameTime({
      elementArr: [brownPony, whitePony],
      showLose: true,
      winCallback: () => {
        this.right(brownPony, 2.2);
        this.showTick(whitePony);
        for (const pony of [brownPony, whitePony]) pony.run('happy', bob(3));
        hearts.active = true;
        // A hippopotamus is a "river horse" in Chinese.
        hippo.run(wait(0.8), scaleTo(1, 0.25), bob(2));
        // The hippo grows from 0.8 to 1.05 seconds, so its words appear at 1 second, when it is
        // almost full size.
        meToo.run(wait(1), show());
      },
    });
  }
}
