import { type Art, bubble, type Colour, draw, group, melt, oval, placeCard, rect, states, steam, stroke } from '#draw';
import { dottedRabbit, warmRabbit } from './rabbitLady';

/** Two paws held out to the player. */
function paws(fur: Colour, pad: Colour) {
  const toe = (x: number, y: number, lean: number) => oval(30, 38, pad).turn(lean).at(x, y);
  const paw = group(
    melt(oval(166, 158, fur), ...[-54, -19, 19, 54].map((x, i) => oval(50, 56, fur).at(x, i % 3 ? 66 : 46))).ink(),
    group(
      melt(oval(78, 56, pad).at(0, -26), oval(40, 44, pad).at(-24, -36), oval(40, 44, pad).at(24, -36)),
      toe(-54, 26, -24),
      toe(-20, 48, -8),
      toe(20, 48, 8),
      toe(54, 26, 24),
    ).plain(),
  );
  const arm = stroke('M94 0L46 -46', 46, fur).ink();
  return group(arm, arm.flip(), paw.scale(0.84).turn(-12).at(-90, 0), paw.scale(0.84).turn(12).at(90, 0));
}

/** A thing that has frozen into a block of ice. */
const frozen = (thing: Art) =>
  group(
    thing.ink(),
    rect(126, 130, 'ice', 14).fade(0.55),
    stroke('M-44 -46L-20 -22M-44 -20L-34 -10', 7, 'white').plain(),
  );

const scarf = draw('🧣', 112);
const doughnut = draw('🍩', 108);
const bottle = melt(
  rect(84, 104, 'orange', 22).at(0, -8),
  rect(34, 26, 'orange', 6).at(0, 48),
  rect(44, 14, 'coal', 5).at(0, 62),
  ...[-32, -10, 12].map((y) => rect(50, 7, 'amber', 3).at(0, y)),
).centre();

export const pictures = {
  /** It has never been warm. */
  snowman: draw('⛄', 215).standing(),
  rubMe: bubble('下一个搓我！', 'right'),
  snow: placeCard('snow', { ground: 0.45 }),
  ...states({
    girl2: warmRabbit,
    girl1: dottedRabbit({ pose: 'back', face: 'freeze' }),
    girlThawing: dottedRabbit({ pose: 'back', face: 'calm' }),
    /** She blows on her paws. */
    girlRecovering: dottedRabbit({ pose: 'back', face: 'sleep' }),
  }),
  ...states({ paws: paws('sea', 'navy'), pawsWarm: paws('white', 'pink') }),
  steam: group(steam(80).at(-165, 0), steam(80).at(165, 0)),
  ...states({ scarf, scarfFrozen: frozen(scarf) }),
  /** The hot-water bottle. */
  ...states({ hotwate: bottle, bottleFrozen: frozen(bottle) }),
  ...states({ doughnut, doughnutFrozen: frozen(doughnut) }),
};
