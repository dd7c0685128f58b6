import { reachable } from './hostedPages';
import { noAnswer } from './SignInError';

const TIME_LIMIT_MS = 18_000;

const endings = new Set<() => void>();

/** Aborts all running requests to the sign-in service, and any wait for a hosted page. */
export const endRequests = () => {
  for (const end of [...endings]) end();
};

/** The work's outcome, or null when `endRequests` comes first. */
export const unlessEnded = async <T>(work: Promise<T>): Promise<T | null> => {
  let end = () => {};
  const ended = new Promise<null>((resolve) => {
    end = () => resolve(null);
  });
  endings.add(end);
  return Promise.race([work, ended]).finally(() => endings.delete(end));
};

let lost = 0;

/** How many requests got no answer. The service may have done what they asked for. */
export const lostAnswers = () => lost;

const askInTime = async (ask: (signal: AbortSignal) => Promise<Response>): Promise<Response> => {
  const request = new AbortController();
  const end = () => request.abort();
  const timer = setTimeout(end, TIME_LIMIT_MS);
  endings.add(end);
  try {
    const answer = await ask(request.signal);
    // The body, too, has to arrive in time.
    return new Response(await answer.text(), answer);
  } catch (error) {
    lost += 1;
    throw request.signal.aborted ? noAnswer() : error;
  } finally {
    clearTimeout(timer);
    endings.delete(end);
  }
};

const isOfClient = (address: string, init?: RequestInit) =>
  new Headers(init?.headers).has('x-amz-target') || address.endsWith('/oauth2/token');

let fetchPage = globalThis.fetch;

/** Ends an account's sessions on every device, whatever becomes of the one on this device meanwhile. */
export const endAllSessions = async (address: string, AccessToken: string): Promise<void> => {
  await fetchPage(address, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/x-amz-json-1.1',
      'X-Amz-Target': 'AWSCognitoIdentityProviderService.GlobalSignOut',
    },
    body: JSON.stringify({ AccessToken }),
  });
};

/**
 * Wraps the global fetch for the sign-in client's requests: adds a timeout, which they lack, and
 * restores the sandbox's http address, which the client turns into https.
 */
export const limitRequests = (domain: string) => {
  fetchPage = globalThis.fetch;
  globalThis.fetch = (input, init) => {
    const address = String(input);
    if (!isOfClient(address, init)) return fetchPage(input, init);
    return askInTime((signal) => fetchPage(reachable(address, domain), { ...init, signal }));
  };
};
