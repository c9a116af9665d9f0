import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa2_3: {
    'drag cat 90 0, wait 0.6, see dog saved, wait 1.3, see remark squeeze': 'won 3',
    'drag cat -90 0, see remark letHerStay': 'cross lost',
    'drag cat 160 0, see cat soaked': 'cross lost',
    'drag cat 90 90, see cat soaked': 'cross lost',
    'tap cat, see catSays later': 'cross lost',
    'drag fish to cat, see remark notBait': '',
    // The raft, below her head.
    'tap -150/-100': '',
    // The iceberg.
    'drag 60/75 to 0/-20, see cat sprawling': '',
    'drag dog to raft, see dog diving': 'click cross lost',
    'tilt upright, tilt left 1, see catSays phew, wait 0.2, tilt right, wait 0.6, see dog saved': 'won 3',
  },
  LevelKa2_11: {
    'drag houses.0 40 0, wait 1.6, see houses.3 rubble, wait 1.8, see foreman treated': 'click tick won 3.3',
    'drag houses.3 -40 0, wait 1.6, see houses.0 rubble': 'click tick won 3.3',
    'drag -225/0 60 0': 'click tick won 3.3',
    'drag foreman to houses.0, wait 1, see foreman broke': 'click',
    'drag houses.1 40 0': 'click cross lost',
    'drag -215/0 -40 0': 'click cross lost',
    'tap houses.0, see houses.0 rubble, see houses.1 standing': 'click cross lost',
    // The first house, beside the foreman's helmet.
    'tap -144/-204': 'click cross lost',
    'tap hut, see complaint myHut': 'click',
  },
  LevelKa2_14: {
    'drag twig to cheeks, see face rosy, wait 2, see bird pecking, see twig peppered': 'tick won 2.9',
    'drag berries.0 to cheeks, see face rosy': 'tick won 2.9',
    'drag twig 0 60, see twig at -140/-360': 'cross lost',
    // On his hat.
    'drag twig to 20/70': 'cross lost',
    'drag chilli to face, see face peppered': '',
    'tap face': 'click cross lost',
    'tap twig': '',
    'tap berries.0': 'cross lost',
  },
  LevelKa2_18: {
    'drag sample to wheel, tap wheel, wait 4.5, see boy eating': 'click click won 2.6',
    'tap wheel, wait 3.6, see boy crying': 'click cross lost',
    'drag sample to boy, see remark shown': 'click',
    'tap wheel, wait 4, tap sample, see sample at 125/-392': 'click cross lost click',
    'tap wheel, wait 1, drag sample to wheel, see sample at 125/-392': 'click click cross lost',
    // In the air beside the round table.
    'drag sample to 226/156, see sample at 125/-392': 'click',
    'tap wheel, wait 5, drag sample 0 30, see sample at 125/-392': 'click cross lost click',
  },
};
