/** The recipes of the lists of ranks, houses and wives. */
import { type Art, panel, ribbon } from '#draw';

/** The paper of one step of a ladder. */
const step = (colour: 'white' | 'yellow') => panel(408, 108, colour, 24);

export const pictures: Readonly<Record<string, Readonly<Record<string, Art>>>> = {
  rankList: { title: ribbon('官职') },
  houseList: { title: ribbon('房屋', 'green') },
  wifeSystemList: { title: ribbon('才人', 'blue') },
  growSystemListItem: { normal: step('white'), other: step('yellow') },
  wifeBox: { owned: panel(95, 132, 'white', 16), missing: panel(95, 132, '#E9E2D6', 16) },
};
