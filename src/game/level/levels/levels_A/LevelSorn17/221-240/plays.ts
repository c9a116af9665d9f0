import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_233: {
    'tap answers.3': 'click tick won',
    'tap answers.0, see stickers.0 shrugging': 'click cross lost',
    'tap stickers.0': '',
  },
  LevelSorn17_237: {
    // The hammer, by the grip that sticks out.
    'drag 195/-130 -120 80': 'won tick',
    'tap 195/-130, see phone ringing': 'click cross lost',
    'drag phone -200 0': 'cross lost',
    'tap plug, see phone smug': 'click cross lost',
    'drag plug -200 0, see plug pulled': '',
    'tap plug, drag 195/-130 -120 80, wait 2, see phone broken, see noise stars': 'click cross lost won tick',
  },
  LevelSorn17_238: {
    // The end of the fallen shoe that shows at the edge of the screen.
    'drag -220/-350 400 0, tap fallenShoe': 'click tick won',
    'drag -220/-350 -40 0, tap -220/-350': 'click tick won',
    'tap -220/-350, wait 0.3, tap -220/-350': 'click cross lost click cross lost',
    'tap lowShoes.4, see mouse letDown': 'click cross lost',
  },
};
