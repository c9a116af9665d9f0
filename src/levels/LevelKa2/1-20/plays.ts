import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa2_3: {
    'drag cat 90 0, wait 0.6, see dog saved, wait 2, see protest squeeze': 'won 3.6',
    'drag cat -120 0, wait 0.6, see dog saved': 'won 3.6',
    'drag cat 0 180, wait 0.6, see dog saved': 'won 3.6',
    'tap cat, see protest noRoom, wait 1, drag cat 90 0': 'won 3.6',
    'drag cat 0 -200, see cat soaked, see protest letHerStay, wait 1, see cat sprawling, drag cat 90 0':
      'cross lost won 3.6',
    'tap cat, wait 1, tap cat, wait 0.6, see dog saved': 'won 3.6',
    'circle cat 100, wait 0.6, see dog saved': 'won 3.6',
    'tilt left, see cat sliding, wait 1.2, see phew shown, wait 0.8, see cat sprawling, see cat at -55/-10': '',
    'tilt left, wait 2, tilt right, wait 0.6, see dog saved': 'won 3.6',
    'drag dog to 150/-20, see dog lifted, wait 2, see dog freezing, see protest noRoom, drag cat 90 0': 'won 3.6',
    'tap dog, wait 1.1, see dog hidden, wait 1, see dog freezing': 'cross lost',
  },
  LevelKa2_11: {
    'drag houses.0 40 0, wait 1.6, see houses.3 rubble, wait 1.8, see hut rubble': 'click tick won 3.4',
    'drag houses.3 -40 0, wait 1.6, see houses.0 rubble': 'click tick won 3.4',
    'drag -225/0 60 0': 'click tick won 3.4',
    'tap hut, see complaint myHut': 'click',
    'drag houses.1 40 0': 'click cross lost',
    'tap houses.1, see houses.1 rubble, see houses.2 standing': 'click cross lost',
    'tap houses.0, see houses.0 standing, drag houses.0 40 0, wait 1.6, see houses.3 rubble':
      'click click tick won 3.4',
    'drag foreman to houses.0, wait 1, see foreman cheering': 'tick won 3.4',
  },
  LevelKa2_14: {
    'drag twig to cheeks, see face rosy, wait 2, see bird pecking, see twig peppered': 'tick won 3',
    'drag berries.0 to cheeks, see face rosy': 'tick won 3',
    'drag twig 0 60, wait 0.3, see twig at -140/-360': '',
    'drag chilli to face, see face peppered': '',
    'tap face': 'click cross lost',
  },
  LevelKa2_18: {
    'drag sample to wheel, tap wheel, wait 4.5, see boy eating': 'click click won 3',
    'tap wheel, wait 3.6, see boy crying': 'click cross lost',
    'drag sample to boy, see remark shown': 'click',
    'tap wheel, wait 1, drag sample to wheel, see sample at 125/-347': 'click click cross lost',
  },
};
