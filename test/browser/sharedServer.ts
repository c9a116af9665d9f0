/** Runs once before the browser tests, and gives them all one dev server, so that each module is compiled once. */
import type { Plugin } from 'vite';
import type { TestProject } from 'vitest/node';
import { browserPath } from './chromium';
import { homeOf, startServer } from './run';

declare module 'vitest' {
  export interface ProvidedContext {
    /** The URL of the game's page on the shared server. Empty where there is no browser. */
    home: string;
  }
}

const texts = import.meta.glob('/src/game/level/levels/levels_A/*/*/texts.ts', { eager: true, import: 'texts' });

/** Puts the texts of all levels into the module that gathers them: they would be a third of the files that a page loads. */
const gatheredTexts: Plugin = {
  name: 'gathered-texts',
  enforce: 'pre',
  transform: {
    filter: { id: /levels_A\/index\.ts$/ },
    handler(code) {
      const gathered = code.replace(/import\.meta\.glob<LevelTexts>\(.*\)/, () => JSON.stringify(texts));
      if (gathered === code) this.error('The texts of the levels are gathered in another way now');
      return gathered;
    },
  },
};

export default async function setup(project: TestProject): Promise<(() => Promise<void>) | undefined> {
  project.provide('home', '');
  if (!browserPath) return undefined;
  const server = await startServer({ plugins: [gatheredTexts] });
  project.provide('home', homeOf(server));
  return () => server.close();
}
