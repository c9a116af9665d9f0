import { area, blink, bob, hopBy, levelScene, type Node, type Point, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('他说自己是雕像，你信吗？', {
  park: picture('park', { y: -40 }),
  visitor: picture(
    { admiring: 'girl', cheering: 'visitorCheering', startled: 'visitorStartled' },
    { x: 130, y: -198, life: 'breathe' },
  ),
  statue: picture(
    { still: 'boy', talking: 'statueTalking', tickled: 'statueTickled', trapped: 'statueTrapped' },
    { x: -100, y: -194, springy: false },
  ),
  egg: picture('egg', { x: -100, y: 74, active: false }),
  pigeon: picture({ dozing: 'pigeon', offended: 'pigeonOffended' }, { x: -100, y: 92, life: 'breathe' }),
  nest: picture('nest', { x: -100, y: 52, springy: false }),
  closedEyes: picture('eye', { x: -100, y: -194, opacity: 0, springy: false }),
  eyes: area({ x: -100, y: -35, width: 170, height: 96 }),
  claims: [
    picture('bubble1', { x: -130, y: 146, active: false }),
    picture('bubble2', { x: 90, y: 146, active: false }),
    picture('bubble3', { x: -140, y: 232, active: false }),
    picture('bubble4', { x: 105, y: 232, active: false }),
  ],
  witness: picture('witness', { x: 30, y: 165, active: false }),
  help: picture({ blinked: 'help', tickled: 'ticklish' }, { x: -100, y: 148, active: false }),
  freeze: picture('freeze', { x: 110, y: 315, active: false }),
});

/** How far a finger has to tickle him, over any number of touches, in units. */
const TICKLED = 220;

/**
 * "He says that he is a statue. Do you believe him?" Tap his eyes: stone doesn't blink, and he does. Or tickle him
 * until he can't hold it any longer. The pigeon on his head had believed him, and laid an egg there: now he really
 * mustn't move.
 */
export class LevelSorn7_67 extends WriteLevel.on(scene) {
  openTouch() {
    const { visitor, egg, statue, pigeon, closedEyes, eyes, claims, witness, help, freeze } = this;
    for (const claim of claims) this.clickError({ elementNode: claim });
    this.clickError({ elementNode: visitor, wrongCallback: () => this.react(visitor, 'cheering') });

    const expose = (at: Node | Point) => {
      this.right(at, 3);
      closedEyes.run(blink(4, 1), () => {
        help.active = false;
        freeze.active = true;
        statue.picture = 'trapped';
      });
      for (const claim of claims) claim.active = false;
      help.active = true;
      help.run(wobble(3, 4));
      visitor.picture = 'startled';
      egg.active = true;
      pigeon.picture = 'offended';
      pigeon.life = 'float';
      pigeon.run(hopBy({ x: 90, y: 170 }, 0.6, { height: 40 }));
    };

    // Pulls at him or at her camera get no further than a word or a giggle.
    const answerPulls = (one: Node, answer: (event: { readonly step: Point }) => void) =>
      this.clickTarget({ elementNode: one, limitedRange: 'callback', endType: 'none', moveCallback: answer });
    let tickled = 0;
    answerPulls(statue, ({ step }) => {
      if (this.gameOver) return;
      this.react(statue, 'tickled', 0.8);
      statue.runIfIdle(wobble(2, 2));
      tickled += Math.hypot(step.x, step.y);
      if (tickled < TICKLED) return;
      expose(eyes);
      help.picture = 'tickled';
      statue.picture = 'tickled';
    });
    answerPulls(visitor, () => this.react(visitor, 'cheering', 0.8));

    this.clickCallBack({
      elementNode: pigeon,
      endCallback: () => {
        pigeon.runIfIdle(bob());
        this.showBriefly(witness);
      },
    });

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
    this.clickCallBack({ elementNode: eyes, endCallback: () => expose(eyes) });
  }
}
