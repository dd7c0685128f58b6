/*
 * Holds the running traces in a map by name, in one shared instance. Starting a name first
 * force-stops the trace held under it, which marks that trace and then ends it by the ordinary
 * stop. Stopping and clearing take traces out of the map before they wait for the platform.
 */
import { performance, type Trace } from '@/platform/performance';

import { LOGGER } from './logging';

const FORCED_STOP = 'forcedStop';

/** The running performance traces, at most one of each name. */
export class PerformanceMetricsTracker {
  private static instance?: PerformanceMetricsTracker;
  private traces: Record<string, Trace> = {};

  async startTrace(name: string): Promise<Trace> {
    await this.forceStopTrace(name);
    const trace = await performance.startTrace(name);
    this.setTrace(name, trace);
    return trace;
  }

  async stopTrace(name: string): Promise<void> {
    const trace = this.getTrace(name);
    // Removed before the await, so a stop that rejects leaves no entry behind, and a trace stored
    // under this name meanwhile is not deleted.
    this.removeTrace(name);
    await trace?.stop();
  }

  /** Ends a trace that did not come to its end, and marks it so. */
  async forceStopTrace(name: string): Promise<void> {
    // Marked first, because stopTrace drops the reference to the trace.
    this.getTrace(name)?.putAttribute(FORCED_STOP, 'true');
    await this.stopTrace(name);
  }

  async clearTraces(): Promise<void> {
    const running = Object.values(this.traces);
    this.traces = {};
    try {
      for (const trace of running) trace.putAttribute(FORCED_STOP, 'true');
      await Promise.all(running.map((trace) => trace.stop()));
    } catch (error) {
      // A failed stop ends here, so it does not reach the caller.
      LOGGER.error('Error clearing traces', error);
    }
  }

  getTrace(name: string): Trace | undefined {
    return this.traces[name];
  }

  setTrace(name: string, trace: Trace): void {
    this.traces[name] = trace;
  }

  removeTrace(name: string): void {
    delete this.traces[name];
  }

  static getInstance(): PerformanceMetricsTracker {
    return (PerformanceMetricsTracker.instance ??= new PerformanceMetricsTracker());
  }
}
