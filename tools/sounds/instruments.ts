// The instruments. Each note is a sum of sine tones that decay at different speeds.
import { sampleRate } from './track';

/** Returns the samples of one note. `pitch` is in Hz; `strength` is how hard it is played, up to 1 (the default). */
export type Instrument = (pitch: number, strength?: number) => Float32Array;

interface Tone {
  /** The frequency, in Hz. */
  pitch: number;
  /** The amplitude at the start. */
  level: number;
  /** Seconds until the tone has fallen by 60 dB and ends. */
  decay: number;
}

/** Tones above this frequency (Hz) are left out: they are shrill on phone speakers. */
const maxPitch = 5000;

interface ToneOptions {
  /** Seconds until the tones reach their full level. Default: 0.003. */
  attack?: number;
  /**
   * Starts off pitch `by` a share (-0.3 is 30 % low) and glides to the true pitch `within` seconds. Default: no bend.
   */
  bend?: { by: number; within: number };
}

/** The samples of several decaying tones that start together. */
export function synthesise(tones: readonly Tone[], { attack = 0.003, bend }: ToneOptions = {}): Float32Array {
  const sound = new Float32Array(Math.ceil(Math.max(...tones.map((tone) => tone.decay)) * sampleRate));
  for (const { pitch, level, decay } of tones) {
    if (pitch > maxPitch) continue;
    const length = decay * sampleRate;
    let phase = 0;
    for (let i = 0; i < length; i++) {
      const rising = Math.min(1, i / (attack * sampleRate));
      sound[i]! += level * Math.sin(phase) * 10 ** ((-3 * i) / length) * rising;
      const off = bend ? bend.by * Math.exp((-3 * i) / (bend.within * sampleRate)) : 0;
      phase += (2 * Math.PI * pitch * (1 + off)) / sampleRate;
    }
  }
  return sound;
}

/** A marimba with soft mallets. A greater strength also sounds brighter. */
export const marimba: Instrument = (pitch, strength = 1) => {
  const decay = 2.2 * (262 / pitch) ** 0.5;
  return synthesise([
    { pitch, level: strength, decay },
    { pitch: pitch * 4, level: 0.2 * strength ** 2, decay: decay / 5 },
    { pitch: pitch * 9.8, level: 0.05 * strength ** 2, decay: decay / 14 },
    { pitch: 196, level: 0.2 * strength, decay: 0.07 },
  ]);
};

/** A kalimba (thumb piano). */
export const kalimba: Instrument = (pitch, strength = 1) => {
  const decay = 2.4 * (262 / pitch) ** 0.3;
  return synthesise(
    [
      { pitch, level: strength, decay },
      { pitch: pitch * 2, level: 0.12 * strength, decay: decay / 2.5 },
      { pitch: pitch * 5.4, level: 0.08 * strength ** 2, decay: decay / 14 },
      { pitch: 262, level: 0.12 * strength, decay: 0.05 },
    ],
    { attack: 0.002 },
  );
};

/** A nylon-string guitar. */
export const guitar: Instrument = (pitch, strength = 1) => string(pitch, strength, 2.2 * (196 / pitch) ** 0.5, 0.27);

export const bass: Instrument = (pitch, strength = 1) => string(pitch, strength, 1.9, 0.4);

/** A plucked string. `pluckedAt` is the position along it, from 0 to 1. */
function string(pitch: number, strength: number, decay: number, pluckedAt: number): Float32Array {
  const overtones = Array.from({ length: 9 }, (_, i) => i + 1);
  return synthesise(
    overtones.map((n) => ({
      pitch: pitch * n,
      level: (strength * Math.sin(n * Math.PI * pluckedAt)) / n ** (2.1 - 0.5 * strength),
      decay: decay / (1 + 0.3 * (n - 1)),
    })),
    { attack: 0.005 },
  );
}

/** A soft sustained note of two slightly detuned voices. It fades in and out over `fade` seconds. */
export function hum(pitch: number, seconds: number, fade: number): Float32Array {
  const sound = new Float32Array(Math.round(seconds * sampleRate));
  for (let i = 0; i < sound.length; i++) {
    const swell = Math.min(1, i / sampleRate / fade, (sound.length - i) / sampleRate / fade);
    for (const [voice, level] of [
      [pitch, 1],
      [pitch * 1.003, 0.5],
    ] as const) {
      const phase = (2 * Math.PI * voice * i) / sampleRate;
      sound[i]! += swell * level * (Math.sin(phase) + 0.3 * Math.sin(2 * phase) + 0.1 * Math.sin(3 * phase));
    }
  }
  return sound;
}

const semitonesFromA: Record<string, number> = { C: -9, D: -7, E: -5, F: -4, G: -2, A: 0, B: 2 };

/** The frequency of a note, in Hz: `'A4'` is 440, `'Bb3'` the B flat below middle C. */
export function pitchOf(note: string): number {
  const [, letter, flat, octave] = /^([A-G])(b?)(\d)$/.exec(note) ?? [];
  if (!letter) throw new Error(`No note: ${note}`);
  return 440 * 2 ** ((semitonesFromA[letter]! - (flat ? 1 : 0)) / 12 + Number(octave) - 4);
}
