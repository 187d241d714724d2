import { createAutostart } from '../autostart.ts';
import type { Foundation } from '../foundation.ts';

export function buildAutostart({ application, loginItems }: Pick<Foundation, 'application' | 'loginItems'>) {
  return { autostart: createAutostart({ application, loginItems }) };
}
