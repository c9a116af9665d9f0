/** The source text of a new level: a whole small one, in which a star wins and a stone loses. Its hints are TODOs. */
import { type BaseClass, baseClassOf } from './baseClass';

const trickRule = `this.decoy(stone);
    this.touch(star, (touch) => {
      star.picture = 'shining';
      this.right(touch);
    });`;

const writeRule = `this.clickError({ elementNode: stone });
    this.clickCallBack({
      elementNode: star,
      endCallback: (event) => {
        star.picture = 'shining';
        this.right(event);
      },
    });`;

export function levelFile(level: string, base: BaseClass): string {
  const imports = [base, 'levelScene', 'picture'].sort((a, b) => a.localeCompare(b, 'en'));
  return `import { ${imports.join(', ')} } from '#kit';

const scene = levelScene('哪个会发光？', {
  meadow: picture('meadow', { y: -40 }),
  star: picture({ dull: 'star', shining: 'starShining' }, { x: -120, y: 150, life: 'float' }),
  stone: picture('stone', { x: 120, y: -260, life: 'breathe' }),
});

/** "Which one shines?" Tap the star: a stone has no light of its own. */
export class ${level} extends ${base}.on(scene) {
  openTouch() {
    const { star, stone } = this;
    ${base === 'WriteLevel' ? writeRule : trickRule}
  }
}
`;
}

export const recipesFile = `import { draw, placeCard, withFace } from '#draw';

export const pictures = {
  meadow: placeCard('meadow', { colouring: 'evening' }),
  star: draw('⭐', 160),
  starShining: draw('🌟', 160),
  stone: withFace(draw('🪨', 160), 'sleep'),
};
`;

export const emptyTexts = `import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
};
`;

/** The sentences of the win and of the loss are true of any level, and so is the title of a share. */
export const textsRow = (level: string): string => `  ${level}: [
    '答对啦，你真是个小机灵',
    '这样不行，再想想别的办法',
    'TODO first hint: helps',
    'TODO second hint: tells exactly what to do',
${hasShareTitle(level) ? "    '@所有人 这道题我想破了头，谁来救救我？',\n" : ''}  ],
`;

/** Whether the levels of this level's series have a title of their own for a share. */
const hasShareTitle = (level: string): boolean => ['FirstLevel', 'Ka1Level'].includes(baseClassOf(level) ?? '');

export const emptyPlays = `import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
};
`;

/** The classes under which a touch makes a click. */
const clicking: readonly BaseClass[] = ['Ka1Level', 'SornLevel', 'EarlySorn17Level', 'Sorn13Level', 'WriteLevel'];

export function playsRow(level: string, base: BaseClass): string {
  const click = clicking.includes(base) ? 'click ' : '';
  return `  ${level}: {
    'tap star': '${click}tick won',
    'tap stone': '${click}cross lost',
  },
`;
}
