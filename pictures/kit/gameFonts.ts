/**
 * The game's two fonts. Digits, Latin letters, π and arithmetic signs use the Latin one, because the Chinese font's 0
 * looks like 口. All other characters use the Chinese one, except for the drawn ones of src/engine/signs.ts.
 */
export const gameFonts = {
  chinese: { name: 'ZCOOL KuaiLe', file: '@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf' },
  latin: { name: 'Baloo 2', file: '@expo-google-fonts/baloo-2/600SemiBold/Baloo2_600SemiBold.ttf' },
} as const;

/** The characters that use the Latin font, as a CSS `unicode-range`. */
export const latinRange = 'U+21-7E, U+A1-FF, U+3C0, U+2190-22FF';

/** Matches a run of characters that use the Latin font: `latinRange` as a pattern. */
export const latinRun = /[!-~\u00a1-\u00ff\u03c0\u2190-\u22ff]+/;
