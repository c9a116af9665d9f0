/** Passes on a server's files with changes. Playwright's routes could do that too, but switch the HTTP cache off. */
import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

/**
 * Starts a server whose files a browser keeps for a year, except its pages.
 * @param server the address of the server that has the files
 * @param find returns the path at which `server` has the file for a request. Default: the same path.
 * @param change returns what is sent in place of a file
 */
export async function startProxy(
  server: string,
  find: ((path: string) => string) | undefined,
  change: (path: string, file: Buffer) => Buffer | Promise<Buffer>,
): Promise<{ readonly home: string; readonly close: () => void }> {
  const proxy = createServer(async ({ url = '' }, response) => {
    const answer = await fetch(new URL(find?.(url) ?? url, server));
    const type = answer.headers.get('content-type') ?? '';
    const caching = type.startsWith('text/html') ? 'no-cache' : 'max-age=31536000, immutable';
    const file = await change(url, Buffer.from(await answer.arrayBuffer()));
    response.writeHead(answer.status, { 'content-type': type, 'cache-control': caching });
    response.end(file);
  });
  await once(proxy.listen(0), 'listening');
  // A check that fails may leave it open, and must not keep the process running.
  proxy.unref();
  return {
    home: `http://localhost:${(proxy.address() as AddressInfo).port}/`,
    close: () => {
      proxy.closeAllConnections();
      proxy.close();
    },
  };
}
