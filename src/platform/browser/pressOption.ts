import { openDialogs } from './dialog';

/** For tests, which have no page: waits for a system dialog that offers this option, and answers with it. */
export async function pressOption(option: string): Promise<void> {
  for (let attempt = 0; attempt < 2000; attempt++) {
    const dialog = openDialogs.find(({ options }) => options.includes(option));
    if (dialog) return dialog.choose(dialog.options.indexOf(option));
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
  throw new Error(`No dialog offers "${option}".`);
}
