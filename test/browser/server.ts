import { createServer, type ViteDevServer } from 'vite';

/** The development server on a free port, for one run: what changes meanwhile doesn't matter. */
export async function serve(): Promise<{ readonly address: string; readonly server: ViteDevServer }> {
  const server = await createServer({ server: { port: 0, hmr: false, watch: null }, logLevel: 'silent' });
  await server.listen();
  return { address: server.resolvedUrls?.local[0] as string, server };
}
