import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_344: {
    'drag stone to 100/-60, wait 4, see fish stunned, drag net to fish, see angler cheering': 'tick won 2',
    // A stone at the left edge rolls on, so that the fish is seen before it.
    'drag stone to -200/-60, wait 0.3, see stone at -25/-60': '',
    // Its hoop lies just beside the fish.
    'drag stone to 108/-72, wait 4, drag 80/-360 to -180/-90': 'tick won 2',
    'drag stone to 100/-60, wait 4, press fish': '',
    'press fish, see angler teased': '',
    'drag net to fish, see remark neverStops': 'cross lost',
    'drag stone to 100/-180, see remark onTheBank': 'cross lost',
    'drag stone to -240/-60': 'cross lost',
    'drag fishingrod to river': 'cross lost',
  },
  LevelSorn17_346: {
    'drag video 0 -90, drag candy to baby, see baby happy, wait 1, see video crying': 'tick won 2.4',
    'drag video 250 0, drag candy -150 0, drag candy to baby': 'cross lost tick won 2.4',
    'tap video, see video sniggering': 'click',
    'drag toy to baby, see baby sulking': '',
  },
  LevelSorn17_347: {
    'tap boxes.6, tap boxes.9, tap boxes.10, tap boxes.12, tap boxes.13, tap boxes.14, tap boxes.15, see man happy, wait 2.6, see vase wizard':
      'click click click click click click click tick won 3.5',
    'tap boxes.0, tap boxes.1, tap boxes.2, tap boxes.3, tap boxes.5, tap boxes.6, tap boxes.9, see man puzzled':
      'click click click click click click click',
    // Upside down, but not turned round.
    'tap boxes.5, tap boxes.9, tap boxes.10, tap boxes.12, tap boxes.13, tap boxes.14, tap boxes.15, see man puzzled':
      'click click click click click click click',
    'tap chocolate': 'click cross lost',
  },
  LevelSorn17_348: {
    'drag cross to squares.8, tap squares.7, see fox shocked, wait 1.5, see cross at 105/118':
      'click click tick won 2.6',
    'drag cross to 200/300, see remark scolding, wait 0.3, see cross at squares.7': 'click',
    'tap -105/150, see strayCircle shown, see remark onFox': '',
    'tap cross, see remark worried, wait 0.3, see cross at squares.7': 'click',
    'drag cross to squares.3, wait 0.5, see cross at squares.7': 'click cross lost',
    'tap squares.3, wait 0.3, see newCross at squares.8, wait 0.4, see newCross hidden': 'click cross lost',
    'tap squares.8, wait 0.3, see newCross at squares.3': 'click cross lost',
    'drag cross to squares.0, see remark scolding, wait 0.3, see cross at squares.7': 'click',
  },
  LevelSorn17_349: {
    'circle layer1 -60, circle layer2 -60, tap bt, wait 0.9, see rainbow shown': 'click tick won 2.6',
    'tap bt 2, wait 1.4, see soldier1 splashed, see soldier2 splashed': 'click cross lost',
    'circle layer1 -60, tap bt, wait 1.4, see soldier1 clean, see soldier2 splashed': 'click cross lost',
    'circle layer1 -16, circle layer2 -26, tap bt, wait 1.4, see remark nearly': 'click cross lost',
    'drag soldier2 0 -150, see remark tooHigh': '',
    'tap soldier1, see remark tooHigh': '',
  },
  LevelSorn17_351: {
    'type idiom 七零八落': 'tick won 2.8',
    'type idiom 七零八碎, see almost shown': 'cross lost',
    'type idiom 708, see almost hidden': 'cross lost',
  },
  LevelSorn17_353: {
    'tap mouth, see baby open, type sweets 4, wait 1, see checkUp shown': 'click tick won 3',
    'type sweets 0, see baby shut': 'cross lost',
  },
};
