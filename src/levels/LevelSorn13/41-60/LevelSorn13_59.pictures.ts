import { brickWall, bubble, card, draw, type Face, group, type Pose, person, place, rect, states, stroke } from '#draw';

const warden = (face: Face, pose: Pose) => person('police', 270, { face, pose });

const feather = group(
  draw('🪶', 190).shape('white').ink(),
  stroke('M-74 76Q-30 0 62 -66M-34 22L-40 -14M-6 -10L-10 -46M-20 6L20 6M8 -22L44 -22', 4, 'silver').plain(),
);

export const pictures = {
  hills: card(place('hills', 510, 590, { ground: 0.35, colouring: 'evening' })),
  feather,
  /** "His full name, please!" */
  fullName: bubble('请写他的大名！', 'left'),
  /** "Sir, your autograph, please!" */
  autograph: bubble('关老爷，签个名吧！', 'left'),
  prison: group(brickWall(270, 310, 'silver'), rect(186, 210, 'night', 14).at(0, 6)),
  /** The barred door, with its padlock. */
  bars: group(
    ...[-66, -22, 22, 66].map((x) => rect(13, 210, 'stone').at(x, 0)),
    rect(190, 16, 'stone', 6).at(0, 104),
    rect(190, 16, 'stone', 6).at(0, -104),
    draw('🔒', 88).at(0, -20),
  ),
  /** "If it flies off, whom do I lock up?" */
  flownOff: bubble('飞走了，我还关谁？', 'left'),
  /** "Its name first, then I'll lock it up!" */
  whoIsIt: bubble('先报名字，再关它！', 'left'),
  ...states({
    warden: warden('calm', 'stand'),
    wardenPuzzled: warden('puzzled', 'think'),
    wardenSaluting: warden('happy', 'salute'),
  }),
};
