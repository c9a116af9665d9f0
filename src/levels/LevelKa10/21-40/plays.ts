import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa10_21: {
    'tap 134/196': '',
    // His upper sleeve.
    'tap -97/-26, see head cross': 'cross lost',
    'tilt half left 0.3, tilt half right 0.3, tilt half left 0.3, tilt half right 0.3, tilt half left 0.3, tilt half right 0.3, tilt half left 0.3, see remark halfway, tilt half right 0.3, see head happy':
      'tick won 2.8',
    // A swing to the right doesn't count before one to the left.
    'tilt half right 0.3, tilt half left 0.3, tilt half right 0.3, tilt half left 0.3, tilt half right 0.3, tilt half left 0.3, tilt half right 0.3, tilt half left 0.3, see head loosening':
      '',
    'tilt -0.3/-0.6/-0.7 1, see head stiff, see remark lying': '',
    'tilt left, see remark crooked': '',
    'tilt half right, see head stiff, see remark otherSide': '',
    'tap mouse, see remark rocked': '',
    'drag 0/110 -80 0, see watchman furious': 'cross lost',
  },
  LevelKa10_22: {
    'drag photos.0 to boxes.0, drag photos.1 to boxes.0, drag photos.2 to boxes.0, drag photos.3 to boxes.0, drag photos.4 to boxes.0, drag photos.5 to boxes.0, see cat content':
      'tick won 2.8',
    // Sorted into fruit and animals, and then moved together.
    'drag photos.0 to boxes.0, drag photos.2 to boxes.0, drag photos.4 to boxes.0, drag photos.1 to boxes.1, drag photos.3 to boxes.1, drag photos.5 to boxes.1, see cat sulking, drag photos.4 to boxes.1, drag photos.2 to boxes.1, drag photos.0 to boxes.1':
      'tick won 2.8',
    'drag photos.0 to photos.2, see cat shocked': 'cross lost',
  },
  LevelKa10_23: {
    'drag note via 8/-215 -130/0, see note sticky, see bear happy': 'tick won 2.8',
    'drag note to -130/0, wait 0.5, see note at -130/-300, see bear pouting': 'cross lost',
    'drag note via 8/-215 -20/-20': 'tick won 2.8',
    // Only dipped into the honey.
    'drag note to 8/-225, see note sticky, drag note to fridge': 'cross lost tick won 2.8',
    // At the edge of the fridge, just past the honey.
    'drag note to -60/-100, wait 0.5, see honey shown': 'cross lost',
    // Put down beside the fridge, the note stays sticky.
    'drag note to 70/-200, see honey hidden, drag note to -130/0': 'cross lost tick won 2.8',
    'drag 8/-205 to note, see remark stuck, see note dry': '',
    'drag note to -130/0, wait 0.5, drag note via 8/-215 -130/0': 'cross lost tick won 2.8',
    'drag note to 70/-200, drag note 0 40': 'cross lost cross lost',
    'tap note, drag note via 8/-215 -130/0': 'cross lost tick won 2.8',
  },
  LevelKa10_24: {
    'tilt over, wait 3, see shark giggling': 'tick won 2.4',
    // The shark has passed the middle by then.
    'wait 0.6, tilt over 0.5, see shark hunting': '',
    'wait 0.6, tilt over, wait 1.5, see groan shown': 'tick won 2.4',
    'tap shark, see shark tickled': 'cross lost',
    'drag crab via -230/60 230/60, see shark tickled': '',
    'wait 1.4, tap shark, tilt over, wait 3, see shark giggling': 'cross lost tick won 2.4',
    'tilt left, see shark tickled': '',
  },
  LevelKa10_25: {
    'drag frontMonkey 0 240, tap gorilla, see gorilla caught': 'tick won 2.8',
    'drag frontMonkey 0 240, tap gorilla, wait 0.3, tap gorilla 3, wait 1.5, see branchMonkeys.1 at 0/160':
      'tick won 2.8',
    // Put down close by, the monkey's box still lies over the gorilla's face.
    'drag frontMonkey 0 150, wait 0.5, tap -115/-200': 'tick won 2.8',
    // Put down aslant, it covers no more than the gorilla's ear with its tail.
    'drag frontMonkey 100 100, see unseen shown': '',
    // Half of the gorilla's face is still hidden.
    'drag frontMonkey 90 0': 'cross lost',
    // Put back, the monkey hides the gorilla again.
    'drag frontMonkey 0 240, drag frontMonkey 0 -240, wait 1, tap frontMonkey, see frontMonkey teasing':
      'cross lost cross lost',
    // The gorilla is in view, but the monkey has not been put down.
    'press frontMonkey, pull frontMonkey 0 240, tap gorilla': 'cross lost',
    'drag sideMonkey 0 150, see sideMonkey at 125/-200, see retort notHere': 'cross lost',
    'tap 115/-390, see retort notMine': '',
    'drag frontMonkey 0 240, see unseen shown': '',
    'tap frontMonkey, see frontMonkey teasing': 'cross lost',
  },
  LevelKa10_26: {
    'tap optionC, see board solved': 'tick won 2',
    'tap optionD, see teacher despairing': 'cross lost',
  },
  LevelKa10_27: {
    'drag 35/170 to -130/-190, wait 0.4, see seeker puzzled': 'tick won 3',
    'drag 35/170 0 -340': 'tick won 3',
    'drag 35/170 to -200/-20, see neck ducking': '',
    'drag 35/170 via 200/120 230/-150': '',
    'drag hedge 0 200, see seeker hearing': 'cross lost',
    'tap neck, see neck ducking, wait 1, see neck worried': '',
    'tap seeker, see seeker hearing': 'cross lost',
    'tap -160/-380, see seeker hearing': '',
  },
  LevelKa10_28: {
    'tap 20/216': 'cross lost',
    'drag 0/210 -90 0, see fox caught': 'tick won 2.8',
    'drag 0/210 via 100/115 0/15 -100/115 -40/210': 'tick won 2.8',
    'tap startButton, wait 1, tap startButton, see fox laughing, wait 2.1, see remark jeer': 'cross lost',
    // A finger that lifts from the pointer during a spin doesn't block it afterwards.
    'press 0/210, tap startButton, pull 0/210 -90 0, lift 0/210, wait 3.2, drag 0/210 -90 0': 'cross lost tick won 2.8',
    'drag -70/260 80 0, see remark mine': 'cross lost',
    'drag 0/210 90 0, see fox laughing, drag 60/175 via 0/210 -90/125': 'tick won 2.8',
  },
  LevelKa10_29: {
    'tap -82/-20': 'cross lost',
    'rub face 14, see face polarBear, see keeper amazed': 'tick won 2.8',
    'rub face 4, see face panda, see smear shown': '',
    'tap face, see smear shown, wait 0.7, see smear hidden': '',
    'drag list to keeper, see remark insist, see face running': 'cross lost',
    'drag stick 150 0, see stick shown, see remark insist, wait 0.5, see stick hidden': '',
    'tap -150/200': 'cross lost',
    'tap keeper, see remark insist': '',
    'tap chocolate, see remark itsSnack': 'cross lost',
    // The panda house, beside his hat.
    'tap -10/-75': 'cross lost',
  },
  LevelKa10_30: {
    'drag pieces.0 to -100/200, drag pieces.1 to 0/200, drag pieces.2 to 100/200, drag pieces.3 to -100/100, drag pieces.4 to 0/100, drag pieces.5 to 100/100, wait 1, see bat laughing':
      'tick won 2.4',
    'tilt over, see expert shown': '',
    'drag pieces.0 to -100/100, see bat laughing': 'cross lost',
    // A piece that is taken out again no longer counts.
    'drag pieces.0 to -100/200, drag pieces.0 0 -60, drag pieces.1 to 0/200, drag pieces.2 to 100/200, drag pieces.3 to -100/100, drag pieces.4 to 0/100, drag pieces.5 to 100/100':
      'cross lost',
  },
};
