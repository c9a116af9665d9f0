import type { HttpAnswer, HttpRequest } from '#engine/http';
import { log } from '#engine/log';
import { timeoutSignal } from './timeoutSignal';

/** Longer than a slow phone needs for a small file, shorter than a player's patience. */
const TIMEOUT_MS = 10_000;

/** Sends a request. Always resolves: with status 0 if the server can't be reached or doesn't answer in time. */
export async function request({ url, method = 'GET', headers, body }: HttpRequest): Promise<HttpAnswer> {
  try {
    const answer = await fetch(url, {
      method,
      credentials: 'omit',
      signal: timeoutSignal(TIMEOUT_MS),
      ...(headers && { headers }),
      ...(body && { body }),
    });
    return { status: answer.status, text: await answer.text() };
  } catch (error) {
    log.warn('No answer from', url, error);
    return { status: 0, text: '' };
  }
}
