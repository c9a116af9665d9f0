/*
 * Shows toys and the gear for games, from dice to a toy bow. Most samples are single drawings, but
 * the dice are gathered into rows.
 */
import { balloon, diceCup, die, draw, hoop, net, row, toyArrow, toyBow } from '#draw';
import type { Exhibit } from '../exhibit';

export const games: readonly Exhibit[] = [
  {
    call: 'die(size, face)',
    words: '骰子 色子 die dice',
    // Two rows of three cover all six faces. The const assertions keep the numbers as literal
    // types; without them map would hand die a plain number.
    samples: () => ({
      die: row(
        ([1, 2, 3] as const).map((face) => die(70, face)),
        14,
      ),
      'die 4 to 6': row(
        ([4, 5, 6] as const).map((face) => die(70, face)),
        14,
      ),
    }),
  },
  { call: 'diceCup(height)', words: '骰盅 杯子 dice cup', samples: () => ({ diceCup: diceCup(180) }) },
  {
    call: 'hoop(width, { content, only })',
    words: '篮筐 篮球架 篮板 hoop basketball',
    // The second sample asks for the front part alone and passes no ball.
    samples: () => ({ hoop: hoop(240, { content: draw('🏀', 84) }), 'hoop front': hoop(240, { only: 'front' }) }),
  },
  { call: 'net(width, height)', words: '网 篮网 net', samples: () => ({ net: net(160, 130) }) },
  {
    call: 'balloon(height, { string, popped, content })',
    words: '气球 balloon',
    samples: () => ({ balloon: balloon(140), 'balloon popped': balloon(140, { popped: true }) }),
  },
  {
    call: 'toyArrow(length)',
    words: '箭 弓箭 玩具箭 吸盘 射箭 toy arrow archery',
    samples: () => ({ toyArrow: toyArrow(200) }),
  },
  {
    call: 'toyBow(height, { drawn })',
    words: '弓 弓箭 射箭 toy bow archery',
    // The drawn bow also changes colour, an option beyond those in the call text.
    samples: () => ({ toyBow: toyBow(200), 'toyBow drawn': toyBow(200, { drawn: true, colour: 'bark' }) }),
  },
];
