import {
  area,
  bob,
  eased,
  hopTo,
  KaLevel,
  levelScene,
  meet,
  moveBy,
  moveTo,
  type Point,
  picture,
  scaleTo,
  together,
  wait,
} from '#kit';

const monkeyAt = (x: number, y: number, scale = 1) =>
  picture(
    { grinning: 'monkey', teasing: 'monkeyTeasing', counting: 'monkeyCounting' },
    { x, y, scale, life: 'breathe' },
  );

/** The gorilla's scale while it holds its breath behind the monkey. */
const SQUEEZED = 0.58;

const scene = levelScene('大猩猩躲起来了，抓住它！', {
  forest: picture('forest', { y: -40 }),
  hidingPlace: area({ x: -115, y: -250, width: 30, height: 30 }),
  gorilla: picture(
    { hiding: 'orang_utan', caught: 'gorillaCaught', counting: 'gorillaCounting' },
    { x: -115, y: -250, scale: SQUEEZED, opacity: 0, life: 'breathe' },
  ),
  frontMonkey: monkeyAt(-115, -250),
  sideMonkey: monkeyAt(125, -200),
  branchMonkeys: [monkeyAt(-150, 167, 0.63), monkeyAt(0, 160, 0.63), monkeyAt(150, 167, 0.63)],
  // What can be seen of it then.
  peepingPart: area({ x: -218, y: -205, width: 84, height: 170, active: false }),
  unseen: picture('unseen', { x: -70, y: -50, active: false }),
  yourTurn: picture('yourTurn', { y: 30, active: false }),
});

/** How far the gorilla leans out to see whether anybody is still looking for it. */
const PEEP = { x: -75, y: 45 };

/** Where a monkey sits on the gorilla's raised fists. */
const HANDS = { left: { x: -179, y: -84 }, right: { x: 179, y: -84 } };
const leapOnto = (hand: Point) => together(hopTo(hand, 0.5, { height: 80 }), scaleTo(0.5, 0.5));

/**
 * "The gorilla is hiding. Catch it!" Drag the monkey at the lower left aside, then tap the gorilla: it crouches behind
 * that one, where the big footprints end. After each mistake or tap it peeps out, and can be caught right then.
 */
export class LevelKa10_25 extends KaLevel.on(scene) {
  openTouch() {
    const { hidingPlace, gorilla, frontMonkey, sideMonkey, branchMonkeys, peepingPart, unseen, yourTurn } = this;
    let uncovered = false;
    // On a slow connection it would be there before the monkey that hides it.
    gorilla.opacity = 255;
    const peep = () => {
      if (uncovered || peepingPart.active || this.gameOver) return;
      peepingPart.active = true;
      gorilla.run(moveBy(PEEP, 0.25), wait(0.7), moveTo(gorilla.startPos, 0.25), () => {
        peepingPart.active = false;
      });
    };
    const giveUp = () => {
      unseen.active = false;
      gorilla.stopRuns();
      gorilla.scale = 1;
      gorilla.z = 1;
      gorilla.life = 'breathe';
      gorilla.picture = 'caught';
      gorilla.run(hopTo({ x: 0, y: -250 }, 0.5, { height: 40 }));
      for (const monkey of branchMonkeys) monkey.run(moveTo(monkey.startPos, 0.2), bob(4));
      frontMonkey.run(leapOnto(HANDS.left));
      sideMonkey.run(leapOnto(HANDS.right));
      // Whoever has found the hider hides next.
      this.after(1.3, () => {
        gorilla.picture = 'counting';
        frontMonkey.run(hopTo({ x: -185, y: -340 }, 0.3, { height: 30 }));
        sideMonkey.run(hopTo({ x: 185, y: -340 }, 0.3, { height: 30 }));
        for (const monkey of [frontMonkey, sideMonkey, ...branchMonkeys]) monkey.picture = 'counting';
        yourTurn.active = true;
      });
    };

    this.drag([frontMonkey, sideMonkey, ...branchMonkeys], {
      drop: (touch, monkey) => {
        uncovered = !meet(frontMonkey, hidingPlace);
        // In front, the gorilla takes every tap on it, however near the monkey was put down.
        gorilla.z = uncovered ? 1 : 0;
        unseen.active = uncovered;
        gorilla.life = uncovered ? 'shiver' : 'breathe';
        if (uncovered) {
          gorilla.stopRuns();
          gorilla.position = gorilla.startPos;
          peepingPart.active = false;
          unseen.z = 1;
        }
        gorilla.run(eased(scaleTo(uncovered ? 1 : SQUEEZED, 0.25), 'backOut'));
        if (uncovered) return;
        this.reject(touch, monkey);
        this.react(monkey, 'teasing', 0.8);
        peep();
      },
    });
    this.touch(this.node, peep);
    this.touch([gorilla, peepingPart], (touch, caught) => {
      if (!uncovered && caught === gorilla) return this.wrong(touch);
      giveUp();
      this.right(touch, 2.8);
    });
  }
}
