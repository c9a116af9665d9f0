import {
  area,
  bob,
  eased,
  hopTo,
  KaLevel,
  levelScene,
  moveTo,
  type Node,
  outlinesMeet,
  type Point,
  picture,
  scaleTo,
  show,
  together,
  wait,
} from '#kit';

/** The monkey, without its tail and the corners beside its body, where the gorilla is seen. */
const MONKEY = [
  [-70, 120],
  [70, 120],
  [103, 60],
  [103, 10],
  [75, -20],
  [75, -120],
  [-65, -120],
  [-65, -20],
  [-103, 10],
  [-103, 60],
] as const;

const monkeyAt = (x: number, y: number, scale = 1) =>
  picture(
    { grinning: 'monkey', teasing: 'monkeyTeasing', counting: 'monkeyCounting' },
    { x, y, scale, life: 'breathe', outline: MONKEY },
  );

/** The gorilla's scale while it holds its breath behind the monkey. */
const SQUEEZED = 0.58;

const scene = levelScene('大猩猩躲起来了，抓住它！', {
  forest: picture('forest', { y: -40 }),
  footprints: area({ x: 78, y: -392, width: 280, height: 90 }),
  hidingPlace: area({ x: -115, y: -250, width: 30, height: 30 }),
  gorilla: picture(
    { hiding: 'orang_utan', caught: 'gorillaCaught', counting: 'gorillaCounting' },
    { x: -115, y: -250, scale: SQUEEZED, opacity: 0, life: 'breathe', emptyCorners: { upper: [70, 70] } },
  ),
  frontMonkey: monkeyAt(-115, -250),
  sideMonkey: monkeyAt(125, -200),
  branchMonkeys: [monkeyAt(-150, 167, 0.63), monkeyAt(0, 160, 0.63), monkeyAt(150, 167, 0.63)],
  unseen: picture('unseen', { x: -70, y: -50, z: 1, active: false }),
  yourTurn: picture('yourTurn', { y: 30, active: false }),
  retort: picture({ notHere: 'notHere', notMine: 'notMine' }, { z: 1, active: false }),
});

/** Where a monkey sits on the gorilla's raised fists. */
const HANDS = { left: { x: -179, y: -84 }, right: { x: 179, y: -84 } };
const leapOnto = (hand: Point) => together(hopTo(hand, 0.5, { height: 80 }), scaleTo(0.5, 0.5));

/**
 * "The gorilla is hiding. Catch it!" Drag the monkey at the lower left aside, then tap the gorilla: it crouches behind
 * that one, where the big footprints end.
 */
export class LevelKa10_25 extends KaLevel.on(scene) {
  openTouch() {
    const { footprints, hidingPlace, gorilla, frontMonkey, sideMonkey, branchMonkeys, unseen, yourTurn, retort } = this;
    const monkeys = [frontMonkey, sideMonkey, ...branchMonkeys];
    let uncovered = false;
    // On a slow connection it would be there before the monkey that hides it.
    gorilla.opacity = 255;

    const say = ({ x, y, scale }: Node, words: 'notHere' | 'notMine') => {
      retort.picture = words;
      retort.position = { x, y: y + 160 * scale };
      this.showBriefly(retort, 1.5);
    };
    this.touch(footprints, { when: () => !uncovered }, () => say(sideMonkey, 'notMine'));
    this.drag(monkeys, {
      drop: (touch, monkey) => {
        uncovered = !outlinesMeet(frontMonkey, hidingPlace);
        if (!uncovered) {
          this.reject(touch, monkey);
          this.react(monkey, 'teasing', 0.8);
          if (monkey !== frontMonkey) say(monkey, 'notHere');
        }
        // In front, the gorilla takes every tap on it, however near the monkey was put down.
        gorilla.z = uncovered ? 1 : 0;
        gorilla.life = uncovered ? 'shiver' : 'breathe';
        gorilla.run(eased(scaleTo(uncovered ? 1 : SQUEEZED, 0.25), 'backOut'));
        unseen.active = uncovered;
      },
    });
    this.touch(gorilla, (touch) => {
      if (!uncovered) return this.wrong(touch);
      this.right(touch, 2.8);
      unseen.active = false;
      gorilla.stopRuns();
      gorilla.scale = 1;
      gorilla.life = 'breathe';
      // Whoever has found the hider hides next.
      gorilla.run('caught', hopTo({ x: 0, y: -250 }, 0.5, { height: 40 }), wait(0.8), 'counting');
      for (const monkey of monkeys) monkey.run(wait(1.3), 'counting');
      for (const monkey of branchMonkeys) monkey.run(moveTo(monkey.startPos, 0.2), bob(4));
      frontMonkey.run(leapOnto(HANDS.left), wait(0.8), hopTo({ x: -185, y: -340 }, 0.3, { height: 30 }));
      sideMonkey.run(leapOnto(HANDS.right), wait(0.8), hopTo({ x: 185, y: -340 }, 0.3, { height: 30 }));
      yourTurn.run(wait(1.3), show());
    });
  }
}
