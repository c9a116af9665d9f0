/** The recipes of the panel for players whose saved game the host has deleted. */
import { type Art, draw, group, panel, person, ribbon } from '#draw';

export const pictures: Readonly<Record<string, Readonly<Record<string, Art>>>> = {
  StartCompensateStorageClearError: {
    title: ribbon('找回进度', 'green'),
    row: panel(412, 150, 'white', 24),
    skins: person('fairy', 300, { only: 'head', face: 'happy' }).fit({ width: 92, height: 112 }).centre(),
    levels: group(draw('🗺️', 92), draw('⭐', 44).at(34, 26)),
    film: draw('🎬', 38),
  },
};
