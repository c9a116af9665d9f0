import { draw, group, rect, shelf } from '#draw';

export const pictures = {
  shoe1: draw('👟', 150).turn(-39),
  shoe2: draw('👢', 170).flip(),
  shoe3: draw('👡', 156),
  /** The fallen shoe, with a heel like a flagpole. */
  shoe4: group(rect(14, 450, 'plum', 3).at(-68, -225), draw('👠', 150, { without: [1] })),
  shoe5: draw('🥾', 160),
  shoe6: draw('👠', 160, { swap: { '#ca0b4a': 'blue' } }),
  shelf: shelf(510),
};
