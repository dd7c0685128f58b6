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
  args?: { data?: { message?: string } };
};

export interface ScriptTask {
  /** How long the page's script held up the browser, in milliseconds. */
  time: number;
  /** What `console.timeStamp` said meanwhile. */
  marks: string[];
}

const TASK = 'RunTask';
const SCRIPT = new Set(['FunctionCall', 'EvaluateScript', 'RunMicrotasks']);
const MARK = 'TimeStamp';
/** The mark at which the measuring ends. */
export const END = 'end';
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

const markOf = ({ name, args }: TraceEvent) => (name === MARK ? args?.data?.message : undefined);

/** The tasks of the browser's main thread, in their order. */
const scriptTasks = (events: readonly TraceEvent[]): ScriptTask[] => {
  const thread = mainThreadOf(events);
  const end = events.find((event) => markOf(event) === END)?.ts ?? Infinity;
  const timed = events
    .filter(({ name, ph, pid, tid, ts }) => {
      return (ph === 'X' || name === MARK) && `${pid}:${tid}` === thread && ts < end;
    })
    .sort((a, b) => a.ts - b.ts);
  const tasks: ScriptTask[] = [];
  let scriptEnd = 0;
  for (const event of timed) {
    const { name, ts, dur = 0, tdur = 0 } = event;
    if (name === TASK) tasks.push({ time: 0, marks: [] });
    const task = tasks.at(-1);
    const mark = markOf(event);
    if (mark !== undefined) task?.marks.push(mark);
    // A nested call is skipped: its time is already part of the outer call's.
    if (!task || !SCRIPT.has(name) || ts < scriptEnd) continue;
    scriptEnd = ts + dur;
    task.time += tdur / 1000;
  }
  return tasks;
};

/** Runs `work` and tells how script held up the browser's tasks meanwhile. */
export const measureScript = async (session: CDPSession, work: () => Promise<void>) => {
  await session.send('Tracing.start', {
    transferMode: 'ReportEvents',
    traceConfig: { includedCategories: CATEGORIES },
  });
  await work();
  return scriptTasks(await collect(session));
};
