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
