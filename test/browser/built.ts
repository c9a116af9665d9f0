/** Serves a build as a web server would: text compressed, and 404 for a file that is not there. */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { type Plugin, preview } from 'vite';

/** A server for the files of one build. */
export interface BuildServer {
  /** The address of the game's page. */
  readonly home: string;
  close(): Promise<void>;
}

/** @param outDir the folder of the build, from the root of the project */
export async function serveBuild(outDir: string): Promise<BuildServer> {
  const server = await preview({
    configFile: false,
    appType: 'mpa',
    build: { outDir },
    preview: { port: 0 },
    plugins: [gzip(outDir)],
    logLevel: 'error',
  });
  return { home: server.resolvedUrls?.local[0] as string, close: () => server.close() };
}

const TYPES: Readonly<Record<string, string>> = {
  html: 'text/html',
  js: 'text/javascript',
  css: 'text/css',
  json: 'application/json',
};

function gzip(outDir: string): Plugin {
  return {
    name: 'gzip',
    configurePreviewServer({ middlewares }) {
      middlewares.use((request, response, next) => {
        const path = new URL(request.url ?? '', 'http://localhost').pathname.replace(/\/$/, '/index.html');
        const type = TYPES[path.split('.').at(-1) ?? ''];
        if (!type) return next();
        readFile(join(outDir, path)).then(
          (file) => response.writeHead(200, { 'Content-Type': type, 'Content-Encoding': 'gzip' }).end(gzipSync(file)),
          () => next(),
        );
      });
    },
  };
}
