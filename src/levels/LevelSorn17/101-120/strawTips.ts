/** The tips of the straws in the honey pot of `LevelSorn17_105`, in the scene's units. There is one for each bee. */
export const STRAW_TIPS = [-220, -176, -132, -88, -44, 0, 44, 88, 132, 176, 220].map((x) => ({
  x,
  y: 75 - x ** 2 / 700,
}));
