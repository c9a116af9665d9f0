import { draw, oval } from '#draw';

export const pictures = {
  LevelKa9_3: {
    hole: oval(300, 300, 'night'),
    star: draw('⭐', 100),
  },
};
