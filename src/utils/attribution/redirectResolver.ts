const TIMEOUT_MS = 7000;
/** Some servers answer no HEAD request. */
const REFUSALS = [405, 501];

/** The address that a request ends on, or nothing when it fails or takes too long. */
const findFinalAddress = async (link: string, options: RequestInit, timeoutMs: number) => {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeoutMs);
  try {
    const { url, status } = await fetch(link, { ...options, signal: controller.signal });
    return REFUSALS.includes(status) ? '' : url;
  } catch {
    return '';
  } finally {
    clearTimeout(timer);
    // Nobody reads the body.
    controller.abort();
  }
};

/** Where a web link leads in the end; the link itself when that cannot be found out. */
export const resolveRedirectedUrl = async (
  link: string,
  timeoutMs = TIMEOUT_MS,
): Promise<string> => {
  if (!/^https?:/i.test(link)) return link;
  return (
    (await findFinalAddress(link, { method: 'HEAD' }, timeoutMs)) ||
    (await findFinalAddress(link, { headers: { Range: 'bytes=0-0' } }, timeoutMs)) ||
    link
  );
};
