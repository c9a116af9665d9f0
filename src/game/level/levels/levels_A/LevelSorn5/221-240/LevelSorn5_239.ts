import { area, levelScene, meet, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('', {
  hills: picture('hills', { y: -40 }),
  home: picture(
    { old: 'home', dented: 'homeDented', smeared: 'homeSmeared', fresh: 'homeNew' },
    { y: -15, life: 'breathe' },
  ),
  board: picture('board', { y: -270 }),
  // Words that are dropped on the house find their own way to the sign.
  tips: picture('tips', { y: -226 }, { house: area({ y: 190, width: 380, height: 380 }) }),
  hammer: picture('hammer', { x: -170, y: -350 }),
  paint: picture('paint', { x: 170, y: -350 }),
  // The question is two pictures, so that its last words can be dragged.
  title1: picture('title1', { y: 430 }),
  title2: picture('title2', { y: 430 }),
});

/**
 * "How does the old home quickly become a new home?" Drag the words "new home" from the question onto the sign that
 * says "old home". Hammer and paint only make it worse.
 */
export class LevelSorn5_239 extends WriteLevel.on(scene) {
  openTouch() {
    const { home, tips, hammer, paint, title1, title2 } = this;
    this.alignTitle({ elementArr: [title1, title2] });
    this.clickError({ elementNode: home });
    for (const [tool, damage] of [
      [hammer, 'dented'],
      [paint, 'smeared'],
    ] as const)
      this.clickTarget({
        elementNode: tool,
        limitedRange: 'default',
        endCallback: () => {
          this.react(home, damage);
          home.runIfIdle(wobble());
        },
      });
    this.clickTarget({
      elementNode: title2,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        if (this.gameOver) return;
        if (!meet(title2, tips)) return this.moveTargetTo(title2);
        this.right(home);
        title2.position = tips.position;
        tips.active = false;
        home.picture = 'fresh';
      },
    });
  }
}
