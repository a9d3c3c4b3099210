import { createServer } from 'node:net';
import { stop } from './setup.mjs';

/** The reason why the port cannot be used; undefined if it can. */
const findObstacle = (port, host) =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', ({ code }) => resolve(code));
    probe.listen(port, host, () => probe.close(() => resolve()));
  });

/** Ends the process with advice if the back end could not listen on PORT and HOST. Otherwise returns the port. */
export async function checkPort(command) {
  const port = Number(process.env.PORT ?? 4600);
  const withPort = (other) =>
    process.platform === 'win32' ? `set PORT=${other}&& ${command}` : `PORT=${other} ${command}`;
  if (!Number.isInteger(port) || port < 1 || port > 65535)
    stop(`PORT must be a number from 1 to 65535, not "${process.env.PORT}".`);
  const obstacle = await findObstacle(port, process.env.HOST ?? '127.0.0.1');
  // Advises the next port but one: `npm run dev` also uses the port after its own.
  if (obstacle === 'EADDRINUSE')
    stop(
      `Port ${port} is in use: perhaps Zumple is running already. Stop that program, or choose another port: ${withPort(port + 2)}`,
    );
  if (obstacle === 'EACCES')
    stop(`Port ${port} is reserved for the system. Choose another one: ${withPort(8600)}`);
  if (obstacle) stop(`HOST must be an address of this machine, not "${process.env.HOST}".`);
  return port;
}
