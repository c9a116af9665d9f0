import {
  bubble,
  cloud,
  type Face,
  group,
  oval,
  type Pose,
  person,
  placeCard,
  rain,
  states,
  sun,
  umbrella,
  withFace,
} from '#draw';

/** A cat, who likes water even less than others do. */
const lady = (face: Face, pose: Pose) => person('cat', 380, { face, pose, clothes: 'gown', colour: 'yellow' });
const brolly = umbrella(210, 230, { colour: 'purple' });

export const pictures = {
  street: placeCard('street'),
  sun: sun(150, 'happy'),
  ...states({
    girl: lady('worry', 'stand'),
    girlWet: lady('cry', 'shrug'),
    girlGlad: lady('happy', 'cheer'),
    girlShocked: lady('shock', 'cheeks'),
  }),
  ...states({
    cloud: withFace(cloud(330, 'lilac'), 'sly'),
    cloudLaughs: withFace(cloud(330, 'grey'), 'happy'),
  }),
  /** The cloud in the very dress that it was not to rain on. */
  rival: group(
    person('cat', 330, { only: 'clothes', pose: 'stand', clothes: 'gown', colour: 'yellow' }).ink().centre().at(0, -62),
    withFace(cloud(190, 'lilac'), 'shy').ink().at(0, 62),
  ).hovering(),
  /** "I bought one too!" */
  sameDress: bubble('我也买了一条！', 'middle'),
  rain: rain(290, 330),
  ...states({
    umbrella: brolly,
    /** Against the light, the umbrella turns out to be full of holes. */
    umbrellaTorn: group(
      brolly.ink(),
      ...[
        [-70, 66],
        [-8, 84],
        [58, 62],
        [22, 52],
      ].map(([x = 0, y = 0], i) =>
        oval(30 - i * 2, 24, 'sky')
          .ink()
          .at(x, y),
      ),
    ),
  }),
};
