/*
 * Runs a level that is won when one cloud is pushed against another while the mushroom stands at
 * its place. Three closures share the flag for a running hop and the light's active state. Judging
 * the clouds sets the light, a hop takes the mushroom away for a second, and the look wins if the
 * light is on. Either may finish last, so both the judging and the landing call the look.
 */
import {
  eased,
  fadeTo,
  isTap,
  levelScene,
  meet,
  moveTo,
  picture,
  scaleTo,
  show,
  together,
  turnTo,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/**
 * The things for the ending are in the scene from the start, but inactive. The photo starts at a
 * scale of 0.2 because it grows while it falls.
 */
const scene = levelScene('天黑看不清，那朵大蘑菇是谁？', {
  garden: picture('street', { y: -40 }),
  light: picture('light', { x: -98, y: -60, active: false }),
  flashLight: picture('flashLight', { y: -40, active: false }),
  sleepyCloud: picture(
    { asleep: 'cloudAsleep', grumbling: 'cloudGrumbling', awake: 'cloudAwake' },
    { x: -125, y: 260, life: 'breathe' },
  ),
  cloud: picture(
    { calm: 'cloud', sorry: 'cloudSorry', crackling: 'cloudCrackling' },
    { x: 140, y: 220, life: 'float' },
  ),
  friend: picture(
    { waiting: 'girl', puzzled: 'friendPuzzled', laughing: 'friendLaughing' },
    { x: 135, y: -240, life: 'breathe' },
  ),
  mushroom: picture(
    { unseen: 'man1', tickled: 'man2', seen: 'man3', aghast: 'manAghast' },
    { x: -98, y: -190, life: 'breathe', emptyCorners: { lowerRight: [76, 50] } },
  ),
  shelter: picture('shelter', { x: 112, y: 5 }),
  torch: picture('torch', { x: 52, y: -405 }),
  noPower: picture('noPower', { x: 25, y: -300, active: false }),
  cheese: picture({ posing: 'cheese', again: 'again' }, { x: 70, y: 25, active: false }),
  photo: picture('photo', { x: 20, y: 150, scale: 0.2, active: false }),
  bolt: picture('bolt', { x: -62, y: 150, active: false, life: 'flicker' }),
  giggle: picture('giggle', { x: -40, y: 55, active: false }),
});

/** How far a push makes the "mushroom" hop, in units. */
const HOP = { x: 22, y: 24 };

/**
 * "It's too dark to see: who is that big mushroom?" Push one cloud against the other: lightning strikes, and the
 * mushroom is a friend in a big hat, who takes it for the flash of a camera. Whoever pushes the mushroom only tickles
 * it, and the torch is flat.
 */
export class LevelSorn5_210 extends WriteLevel.on(scene) {
  openTouch() {
    const { garden, light, sleepyCloud, cloud, friend, mushroom, shelter, giggle, cheese, bolt, flashLight } = this;
    const { torch, noPower, photo } = this;
    // Read before any hop. Each hop sets its place from here, not from where the mushroom is, so
    // hops can't add up to a drift.
    const home = mushroom.position;
    let hopping = false;
    const lookAtMushroom = () => {
      // A landing calls this whether or not the clouds have met. Without this check, a hop in the
      // dark would win.
      if (!light.active) return;
      this.right(mushroom, 3.4);
      shelter.active = false;
      torch.active = false;
      friend.picture = 'laughing';
      flashLight.run(show(), fadeTo(0, 0.7));
      // It was a camera, after all.
      const drop = eased(moveTo({ x: -12, y: -335 }, 0.6), 'in');
      // The flash has faded after 0.7 seconds, so the photo appears at 0.9 in a clear view. It
      // lands at 1.5, and 0.4 seconds later the friend is aghast and asks for another.
      photo.run(wait(0.9), show(), together(drop, scaleTo(0.7, 0.6), turnTo(8, 0.6)));
      mushroom.run('seen', wait(1.9), 'aghast');
      cheese.run(show(), wait(1.9), 'again');
    };
    const hop = () => {
      hopping = true;
      mushroom.picture = 'tickled';
      mushroom.position = { x: home.x + HOP.x, y: home.y + HOP.y };
      this.react(friend, 'puzzled', 1);
      this.showBriefly(giggle, 1);
      this.flash(shelter, { opacity: 0 }, 1);
      // The look comes last because it may start the ending: resetting the picture after it could
      // hide the friend's face again. If the clouds were pushed together during the hop, the win
      // happens here.
      this.after(1, () => {
        mushroom.picture = 'unseen';
        mushroom.position = home;
        hopping = false;
        lookAtMushroom();
      });
    };

    // Runs at the end of each drag, so pulling the clouds apart again puts the light out. If they
    // meet during a hop, the light goes on at once but the win waits for the landing.
    const judgeClouds = () => {
      const met = meet(cloud, sleepyCloud);
      light.active = met;
      bolt.active = met;
      cloud.picture = met ? 'sorry' : 'calm';
      sleepyCloud.picture = met ? 'awake' : 'asleep';
      if (!met) this.react(cloud, 'crackling', 1.2);
      else if (!hopping) lookAtMushroom();
    };

    this.clickError({ elementNode: sleepyCloud, wrongCallback: () => sleepyCloud.runIfIdle(wobble(2)) });
    sleepyCloud.on('start', () => this.react(sleepyCloud, 'grumbling'));
    this.clickError({ elementNode: friend, wrongCallback: () => this.react(friend, 'puzzled', 1) });
    // The torch has no power left, but there is some in the clouds.
    this.clickTarget({
      elementNode: torch,
      limitedRange: 'visible',
      endType: 'userCallback',
      // A tap counts as wrong, a drag does not. Both send the torch back and make the cloud
      // crackle, as a hint at where the power is.
      endCallback: (event) => {
        if (isTap(event)) this.wrong(event, 'click');
        this.moveTargetTo(torch);
        this.showBriefly(noPower);
        this.react(cloud, 'crackling');
      },
    });
    this.clickError({ elementNode: garden });
    this.slideTarget({
      elementNode: mushroom,
      wrongCallback: () => mushroom.runIfIdle(wobble(2)),
      endCallback: (event) => {
        // A second hop would start a second timer, and the first one would then end it early.
        if (hopping) return;
        this.wrong(event, 'click');
        hop();
      },
    });
    this.clickTarget({
      elementNode: cloud,
      limitedRange: 'visible',
      moveY: false,
      endType: 'userCallback',
      endCallback: (event) => {
        // A tap leaves the light as it is, since the cloud has not been moved.
        if (!isTap(event)) return judgeClouds();
        this.wrong(event, 'click');
        this.react(cloud, 'crackling', 1.2);
      },
    });
  }
}
