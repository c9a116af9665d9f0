/** The short sounds. All are tuned to the music. */
import { guitar, kalimba, marimba, pitchOf, ring } from './instruments';
import { fadeOut, inRoom, setLevel, Tape } from './studio';

/** A knuckle on a wooden box, with a bubble in it. */
export function click(): Tape {
  const tape = new Tape(0.11);
  tape.add(tap('F5', -0.35), 0);
  return finished(tape, -25);
}

/** The same box, let go: softer, and downwards. */
export function clickOut(): Tape {
  const tape = new Tape(0.11);
  tape.add(tap('C5', 0.4), 0);
  return finished(tape, -29);
}

function tap(note: string, bend: number): Float32Array {
  const pitch = pitchOf(note);
  return ring(
    [
      { pitch, level: 1, fades: 0.1 },
      { pitch: pitch * 2.7, level: 0.25, fades: 0.03 },
      { pitch: pitch / 2, level: 0.3, fades: 0.07 },
    ],
    { attack: 0.002, bend: { by: bend, within: 0.035 } },
  );
}

/** A smile: the chord runs up, opens, and leaves a sparkle behind. */
export function win(): Tape {
  const tape = new Tape(1.45);
  ['F4', 'A4', 'C5', 'F5', 'A5'].forEach((note, n) => {
    tape.add(marimba(pitchOf(note), 0.8 + 0.05 * n), n * 0.075, 0.5);
  });
  ['F3', 'C4', 'A4'].forEach((note, n) => {
    tape.add(guitar(pitchOf(note)), 0.3 + n * 0.015, 0.25);
  });
  ['C6', 'D6', 'F6', 'A6'].forEach((note, n) => {
    tape.add(kalimba(pitchOf(note), 0.8), 0.42 + n * 0.06, 0.2 - n * 0.025);
  });
  inRoom(tape, 0.2, 0.7);
  return finished(tape, -16);
}

/** A shrug: "well, no". Two short steps down and a soft landing. */
export function lose(): Tape {
  const tape = new Tape(0.75);
  tape.add(marimba(pitchOf('C5'), 0.9), 0, 0.5);
  tape.add(marimba(pitchOf('A4'), 0.8), 0.12, 0.5);
  tape.add(marimba(pitchOf('F4'), 0.9), 0.27, 0.55);
  inRoom(tape, 0.12, 0.4);
  return finished(tape, -18);
}

function finished(tape: Tape, level: number): Tape {
  fadeOut(tape, tape.seconds / 3);
  setLevel(tape, level);
  return tape;
}
