/** Divides the game's characters into slices of the font, in the order in which a player meets them. */
import { basename } from 'node:path';
import { levelRows, levelsIn } from '../src/shell/levelRows.ts';
import { latinRun } from './kit/gameFonts.ts';

/** Characters in a slice; 200 make a file of about 26 KB. */
const SLICE = 200;
/** How many levels a player is likely to finish before opening a picker or a panel. */
const FIRST_LEVELS = 5;

/** The files of the loading scene and the start scene, with the hero's panel. */
const FIRST_SCENES =
  /^(loadingScene\/|game\/scenes\/(startScene|testButtons|valley\/)|growSystem\/(?!dialogs|exchange|wife))/;
/** The files with the text of the top bar, the dialogs and the toasts that every level has. */
const AROUND_LEVELS =
  /^(level\/|mechanics\/|growSystem\/dialogs\/|services\/videoRecorderButton|shell\/(goTo|resRequirer|productConfig))/;
/** Those of them that few players meet. Their text would push that of the first levels into a further slice. */
const SELDOM_SEEN =
  /^(level\/(gifts\/\w+Gift\d?\.|redPacket\/|overlays\/(customText|levelAlbum|shareFor))|mechanics\/miniGames\/)/;
/** The offer of a friend's help, and the titles of the level orders. Levels show some of it when they open. */
const BESIDE_LEVELS = /^(level\/overlays\/shareForHelp|progression\/levelTitles)/;

const ASCII = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i));

export interface Slices {
  /** The characters of the Latin font: those in the text, and all of ASCII, which players can type. */
  readonly latin: string;
  /** The characters of each slice of the Chinese font. The first slice holds just those of the first two scenes. */
  readonly chinese: readonly string[];
}

/** @param texts the text of each source file, by its path below `src` */
export function fontSlices(texts: ReadonlyMap<string, string>): Slices {
  const files = [...texts.keys()];
  const byName = new Map(files.map((file) => [basename(file, '.ts'), file]));
  const levels = Object.values(levelRows)
    .flatMap(levelsIn)
    .flatMap((level) => byName.get(level) ?? []);
  const textOf = (some: readonly string[]) => some.map((file) => texts.get(file)).join('');

  const opening = ASCII + textOf(files.filter((file) => FIRST_SCENES.test(file)));
  const later = textOf([
    ...files.filter((file) => AROUND_LEVELS.test(file) && !SELDOM_SEEN.test(file)),
    ...levels.slice(0, FIRST_LEVELS),
    ...files.filter((file) => BESIDE_LEVELS.test(file)),
    ...files.filter((file) => !file.startsWith('levels/')),
    ...levels,
    ...files,
  ]);
  const characters = [...new Set(opening + later)].filter((character) => character >= ' ');
  const chinese = characters.filter((character) => !latinRun.test(character));
  const slices = [chinese.splice(0, chinese.filter((character) => opening.includes(character)).length)];
  while (chinese.length > 0) slices.push(chinese.splice(0, SLICE));
  return { latin: sorted(characters.filter((character) => latinRun.test(character))), chinese: slices.map(sorted) };
}

/** Sorted characters compress better, and give the same cached file in whatever order they were met. */
const sorted = (characters: readonly string[]): string => characters.toSorted().join('');
