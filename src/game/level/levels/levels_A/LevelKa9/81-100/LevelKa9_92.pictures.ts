import { card, cloud, draw, fill, flower, group, oval, person, place, rect, states, stroke } from '#draw';

/** A dome of glass with a knob. */
function dome(width: number, height: number) {
  const [x, y] = [width / 2, height / 2];
  const bell = `M${-x} ${y}V0C${-x} ${-y * 0.8} ${-x * 0.6} ${-y} 0 ${-y}S${x} ${-y * 0.8} ${x} 0V${y}Z`;
  return group(
    oval(40, 40, 'cyan')
      .at(0, y + 12)
      .ink(),
    fill(bell, 'ice').plain().fade(0.45),
    stroke(bell, 5, 'navy').plain(),
    stroke(`M${-x + 30} ${y - 40}V0Q${-x + 30} ${-y * 0.5} ${-x * 0.5} ${-y * 0.7}`, 8, 'white').plain(),
  );
}

export const pictures = {
  meadow: card(place('meadow', 510, 690, 0.5)),
  sun: draw('🌞', 150),
  /** The cloud, as the catalogue spells it. */
  could: cloud(240),
  tree: draw('🌳', 190),
  stone: draw('🪨', 120),
  plant: flower(330, 'amber', { petals: 11 }),
  ...states({
    rabbit: person('rabbit', 160, { face: 'worry', pose: 'sit' }),
    rabbitFree: person('rabbit', 160, { face: 'happy', pose: 'cheer' }),
  }),
  /** The wooden tray under the dome. */
  glass_1: group(rect(350, 26, 'wood', 12)),
  glass_2: dome(330, 270),
};
