import { area, blink, bob, hopBy, levelScene, picture, set, show, WriteLevel, wait, wobble } from '#kit';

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
  admission: picture({ none: null, blinked: 'help', tickled: 'ticklish' }, { x: -100, y: 148 }),
  freeze: picture('freeze', { x: 110, y: 315, active: false }),
});

/**
 * "He says that he is a statue. Do you believe him?" Tap his eyes: stone doesn't blink, and he does. Or tickle him
 * until he can't hold it any longer. The pigeon on his head had believed him, and laid an egg there: now he really
 * mustn't move.
 */
export class LevelSorn7_67 extends WriteLevel.on(scene) {
  openTouch() {
    const { visitor, statue, pigeon, eyes, claims, witness } = this;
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
    this.rubTarget({
      elementNode: statue,
      axis: 'any',
      progressCallback: (share) => {
        if (share === 0) return;
        this.react(statue, 'tickled', 0.8);
        statue.runIfIdle(wobble(2, 2));
      },
      rubCallback: () => this.#expose('tickled'),
    });
    this.clickCallBack({ elementNode: eyes, endCallback: () => this.#expose('blinked') });
  }

  #expose(how: 'blinked' | 'tickled') {
    const { visitor, egg, statue, pigeon, closedEyes, eyes, claims, admission, freeze } = this;
    this.right(eyes, 3);
    for (const claim of claims) claim.active = false;
    closedEyes.run(blink(4, 1));
    admission.run(how, wait(1), 'none');
    visitor.picture = 'startled';
    // The pigeon's egg comes to light.
    egg.active = true;
    pigeon.run('offended', set({ life: 'float' }), hopBy({ x: 90, y: 170 }, 0.6, { height: 40 }));
    freeze.run(wait(1), show());
    statue.run(wait(1), 'trapped');
  }
}
