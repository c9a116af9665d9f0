import {
  area,
  bob,
  isTap,
  levelScene,
  meet,
  meetAlone,
  middleOf,
  picture,
  row,
  set,
  stir,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('', {
  question: picture('title1', { y: 430 }),
  street: picture('street', { y: -40 }),
  busStop: picture('station', { x: -150, y: 95 }),
  poster: picture({ dry: 'poster', soggy: 'posterSoggy' }, { x: -150, y: 55 }),
  // The rain round the girl, anchored where she holds an umbrella.
  rainOnGirl: area({ x: -80, y: -50, width: 220, height: 720, anchorX: 0.85, anchorY: 0.49 }),
  girl: picture({ wet: 'girl', sneezing: 'girlSneezing', dry: 'girlDry' }, { x: -155, y: -255, life: 'shiver' }),
  couple: picture(
    { cosy: 'couple', clinging: 'coupleClinging', amazed: 'coupleAmazed' },
    { x: 118, y: -225, life: 'breathe' },
  ),
  remark: picture({ none: null, refusal: 'refusal', paper: 'paper', wantOne: 'wantOne' }, { x: 120, y: 50 }),
  rain: picture({ rain1: 'rain', rain2: 'rain2', rain3: 'rain3' }, { y: -40 }),
  umbrella: picture({ written: 'title2', open: 'umbrella' }, { y: 430 }),
});

/** How far the umbrella leans into the wind, in degrees. */
const LEAN = 45;

/**
 * "It's pouring. Quick, give her an umbrella!" Drag the word "umbrella" from the question into the rain: the character
 * looks like one. The old couple need theirs, and the one on the poster is made of paper.
 */
export class LevelSorn5_256 extends WriteLevel.on(scene) {
  openTouch() {
    const { question, busStop, poster, rainOnGirl, girl, couple, remark, rain, umbrella } = this;
    const refuse = () => {
      this.react(couple, 'clinging');
      this.react(remark, 'refusal');
    };
    // Whoever stands under an umbrella is in front of the rain.
    const openUmbrella = () => {
      this.right(rainOnGirl, 2.6);
      umbrella.run('open', set({ ...rainOnGirl.position, rotation: LEAN, z: 1 }));
      girl.run('dry', set({ life: 'breathe', z: 1 }), bob(2));
      couple.run(set({ z: 1 }), wait(1), 'amazed', bob(1));
      remark.run(set({ x: 146, y: -22, z: 1 }), wait(1), 'wantOne');
    };

    row([question, umbrella], -18);
    rain.flip(['rain1', 'rain2', 'rain3'], { fps: 8, times: Infinity });
    stir(couple);
    this.clickError({ elementNode: busStop });
    this.clickTarget({ elementNode: couple, endType: 'error', startCallback: refuse });
    this.clickTarget({
      elementNode: girl,
      limitedRange: 'default',
      endType: 'userCallback',
      startCallback: () => this.react(girl, 'sneezing'),
      endCallback: (event) => {
        if (isTap(event)) return;
        const fetches = meetAlone(girl, umbrella);
        if (meet(middleOf(girl, 0.5), couple)) refuse();
        this.moveTargetTo(girl);
        if (fetches) openUmbrella();
      },
    });
    this.clickTarget({
      elementNode: poster,
      limitedRange: 'default',
      twoFinger: true,
      endType: 'error',
      startCallback: () => {
        poster.runIfIdle(wobble(2, 4));
        this.react(remark, 'paper', 2.5);
      },
      moveCallback: () => {
        if (poster.picture === 'soggy') return;
        poster.picture = 'soggy';
        this.react(girl, 'sneezing');
      },
    });
    this.clickTarget({
      elementNode: umbrella,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (meetAlone(umbrella, rainOnGirl)) openUmbrella();
        else this.moveTargetTo(umbrella);
        if (isTap(event)) umbrella.runIfIdle(bob());
      },
    });
  }
}
