// What the browser asks the server for by its address, copied out of the packages into public/.
import { cp } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));

const copies = {
  'pdfjs-dist/build/pdf.worker.min.mjs': 'pdf.worker.min.mjs',
  'zxing-wasm/dist/reader/zxing_reader.wasm': 'zxing_reader.wasm',
  'leaflet/dist/leaflet.css': 'leaflet/leaflet.css',
  'leaflet/dist/images': 'leaflet/images',
};

export const copyPublic = async () => {
  for (const [from, to] of Object.entries(copies)) {
    await cp(join(root, 'node_modules', from), join(root, 'public', to), { recursive: true });
  }
};
