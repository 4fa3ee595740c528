const showable = /^(text\/|image\/|video\/|audio\/|application\/(pdf|json|xhtml))/;

/** Whether an address leads to a file that a web view can't show. Reads only the answer's headers. */
export async function isDownload(url: string): Promise<boolean> {
  const request = new AbortController();
  try {
    const { ok, headers } = await fetch(url, { signal: request.signal });
    const isAttachment = /^attachment/i.test(headers.get('content-disposition') ?? '');
    return ok && (isAttachment || !showable.test(headers.get('content-type') ?? 'text/'));
  } catch {
    return false;
  } finally {
    request.abort();
  }
}
