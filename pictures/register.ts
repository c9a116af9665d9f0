import type { Manifest, ManifestEntry } from './manifest.ts';

/** A level's pictures are made known with the level, those of the screens with the page. */
export type Group = 'levels' | 'screens';

export interface Picture extends ManifestEntry {
  /** The recipes file, from the root of the project. */
  readonly file: string;
  readonly group: Group;
}

/** All pictures of the game at one moment. */
export interface Register {
  /** By address. */
  readonly pictures: ReadonlyMap<string, Picture>;
  /** The contents of `virtual:pictures/levels` and `virtual:pictures/screens`. */
  readonly measured: Readonly<Record<Group, Manifest['measured']>>;
  /** One message for each fault in the recipes, beginning with its file. */
  readonly problems: readonly string[];
}

/** Joins the manifests of all recipes files and checks them. A file that could not be run gives its error. */
export function register(files: readonly (readonly [file: string, manifest: Manifest | Error])[]): Register {
  const pictures = new Map<string, Picture>();
  const measured: Record<Group, Record<string, MeasuredPictures>> = { levels: {}, screens: {} };
  const problems: string[] = [];

  for (const [file, manifest] of files) {
    if (manifest instanceof Error) {
      problems.push(`${file}: ${manifest.message}`);
      continue;
    }
    const group = file.startsWith('src/levels/') ? 'levels' : 'screens';
    Object.assign(measured[group], manifest.measured);
    for (const entry of manifest.pictures) {
      const other = pictures.get(entry.address);
      if (other && other.cacheName !== entry.cacheName)
        problems.push(`${file}: Two recipes for one picture: ${other.name} and ${entry.name}`);
      pictures.set(entry.address, { ...entry, file, group });
    }
  }
  for (const [file, manifest] of files) {
    if (manifest instanceof Error) continue;
    for (const [name, address] of manifest.required)
      if (!pictures.has(address)) problems.push(`${file}: No recipe for ${name}`);
    for (const name of manifest.unknown) problems.push(`${file}: No picture is called ${name}`);
    for (const [name, edges] of manifest.cut)
      problems.push(
        `${file}: ${name} is cut off at the ${edges.join(' and ')}. Give it a larger frame or box, ` +
          `or write .endsAt(${edges.map((edge) => `'${edge}'`).join(', ')}) if it is meant to end there`,
      );
  }
  addBorrowed(
    measured.levels,
    files.flatMap(([, manifest]) => (manifest instanceof Error ? [] : manifest.required)),
  );
  return { pictures, measured, problems };
}

/** Adds to the levels' tables what the catalogue lists in them and another level has the recipe of. */
function addBorrowed(tables: Record<string, MeasuredPictures>, listed: Manifest['required']): void {
  const drawn = new Map(
    Object.values(tables)
      .flatMap((table) => Object.values(table))
      .map((one) => [`${one[0]}`, one]),
  );
  for (const [name, address] of listed) {
    const [table = '', key = ''] = name.split('.');
    const picture = drawn.get(address);
    if (picture && tables[table] && !tables[table][key]) tables[table] = { ...tables[table], [key]: picture };
  }
}

/** The addresses of the pictures that were changed, added or removed between two registers. */
export function changedPictures(before: Register, after: Register): string[] {
  const addresses = new Set([...before.pictures.keys(), ...after.pictures.keys()]);
  return [...addresses].filter((one) => before.pictures.get(one)?.cacheName !== after.pictures.get(one)?.cacheName);
}
