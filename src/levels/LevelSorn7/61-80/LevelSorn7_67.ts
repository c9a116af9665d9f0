import { area, blink, levelScene, type Node, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('他是被“绑架”来陪逛街的吗？看他的眼色', {
  shop: picture('shop', { y: -40 }),
  girlfriend: picture(
    { pleased: 'girl', cheering: 'girlfriendCheering', caught: 'girlfriendCaught' },
    { x: 130, y: -198, life: 'breathe' },
  ),
  boyfriend: picture({ smiling: 'boy', talking: 'boyfriendTalking' }, { x: -100, y: -178, springy: false }),
  closedEyes: picture('eye', { x: -100, y: -178, opacity: 0, springy: false }),
  eyes: area({ x: -100, y: -42, width: 170, height: 96 }),
  claims: [
    picture('bubble1', { x: -130, y: 118, active: false }),
    picture('bubble2', { x: 90, y: 118, active: false }),
    picture('bubble3', { x: -140, y: 204, active: false }),
    picture('bubble4', { x: 105, y: 204, active: false }),
  ],
  help: picture('help', { x: -100, y: 118, active: false }),
});

/**
 * "Has he been kidnapped to go shopping? Read it in his eyes." Tap them: "blink if you have been kidnapped", as the
 * saying goes, and he does.
 */
export class LevelSorn7_67 extends WriteLevel.on(scene) {
  openTouch() {
    const { girlfriend, boyfriend, closedEyes, eyes, claims, help } = this;
    for (const claim of claims) this.clickError({ elementNode: claim });
    this.clickError({ elementNode: girlfriend, wrongCallback: () => this.react(girlfriend, 'cheering') });

    // Pulls at his bags or at her glasses get no further than a word.
    const answerPulls = (one: Node, answer: () => void) =>
      this.clickTarget({ elementNode: one, limitedRange: 'callback', endType: 'none', moveCallback: answer });
    answerPulls(boyfriend, () => this.react(boyfriend, 'talking', 0.8));
    answerPulls(girlfriend, () => this.react(girlfriend, 'cheering', 0.8));

    let questions = 0;
    this.clickCallBack({
      elementNode: boyfriend,
      endCallback: (event) => {
        const claim = claims[questions];
        if (claim) claim.active = true;
        questions += 1;
        this.react(boyfriend, 'talking', 0.8);
        this.wrong(event);
      },
    });
    this.clickCallBack({
      elementNode: eyes,
      endCallback: (event) => {
        this.right(event, 2);
        closedEyes.run(blink(8, 2));
        for (const claim of claims) claim.active = false;
        help.active = true;
        help.run(wobble(3, 4));
        girlfriend.picture = 'caught';
      },
    });
  }
}
