// The background music: a marimba melody with kalimba fills, over bass, guitar and a soft hum. To change the tune, edit
// `song` and run `npm run sounds`.
//
// Each string of notes is one bar of eight quavers: a note, or `-` for none. The melody keeps to F G A C D, as the
// short sounds do, so that they fit at any moment.
import { bass, guitar, hum, type Instrument, kalimba, marimba, pitchOf } from './instruments';
import { addReverb, setLoudness, Track } from './track';

interface Bar {
  chord: string;
  bass: string;
  melody: string;
  fill?: string;
}

const F = 'A3 C4 E4';
const Dm = 'A3 C4 F4';
const Gm = 'Bb3 D4 F4';
const Am = 'G3 C4 E4';
const Bb = 'A3 D4 F4';
const C = 'Bb3 D4 G4';

const song: Bar[] = [
  { chord: F, bass: 'F2 - - C3 - - - -', melody: 'A4 - C5 - D5 C5 - -' },
  { chord: Dm, bass: 'D3 - - A2 - - - -', melody: '- - F5 - - D5 - -' },
  { chord: Gm, bass: 'G2 - - D3 - - - -', melody: 'D5 - C5 - A4 G4 - -' },
  { chord: C, bass: 'C3 - - G2 - - - -', melody: '- - C5 - - - - -', fill: '- - - - - F5 A5 -' },

  { chord: F, bass: 'F2 - - C3 - - - -', melody: 'A4 - C5 - D5 C5 - -' },
  { chord: Dm, bass: 'D3 - - A2 - - - -', melody: '- - F5 - - G5 - -' },
  { chord: Bb, bass: 'Bb2 - - F2 - - - -', melody: 'A5 - G5 - F5 D5 - -' },
  { chord: C, bass: 'C3 - - G2 - - C3 -', melody: '- - F5 - - - - -', fill: '- - - - - C6 A5 -' },

  { chord: Bb, bass: 'Bb2 - - - - - - -', melody: 'F5 - - D5 - - - -', fill: '- - - - - - A5 -' },
  { chord: Am, bass: 'A2 - - - - - - -', melody: 'C5 - - A4 - - - -', fill: '- - - - - - G5 -' },
  { chord: Gm, bass: 'G2 - - - - - - -', melody: '- - D5 - C5 - A4 -' },
  { chord: C, bass: 'C3 - - G2 - - C3 -', melody: 'G4 - - - - - - -', fill: '- - - - C5 - D5 -' },
];

/** The quavers of each bar on which the guitar strums. */
const strums = '- - x - - x - -';

const beat = 60 / 90;
const bar = 4 * beat;
/** Where the second quaver of a beat falls: 0.5 is even, 0.67 is full swing. */
const swing = 0.57;

export const musicSeconds = song.length * bar;

export function music(): Track {
  const track = new Track(musicSeconds, true);
  const play = (instrument: Instrument, line: string, from: number, volume: number, pan: number) => {
    for (const { note, at, strength } of quavers(line)) {
      track.add(instrument(pitchOf(note), strength), from + at, volume, pan);
    }
  };
  song.forEach((line, number) => {
    const from = number * bar;
    play(marimba, line.melody, from, 0.5, -0.15);
    play(kalimba, line.fill ?? '', from, 0.26, 0.45);
    play(bass, line.bass, from, 0.34, 0);
    const chord = line.chord.split(' ').map(pitchOf);
    for (const { at, strength } of quavers(strums)) {
      chord.forEach((pitch, n) => {
        track.add(guitar(pitch, strength * 0.8), from + at + n * 0.018, 0.21, 0.3);
      });
    }
    chord.forEach((pitch, n) => {
      track.add(hum(pitch, bar + beat, beat), from - beat / 2, 0.03, n - 1);
    });
  });
  addReverb(track, 0.22);
  setLoudness(track, -23);
  return track;
}

/**
 * The notes of a bar, with their time in it in seconds. The first quaver is played a little harder, off-beats softer.
 */
function quavers(line: string): { note: string; at: number; strength: number }[] {
  return line
    .split(' ')
    .map((note, n) => ({
      note,
      at: (Math.floor(n / 2) + (n % 2) * swing) * beat,
      strength: n === 0 ? 0.95 : n % 2 ? 0.77 : 0.87,
    }))
    .filter(({ note }) => note && note !== '-');
}
