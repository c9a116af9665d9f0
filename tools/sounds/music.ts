/**
 * The music: a marimba asks, a kalimba answers, over bass, guitar and a far hum.
 * To change the tune, change `song` and run `npm run sounds`.
 *
 * Each line is a bar of eight quavers: a note, or `-` to let ring. The tune keeps to F G A C D, the notes in which
 * the game's other sounds are tuned, so that they fit at any moment.
 */
import { bass, guitar, hum, type Instrument, kalimba, marimba, pitchOf } from './instruments';
import { inRoom, setLevel, Tape } from './studio';

interface Bar {
  chord: string;
  bass: string;
  asks: string;
  answers?: string;
}

const F = 'A3 C4 E4';
const Dm = 'A3 C4 F4';
const Gm = 'Bb3 D4 F4';
const Am = 'G3 C4 E4';
const Bb = 'A3 D4 F4';
const C = 'Bb3 D4 G4';

const song: Bar[] = [
  { chord: F, bass: 'F2 - - C3 - - - -', asks: 'A4 - C5 - D5 C5 - -' },
  { chord: Dm, bass: 'D3 - - A2 - - - -', asks: '- - F5 - - D5 - -' },
  { chord: Gm, bass: 'G2 - - D3 - - - -', asks: 'D5 - C5 - A4 G4 - -' },
  { chord: C, bass: 'C3 - - G2 - - - -', asks: '- - C5 - - - - -', answers: '- - - - - F5 A5 -' },

  { chord: F, bass: 'F2 - - C3 - - - -', asks: 'A4 - C5 - D5 C5 - -' },
  { chord: Dm, bass: 'D3 - - A2 - - - -', asks: '- - F5 - - G5 - -' },
  { chord: Bb, bass: 'Bb2 - - F2 - - - -', asks: 'A5 - G5 - F5 D5 - -' },
  { chord: C, bass: 'C3 - - G2 - - C3 -', asks: '- - F5 - - - - -', answers: '- - - - - C6 A5 -' },

  { chord: Bb, bass: 'Bb2 - - - - - - -', asks: 'F5 - - D5 - - - -', answers: '- - - - - - A5 -' },
  { chord: Am, bass: 'A2 - - - - - - -', asks: 'C5 - - A4 - - - -', answers: '- - - - - - G5 -' },
  { chord: Gm, bass: 'G2 - - - - - - -', asks: '- - D5 - C5 - A4 -' },
  { chord: C, bass: 'C3 - - G2 - - C3 -', asks: 'G4 - - - - - - -', answers: '- - - - C5 - D5 -' },
];

/** When the guitar strums in a bar. */
const strums = '- - x - - x - -';

const beat = 60 / 90;
const bar = 4 * beat;
/** Where the second quaver of a beat falls: 0.5 is even, 0.67 is full swing. */
const swing = 0.57;

export const musicSeconds = song.length * bar;

export function music(): Tape {
  const tape = new Tape(musicSeconds, true);
  const play = (instrument: Instrument, line: string, from: number, volume: number, side: number) => {
    for (const { sign, at, strength } of quavers(line)) {
      tape.add(instrument(pitchOf(sign), strength), from + at, volume, side);
    }
  };
  song.forEach((line, number) => {
    const from = number * bar;
    play(marimba, line.asks, from, 0.5, -0.15);
    play(kalimba, line.answers ?? '', from, 0.26, 0.45);
    play(bass, line.bass, from, 0.34, 0);
    const chord = line.chord.split(' ').map(pitchOf);
    for (const { at, strength } of quavers(strums)) {
      chord.forEach((pitch, n) => {
        tape.add(guitar(pitch, strength * 0.8), from + at + n * 0.018, 0.21, 0.3);
      });
    }
    chord.forEach((pitch, n) => {
      tape.add(hum(pitch, bar + beat, beat), from - beat / 2, 0.03, n - 1);
    });
  });
  inRoom(tape, 0.22);
  setLevel(tape, -23);
  return tape;
}

/** The signs of a line with their time in the bar. The first of a bar is struck a little harder, off-beats softer. */
function quavers(line: string): { sign: string; at: number; strength: number }[] {
  return line
    .split(' ')
    .map((sign, n) => ({
      sign,
      at: (Math.floor(n / 2) + (n % 2) * swing) * beat,
      strength: n === 0 ? 0.95 : n % 2 ? 0.77 : 0.87,
    }))
    .filter(({ sign }) => sign && sign !== '-');
}
