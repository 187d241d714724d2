import { createAppPaths } from '../../config/app-paths.ts';
import type { Foundation } from '../foundation.ts';

export function buildAppPaths({ application }: Pick<Foundation, 'application'>) {
  return { appPaths: createAppPaths(application) };
}
