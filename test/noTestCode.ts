import type { Plugin } from 'vite';

/** Fails the players' build if it holds any module of this folder, such as `window.game`. */
export function noTestCodePlugin(): Plugin {
  let folder = '';
  return {
    name: 'no-test-code',
    apply: (_, { command, mode }) => command === 'build' && mode === 'production',
    configResolved({ root }) {
      folder = `${root}/test/`;
    },
    generateBundle(_, bundle) {
      const modules = Object.values(bundle).flatMap((file) => (file.type === 'chunk' ? file.moduleIds : []));
      const leaked = modules.find((id) => id.startsWith(folder));
      if (leaked) this.error(`The players' build holds test code: ${leaked}`);
    },
  };
}
