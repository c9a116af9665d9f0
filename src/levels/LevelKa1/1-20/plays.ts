import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa1_7: {
    'drag driver to seat, see driver driving, wait 2.2, see car patched': 'tick won 3.4',
    'drag car -80 0, see nobodyIn shown': 'click',
    'drag driver 0 60, see driver worried': 'cross lost',
    // In the air above the car.
    'drag driver to 65/80': 'cross lost',
    'drag driver to 190/-30': 'cross lost',
    'drag driver 60 0': 'cross lost',
    // Under the car.
    'drag driver to leak': 'cross lost',
    'tap driver, drag driver 0 200': 'click cross lost',
    'tap leak, wait 0.4, see driver slipped, wait 0.8, see driver worried': 'click cross lost',
    'tap puddle, wait 0.4, see driver slipped': 'click cross lost',
    'tap car 2, see nobodyIn hidden': 'click click',
    'tap car 2, tap driver, wait 0.4, see driver slipped, tap car': 'click click click cross lost click',
    'tap leak, wait 0.5, drag driver to seat, see driver driving': 'click cross lost tick won 3.4',
    'drag bucket to leak, see bucket leaking, wait 2.4, see bucket at 190/-372': '',
    'drag bucket to leak, tap leak': 'click cross lost',
  },
  LevelKa1_15: {
    'type input 雨女无瓜, see riddle teasing': 'click tick won 2.8',
    'type input 风雨无阻, see notIn shown, type input 雨女无瓜, wait 1, see melon at 60/-160':
      'click cross lost click tick won 2.8',
    'type input 与你无关, see riddle shrugging, see remark accent': 'click cross lost',
  },
  LevelKa1_16: {
    'tap grass, wait 0.6, tap elephant, see elephant watering, wait 0.6, see fire out': 'click click tick won 2.4',
    'tap 130/-20, wait 1, see man startled': 'click cross lost',
    'tap cloud, see man windswept': 'click cross lost',
    'tap grass, wait 0.6, tap -95/-230, wait 0.6, see man startled': 'click click cross lost',
    'tap fire, wait 0.6, see man startled': 'click cross lost',
  },
  LevelKa1_20: {
    'tap places.1, tap places.2, tap places.3, see sum 5-3=6, wait 1.1, see operator shown':
      'click click click tick won 2.4',
    'tap places.2, tap places.3, tap places.4, see sum 5-3=8, see call eight': 'click click click',
    'tap places.0, tap places.1, tap places.2, tap places.3, tap places.4': 'click click click click click cross lost',
  },
};
