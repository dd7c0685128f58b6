/**
 * Describes measurements that are handed out once begun; details are added until `stop` ends them.
 */
export interface Trace {
  putAttribute(name: string, value: string): void;
  stop(): Promise<void>;
}

export interface HttpMetric {
  setStatus(code: number): void;
  setContentType(type: string | null): void;
  stop(): Promise<void>;
}

export interface Performance {
  startTrace(name: string): Promise<Trace>;
  startHttpMetric(url: string, method: string): Promise<HttpMetric>;
}
