import type { CDPSession } from '@playwright/test';

type TraceEvent = {
  name: string;
  ph: string;
  pid: number;
  tid: number;
  ts: number;
  dur?: number;
  /** Processor time: what other programs do meanwhile does not count. */
  tdur?: number;
};

const TASK = 'RunTask';
const SCRIPT = new Set(['FunctionCall', 'EvaluateScript', 'RunMicrotasks']);
/** What `console.timeStamp` leaves in the trace: the measuring ends there. */
const END = 'TimeStamp';
const CATEGORIES = ['devtools.timeline', 'disabled-by-default-devtools.timeline'];

const collect = async (session: CDPSession): Promise<TraceEvent[]> => {
  const events: TraceEvent[] = [];
  session.on('Tracing.dataCollected', ({ value }) =>
    events.push(...(value as unknown[] as TraceEvent[])),
  );
  const isComplete = new Promise((resolve) => session.once('Tracing.tracingComplete', resolve));
  await session.send('Tracing.end');
  await isComplete;
  return events;
};

const mainThreadOf = (events: readonly TraceEvent[]) => {
  const counts = new Map<string, number>();
  for (const { name, pid, tid } of events) {
    if (SCRIPT.has(name)) counts.set(`${pid}:${tid}`, (counts.get(`${pid}:${tid}`) ?? 0) + 1);
  }
  return [...counts].sort(([, a], [, b]) => b - a)[0]?.[0];
};

/** How long the page's script held up each task of the browser's main thread, in milliseconds. */
const scriptTimes = (events: readonly TraceEvent[]): number[] => {
  const thread = mainThreadOf(events);
  const end = events.find(({ name }) => name === END)?.ts ?? Infinity;
  const timed = events
    .filter(({ ph, pid, tid, ts }) => ph === 'X' && `${pid}:${tid}` === thread && ts < end)
    .sort((a, b) => a.ts - b.ts);
  const tasks: number[] = [];
  let scriptEnd = 0;
  for (const { name, ts, dur = 0, tdur = 0 } of timed) {
    if (name === TASK) tasks.push(0);
    // A call within a call is part of it.
    if (!SCRIPT.has(name) || ts < scriptEnd || tasks.length === 0) continue;
    scriptEnd = ts + dur;
    tasks[tasks.length - 1]! += tdur / 1000;
  }
  return tasks;
};

/** Runs `work` and tells how long script held up each task meanwhile. */
export const measureScript = async (session: CDPSession, work: () => Promise<void>) => {
  await session.send('Tracing.start', {
    transferMode: 'ReportEvents',
    traceConfig: { includedCategories: CATEGORIES },
  });
  await work();
  return scriptTimes(await collect(session));
};
