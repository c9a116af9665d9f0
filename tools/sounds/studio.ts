/** What every recording needs: a tape to put notes on, a room around them, and a level. */
import { loudness } from './loudness';

/** Enough for sounds that stay below 5 kHz, and a quarter less to download than the usual 44100. */
export const rate = 32000;

/** Stereo sound of a fixed length. On a loop, what rings past the end goes on at the start. */
export class Tape {
  readonly left: Float32Array;
  readonly right: Float32Array;

  constructor(
    readonly seconds: number,
    readonly loops = false,
  ) {
    this.left = new Float32Array(Math.round(seconds * rate));
    this.right = new Float32Array(this.left.length);
  }

  /** `side` runs from -1 (left) to 1 (right). */
  add(note: Float32Array, at: number, volume = 1, side = 0): void {
    const length = this.left.length;
    const toLeft = volume * Math.cos(((side + 1) * Math.PI) / 4);
    const toRight = volume * Math.sin(((side + 1) * Math.PI) / 4);
    const first = Math.round(at * rate) + (this.loops ? length : 0);
    for (let i = 0; i < note.length; i++) {
      const place = this.loops ? (first + i) % length : first + i;
      if (place >= length) break;
      this.left[place]! += note[i]! * toLeft;
      this.right[place]! += note[i]! * toRight;
    }
  }
}

/** A small wooden room: four echoes that feed each other, softer and darker with each pass. */
export function inRoom(tape: Tape, share: number, seconds = 0.9): void {
  const echoes = [751, 967, 1123, 1361].map((length) => ({
    line: new Float32Array(length),
    keeps: 10 ** ((-3 * length) / (seconds * rate)),
    dark: 0,
  }));
  // A loop runs through the room twice, so that its start already has the echo of its end.
  for (let lap = tape.loops ? 0 : 1; lap < 2; lap++) {
    for (let i = 0; i < tape.left.length; i++) {
      const heard = echoes.map((e) => {
        e.dark += 0.35 * (e.line[i % e.line.length]! * e.keeps - e.dark);
        return e.dark;
      });
      const [a, b, c, d] = heard as [number, number, number, number];
      const mixed = (a + b + c + d) / 2;
      const dry = [tape.left[i]!, tape.right[i]!] as const;
      echoes.forEach((e, n) => {
        e.line[i % e.line.length] = dry[n % 2]! + mixed - heard[n]!;
      });
      if (lap === 0) continue;
      tape.left[i]! += share * (a + c);
      tape.right[i]! += share * (b + d);
    }
  }
}

/** Lets the last moments sink into silence, so that nothing is cut off. */
export function fadeOut(tape: Tape, seconds: number): void {
  const count = Math.round(seconds * rate);
  for (let i = 0; i < count; i++) {
    const volume = Math.sin(((i / count) * Math.PI) / 2) ** 2;
    tape.left[tape.left.length - 1 - i]! *= volume;
    tape.right[tape.right.length - 1 - i]! *= volume;
  }
}

/** Brings the loudest moment of the tape to this loudness. */
export function setLevel(tape: Tape, wanted: number): void {
  const volume = 10 ** ((wanted - loudness([tape.left, tape.right], rate)) / 20);
  for (const side of [tape.left, tape.right]) for (let i = 0; i < side.length; i++) side[i]! *= volume;
}
