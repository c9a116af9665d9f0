import glyphs from '../../src/engine/glyphs.data.json';

const widths: Readonly<Record<string, number>> = glyphs;

/** Thousandths of the font size: Chinese and full-width signs are alike, the table names what departs from this. */
export const ruleWidth = (sign: string): number => (sign >= '\u2e80' ? 920 : 550);

/** The width of a line in the house fonts, in design units. */
export const textWidth = (text: string, size: number): number =>
  ([...text].reduce((sum, sign) => sum + (widths[sign] ?? ruleWidth(sign)), 0) * size) / 1000;
