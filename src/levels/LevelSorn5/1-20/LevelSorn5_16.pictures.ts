import { bubble, group, melt, oval, type PersonOptions, person, placeCard, rect, sign, states, withFace } from '#draw';

const clerk = (options: PersonOptions) => person('clerk', 380, { clothes: 'suit', colour: 'navy', ...options });

/** A slipper with the face of a rabbit, from the front. */
const slipper = withFace(
  melt(oval(12, 40, 'white').turn(-10).at(-11, 26), oval(12, 40, 'white').turn(10).at(11, 26), oval(52, 36, 'white')),
  'smile',
  { width: 26, at: [0, 0] },
);

export const pictures = {
  /** The office, with a sign that says "reception". */
  office: placeCard('office', { ground: 0.45 }, sign('前台').scale(1.5).at(0, 300)),
  ...states({
    girl: clerk({ pose: 'carry', face: 'smile' }),
    clerkProper: clerk({ pose: 'carry', face: 'talk' }),
    /** "Not the desk!" */
    clerkNervous: clerk({ pose: 'carry', face: 'scared', look: 'down' }),
    /** They lean over to the right, and look down at her slippers. */
    clerkPeeking: clerk({ pose: 'carry', face: 'shock', look: 'down', lean: 7 }),
    clerkGiggling: clerk({ pose: 'coverMouth', face: 'happy', lean: 4 }),
    /** She wears a jacket above, and pyjama trousers and slippers below. */
    boy: group(
      clerk({ pose: 'carry', face: 'shy', second: 'pink' }).ink(),
      ...[
        [-18, -112],
        [20, -118],
        [-24, -140],
        [26, -146],
      ].map(([x, y]) => oval(11, 11, 'white').plain().at(x!, y!)),
      slipper.at(-30, -180),
      slipper.at(30, -180),
    ),
  }),
  /** The desk. */
  skirt: group(rect(146, 190, 'tan', 10).ink(), rect(156, 26, 'wood', 8).at(0, 92).ink()),
  /** "Don't push, there's somebody next door!" */
  occupied: bubble('别挤，\n隔壁有人！', 'middle'),
  /** "I got up late…" */
  excuse: bubble('今天\n起晚了……', 'middle'),
};
