import { createServer } from 'node:net';

/** Where a command listens. One that is taken ends the command, and says how to go on. */
export async function choosePort(): Promise<number> {
  const port = Number(process.env.PORT ?? 8080);
  if (await isFree(port)) return port;
  console.error(`Port ${port} is in use. Name another one in PORT, such as ${port + 1}.`);
  process.exit(1);
}

function isFree(port: number): Promise<boolean> {
  return new Promise((done, fail) => {
    const server = createServer();
    server.on('error', (error: NodeJS.ErrnoException) =>
      error.code === 'EADDRINUSE' ? done(false) : fail(error),
    );
    server.listen(port, '127.0.0.1', () => server.close(() => done(true)));
  });
}
