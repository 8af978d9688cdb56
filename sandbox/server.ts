/*
 * Accepts raw connections on one port and hands each to an http or an https server, judged by the
 * first byte that arrives. Both servers share one listener, which passes requests to the
 * university that is current at that moment. The caller gets back the address and a function that
 * shuts the port down.
 */
import { createServer as createHttpServer } from 'node:http';
import { createServer as createHttpsServer } from 'node:https';
import { createServer, type Socket } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { createCertificate } from './certificate';
import { createUniversity } from './university';

export interface Options {
  port?: number;
  host?: string;
  /** The built browser app, to be served on the same port. */
  appFolder?: string;
}

const TLS_HANDSHAKE = 22;

/** Starts the university. It answers http and https on one port: the hosted sign-in page is only asked for by https. */
export async function startUniversity({ port = 0, host = '127.0.0.1', appFolder }: Options = {}) {
  // The callback swaps in a new university. The listener reads the variable at each request, so
  // the swap takes effect while the port and its connections stay open.
  const open = () =>
    createUniversity(() => {
      university = open();
    }, appFolder);
  let university = open();

  const listener = getRequestListener((request, env) => university.fetch(request, env));
  const plain = createHttpServer(listener);
  const secure = createHttpsServer(createCertificate(), listener);

  const sockets = new Set<Socket>();
  const server = createServer({ noDelay: true }, (socket) => {
    sockets.add(socket);
    socket.on('close', () => sockets.delete(socket)).on('error', () => socket.destroy());
    socket.once('data', (first) => {
      // The first bytes were read only to choose a server, so they are put back for it. Pausing
      // keeps further data from flowing until the chosen server has attached its own handlers,
      // which is why resuming waits for the next tick.
      socket.pause();
      socket.unshift(first);
      (first[0] === TLS_HANDSHAKE ? secure : plain).emit('connection', socket);
      process.nextTick(() => socket.resume());
    });
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(port, host, resolve);
  });

  const address = server.address();
  // With port 0 the system picks a free port, so the real number is known only after listening has
  // begun.
  const url = `http://localhost:${typeof address === 'object' ? address?.port : port}`;
  const close = () =>
    new Promise<void>((resolve) => {
      server.close(() => resolve());
      // Closing the server waits for its open connections to end, so a kept-alive one would hold
      // up the promise.
      for (const socket of sockets) socket.destroy();
    });
  return { url, close };
}
