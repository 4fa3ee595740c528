const running = new Set<() => unknown>();

/** Settles like the download, but never settles once `endDownloads` has cancelled it. */
export async function unlessEnded<Result>(download: Promise<Result>, cancel: () => unknown): Promise<Result> {
  running.add(cancel);
  try {
    return await download;
  } finally {
    if (!running.delete(cancel)) await new Promise(() => {});
  }
}

export function endDownloads(): void {
  const cancellations = [...running];
  running.clear();
  for (const cancel of cancellations) cancel();
}
