/*
 * Starts the local services from the command line, on the wanted port or a higher one if that is
 * taken, and logs calls and messages to the terminal.
 */
import { parseArgs } from 'node:util';
import { startServices } from './server/server.ts';
import type { Message, Received, Services } from './server/types.ts';

const { values } = parseArgs({ options: { port: { type: 'string', default: '8190' } } });
/**
 * A text such as '80a' becomes NaN, which fails the integer check.
 */
const wanted = Number(values.port);
if (!Number.isInteger(wanted) || wanted < 0 || wanted > 65535) {
  console.error(`--port must be a port number, not "${values.port}".`);
  process.exit(1);
}

/** Neither queries nor bodies are printed: they carry passwords and people's data. */
const print = ({ method, path, status, refusal }: Received) =>
  console.log(`${status || 'cut'} ${method} ${path}${refusal ? ` (${refusal})` : ''}`);

/** Prints the text messages and e-mails that a member would get. */
const deliver = ({ via, para, texto }: Message) => console.log(`>>> ${via} para ${para}: ${texto}`);

async function start(port: number): Promise<Services> {
  try {
    // Without `await` a failed start would reject outside this `try`, and no other port would be
    // tried.
    return await startServices({ port, onCall: print, onMessage: deliver });
  } catch (error) {
    // Other errors are passed on, and so is a taken 65535, which has no port after it.
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE' || port >= 65535) throw error;
    console.log(`Port ${port} is taken, trying ${port + 1}.`);
    return start(port + 1);
  }
}

const services = await start(wanted);
console.log(`Local services: ${services.url}`);
