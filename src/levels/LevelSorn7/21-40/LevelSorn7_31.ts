import { levelScene, moveTo, type Node, picture, scaleTo, together, WriteLevel, wait, wobble } from '#kit';

/** The scale of a backdrop that is not picked. */
const SMALL = 0.3;
const COLUMNS = [-195, -80, 35] as const;

const scene = levelScene('中秋演嫦娥，给她配齐三样东西', {
  stage: picture('stage', { y: -40 }),
  moon: picture('moon', { x: COLUMNS[0], y: -390, scale: SMALL }),
  sunlight: picture('sunlight', { x: COLUMNS[1], y: -390, scale: SMALL }),
  stars: picture('stars', { x: COLUMNS[2], y: -390, scale: SMALL }),
  actress: picture({ smiling: 'girl', nodding: 'ladyNodding', startled: 'ladyStartled' }, { y: 110, springy: false }),
  costume: picture('clothes', { y: 110, active: false, springy: false }),
  questionMark: picture('mark', { x: 115, y: 255, life: 'sway' }),
  mooncake: picture('cake', { x: COLUMNS[0], y: -180 }),
  dumplings: picture('dumplings', { x: COLUMNS[1], y: -180 }),
  tamale: picture('zongzi', { x: COLUMNS[2], y: -180 }),
  cat: picture({ disguised: 'cat', exposed: 'catExposed' }, { x: COLUMNS[0], y: -285 }),
  rabbit: picture('rabbit', { x: COLUMNS[1], y: -285 }),
  dog: picture('dog', { x: COLUMNS[2], y: -285 }),
  takeOff: picture('bt', { x: 172, y: -285 }),
  remark: picture(
    {
      praise: 'praise',
      dumplings: 'newYear',
      tamale: 'dragonBoat',
      cat: 'noPounding',
      dog: 'moonEater',
      sunlight: 'tooHot',
      stars: 'doubt',
    },
    { x: 150, y: 265, active: false },
  ),
});

/** Where the things go: to her hands, and behind her. */
const LEFT_HAND = { x: -125, y: 85 };
const RIGHT_HAND = { x: 125, y: 85 };
/** The middle of the finished picture on the stage, and how much it grows. */
const FINALE = { x: 0, y: -30 };
const GROWS = 1.3;

/**
 * "She plays the moon fairy. Give her the three things that belong to her." The mooncake, the rabbit and the moon, in
 * any order. She says of each what she thinks of it, and a wrong one costs a cross. The cat passes itself off as a
 * rabbit, also at the curtain call. The button takes a thing back.
 */
export class LevelSorn7_31 extends WriteLevel.on(scene) {
  openTouch() {
    const { actress, costume, questionMark, takeOff, remark } = this;
    const { mooncake, dumplings, tamale, cat, rabbit, dog, moon, sunlight, stars } = this;
    interface Slot {
      readonly things: readonly Node[];
      readonly right: Node;
      readonly place: { readonly x: number; readonly y: number };
      picked?: Node | undefined;
    }
    const slots: readonly Slot[] = [
      { things: [mooncake, dumplings, tamale], right: mooncake, place: LEFT_HAND },
      { things: [cat, rabbit, dog], right: rabbit, place: RIGHT_HAND },
      { things: [moon, sunlight, stars], right: moon, place: actress.position },
    ];
    const backdrops = slots[2]!;
    const doubts = new Map<Node, 'dumplings' | 'tamale' | 'cat' | 'dog' | 'sunlight'>([
      [dumplings, 'dumplings'],
      [tamale, 'tamale'],
      [cat, 'cat'],
      [dog, 'dog'],
      [sunlight, 'sunlight'],
    ]);

    const putBack = (slot: Slot) => {
      if (!slot.picked) return;
      slot.picked.position = slot.picked.startPos;
      if (slot === backdrops) slot.picked.scale = SMALL;
      slot.picked = undefined;
    };
    this.clickError({
      elementNode: actress,
      wrongCallback: () => questionMark.runIfIdle(wobble()),
    });
    for (const slot of slots)
      for (const thing of slot.things)
        this.clickTarget({
          elementNode: thing,
          singlePoint: true,
          endType: 'userCallback',
          endCallback: (event) => {
            if (slot.picked === thing) return;
            putBack(slot);
            slot.picked = thing;
            thing.position = slot.place;
            if (slot === backdrops) thing.scale = 1;
            costume.active = true;
            questionMark.active = false;
            if (slots.every(({ picked, right }) => picked === right)) {
              this.right({ x: 0, y: 40 }, 2.6);
              actress.picture = 'nodding';
              for (const { things, picked } of slots) for (const one of things) if (one !== picked) one.active = false;
              takeOff.active = false;
              for (const part of [actress, costume, mooncake, rabbit, moon]) {
                const x = FINALE.x + (part.x - actress.x) * GROWS;
                const y = FINALE.y + (part.y - actress.y) * GROWS;
                part.run(together(moveTo({ x, y }, 0.5), scaleTo(GROWS, 0.5)));
              }
              // The false rabbit takes a bow too, and loses its ears.
              cat.active = true;
              cat.run('disguised', moveTo({ x: -165 }, 0.5), wait(0.8), 'exposed');
              return;
            }
            if (thing === slot.right) {
              this.play('click');
              this.react(actress, 'nodding');
              remark.picture = 'praise';
            } else {
              this.wrong(event);
              this.react(actress, 'startled');
              if (thing === cat) cat.picture = 'exposed';
              remark.picture = doubts.get(thing) ?? 'stars';
            }
            this.showBriefly(remark);
          },
        });
    this.clickTarget({
      elementNode: takeOff,
      singlePoint: true,
      endType: 'userCallback',
      endCallback: () => {
        const filled = slots.find(({ picked }) => picked);
        if (filled) putBack(filled);
        else if (costume.active) costume.active = false;
        else questionMark.active = true;
      },
    });
  }
}
