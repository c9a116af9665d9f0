import {
  animal,
  box,
  bubble,
  curtain,
  draw,
  frame,
  group,
  type PersonOptions,
  person,
  placeCard,
  rect,
  rod,
  sign,
  states,
} from '#draw';

const magician = (options: PersonOptions) => {
  const figure = person('groom', 380, { hold: '🪄', ...options });
  const [x, y] = figure.spot('top');
  return group(figure.ink(), draw('🎩', 120).at(x, y + 30));
};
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
    /** Only the helper's feet show. */
    curtain2: group(backstage, cloth(300, 250).at(0, 40)),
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
    box1: group(box(250, { colour: 'blue' }), sign('请敲门').at(0, -24)),
    /** The dove peeps out to see who is knocking. */
    boxPeeping: group(
      box(250, { colour: 'blue', open: true, content: animal('sparrow', 120, { colour: 'white', face: 'puzzled' }) }),
      sign('请敲门').at(0, -24),
    ),
    box2: group(box(250, { colour: 'blue', open: true }), sign('请敲门').at(0, -24)),
  }),
  /** Somebody stirs in the box: "Coo?", and "Coo … knock faster!" */
  ...states({ coo: bubble('咕咕？', 'middle'), cooUrging: bubble('咕……敲快点！', 'middle') }),
  ...states({
    bird: animal('sparrow', 100, { pose: 'fly', colour: 'white', face: 'happy' }),
    birdWingsDown: animal('sparrow', 100, { pose: 'fly2', colour: 'white', face: 'happy' }),
  }),
};
