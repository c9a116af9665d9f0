// The short sounds. All use notes of the music's scale.
import { guitar, kalimba, marimba, pitchOf, synthesise } from './instruments';
import { addReverb, fadeOut, setLoudness, Track } from './track';

/** The sound of pressing a button: a short wooden knock whose pitch rises. */
export function click(): Track {
  const track = new Track(0.11);
  track.add(tap('F5', -0.35), 0);
  return finish(track, -25);
}

/** The counterpart of `click`: a softer, lower knock whose pitch falls. */
export function clickOut(): Track {
  const track = new Track(0.11);
  track.add(tap('C5', 0.4), 0);
  return finish(track, -29);
}

function tap(note: string, bend: number): Float32Array {
  const pitch = pitchOf(note);
  return synthesise(
    [
      { pitch, level: 1, decay: 0.1 },
      { pitch: pitch * 2.7, level: 0.25, decay: 0.03 },
      { pitch: pitch / 2, level: 0.3, decay: 0.07 },
    ],
    { attack: 0.002, bend: { by: bend, within: 0.035 } },
  );
}

/** The sound of a win: a rising marimba arpeggio, a guitar chord and four high kalimba notes. */
export function win(): Track {
  const track = new Track(1.45);
  ['F4', 'A4', 'C5', 'F5', 'A5'].forEach((note, n) => {
    track.add(marimba(pitchOf(note), 0.8 + 0.05 * n), n * 0.075, 0.5);
  });
  ['F3', 'C4', 'A4'].forEach((note, n) => {
    track.add(guitar(pitchOf(note)), 0.3 + n * 0.015, 0.25);
  });
  ['C6', 'D6', 'F6', 'A6'].forEach((note, n) => {
    track.add(kalimba(pitchOf(note), 0.8), 0.42 + n * 0.06, 0.2 - n * 0.025);
  });
  addReverb(track, 0.2, 0.7);
  return finish(track, -16);
}

/** The sound of a promotion: three short calls and a long one, under a shower of kalimba notes. */
export function upgrade(): Track {
  const track = new Track(1.5);
  const call = (notes: readonly string[], at: number, strength: number) => {
    for (const note of notes) track.add(marimba(pitchOf(note), strength), at, 0.34);
  };
  for (const n of [0, 1, 2]) call(['A4', 'C5'], n * 0.11, 0.75 + 0.05 * n);
  call(['F4', 'A4', 'C5', 'F5'], 0.36, 1);
  ['F3', 'C4', 'F4'].forEach((note, n) => {
    track.add(guitar(pitchOf(note)), 0.36 + n * 0.012, 0.3);
  });
  ['C6', 'F6', 'A5', 'C6', 'F6'].forEach((note, n) => {
    track.add(kalimba(pitchOf(note), 0.8), 0.46 + n * 0.07, 0.2 - n * 0.025);
  });
  addReverb(track, 0.2, 0.7);
  return finish(track, -17);
}

/** The sound of building: four strokes of a mallet on wood, then the chord of a thing well done. */
export function build(): Track {
  const track = new Track(1.3);
  ['F4', 'F4', 'C5', 'F4'].forEach((note, n) => {
    track.add(tap(note, -0.3), n * 0.13, 1);
  });
  ['F4', 'C5', 'F5'].forEach((note, n) => {
    track.add(marimba(pitchOf(note), 0.9), 0.6 + n * 0.02, 0.4);
  });
  addReverb(track, 0.15, 0.5);
  return finish(track, -18);
}

/** The sound of a boulder that cracks: low knocks that come faster and faster. */
export function stone(): Track {
  const track = new Track(0.7);
  [0, 0.13, 0.24, 0.33, 0.4, 0.45, 0.49].forEach((at, n) => {
    track.add(tap(n % 2 ? 'F3' : 'C3', 0.5), at, 0.7 + 0.05 * n);
  });
  track.add(tap('F2', 0.6), 0.52, 1.4);
  addReverb(track, 0.12, 0.4);
  return finish(track, -20);
}

/** The sound of a loss: three falling marimba notes. */
export function lose(): Track {
  const track = new Track(0.75);
  track.add(marimba(pitchOf('C5'), 0.9), 0, 0.5);
  track.add(marimba(pitchOf('A4'), 0.8), 0.12, 0.5);
  track.add(marimba(pitchOf('F4'), 0.9), 0.27, 0.55);
  addReverb(track, 0.12, 0.4);
  return finish(track, -18);
}

/** Fades out the last third of a track and sets its loudness. */
function finish(track: Track, lufs: number): Track {
  fadeOut(track, track.seconds / 3);
  setLoudness(track, lufs);
  return track;
}
