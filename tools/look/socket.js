import { connect } from 'node:net';

/** The look server's socket. The path stays relative, because a socket's path may have only about 100 bytes. */
export const SOCKET = '.tmp/look.sock';

/**
 * Connects to the look server of the checkout in the working directory. Gives undefined if none is running.
 * @returns {Promise<import('node:net').Socket | undefined>}
 */
export function connectToServer() {
  return new Promise((resolve) => {
    const socket = connect(SOCKET, () => resolve(socket));
    socket.on('error', () => resolve(undefined));
  });
}
