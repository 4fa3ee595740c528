import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { files } from '../../platform/files';

type CachedSVG = { data: string; error: undefined } | { data: ''; error: unknown };

/** Keeps vector icons of the operator's servers as files: each address is downloaded once per installation. */
export class SVGCacheManager {
  readonly baseDir = `${files.cacheDirectory}/svgCache`;
  private readonly cache = new Map<string, string>();
  private readonly downloads = new Map<string, Promise<void>>();

  constructor() {
    void this.init();
  }

  async init(): Promise<void> {
    await files.makeDirectory(this.baseDir).catch(() => {});
  }

  /** Uses the whole address, because different operators use the same file names. */
  getCacheKey(address: string): string {
    return bytesToHex(sha256(utf8ToBytes(address)));
  }

  async cacheSVGFromUrl(address: string): Promise<CachedSVG> {
    try {
      const key = this.getCacheKey(address);
      const path = this.cache.get(key) ?? `${this.baseDir}/${key}.svg`;
      if (!this.cache.has(key)) await this.download(address, path);
      this.cache.set(key, path);
      return { data: path, error: undefined };
    } catch (error) {
      return { data: '', error };
    }
  }

  async clearCache(): Promise<void> {
    await files.remove(this.baseDir).catch(() => {});
    await this.init();
    this.cache.clear();
  }

  /** If two icons need the same file at once, they share the download. */
  private download(address: string, path: string): Promise<void> {
    const running = this.downloads.get(path);
    if (running) return running;
    const download = this.fetchInto(address, path).finally(() => this.downloads.delete(path));
    this.downloads.set(path, download);
    return download;
  }

  /** Downloads under a temporary name, so that the cache never contains half a file or an error page. */
  private async fetchInto(address: string, path: string): Promise<void> {
    if (await files.exists(path)) return;
    await this.init();
    const unfinished = `${path}.part`;
    const { status } = await files.download({ url: address, to: unfinished, headers: { Accept: 'image/svg+xml' } });
    const text = status >= 200 && status < 300 ? await files.readText(unfinished) : '';
    const isDrawing = text.includes('<svg') && !/<html/i.test(text);
    if (isDrawing) return files.move(unfinished, path);
    await files.remove(unfinished);
    throw new Error(`The icon's server answered without a drawing, with status ${status}.`);
  }
}

export const svgCacheManager = new SVGCacheManager();
