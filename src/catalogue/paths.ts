const host = '_old_version_/vorsk/file/';

export const screenArt = (path: string) => `${host}new/periphery/AllPlatforms-k4-27/${path}`;
export const levelArt = (path: string) => `${host}new/levels/${path}`;

/** Early pictures lie in the folder of their month, under 32 hexadecimal digits made from their name. */
export const upload = (month: string, name: string) =>
  `${host}${month}/${[1, 2, 3, 4].map((n) => hash(name, n)).join('')}.png`;

/** What only one scene shows, outside the catalogue. */
export const sceneArt = (table: string, key: string, index?: number) => `scenes/${table}/${member(key, index)}.png`;

/** Pictures of a list are told apart by their number, from 1. */
export const member = (key: string, index?: number) => (index === undefined ? key : `${key}_${index + 1}`);

function hash(text: string, seed: number): string {
  let value = 0x811c9dc5 ^ seed;
  for (let i = 0; i < text.length; i++) value = Math.imul(value ^ text.charCodeAt(i), 0x01000193);
  return (value >>> 0).toString(16).padStart(8, '0');
}
