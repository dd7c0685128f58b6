import { centerConsole } from './centerConsole.ts';
import type { Design } from './design.ts';

export function designOf(_boatClass: string): Design {
  return centerConsole;
}
