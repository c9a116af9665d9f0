// A stereo track to mix notes into, and the effects that finish it.
import { loudness } from './loudness';

/**
 * Samples per second. Enough for sounds that stay below 5 kHz, and a quarter less to download than the usual 44,100.
 */
export const sampleRate = 32000;

/** Stereo samples of a fixed length. If the track loops, a note that rings past its end continues at its start. */
export class Track {
  readonly left: Float32Array;
  readonly right: Float32Array;

  constructor(
    readonly seconds: number,
    readonly loops = false,
  ) {
    this.left = new Float32Array(Math.round(seconds * sampleRate));
    this.right = new Float32Array(this.left.length);
  }

  /** Mixes in a note, starting `at` seconds. `pan` runs from -1 (left) to 1 (right). Defaults: full volume, centre. */
  add(note: Float32Array, at: number, volume = 1, pan = 0): void {
    const length = this.left.length;
    const toLeft = volume * Math.cos(((pan + 1) * Math.PI) / 4);
    const toRight = volume * Math.sin(((pan + 1) * Math.PI) / 4);
    const first = Math.round(at * sampleRate) + (this.loops ? length : 0);
    for (let i = 0; i < note.length; i++) {
      const index = this.loops ? (first + i) % length : first + i;
      if (index >= length) break;
      this.left[index]! += note[i]! * toLeft;
      this.right[index]! += note[i]! * toRight;
    }
  }
}

/**
 * Adds the reverb of a small room: four delay lines that feed each other through low-pass filters.
 *
 * @param share The reverb's volume, relative to the dry sound.
 * @param seconds The time in which it falls by 60 dB. Default: 0.9.
 */
export function addReverb(track: Track, share: number, seconds = 0.9): void {
  const echoes = [751, 967, 1123, 1361].map((length) => ({
    line: new Float32Array(length),
    feedback: 10 ** ((-3 * length) / (seconds * sampleRate)),
    lowPassed: 0,
  }));
  // A loop is processed twice, so that its start already has the echo of its end.
  for (let lap = track.loops ? 0 : 1; lap < 2; lap++) {
    for (let i = 0; i < track.left.length; i++) {
      const outputs = echoes.map((e) => {
        e.lowPassed += 0.35 * (e.line[i % e.line.length]! * e.feedback - e.lowPassed);
        return e.lowPassed;
      });
      const [a, b, c, d] = outputs as [number, number, number, number];
      const mixed = (a + b + c + d) / 2;
      const dry = [track.left[i]!, track.right[i]!] as const;
      echoes.forEach((e, n) => {
        e.line[i % e.line.length] = dry[n % 2]! + mixed - outputs[n]!;
      });
      if (lap === 0) continue;
      track.left[i]! += share * (a + c);
      track.right[i]! += share * (b + d);
    }
  }
}

/** Fades a track's last `seconds` to silence, so that it does not end with a click. */
export function fadeOut(track: Track, seconds: number): void {
  const count = Math.round(seconds * sampleRate);
  for (let i = 0; i < count; i++) {
    const volume = Math.sin(((i / count) * Math.PI) / 2) ** 2;
    track.left[track.left.length - 1 - i]! *= volume;
    track.right[track.right.length - 1 - i]! *= volume;
  }
}

/** Scales a track so that its loudest moment has this loudness, in LUFS. */
export function setLoudness(track: Track, lufs: number): void {
  const volume = 10 ** ((lufs - loudness([track.left, track.right], sampleRate)) / 20);
  for (const side of [track.left, track.right]) for (let i = 0; i < side.length; i++) side[i]! *= volume;
}
