import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn7_41: {
    'sweep carpet up 70, drag latchkey to chest, see chest open, wait 2.2, see chick phoenix, see empress holdingElixir':
      'tick won 3.4',
    'sweep empress up 70, drag latchkey to chest': 'tick won 3.4',
    'drag carpet -60 0, see remark roll, sweep carpet up 50, see latchkey hidden': '',
    'drag 66/100 to chest, see remark pin': '',
    'tap carpet, see remark lost': 'click cross lost',
    'drag hammer to chest, see sneering shown': 'click cross lost',
    'drag egg 0 100, see egg hatched': 'click cross lost',
    'drag wand to empress, wait 0.2, see wings shown': '',
    'sweep carpet up 70, drag latchkey 0 -60': 'click cross lost',
    'drag goldenKey to chest, see chewing shown, see biscuit shown, wait 0.2, see goldenKey at 62/-375': '',
  },
  LevelSorn7_42: {
    'drag jewel to mouth, wait 1.5, see moon home, wait 1.8, see stone sprouted': 'won 3.5 tick',
    'drag jewel to crate, see monkey cheering, wait 1.1, drag jewel to mouth': 'cross lost won 3.5 tick',
    'drag jewel 0 -60, see question sleeve': 'cross lost',
    // Her sleeve, and her hair.
    'drag jewel to -149/-84, see question sleeve': 'cross lost',
    'drag jewel to -95/50, see question sleeve': 'cross lost',
    'tap crate 4, see crate open': 'click click click click',
    'tap crate': 'click cross lost',
    'tap monkey, see monkey cheering, see boast stays': 'click cross lost',
    'drag lantern 0 90': 'click cross lost',
    'drag fairy to moon, see fairy startled, see question tooHeavy': '',
  },
  LevelSorn7_43: {
    'press other, press hers, pull other 0 90, pull hers 0 90, lift other, lift hers, see hers squinting, tap hers, wait 3, see other at -85/-150':
      'tick won 3.4',
    'press other, press hers, pull other 0 90, pull hers 0 90, lift other, lift hers, tap other': 'click cross lost',
    'drag hers 0 200, drag other 0 200, see hers sitting, tap hers': 'click cross lost',
    'press hers, pull hers 0 90, see hers shy, lift hers, see hers sitting': '',
    'drag hersBelly 0 90, see advice ticklish, see hers at 140/-288': 'click cross lost',
    'tap sun 6, see fairy hot, tap sun': 'click click click click click click click cross lost',
  },
  LevelSorn7_48: {
    'tilt over, tap groom, see groom happy, wait 1.2, see guest full, see cat at 200/198': 'click tick won 2.6',
    'tap bride, see bride tugging': 'click cross lost',
    'drag bride 0 150, see bride tugging, see groom hidden': '',
    'tap present, see present open': '',
    // The cat that looks out of it, in front of the veil.
    'tap present, tap 168/-290': 'click cross lost',
    'tilt over, tap guest, see guest full': '',
  },
  LevelSorn7_49: {
    'tap lastWord, see pun shown': 'click tick won 2.2',
    'drag lastWord to bubbly': '',
    'tap bubbly, see bubbly hinting, see bubblesClaim name': 'click cross lost',
    'tap stone, see stonesClaim once': 'click cross lost',
    'tap stone 5, see monkey shown, tap monkey': 'click click click click click click cross lost',
    'tap stone 5, wait 1, tap stonesClaim': 'click click click click click click cross lost',
  },
  LevelSorn7_50: {
    'drag 100/-420 260 0, drag otherPhone to actor, see knownPhone locked': 'tick won 2',
    'drag 100/-420 260 0, drag otherPhone 0 120, see lead shown': 'click cross lost',
    'drag 100/-420 260 0, tap otherPhone': 'click cross lost',
    'tap actor': 'click cross lost',
    'tap knownPhone, see knownPhone off, see connection rejoined': 'click cross lost',
    'shake, see cheatSheet shown, see directorsSweat shown': '',
  },
};
