import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn7_41: {
    'sweep carpet up 70, drag latchkey to chest, see chest open, wait 2, see chick phoenix': 'tick won 3.4',
    'sweep empress up 70, drag latchkey to chest': 'tick won 3.4',
    'drag carpet 0 -60, drag latchkey to chest': 'tick won 3.4',
    'drag carpet -60 0, drag latchkey to chest': 'tick won 3.4',
    'drag 66/-60 -80 0, see remark roll, see latchkey hidden': '',
    'drag 66/100 to chest, see remark pin': '',
    'tap carpet, see remark lost': 'click cross lost',
    'drag hammer to chest, see chest smug': 'click cross lost',
    'drag egg 0 100, see egg hatched': 'click cross lost',
    'drag wand to empress, wait 0.2, see wings shown': '',
    'sweep carpet up 70, drag latchkey 0 -60': 'click cross lost',
  },
  LevelSorn7_42: {
    'drag jewel to mouth, wait 1.5, see moon home': 'won 2 tick',
    'drag jewel to crate, see monkey cheering, wait 1.1, drag jewel to mouth': 'cross lost won 2 tick',
    'drag jewel 0 -60, see sleeve shown': 'cross lost',
    'tap crate 4, see crate open': 'click click click click',
    'tap crate': 'click',
    'drag lantern 0 90': 'click cross lost',
    'drag fairy to moon, see fairy startled, wait 1.1, see fairy worried': '',
    'drag monkey 100 0, see monkey cheering': '',
  },
  LevelSorn7_43: {
    'press other, press hers, pull other 0 90, pull hers 0 90, lift other, lift hers, see hers squinting, tap hers':
      'tick won',
    'press other, press hers, pull other 0 90, pull hers 0 90, lift hers, wait 0.2, tap hers, wait 0.2, see other at -140/-288':
      'tick won',
    'press other, press hers, pull other 0 90, pull hers 0 90, lift other, lift hers, tap other': 'click cross lost',
    'drag hers 0 200, tap hers': 'click cross lost',
    'press hers, pull hers 0 90, see hers shy, lift hers, wait 1.3, see hers sitting': '',
    'drag other 0 150, drag hers 0 150, see hers squinting, tap hers': 'tick won',
    'tap sun 6, see fairy hot, tap sun': 'click click click click click click click cross lost',
  },
  LevelSorn7_48: {
    'tilt over, tap groom, see groom happy': 'click tick won',
    'tap bride': 'click cross lost',
    'drag bride 0 150, see bride tugging, see groom hidden': '',
    'tap present, see present open': '',
    'tilt over, tap wang, see wang shushing': '',
  },
  LevelSorn7_49: {
    'tap lastWord': 'click tick won',
    'drag lastWord to bubbly, see pun shown': 'click tick won',
    'tap bubbly, see bubbly hinting, see bubblesClaim name': 'click cross lost',
    'tap stone, see stonesClaim once': 'click',
    'tap stone 5, see monkey shown, tap monkey': 'click click click click click click cross lost',
  },
  LevelSorn7_50: {
    'drag 100/-420 260 0, drag otherPhone to actor, see knownPhone locked': 'tick won 2',
    'drag 100/-420 260 0, drag otherPhone 0 120': 'click cross lost',
    'tap actor': 'click cross lost',
    'tap knownPhone, see knownPhone off, see connection rejoined': '',
    'shake, see cheatSheet shown, see directorsSweat shown': '',
    'shake, drag 100/-420 260 0, drag otherPhone to actor, see directorsSweat hidden': 'tick won 2',
    'drag 100/-420 260 0, drag actor to otherPhone, wait 0.3, see knownPhone locked': 'tick won 2',
    'drag 100/-420 260 0, tap otherPhone, see knownPhone locked': 'tick won 2',
  },
};
