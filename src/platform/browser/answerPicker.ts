import { openChoosers } from './fileChooser';

export interface SampleFile {
  name: string;
  type: string;
  content: string | Uint8Array<ArrayBuffer>;
}

/** For tests, which have no page: waits until a picker opens, then chooses this file, or cancels if it is null. */
export async function answerPicker(file: SampleFile | null): Promise<void> {
  for (let attempt = 0; attempt < 2000; attempt++) {
    const choose = openChoosers.shift();
    if (choose) return choose(file && { name: file.name, content: new Blob([file.content], { type: file.type }) });
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
  throw new Error('No picker is open.');
}
