import type { Node } from '#engine/node';
import { TextBox } from '#engine/textBox';
import { AnswerInput } from '#level/scene/levelScene';
import type { Play } from '#play';
import type { Hand, Player, Target } from './sentences';

/** A player for the sentences of `sentences.ts` that acts on a game without a screen. */
export function headless(play: Play): Player {
  const at = ({ part, x, y }: Target) => {
    if (part && x === 0 && y === 0) return part;
    const middle = play.point(part ?? play.root);
    return { x: middle.x + x, y: middle.y + y };
  };
  return {
    press(place): Hand {
      const hand = play.press(at(place));
      return {
        move(to, step) {
          const { x, y } = hand.finger.point;
          return hand.move('by' in to ? { x: x + to.by.x, y: y + to.by.y } : at(to), step);
        },
        lift: () => hand.lift(),
      };
    },
    type(into, text) {
      const { box, keys, ok } = typing(play, into, text);
      const before = play.record.length;
      if (box) play.type(box, text);
      for (const key of keys) play.tap(key);
      // The clicks of the keys are left out of the record.
      if (ok) play.record.length = before;
      if (ok) play.tap(ok);
    },
    tilt: (reading) => play.tilt(reading),
    wait: (seconds) => play.wait(seconds),
  };
}

/** How to enter a text into a part: through its text `box`, or by tapping its plus and minus `keys`; then `ok`. */
export function typing(play: Play, into: string, text: string) {
  const node = play.node(into);
  const entry = node instanceof AnswerInput ? node : undefined;
  const box = node?.find(TextBox);
  if (!entry || box) return { box, keys: [], ok: entry?.ok };
  const named = (name: string): readonly Node[] => entry.children.filter((child) => child.name === name);
  const [plus, minus] = [named('plus'), named('minus')];
  // A pair of keys for each digit, or one for the whole number.
  const [now, wanted] = [entry.value, text.padStart(plus.length, '0')].map((value) =>
    plus.length > 1 ? [...value].map(Number) : [Number(value)],
  ) as [number[], number[]];
  const keys = plus.flatMap((key, i) => {
    const steps = (wanted[i] ?? 0) - (now[i] ?? 0);
    return Array<Node>(Math.abs(steps)).fill(steps > 0 ? key : (minus[i] as Node));
  });
  return { box, keys, ok: entry.ok };
}
