import {
  type Art,
  animal,
  box,
  bubble,
  bust,
  curtain,
  draw,
  type Face,
  frame,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  rod,
  sign,
  smoke,
  states,
  stroke,
} from '#draw';

const magician = (options: PersonOptions) => person('groom', 380, { hold: '🪄', ...options });
/** A top hat, upside down on a small round table, with whoever is in it. */
const hatOnTable = (...inside: readonly Art[]) =>
  group(
    stroke('M0 60V140M-34 142H34', 12, 'bark').ink(),
    oval(130, 34, 'red').ink().at(0, -58),
    ...inside,
    draw('🎩', 120).turn(180).ink().at(0, 2),
  );
/** The rabbit that lives in the hat. */
const rabbit = (face: Face) => person('rabbit', 230, { face, only: 'head' }).centre().ink().at(0, 122);
/** The dove's home, whose sign says "Do not disturb". A star hides the arrows that would ask to turn it over. */
const home = (options: Parameters<typeof box>[1] = {}) =>
  group(box(250, { colour: 'blue', ...options }), sign('请勿打扰').at(0, -24), draw('⭐', 62).at(94, -72));
const cloth = (width: number, height: number) => curtain(width, height, 'purple');
/** What is behind the curtain: a helper who has forgotten the time. */
const backstage = frame(
  300,
  330,
  rect(300, 330, 'night'),
  person('rabbit', 270, { face: 'yawn', pose: 'wave' }).ink().at(0, -28),
);

export const pictures = {
  stage: placeCard('stage', { ground: 0.34 }),
  ...states({
    curtain1: group(backstage, cloth(300, 330)),
    curtain2: group(backstage, cloth(300, 56).at(0, 137)),
    curtain3: group(backstage, cloth(64, 330).at(-118, 0), cloth(64, 330).at(118, 0)),
  }),
  /** The rail of the curtain, on two ropes from above the stage. */
  rail: group(...[-120, 120].map((x) => rect(7, 68, 'gold').at(x, 0)), rod(334).at(0, -34)),
  ...states({
    people: magician({ face: 'worry' }),
    magicianChanting: group(
      magician({ face: 'strain', pose: 'point' }),
      bubble('变！变！变！', 'middle').at(-20, 290),
    ).at(-30, 0),
    magicianBowing: magician({ face: 'happy', pose: 'cheer' }).at(-15, 0),
  }),
  ...states({
    box1: home(),
    /** The dove peeps out to see who is knocking. */
    boxPeeping: home({ open: true, content: animal('sparrow', 120, { colour: 'white', face: 'puzzled' }) }),
    box2: home({ open: true }),
    boxOccupied: home({ open: true, content: bust('groom', 130, { face: 'shock' }).centre().at(0, 60) }),
  }),
  ...states({
    hat: hatOnTable(),
    hatRabbit: hatOnTable(rabbit('yawn')),
    hatApplauded: hatOnTable(rabbit('happy')),
  }),
  /** "The dove? That's next door!" */
  nextDoor: bubble('找鸽子？\n它住隔壁！', 'right'),
  /** Somebody stirs in the box: "Coo?", and "Why have you stopped? I was just getting up!" */
  ...states({ coo: bubble('咕咕？', 'middle'), cooUrging: bubble('怎么停啦？\n刚要起床～', 'middle') }),
  ...states({
    bird: animal('sparrow', 100, { pose: 'fly', colour: 'white', face: 'happy' }),
    birdWingsDown: animal('sparrow', 100, { pose: 'fly2', colour: 'white', face: 'happy' }),
  }),
  puff: smoke(330),
};
