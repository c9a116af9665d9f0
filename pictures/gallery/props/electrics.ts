/*
 * Shows lights and the parts that feed them. Most things with a state appear twice at one size,
 * first without options and then with the state set, so the labels without a suffix show whatever
 * the drawing does by default.
 */
import { beam, bulb, cable, lamp, lampPost, lightSwitch, plug, socket, torch } from '#draw';
import type { Exhibit } from '../exhibit';

export const electrics: readonly Exhibit[] = [
  {
    call: 'bulb(height, { on })',
    words: '灯泡 灯 bulb light',
    samples: () => ({ bulb: bulb(170), 'bulb on': bulb(170, { on: true }) }),
  },
  {
    call: 'lamp(height, { on })',
    words: '台灯 灯 lamp light',
    samples: () => ({ lamp: lamp(220), 'lamp on': lamp(220, { on: true }) }),
  },
  {
    call: 'torch(length, { on })',
    words: '手电筒 torch flashlight',
    // The torch is shown lit only.
    samples: () => ({ torch: torch(200, { on: true }) }),
  },
  { call: 'lampPost(height, lit)', words: '路灯 street lamp', samples: () => ({ lampPost: lampPost(300, 'lemon') }) },
  { call: 'beam(width, height)', words: '光 光束 light beam ray', samples: () => ({ beam: beam(200, 250) }) },
  {
    call: 'lightSwitch(size, { on })',
    words: '开关 switch',
    // The labels say 'switch' although the function is lightSwitch, so a search of the labels for
    // the function's name misses them.
    samples: () => ({ switch: lightSwitch(110), 'switch on': lightSwitch(110, { on: true }) }),
  },
  {
    call: 'socket(size, { plugged })',
    words: '插座 socket outlet',
    samples: () => ({ socket: socket(110), 'socket plugged': socket(110, { plugged: true }) }),
  },
  { call: 'plug(height)', words: '插头 plug', samples: () => ({ plug: plug(110) }) },
  {
    call: 'cable(from, to, { sag })',
    words: '电线 充电线 绳子 cable wire cord',
    // Both ends are points rather than a length: this cable runs 180 across and its ends differ by
    // 30 in the second coordinate. The sag is left at its default.
    samples: () => ({ cable: cable([-90, 30], [90, 0]) }),
  },
];
