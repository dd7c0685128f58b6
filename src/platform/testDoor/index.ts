export interface RecordedCall {
  op: string;
  args: unknown[];
  time: number;
}

declare global {
  interface Window {
    /** In the browser run only. */
    quaymartTest: typeof testDoor;
  }
}

type Listener = (data: unknown) => void;

const calls: { name: string; args: unknown[]; time: number }[] = [];
const values = new Map<string, unknown>();
const failing = new Set<string>();
const listeners = new Map<string, Set<Listener>>();

const covers = (group: string, name: string) => name === group || name.startsWith(`${group}.`);

/**
 * What the stand-ins of services and device functions record, and what a test tells them.
 * Names have levels: `device`, `device.links` and `device.links.open` name ever fewer calls.
 */
export const testDoor = {
  /** The recorded calls of a service, in order. */
  calls: (service: string): RecordedCall[] =>
    calls
      .filter(({ name }) => covers(service, name))
      .map(({ name, args, time }) => ({ op: name.slice(name.indexOf('.') + 1), args, time })),

  clear: () => {
    calls.length = 0;
  },

  /** Sets what a stand-in answers from now on; `undefined` takes the value back. */
  set: (name: string, value: unknown) => {
    values.set(name, value);
    testDoor.emit(`value:${name}`, value);
  },

  /** Lets something happen that comes from outside: a link, a push, the back key. */
  emit: (event: string, data?: unknown) => {
    for (const listener of [...(listeners.get(event) ?? [])]) listener(data);
  },

  /** From now on every call of the service rejects, until switched off. */
  fail: (service: string, on = true) => {
    if (on) failing.add(service);
    else failing.delete(service);
  },

  /** Back to the start, for tests that share a process. */
  reset: () => {
    testDoor.clear();
    values.clear();
    failing.clear();
  },
};

export const record = (name: string, args: unknown[]) => {
  calls.push({ name, args, time: Date.now() });
};

export const fails = (name: string) => [...failing].some((group) => covers(group, name));

export const valueOf = (name: string): unknown => values.get(name);

export const listen = (event: string, listener: Listener) => {
  const all = listeners.get(event) ?? new Set();
  listeners.set(event, all.add(listener));
  return () => {
    all.delete(listener);
  };
};

const startingValues = globalThis.sessionStorage?.getItem('quaymartTest');
if (startingValues) {
  for (const [name, value] of Object.entries(JSON.parse(startingValues))) values.set(name, value);
}
if (typeof window !== 'undefined') Object.assign(window, { quaymartTest: testDoor });
