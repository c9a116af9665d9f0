/** Builds the paths of picture files, relative to the folder of all pictures. */

const root = '_old_version_/vorsk/file/';

/** The path of a picture of a screen or a dialog. */
export const screenArt = (path: string) => `${root}new/periphery/AllPlatforms-k4-27/${path}`;
/** The path of a level's picture. */
export const levelArt = (path: string) => `${root}new/levels/${path}`;

/** The path of an early picture: in the folder of its `month` (`1805`), named by 32 hex digits hashed from `name`. */
export const hashedArt = (month: string, name: string) =>
  `${root}${month}/${[1, 2, 3, 4].map((n) => hash(name, n)).join('')}.png`;

/** The path of a picture that is not in the catalogue and belongs to one scene alone. */
export const sceneArt = (table: string, key: string, index?: number) => `scenes/${table}/${numbered(key, index)}.png`;

/** Whether a path is one of `sceneArt`. */
export const isSceneArt = (path: string): boolean => path.startsWith('scenes/');

/** The file name for a key. The pictures of a list count from 1: `numbered('star', 0)` is `star_1`. */
export const numbered = (key: string, index?: number) => (index === undefined ? key : `${key}_${index + 1}`);

function hash(text: string, seed: number): string {
  let value = 0x811c9dc5 ^ seed;
  for (let i = 0; i < text.length; i++) value = Math.imul(value ^ text.charCodeAt(i), 0x01000193);
  return (value >>> 0).toString(16).padStart(8, '0');
}
