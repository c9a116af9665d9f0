import { KaLevel, levelScene, moveBy, picture } from '#kit';

const scene = levelScene('猜猜谁最高？', {
  meadow: picture('meadow', { y: -20 }),
  giraffe: picture({ proud: 'giraffe', gaping: 'giraffeGaping' }, { x: -140, y: -82 }),
  ostrich: picture({ proud: 'ostrich', gaping: 'ostrichGaping' }, { x: 2, y: -185 }),
  boy: picture({ proud: 'role', gaping: 'boyGaping' }, { x: 108, y: -225 }),
  balloon: picture({ tied: 'balloon', crowned: 'balloonCrowned' }, { x: 198, y: -228 }),
});

/**
 * "Guess who is the highest?" Tap the balloon: it flies up above the giraffe. Chinese has one word for "tall" and
 * "high".
 */
export class LevelKa9_37 extends KaLevel.on(scene) {
  openTouch() {
    const { giraffe, ostrich, boy, balloon } = this;
    const rivals = [giraffe, ostrich, boy];
    const stillTied = () => balloon.picture === 'tied';
    this.decoy(rivals, { when: stillTied });
    this.touch(balloon, { when: stillTied }, () => {
      for (const rival of rivals) rival.picture = 'gaping';
      balloon.picture = 'crowned';
      balloon.run(moveBy({ y: 400 }, 1), () => this.right(balloon, 1.5));
    });
  }
}
