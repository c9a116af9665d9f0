/** The picture server of development: draws each picture when it is first asked for. */
import { readFile } from 'node:fs/promises';
import type { Connect, Logger } from 'vite';
import { pictureBase } from '../src/shell/pictureBase.ts';
import type { PictureStore } from './store.ts';

export function pictureServer(store: PictureStore, logger: Logger): Connect.NextHandleFunction {
  return async (request, response, next) => {
    const path = request.url?.split('?')[0] ?? '';
    if (!path.startsWith(`/${pictureBase}`)) return next();
    try {
      // The extra 1 skips the leading slash, which leaves an address such as `scenes/A/sun.png`. A
      // malformed escape makes the decoding throw, so it stays inside the `try`.
      const picture = (await store.latest()).pictures.get(decodeURIComponent(path.slice(pictureBase.length + 1)));
      if (!picture) return response.writeHead(404).end();
      const tag = `"${picture.cacheName}"`;
      // Comes before `fileOf`, so a browser that already holds this picture causes no drawing.
      if (request.headers['if-none-match'] === tag) return response.writeHead(304).end();
      const file = await readFile(await store.fileOf(picture));
      const type = picture.address.endsWith('.jpg') ? 'image/jpeg' : 'image/png';
      // `no-cache` lets the browser keep the picture but makes it ask each time, so a changed
      // `cacheName` shows at once.
      return response.writeHead(200, { 'Content-Type': type, 'Cache-Control': 'no-cache', ETag: tag }).end(file);
    } catch (error) {
      const { message } = error as Error;
      logger.error(message);
      return response.writeHead(500, { 'Content-Type': 'text/plain; charset=utf-8' }).end(message);
    }
  };
}
