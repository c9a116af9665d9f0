import { readFile } from 'node:fs/promises';
import { marked } from 'marked';
import type { Plugin } from 'vite';

const page = async () => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Quorvane: credits</title>
<style>body { max-width: 40em; margin: auto; padding: 1em; font-family: sans-serif; line-height: 1.5 }</style>
${await marked(await readFile(new URL('../CREDITS.md', import.meta.url), 'utf8'))}
</html>
`;

/** A Vite plugin that serves and builds CREDITS.md as credits.html, and links it from the head of the game's page. */
export function creditsPlugin(): Plugin {
  return {
    name: 'credits',
    transformIndexHtml: () => [{ tag: 'link', attrs: { rel: 'license', href: 'credits.html' } }],
    configureServer(server) {
      server.middlewares.use('/credits.html', async (_, response) => {
        response.setHeader('Content-Type', 'text/html').end(await page());
      });
    },
    async generateBundle() {
      this.emitFile({ type: 'asset', fileName: 'credits.html', source: await page() });
    },
  };
}
