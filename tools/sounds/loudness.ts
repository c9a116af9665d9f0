/**
 * The perceived loudness of a sound's loudest 0.4 s, in LUFS: the momentary loudness of ITU-R BS.1770. A shorter sound
 * is measured as if silence followed it.
 */
export function loudness(channels: readonly Float32Array[], sampleRate: number): number {
  const weighted = channels.map((channel) => filter(filter(channel, highShelf(sampleRate)), lowCut(sampleRate)));
  const span = Math.round(0.4 * sampleRate);
  const length = Math.max(...weighted.map((channel) => channel.length));
  let energy = 0;
  let maxEnergy = 0;
  for (let i = 0; i < length; i++) {
    for (const channel of weighted) energy += channel[i]! ** 2 - (i >= span ? channel[i - span]! ** 2 : 0);
    maxEnergy = Math.max(maxEnergy, energy);
  }
  return -0.691 + 10 * Math.log10(maxEnergy / span);
}

/** The coefficients b0, b1, b2, a1 and a2 of a second-order filter. */
type Filter = readonly [number, number, number, number, number];

/** The standard's first filter: it raises frequencies above 2 kHz by about 4 dB, as the listener's head does. */
function highShelf(sampleRate: number): Filter {
  const k = Math.tan((Math.PI * 1681.974) / sampleRate);
  const q = 0.70718;
  const high = 10 ** (3.99984 / 20);
  const middle = high ** 0.4996667;
  const a0 = 1 + k / q + k * k;
  return [
    (high + (middle * k) / q + k * k) / a0,
    (2 * (k * k - high)) / a0,
    (high - (middle * k) / q + k * k) / a0,
    (2 * (k * k - 1)) / a0,
    (1 - k / q + k * k) / a0,
  ];
}

/** The standard's second filter: it removes frequencies below about 40 Hz. */
function lowCut(sampleRate: number): Filter {
  const k = Math.tan((Math.PI * 38.13547) / sampleRate);
  const q = 0.500327;
  const a0 = 1 + k / q + k * k;
  return [1, -2, 1, (2 * (k * k - 1)) / a0, (1 - k / q + k * k) / a0];
}

function filter(input: Float32Array, [b0, b1, b2, a1, a2]: Filter): Float32Array {
  const output = new Float32Array(input.length);
  let [x1, x2, y1, y2] = [0, 0, 0, 0];
  for (let i = 0; i < input.length; i++) {
    const x = input[i]!;
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    [x2, x1, y2, y1] = [x1, x, y1, y];
    output[i] = y;
  }
  return output;
}
