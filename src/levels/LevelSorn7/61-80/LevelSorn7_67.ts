import { area, blink, bob, hopBy, levelScene, type Node, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('他说自己是雕像，你信吗？', {
  park: picture('park', { y: -40 }),
  visitor: picture(
    { admiring: 'girl', cheering: 'visitorCheering', startled: 'visitorStartled' },
    { x: 130, y: -198, life: 'breathe' },
  ),
  statue: picture(
    { still: 'boy', talking: 'statueTalking', winking: 'statueWinking' },
    { x: -100, y: -168, springy: false },
  ),
  pigeon: picture({ dozing: 'pigeon', offended: 'pigeonOffended' }, { x: -100, y: 76, life: 'breathe' }),
  closedEyes: picture('eye', { x: -100, y: -168, opacity: 0, springy: false }),
  eyes: area({ x: -100, y: -35, width: 170, height: 96 }),
  claims: [
    picture('bubble1', { x: -130, y: 146, active: false }),
    picture('bubble2', { x: 90, y: 146, active: false }),
    picture('bubble3', { x: -140, y: 232, active: false }),
    picture('bubble4', { x: 105, y: 232, active: false }),
  ],
  help: picture('help', { x: -100, y: 148, active: false }),
});

/**
 * "He says that he is a statue. Do you believe him?" Tap his eyes: stone doesn't blink, and he does. The pigeon on his head had
 * believed him.
 */
export class LevelSorn7_67 extends WriteLevel.on(scene) {
  openTouch() {
    const { visitor, statue, pigeon, closedEyes, eyes, claims, help } = this;
    for (const claim of claims) this.clickError({ elementNode: claim });
    this.clickError({ elementNode: visitor, wrongCallback: () => this.react(visitor, 'cheering') });

    // Pulls at him or at her camera get no further than a word.
    const answerPulls = (one: Node, answer: () => void) =>
      this.clickTarget({ elementNode: one, limitedRange: 'callback', endType: 'none', moveCallback: answer });
    answerPulls(statue, () => this.react(statue, 'talking', 0.8));
    answerPulls(visitor, () => this.react(visitor, 'cheering', 0.8));

    this.clickCallBack({ elementNode: pigeon, endCallback: () => pigeon.runIfIdle(bob()) });

    let questions = 0;
    this.clickCallBack({
      elementNode: statue,
      endCallback: (event) => {
        const claim = claims[questions];
        if (claim) claim.active = true;
        questions += 1;
        this.react(statue, 'talking', 0.8);
        this.wrong(event);
      },
    });
    this.clickCallBack({
      elementNode: eyes,
      endCallback: (event) => {
        this.right(event, 2);
        closedEyes.run(blink(6, 1.5), () => {
          statue.picture = 'winking';
        });
        for (const claim of claims) claim.active = false;
        help.active = true;
        help.run(wobble(3, 4));
        visitor.picture = 'startled';
        pigeon.picture = 'offended';
        pigeon.life = 'float';
        pigeon.run(hopBy({ x: 90, y: 170 }, 0.6, { height: 40 }));
      },
    });
  }
}
