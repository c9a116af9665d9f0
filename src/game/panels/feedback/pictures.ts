/** The recipes of the pictures of the feedback panel. */
import { bust, draw, group, ribbon } from '#draw';
import type { Recipes } from '../../../../pictures/recipes';

export const pictures: Readonly<Record<string, Recipes>> = {
  Feedback: {
    title: ribbon('联系客服', 'green'),
    helper: group(bust('clerk', 90, { face: 'happy' }), draw('🎧️', 136).at(0, 10)),
  },
};
