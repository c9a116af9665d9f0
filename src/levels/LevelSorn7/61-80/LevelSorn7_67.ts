import { area, blink, bob, hide, hopBy, levelScene, picture, set, show, WriteLevel, wait, wobble } from '#kit';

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
  // Not his mouth, which is just below them.
  eyes: area({ x: -100, y: -16, width: 120, height: 68 }),
  claims: [
    picture('bubble1', { x: -130, y: 146, active: false }),
    picture('bubble2', { x: 90, y: 146, active: false }),
    picture('bubble3', { x: -140, y: 232, active: false }),
    picture('bubble4', { x: 105, y: 232, active: false }),
  ],
  witness: picture('witness', { x: 30, y: 165, active: false }),
  admission: picture('help', { x: -100, y: 148, active: false }),
  freeze: picture('freeze', { x: 110, y: 315, active: false }),
});

/**
 * "He says that he is a statue. Do you believe him?" Tap his eyes: stone doesn't blink, and he does. Tickling only
 * makes him giggle. The pigeon on his head had believed him, and laid an egg there: now he really mustn't move.
 */
export class LevelSorn7_67 extends WriteLevel.on(scene) {
  openTouch() {
    const { visitor, egg, statue, pigeon, closedEyes, eyes, claims, witness, admission, freeze } = this;
    for (const claim of claims) this.clickError({ elementNode: claim });
    this.clickError({ elementNode: visitor, wrongCallback: () => this.react(visitor, 'cheering') });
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
        claims[questions]?.run(show());
        questions += 1;
        this.react(statue, 'talking', 0.8);
        this.wrong(event);
      },
    });
    statue.on('move', () => {
      this.react(statue, 'tickled', 0.8);
      statue.runIfIdle(wobble(2, 2));
    });
    this.clickCallBack({
      elementNode: eyes,
      endCallback: () => {
        this.right(eyes, 3);
        for (const claim of claims) claim.active = false;
        closedEyes.run(blink(4, 1));
        admission.run(show(), wait(1), hide());
        visitor.picture = 'startled';
        // The pigeon's egg comes to light.
        egg.active = true;
        pigeon.run('offended', set({ life: 'float' }), hopBy({ x: 90, y: 170 }, 0.6, { height: 40 }));
        freeze.run(wait(1), show());
        statue.run(wait(1), 'trapped');
      },
    });
  }
}
