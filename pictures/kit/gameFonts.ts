/**
 * The two fonts of the house. Digits, Latin letters and signs of arithmetic are written in the round one;
 * its Chinese neighbour has all else, and a 0 that looks like 口.
 */
export const gameFonts = {
  chinese: { name: 'ZCOOL KuaiLe', file: '@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf' },
  latin: { name: 'Baloo 2', file: '@expo-google-fonts/baloo-2/600SemiBold/Baloo2_600SemiBold.ttf' },
} as const;

/** The characters that are written in the round font, as CSS names them. */
export const latinRange = 'U+21-7E, U+A1-FF, U+2190-22FF';

/** The same as a pattern: one run of such characters. */
export const latinRun = /[!-~\u00a1-\u00ff\u2190-\u22ff]+/;
