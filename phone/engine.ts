/**
 * The engines of a phone's app as two contexts of Node: one runs the app, the other one its
 * animations. They share no object, only texts.
 */
import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import vm from 'node:vm';

import ts from 'typescript';

import type { Host } from './host.ts';

/** What both engines can do with each other. */
export interface Shared {
  put: (text: string) => number;
  get: (id: number) => string;
  set: (id: number, text: string) => void;
  /** Runs a job of the other engine, now or soon. */
  call: (job: string, args: string) => string;
  post: (job: string, args: string) => void;
  /** Starts the animations with the code that unpacks what is shared. */
  start: (unpackers: string[]) => void;
}
type Context = vm.Context & {
  __onJob: (job: string, args: string, isAwaited: boolean) => string;
  __onFrame: () => void;
};

const scripts = new Map<string, vm.Script>();
/** Compiled once, as a phone gets bytecode. */
const compile = (file: string, read = () => readFileSync(file, 'utf8')) => {
  const script = scripts.get(file) ?? new vm.Script(read(), { filename: file });
  scripts.set(file, script);
  return script;
};

const COMMON_JS = { module: ts.ModuleKind.CommonJS, target: ts.ScriptTarget.ESNext };

/** Loads the TypeScript modules of `native/` into a context. */
const makeLoader = (context: vm.Context) => {
  const loaded = new Map<string, object>();
  const load = (file: string): object => {
    const known = loaded.get(file);
    if (known) return known;
    const exports = {};
    loaded.set(file, exports);
    const script = compile(file, () => {
      const { outputText } = ts.transpileModule(readFileSync(file, 'utf8'), {
        compilerOptions: COMMON_JS,
      });
      return `(exports, require) => {${outputText}\n}`;
    });
    script.runInContext(context)(exports, (name: string) => load(join(dirname(file), name)));
    return exports;
  };
  return (name: string) => load(join(import.meta.dirname, 'native', name));
};

export const startEngine = (bundle: string, host: Host) => {
  const app = vm.createContext({}) as Context;
  const animations = vm.createContext({}) as Context;
  const memory: string[] = [];
  const share = (other: Context): Shared => ({
    put: (text) => memory.push(text) - 1,
    get: (id) => memory[id]!,
    set: (id, text) => void (memory[id] = text),
    call: (job, args) => other.__onJob(job, args, true),
    post: (job, args) => host.after(0, () => other.__onJob(job, args, false)),
    start: (unpackers) => {
      makeLoader(animations)('animationsEngine.ts');
      for (const code of unpackers) vm.runInContext(`(${code})`, animations)();
      const frame = () => {
        animations.__onFrame();
        host.after(16, frame);
      };
      frame();
    },
  });
  Object.assign(app, { __host: host.answer, __shared: share(animations) });
  Object.assign(animations, { __host: host.answer, __shared: share(app) });
  // Hermes has these of its own.
  Object.assign(app, { TextEncoder, TextDecoder, atob, btoa });
  app.HermesInternal = { hasPromise: () => true, enablePromiseRejectionTracker: () => {} };

  const native = makeLoader(app)('index.ts') as typeof import('./native/index.ts');
  host.connect(native);
  compile(bundle).runInContext(app);
  native.open();
  return { ...native, end: host.end };
};
