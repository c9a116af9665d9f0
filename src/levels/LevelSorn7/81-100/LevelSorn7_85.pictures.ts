import {
  bubble,
  bust,
  car,
  draw,
  type Face,
  group,
  melt,
  type Pose,
  panel,
  person,
  placeCard,
  rect,
  ring,
  states,
} from '#draw';

/** A taxi with a display board on its roof. The robber sits behind the driver. */
const taxi = (driver: Face, robber: Face) =>
  group(
    rect(14, 120, 'stone').at(-150, 130),
    rect(14, 120, 'stone').at(150, 130),
    panel(410, 100, 'snow', 14).at(0, 190),
    ring(390, 80, 5, 'amber', 10).plain().at(0, 190),
    bust('thief', 120, { face: robber }).ink().at(-66, 66),
    bust('dad', 120, { face: driver }).ink().at(70, 66),
    car(420, { open: true, colour: 'amber', only: 'front' }),
  );
const officer = (face: Face, pose: Pose) => person('police', 230, { face, pose });

export const pictures = {
  night: placeCard('night', { ground: 0.45 }),
  ...states({ car: taxi('worry', 'sly'), taxiHushed: taxi('scared', 'angry'), taxiSaved: taxi('happy', 'shock') }),
  ...states({ officer: officer('whistle', 'back'), officerComing: officer('angry', 'point').flip() }),
  /** A cracker full of confetti. */
  bomb: draw('🎉', 96),
  horn: draw('📢', 100),
  stone: draw('🪨', 96).tint('silver'),
  hush: bubble('嘘！别出声！\n把糖都给我！', 'middle'),
  rescue: melt(bubble('糖果劫匪，下车！', 'right')),
};
