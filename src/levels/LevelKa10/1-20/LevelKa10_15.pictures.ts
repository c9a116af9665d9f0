/*
 * Draws the pictures for a coin puzzle set in a palace. The level's scene picks them by key, so a
 * key renamed here has to be renamed there too.
 */
import { bubble, cardLayer, coin, type PersonOptions, person, placeCard, rect, ring, states } from '#draw';

/**
 * Fixes figure and size, so the moods differ only in face, pose and look.
 */
const emperor = (options: PersonOptions) => person('emperor', 400, options);

/**
 * One coin drawing serves every coin in the level.
 */
export const pictures = {
  palace: placeCard('palace'),
  table: cardLayer(rect(540, 560, 'crimson').ink().at(0, -170), ring(484, 496, 5, 'gold', 20).plain().at(0, -152)),
  coin: coin(92),
  ...states({
    emperor: emperor({ face: 'smug', pose: 'fold' }),
    emperorLaughing: emperor({ face: 'happy', pose: 'hips' }),
    emperorInnocent: emperor({ face: 'whistle', pose: 'fold', look: 'left' }),
    emperorStunned: emperor({ face: 'shock', pose: 'cheer' }),
  }),
  ...states({
    tally: bubble('横3枚\n竖3枚', 'left'),
    tallyAcross: bubble('横4枚\n竖3枚！', 'left'),
    tallyDown: bubble('横3枚\n竖4枚！', 'left'),
    tallySolved: bubble('横4枚\n竖4枚？！', 'left'),
    /** "Don't tell the empress!" */
    secret: bubble('别告诉\n皇后！', 'left'),
  }),
};
