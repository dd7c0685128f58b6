/*
 * Keeps an in-memory list of overrides for requests. `add` turns an untyped record into a rule,
 * `take` returns the first rule that fits a request and uses up one of its turns, and `clear`
 * forgets them all. Carrying out the answer, the delay or the drop is left to the caller. Order
 * matters: an earlier rule wins until it is spent.
 */
import { decodeOnce, segments } from './router.ts';
import { asNumber, asRecord, asText } from './values.ts';

export type Rule = {
  method: string;
  path: string[] | undefined;
  /** A sign-in operation. */
  target: string;
  skip: number;
  /**
   * Infinity when not given, which counting down never lowers.
   */
  times: number;
  delay: number;
  status: number | undefined;
  body: unknown;
  drop: boolean;
};

/** What tests make the server do instead of its usual work. */
export function createRules() {
  let rules: Rule[] = [];
  return {
    add(sent: unknown) {
      const rule = asRecord(sent);
      rules.push({
        method: asText(rule.method).toUpperCase(),
        path: rule.path ? segments(asText(rule.path)) : undefined,
        target: asText(rule.target),
        skip: asNumber(rule.skip) ?? 0,
        times: asNumber(rule.times) ?? Infinity,
        delay: asNumber(rule.delay) ?? 0,
        status: asNumber(rule.status),
        body: rule.body,
        drop: rule.drop === true,
      });
    },
    clear() {
      rules = [];
    },
    /** The rule for this request; counts it. */
    take(method: string, path: string, target: string): Rule | undefined {
      if (rules.length === 0) return undefined;
      const pieces = segments(path);
      // The search itself changes the counters, and a rule that still skips lets later rules have
      // the request. With skip 1 and times 2, the first fitting request passes by, the next two
      // match, and the fourth finds the rule spent.
      return rules.find((rule) => {
        if (!fits(rule, method, pieces, target) || rule.times <= 0) return false;
        if (rule.skip > 0) {
          rule.skip -= 1;
          return false;
        }
        rule.times -= 1;
        return true;
      });
    },
  };
}

/**
 * An empty method or target, or no path, fits anything. A "*" stands for exactly one piece, so the
 * lengths must still agree.
 */
function fits(rule: Rule, method: string, pieces: string[], target: string): boolean {
  return (
    (!rule.method || rule.method === method) &&
    (!rule.target || rule.target === target) &&
    (!rule.path ||
      (rule.path.length === pieces.length &&
        rule.path.every(
          (part, index) => part === '*' || decodeOnce(part) === decodeOnce(pieces[index] ?? ''),
        )))
  );
}
