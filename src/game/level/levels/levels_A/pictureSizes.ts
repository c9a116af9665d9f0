/** The bundle `levelPictures`: the sizes of all levels' pictures. No scene but a level needs them, so the start doesn't load them. */
import sizes from 'virtual:pictures/levels';
import { addressOf, namedTables, withBorrowed } from '#catalogue/addresses';
import { registerPictures } from '#catalogue/resUtils';

/** The catalogue outlives a start of the game, so thousands of plays need to register the pictures only once. */
let registered = false;

export function opened(): void {
  if (!registered) registerPictures(withBorrowed(sizes), namedTables, addressOf);
  registered = true;
}
