/**
 * The bundle `levelPictures`: the sizes of all levels' pictures. No scene but a level needs them, so the start doesn't
 * load them.
 */
import sizes from 'virtual:pictures/levels';
import { addressOf, namedTables, withBorrowed } from '#catalogue/addresses';
import { registerPictures } from '#catalogue/resUtils';

const all = withBorrowed(sizes);

export const opened = (): void => registerPictures(all, namedTables, addressOf);
