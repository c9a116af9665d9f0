/** The recipes of the panel for exchange codes, and of the notice of an easter egg. */
import { type Art, egg, group, panel, ribbon, sparkles } from '#draw';

export const pictures: Readonly<Record<string, Readonly<Record<string, Art>>>> = {
  levelExchangeImage: { title: ribbon('兑换', 'blue') },
  LevelExchange: { box: panel(364, 92, 'white', 20) },
  findEasterEggImage: { title: ribbon('彩蛋', 'orange') },
  FindEasterEgg: {
    egg: group(egg(170, { colour: 'pink' }), sparkles(90).at(96, 52), sparkles(64).flip().at(-98, -30)),
  },
};
