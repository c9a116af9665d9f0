import {
  type Art,
  balloon,
  barbell,
  bubble,
  type Colour,
  type Face,
  fill,
  group,
  oval,
  type Pose,
  person,
  placeCard,
  scales,
  states,
  stroke,
} from '#draw';

const bear = (face: Face, pose: Pose) => person('bear', 270, { face, pose, clothes: 'shorts', colour: 'blue' });

/** A balloon with a short string, as part of the decoration, and with its whole string. */
const partyBalloon = <Key extends string>(key: Key, colour: Colour) => {
  const body = balloon(104, { string: false, colour }).centre();
  return states({
    [key]: group(stroke('M0 48Q8 66 0 84', 4, 'ink').plain(), body),
    [`${key}Loose`]: group(stroke('M0 48Q10 100 0 130T0 208', 4, 'ink').plain(), body),
  } as Record<Key | `${Key}Loose`, Art>);
};

export const pictures = {
  gym: placeCard('gym', { ground: 0.42 }),
  ...states({
    girl: bear('wow', 'carry'),
    bearLifting: bear('strain', 'lift'),
    bearStubborn: bear('furious', 'fold'),
    bearFloating: bear('happy', 'wave').hovering(),
  }),
  /** A cap with a propeller. */
  cap: group(
    stroke('M0 12V34', 8, 'silver').ink(),
    oval(58, 17, 'amber').turn(-8).at(-28, 38).ink(),
    oval(58, 17, 'amber').turn(-8).at(28, 30).ink(),
    fill('M-46 16Q-42 -26 0 -26Q42 -26 46 16Q0 28 -46 16Z', 'red').ink(),
    fill('M-16 21Q-14 -24 0 -26Q14 -24 16 21Z', 'yellow').plain(),
  ),
  /** The bear about its cap: "It pulls me up!" */
  pullsUp: bubble('帽子正拽着我\n往上飞呢！', 'middle'),
  weigh: scales(260),
  /** "Phew, my back!", say the scales. */
  sigh: bubble('呼！我的老腰！', 'right'),
  /** "Whee, me too!" */
  scalesFly: bubble('我也飞啦！', 'right'),
  /** "Ouch, now you, too?" */
  groan: bubble('哎哟，你也来压？', 'right'),
  /** "I'm not getting off!" */
  refusal: bubble('我才不下去呢', 'middle'),
  barbell: barbell(270),
  dumbbell: barbell(130, 'red'),
  ...partyBalloon('balloon', 'red'),
  ...partyBalloon('balloonYellow', 'yellow'),
  ...partyBalloon('balloonGreen', 'green'),
  ...partyBalloon('balloonBlue', 'blue'),
  ...partyBalloon('balloonPink', 'pink'),
};
