/** A small web server on loopback that stands in for the operators' servers. */
import { once } from 'node:events';
import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import sharp from 'sharp';

/** How a server answers: as it should, with status 500, with text that makes no sense, or never. */
type Mode = 'answer' | 'error' | 'garbage' | 'silence';

/** A request as it reached the server. */
interface Heard {
  readonly method: string;
  /** Without the leading slash: "config.json". */
  readonly path: string;
  readonly headers: IncomingHttpHeaders;
  readonly body: string;
}

export interface StandIn {
  /** The server's address, ending in a slash. */
  readonly url: string;
  /** Default: `'answer'`. */
  mode: Mode;
  /** Whether pages from elsewhere may read the answers. Default: true. */
  allowsOrigins: boolean;
  /**
   * What is served, by path. A text is sent as it is, bytes as a PNG, and anything else as JSON. At first these are the
   * answers of the service host, with the covers of its videos; a test adds the operators' files. All else is answered
   * with 404.
   */
  readonly files: Record<string, unknown>;
  /** The requests so far, without the questions that a browser asks before it sends one. */
  readonly requests: readonly Heard[];
  close(): Promise<void>;
}

/** Starts the server on a free port. */
export async function startStandIn(): Promise<StandIn> {
  const requests: Heard[] = [];
  const server = createServer(async (request, response) => {
    const path = new URL(request.url ?? '', 'http://localhost').pathname.slice(1);
    if (standIn.allowsOrigins) {
      response.setHeader('Access-Control-Allow-Origin', '*');
      response.setHeader('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '*');
    }
    if (request.method === 'OPTIONS') {
      response.writeHead(204).end();
      return;
    }
    let body = '';
    for await (const part of request) body += part;
    requests.push({ method: request.method ?? '', path, headers: request.headers, body });
    const file = standIn.files[path];
    if (standIn.mode === 'silence') return;
    if (standIn.mode === 'garbage') response.end('<html>Please log in</html>');
    else if (standIn.mode === 'error') response.writeHead(500).end('Out of order');
    else if (file === undefined) response.writeHead(404).end();
    else if (Buffer.isBuffer(file)) response.writeHead(200, { 'Content-Type': 'image/png' }).end(file);
    else response.end(typeof file === 'string' ? file : JSON.stringify(file));
  });
  await once(server.listen(0, '127.0.0.1'), 'listening');
  const url = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
  const standIn: StandIn = {
    url,
    mode: 'answer',
    allowsOrigins: true,
    files: await serviceFiles(url),
    requests,
    async close() {
      server.close();
      server.closeAllConnections();
      await once(server, 'close');
    },
  };
  return standIn;
}

/** What the service host answers, for a ranking of eight videos this week and one last week. */
async function serviceFiles(url: string): Promise<Record<string, unknown>> {
  const videos = Array.from({ length: 8 }, (_, i) => ({
    video_id: `video-${i + 1}`,
    rank: i + 1,
    cover_url: `${url}covers/${i + 1}.png`,
    digg_count: 9000 - 1000 * i,
  }));
  const covers = await Promise.all(videos.map(async ({ rank }) => [`covers/${rank}.png`, await cover(rank)]));
  return {
    'api/stat/video-like/rank': {
      d: {
        last_week_rank: { rank_id: '1', data: videos.slice(0, 1) },
        week_rank: { rank_id: '2', data: videos },
        date: '2026-01-02',
      },
    },
    timestamp: '1767340800',
    'api/ip_region': { d: { city: '杭州' } },
    ...Object.fromEntries(covers),
  };
}

/** A video's cover: a plain picture, upright or wide, in a colour of its own. */
function cover(rank: number): Promise<Buffer> {
  const [width, height] = rank % 2 ? [180, 320] : [320, 180];
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <rect width="100%" height="100%" fill="hsl(${rank * 45}, 70%, 60%)"/>
    <circle cx="50%" cy="50%" r="60" fill="white"/>
  </svg>`;
  return sharp(Buffer.from(svg)).png().toBuffer();
}
