/*
 * Plays Android's download manager and the file functions of the same native module. `fetchBlob`
 * enters a task in `running`, then starts two loops on the device's clock: `report` for the
 * progress and `attempt` for the download itself. The entry in `running` keeps both alive, so
 * removing it is how a task ends. A finished download lands in `storedFiles`, under its title.
 */
import { basename, dirname } from 'node:path';
import { type Device, type Fake, type Native, sendsEvents } from '../device.ts';
import { storedFiles } from './files.ts';
import { fetchFile, isForbidden } from './http.ts';

type Done = (error: string | null, ...results: unknown[]) => void;

interface Download {
  url: string;
  title: string;
  reports?: boolean;
}

const REPORT_MS = 300;
/** How long the manager waits before each further attempt, after a failure that may pass. It tells nobody. */
const patience = [30_000, 60_000, 120_000, 240_000];
const passing = [500, 503];

/** Android's download manager. Downloads really go out. */
function createManager(device: Device, { emit }: Native) {
  const { clock, problems } = device;
  const running = new Map<string, Download>();

  /** Tells of the bytes again and again, also while none arrive. */
  function report(taskId: string) {
    const download = running.get(taskId);
    // Ends the loop: once `attempt` or `cancelRequest` has removed the task, the next round
    // schedules nothing more.
    if (!download) return;
    if (download.reports) emit('ReactNativeBlobUtilProgress', { taskId, written: 0, total: -1, chunk: '' });
    clock.after(REPORT_MS, () => report(taskId));
  }

  async function attempt(task: string, done: Done, waits = patience): Promise<void> {
    const download = running.get(task);
    if (!download) return done('Download manager could not resolve downloaded file uri.');
    const answer = await fetchFile(device, download.url).catch(() => undefined);
    const [wait, ...later] = waits;
    // A 503 each time leads to five attempts with 30, 60, 120 and 240 seconds between them, and
    // fails after 450 seconds of waiting. No answer at all counts as passing too, but a 404 or a
    // forbidden address fails at the first attempt.
    if (wait && !isForbidden(download.url) && (!answer || passing.includes(answer.status)))
      return void clock.after(wait, () => clock.holdFor(attempt(task, done, later)));
    running.delete(task);
    if (!answer?.ok) return done('Download manager failed to download. Status Code = 16');
    const content = Buffer.from(await answer.arrayBuffer());
    storedFiles(device).set(`file:///external/Download/${download.title}`, content);
    done(null, 'path', 'content://downloads/all_downloads/1');
  }

  return {
    // For a task that has ended, the flag goes to a throwaway object and changes nothing.
    enableProgressReport: (task: string) => Object.assign(running.get(task) ?? {}, { reports: true }),
    cancelRequest: (task: string, done: Done) => {
      running.delete(task);
      done(null, task);
    },
    fetchBlob: (
      { addAndroidDownloads: { title } }: { addAndroidDownloads: { title: string } },
      task: string,
      _method: string,
      url: string,
      _headers: object,
      _body: string,
      done: Done,
    ) => {
      // Returns before the task is entered, so nothing is fetched and `done` isn't called.
      if (!/^https?:/.test(url)) return void problems.push(`The address ${url} ends the application.`);
      running.set(task, { url, title });
      // The first round emits nothing, as `reports` is still unset. The loop runs all the same, so
      // `enableProgressReport` takes effect at the next round.
      report(task);
      void clock.holdFor(attempt(task, done));
    },
  };
}

/** The download manager, and the files that a picker leaves behind. */
export const fake: Fake = (device, native) => {
  const files = storedFiles(device);
  return {
    turbo: {
      ReactNativeBlobUtil: {
        ...sendsEvents,
        ...createManager(device, native),
        getConstants: () => ({ CacheDir: '/cache', SDCardDir: device.os === 'android' ? '/external' : '' }),
        ls: async (folder: string) =>
          [...files.keys()]
            .filter((address) => dirname(address) === `file://${folder}`)
            .map((address) => basename(address)),
        unlink: (path: string, done: Done) => {
          files.delete(`file://${path}`);
          done(null, true);
        },
      },
    },
  };
};
