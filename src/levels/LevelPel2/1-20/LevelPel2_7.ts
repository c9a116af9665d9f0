import { area, bob, FirstLevel, label, levelScene, picture, show, turnBy, wait, wobble } from '#kit';

const PLACES = ['加拿大', '墨西哥', '美国', '古巴', '加勒比海', '太平洋'];

const scene = levelScene(
  { north: '北', america: '美', rest: '洲的中间是什么' },
  {
    space: picture('space', { y: -40 }),
    globe: picture({ curious: 'globe', dizzy: 'globeDizzy', delighted: 'globeDelighted' }, { y: 130, life: 'float' }),
    answers: PLACES.map((place, i) =>
      picture(
        'button',
        { x: i % 2 ? 121 : -121, y: -175 - 100 * Math.floor(i / 2) },
        { caption: label(place, { y: 3 }) },
      ),
    ),
    moon: picture('moon', { x: 152, y: -28, active: false, life: 'float' }),
    flattered: picture('flattered', { x: 90, y: 318, active: false }),
    middle: area({ width: 48, height: 90 }),
  },
);

/** How far the words on both sides make way for the answer, in units. */
const ELBOW_ROOM = 12;

/**
 * "What is in the middle of 北美洲?" The character 美, in the question itself: the places below lie in North America. The
 * globe feels flattered, and the moon wants to be.
 */
export class LevelPel2_7 extends FirstLevel.on(scene) {
  override readonly crossScale = 1;

  openTouch() {
    const { north, america, rest, globe, answers, flattered, moon, middle } = this;
    middle.position = america.position;
    this.touch(globe, 'press', () => globe.runIfIdle(wobble()));
    this.touch(answers, (_touch, answer) => {
      this.wrong(answer);
      this.react(globe, 'dizzy');
      globe.runIfIdle(turnBy(360, 0.8));
    });
    this.touch(middle, (touch) => {
      this.right(touch, 2.6);
      Object.assign(america, { tint: 0xe22332, fontSize: 50 });
      north.x -= ELBOW_ROOM;
      rest.x += ELBOW_ROOM;
      america.run(bob(2, 10));
      globe.run('delighted', bob(2, 14));
      flattered.active = true;
      moon.run(wait(1.1), show(), bob(2, 14));
    });
  }
}
