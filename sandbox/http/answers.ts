import { STATUS_CODES } from 'node:http';

import type { SandboxAnswer } from './types.ts';

/** A change has been made, and there is nothing more to say. */
export const DONE: SandboxAnswer = { status: 204 };

export function failure(statusCode: number, message: string): SandboxAnswer {
  return {
    status: statusCode,
    json: { statusCode, error: STATUS_CODES[statusCode] ?? 'Error', message },
  };
}

export function redirect(address: string): SandboxAnswer {
  return { status: 302, headers: { Location: address } };
}

/** Dealers' logos and portraits are shown only over https; everything else keeps the caller's scheme. */
const OWN_ADDRESS = /(?<!\\)"(\/img\/(?:logos|people)\/|\/(?:img|uploads|ads)\/)/g;

export function jsonText(json: unknown, origin: string, tlsOrigin: string): string {
  const text = JSON.stringify(json) ?? '';
  return text.replace(OWN_ADDRESS, (_, start: string) => {
    const secure = start.startsWith('/img/logos') || start.startsWith('/img/people');
    return `"${secure ? tlsOrigin : origin}${start}`;
  });
}
