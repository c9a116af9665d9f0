import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn18_23: {
    'drag discs.0 to circles.0, drag discs.6 to circles.6, drag discs.1 to circles.1, drag discs.5 to circles.5, drag discs.2 to circles.2, drag discs.4 to circles.4, drag discs.3 to circles.3, wait 0.5, see stand shown, see discs.3 cross':
      'tick won 2.8',
    'drag discs.1 to circles.0, drag discs.0 to circles.1, drag discs.2 to circles.2, drag discs.3 to circles.3, drag discs.4 to circles.4, drag discs.5 to circles.5, drag discs.6 to circles.6, see wrongSeat shown, see discs.2 happy, see discs.0 cross':
      '',
    'drag discs.0 to circles.0, drag discs.1 to circles.0, wait 0.2, see discs.0 at circles.0, see discs.1 at -59/-230':
      'cross lost',
    // On the upper half of one circle, near the next.
    'drag discs.6 to -90/30, see discs.6 at circles.5': '',
    'drag discs.0 to circles.0, drag discs.0 0 10, wait 0.2, see discs.0 at -177/-230': 'cross lost',
    'tap discs.0': 'click cross lost',
  },
  LevelSorn18_24: {
    'drag earplug1 to wolf, see boy glad, wait 1.7, see wolf hidden': 'tick won 2.8',
    'drag earplug1 0 -60': 'cross lost',
    'drag earplug2 40 40': 'cross lost',
    'drag earplug2 to sound': 'cross lost',
    'drag -70/-260 to 45/5': 'tick won 2.8',
    'drag earplug1 to tube': 'tick won 2.8', // the other one reaches the wolf
    'drag boy 60 0': '',
    'tap tube, see stuck shown, see boy deafened': 'click cross lost',
    'drag wolf to earplugs': '',
    'drag tube 60 0, see stuck shown': '',
  },
  LevelSorn18_27: {
    'drag passport 0 150, see astronaut glad, see coming shown, wait 2.1, see home shown, wait 0.5, see knock shown':
      'tick won 3.5',
    'drag passport 0 30': 'cross lost',
    'drag -30/-150 to station, see noKey shown': '',
    'drag word to station, see noTeeth shown': '',
    'tap passport': 'click cross lost',
    'tap station, see noKey shown': 'click cross lost',
    'tap doormat, see doormat lifted, see meToo shown': '',
  },
  LevelSorn18_28: {
    'drag tomato to boy, see boy chewing, tap attack, wait 0.7, see boy red': 'click tick won 2.4',
    'drag boy to tomato, wait 0.3, see boy chewing, tap attack, wait 1': 'click tick won 2.4',
    'tap attack, wait 0.7, see boy bored': 'click cross lost',
    'tap attack, drag tomato to boy, wait 0.6, see boy red': 'click tick won 2.4',
    'drag tomato 60 0': 'cross lost',
    'tap wreath': 'click cross lost',
    'drag tomato to boy, tap fairy': '',
  },
  LevelSorn18_29: {
    'drag tongs to tray, see tongs full, drag tongs to plate, see meat shown': 'tick won 3.4',
    'drag tongs via tray plate, see tongs empty, see gripFirst shown': 'cross lost',
    'drag pieces to plate, see girl scolding, see noFingers shown, see tongs empty': '',
    'drag tongs to tray, drag tongs 20 0, see tongs full': '',
    'drag tongs to tray, drag tongs to 60/-200, see meat shown': 'tick won 3.4',
    'drag tongs to -145/-365, see tongs empty': 'cross lost',
    'drag tongs to ladle, see girl spilling, see gripFirst hidden': 'cross lost',
    'tap girl': 'click cross lost',
  },
};
