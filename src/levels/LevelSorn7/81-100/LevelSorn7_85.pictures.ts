import {
  bubble,
  bust,
  car,
  draw,
  drum,
  type Face,
  group,
  oval,
  panel,
  person,
  placeCard,
  rect,
  ring,
  states,
  word,
  zzz,
} from '#draw';

/**
 * A taxi with a display board on its roof. The baby sleeps behind its father. Until it is used, the board looks for
 * customers: "This space to let".
 */
const taxi = (driver: Face, baby: Face) =>
  group(
    rect(14, 120, 'stone').at(-150, 130),
    rect(14, 120, 'stone').at(150, 130),
    panel(410, 100, 'snow', 14).at(0, 190),
    ring(390, 80, 5, 'amber', 10).plain().at(0, 190),
    ...(driver === 'happy' ? [] : [word('广告位出租', 50, { colour: 'stone' }).at(0, 190)]),
    oval(128, 150, 'blue').ink().at(-112, 62), // the child seat
    bust('baby', 100, { face: baby }).ink().at(-112, 54),
    bust('dad', 112, { face: driver }).ink().at(8, 62),
    car(420, { open: true, colour: 'amber', only: 'front' }),
    ...(baby === 'sleep' ? [zzz(50).at(-62, 116)] : []),
  );
const drummer = (face: Face, tiptoes: boolean) =>
  tiptoes
    ? person('monkey', 250, { face, pose: 'sneak', clothes: 'uniform', colour: 'red', second: 'navy' })
    : group(
        person('monkey', 250, { face, pose: 'carry', clothes: 'uniform', colour: 'red', second: 'navy' }).ink(),
        drum(110).at(0, -76),
      );

export const pictures = {
  night: placeCard('street', { ground: 0.45, colouring: 'evening' }),
  ...states({
    car: taxi('worry', 'sleep'),
    taxiCrying: taxi('shock', 'cry'),
    taxiPeaceful: taxi('happy', 'sleep'),
  }),
  ...states({
    drummer: drummer('happy', false),
    drummerTiptoes: drummer('shy', true),
    drummerAsleep: group(drummer('sleep', false).ink(), zzz(80).at(-70, 110)),
  }),
  /** A cracker full of confetti. */
  bomb: draw('🎉', 96),
  horn: draw('📢', 100),
  stone: draw('🔔', 96),
  /** "Boom, boom, boom!" */
  boom: bubble('咚咚咚！', 'right'),
  /** "Shh…" */
  hush: bubble('嘘……', 'right'),
  /** "The writing is too small to read!" */
  unread: bubble('字太小，看不清！', 'right'),
  /** "Waaah!" */
  wail: bubble('哇——！', 'middle'),
};
