import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa5_161: {
    'rub face 45, see face cheerful, wait 1, see wisp jobless, see remark jobless': 'tick won 2.2',
    'rub face 3, wait 0.6, see remark lighter': 'cross lost',
    'tap wishes.1, see remark mansion': 'cross lost',
    'tap face': 'cross lost',
  },
  LevelKa5_163: {
    'tap question, see bashful shown': 'tick won 2',
    'tap squares.2, see reply bornPink': 'cross lost',
    'drag squares.0 80 60, see squares.0 at -104/-118, see reply upThere': 'cross lost',
  },
  LevelKa5_165: {
    'tap circle, see princess grateful, wait 1, see princeWho shown': 'tick won 2.4',
    'tap title, see remark title': '',
    'tap boy, see remark boy': 'cross lost',
    'drag frog to princess, see remark frog': 'cross lost',
  },
  LevelKa5_167: {
    'drag firstCharacter to box, drag secondCharacter to box, see melon cut': 'tick won 2.4',
    'drag secondCharacter to box, drag firstCharacter to box': 'tick won 2.4',
    'drag secondCharacter to melon, see farmer puzzled': 'cross lost',
    'tap firstCharacter': 'cross lost',
    'drag hammer to melon, see remark juice': 'cross lost',
    'drag pocketKnife to box, see remark tooSmall': '',
    'drag egg to box, see egg at -180/-372': 'cross lost',
    'tap box, see remark cannotWrite': '',
    'tap farmer, see farmer puzzled': '',
    'drag firstCharacter to box, tap firstCharacter, see firstCharacter at box': 'cross lost',
  },
  LevelKa5_171: {
    'drag mop to puddle, see boy mopping, wait 1.5, see careful shown': 'tick won 2.8',
    'drag mop to boy': 'tick won 2.8',
    // On the dry floor beside the puddle.
    'drag mop 12 -50': 'cross lost',
    'drag chicken to boy, see boy feasting, see chicken hidden, wait 2.1, see chicken shown': 'cross lost',
    'drag car to puddle': 'cross lost',
    'drag boy to mop, see boy gloating': '',
    'tap mum, see boy gloating': '',
  },
};
