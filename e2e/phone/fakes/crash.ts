/*
 * Turns crash reports into entries of `problems`, whichever of the three recording functions they
 * come through, while logs and attributes leave no entry there.
 */
import { constants, type Fake, silent, silentAsync } from '../device.ts';

interface Report {
  message: string;
  frames: { src: string }[];
}

export const fake: Fake = ({ problems }) => {
  const report = async ({ message, frames }: Report) => {
    // The message "x" with frames from `a.ts` and `b.ts` gives three lines: `Crash report: x`,
    // `a.ts` and `b.ts`.
    problems.push([`Crash report: ${message}`, ...frames.map(({ src }) => src)].join('\n'));
  };
  return {
    turbo: {
      NativeRNFBTurboCrashlytics: {
        ...constants({
          isCrashlyticsCollectionEnabled: true,
          isErrorGenerationOnJSCrashEnabled: true,
          isCrashlyticsJavascriptExceptionHandlerChainingEnabled: true,
        }),
        ...silent('log'),
        ...silentAsync('logPromise', 'setAttribute'),
        recordError: report,
        recordErrorPromise: report,
        crashWithStackPromise: report,
      },
    },
  };
};
