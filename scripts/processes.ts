import { type ChildProcess, spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';

const running = new Set<ChildProcess>();
const temporary = new Set<string>();
let stopping = false;

/**
 * Each program gets a group of its own, so that whatever it starts in turn ends with it. Gives whether any of them still
 * runs; the signal 0 only asks.
 */
function signalGroup({ pid }: ChildProcess, signal: NodeJS.Signals | 0): boolean {
  try {
    return Boolean(pid) && process.kill(-Number(pid), signal);
  } catch {
    return false;
  }
}

// After an exception, and for what has begun while the others were being stopped.
process.on('exit', () => {
  for (const child of running) signalGroup(child, 'SIGKILL');
  // Until they have died they may still write.
  for (const folder of temporary) rmSync(folder, { recursive: true, force: true, maxRetries: 5 });
});

/** A new folder that goes with this process, also after Ctrl+C or an exception. */
export function temporaryFolder(name: string): string {
  const folder = mkdtempSync(join(tmpdir(), `${name}-`));
  temporary.add(folder);
  return folder;
}

export const keepFolder = (folder: string) => temporary.delete(folder);

interface Options {
  cwd?: string;
  env?: Record<string, string | undefined>;
  /** Called with each line that the program prints. */
  onLine?: (line: string) => void;
  /** Called when the program ends by itself. */
  onEnd?: () => void;
}

/** Starts a program of the project's packages, or of the machine. It ends with this process at the latest. */
export function start(program: string, parameters: string[], { cwd, env, onLine, onEnd }: Options = {}): ChildProcess {
  const child = spawn(program, parameters, {
    cwd,
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
    detached: true,
  });
  running.add(child);
  child.on('exit', () => {
    // What it has started may take longer to end.
    if (stopping) return;
    running.delete(child);
    onEnd?.();
  });
  for (const stream of [child.stdout, child.stderr]) {
    let rest = '';
    stream?.setEncoding('utf8').on('data', (text: string) => {
      const lines = (rest + text).split('\n');
      rest = lines.pop() ?? '';
      for (const line of lines) onLine?.(line);
    });
    stream?.on('end', () => rest && onLine?.(rest));
  }
  return child;
}

/** Runs a program to its end. Whoever waits for it does not go on if this process is being stopped. */
export async function run(program: string, parameters: string[], options: Pick<Options, 'cwd' | 'env'> = {}) {
  const lines: string[] = [];
  const child = start(program, parameters, { ...options, onLine: (line) => lines.push(line) });
  const code = await new Promise<number | null>((resolve) => {
    child.on('error', (error) => {
      lines.push(error.message);
      resolve(null);
    });
    child.on('close', (code) => stopping || resolve(code));
  });
  return { ok: code === 0, output: lines.join('\n') };
}

/** Ends every program that was started here, and gives them a moment to do so in order. */
export async function stopAll(): Promise<void> {
  stopping = true;
  const ending = [...running];
  for (const child of ending) signalGroup(child, 'SIGTERM');
  const latest = Date.now() + 4000;
  while (Date.now() < latest && ending.some((child) => signalGroup(child, 0))) await setTimeout(50);
}

/** Ctrl+C, a closed terminal and a plain kill all leave nothing running. Where Ctrl+C is the ordinary end, its code is 0. */
export function stopWithThisProcess(afterCtrlC = 130): void {
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const)
    process.on(signal, async () => {
      if (stopping) return;
      await stopAll();
      process.exit(signal === 'SIGINT' ? afterCtrlC : 1);
    });
}

const isRefused = (port: number, host: string) =>
  new Promise<boolean>((resolve) => {
    const socket = connect(port, host, () => {
      socket.destroy();
      resolve(false);
    });
    socket.on('error', () => resolve(true));
  });

/** Another program may have the port at only one of the addresses that `localhost` stands for. */
export async function freePort(wanted: number): Promise<number> {
  for (let port = wanted; port < 65536; port += 1) {
    const refused = await Promise.all(['127.0.0.1', '::1'].map((host) => isRefused(port, host)));
    if (refused.every(Boolean)) return port;
  }
  throw new Error(`No free port from ${wanted} on.`);
}
