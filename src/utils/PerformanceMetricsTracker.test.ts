/*
 * Runs the tracker against the platform's test door and checks both the recorded firebase calls
 * and the traces still held. One tracker instance serves both tests, so each must leave no trace
 * behind.
 */
import { testDoor } from '@/platform/testDoor';

import { PerformanceMetricsTracker } from './PerformanceMetricsTracker';

const steps = () => testDoor.calls('firebase').map(({ op, args }) => [op, ...args].join(' '));
const tracker = PerformanceMetricsTracker.getInstance();

beforeEach(() => testDoor.reset());

test('a trace that starts anew ends the former one, marked', async () => {
  await tracker.startTrace('singlelisting');
  const second = await tracker.startTrace('singlelisting');

  expect(steps()).toEqual([
    'startTrace singlelisting',
    'trace.putAttribute singlelisting forcedStop true',
    'trace.stop singlelisting',
    'startTrace singlelisting',
  ]);
  expect(tracker.getTrace('singlelisting')).toBe(second);
  // Empties the shared tracker again, or the next test would begin with this trace.
  await tracker.stopTrace('singlelisting');
});

test('clearing forgets every trace, though one cannot be stopped', async () => {
  await tracker.startTrace('home');
  // Its stop rejects, so clearing has to get past a failure.
  const broken = { putAttribute: () => {}, stop: () => Promise.reject(new Error('gone')) };
  tracker.setTrace('results', broken);

  await tracker.clearTraces();

  expect(steps()).toContain('trace.stop home');
  expect([tracker.getTrace('home'), tracker.getTrace('results')]).toEqual([undefined, undefined]);
});
