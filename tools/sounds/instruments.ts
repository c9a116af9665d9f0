/** The instruments. Each is a handful of pure tones that fade at their own pace. */
import { rate } from './studio';

export type Instrument = (pitch: number, strength?: number) => Float32Array;

interface Tone {
  pitch: number;
  level: number;
  /** Seconds until it has faded away. */
  fades: number;
}

/** Phone speakers make everything above this shrill. */
const highest = 5000;

interface Touch {
  /** Seconds until the tone is at its full strength. */
  attack?: number;
  /** How far off the pitch is at the start (-0.3: 30 % too low) and the seconds in which it finds home. */
  bend?: { by: number; within: number };
}

export function ring(tones: readonly Tone[], { attack = 0.003, bend }: Touch = {}): Float32Array {
  const sound = new Float32Array(Math.ceil(Math.max(...tones.map((tone) => tone.fades)) * rate));
  for (const { pitch, level, fades } of tones) {
    if (pitch > highest) continue;
    const length = fades * rate;
    let phase = 0;
    for (let i = 0; i < length; i++) {
      const rising = Math.min(1, i / (attack * rate));
      sound[i]! += level * Math.sin(phase) * 10 ** ((-3 * i) / length) * rising;
      const off = bend ? bend.by * Math.exp((-3 * i) / (bend.within * rate)) : 0;
      phase += (2 * Math.PI * pitch * (1 + off)) / rate;
    }
  }
  return sound;
}

/** Wooden bars under a soft mallet. Struck harder, they sound brighter. */
export const marimba: Instrument = (pitch, strength = 1) => {
  const fades = 2.2 * (262 / pitch) ** 0.5;
  return ring([
    { pitch, level: strength, fades },
    { pitch: pitch * 4, level: 0.2 * strength ** 2, fades: fades / 5 },
    { pitch: pitch * 9.8, level: 0.05 * strength ** 2, fades: fades / 14 },
    { pitch: 196, level: 0.2 * strength, fades: 0.07 },
  ]);
};

/** Metal tongues on a box, plucked with the thumb. */
export const kalimba: Instrument = (pitch, strength = 1) => {
  const fades = 2.4 * (262 / pitch) ** 0.3;
  return ring(
    [
      { pitch, level: strength, fades },
      { pitch: pitch * 2, level: 0.12 * strength, fades: fades / 2.5 },
      { pitch: pitch * 5.4, level: 0.08 * strength ** 2, fades: fades / 14 },
      { pitch: 262, level: 0.12 * strength, fades: 0.05 },
    ],
    { attack: 0.002 },
  );
};

/** A nylon string, plucked over the sound hole. */
export const guitar: Instrument = (pitch, strength = 1) => string(pitch, strength, 2.2 * (196 / pitch) ** 0.5, 0.27);

export const bass: Instrument = (pitch, strength = 1) => string(pitch, strength, 1.9, 0.4);

function string(pitch: number, strength: number, fades: number, pluckedAt: number): Float32Array {
  const overtones = Array.from({ length: 9 }, (_, i) => i + 1);
  return ring(
    overtones.map((n) => ({
      pitch: pitch * n,
      level: (strength * Math.sin(n * Math.PI * pluckedAt)) / n ** (2.1 - 0.5 * strength),
      fades: fades / (1 + 0.3 * (n - 1)),
    })),
    { attack: 0.005 },
  );
}

/** A voice far away, and a softer one a hair above it. They come and go within `breath` seconds. */
export function hum(pitch: number, seconds: number, breath: number): Float32Array {
  const sound = new Float32Array(Math.round(seconds * rate));
  for (let i = 0; i < sound.length; i++) {
    const swell = Math.min(1, i / rate / breath, (sound.length - i) / rate / breath);
    for (const [voice, level] of [
      [pitch, 1],
      [pitch * 1.003, 0.5],
    ] as const) {
      const phase = (2 * Math.PI * voice * i) / rate;
      sound[i]! += swell * level * (Math.sin(phase) + 0.3 * Math.sin(2 * phase) + 0.1 * Math.sin(3 * phase));
    }
  }
  return sound;
}

const steps: Record<string, number> = { C: -9, D: -7, E: -5, F: -4, G: -2, A: 0, B: 2 };

/** 'A4' is 440 Hz, 'Bb3' the B flat below middle C. */
export function pitchOf(note: string): number {
  const [, letter, flat, octave] = /^([A-G])(b?)(\d)$/.exec(note) ?? [];
  if (!letter) throw new Error(`No note: ${note}`);
  return 440 * 2 ** ((steps[letter]! - (flat ? 1 : 0)) / 12 + Number(octave) - 4);
}
