import type { Plugin } from 'vite';

/** Gives the game's page the entry `src/development.ts`, in every mode but the players' (`production`). */
export function developmentEntryPlugin(): Plugin {
  return {
    name: 'development-entry',
    apply: (_, { mode }) => mode !== 'production',
    transformIndexHtml: { order: 'pre', handler: (html) => html.replace('/src/main.ts', '/src/development.ts') },
  };
}
