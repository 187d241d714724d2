/** Screens that are known by their path. Every route of the application that carries no id stands here. */
const SCREENS: ReadonlySet<string> = new Set([
  '/',
  '/setup/start',
  '/setup/welcome',
  '/setup/complete',
  '/setup/secure-access',
  '/vault',
  '/vault/folders',
  '/vault/scan',
  '/vault/tools',
  '/vault/trash',
  '/vault/search',
  '/vault/organize',
  '/settings',
  '/alerts',
]);

/** Routes that carry an id, each with the name that leaves it out. */
const PATTERNS: readonly (readonly [RegExp, string])[] = [
  [/^\/vault\/doc\/[^/]+$/, '/vault/doc'],
  [/^\/alerts\/renew\/[^/]+$/, '/alerts/renew'],
];

const SECTIONS: ReadonlySet<string> = new Set(['setup', 'vault', 'settings', 'alerts']);

/**
 * The name of the screen behind a route or an address, for usage events and error reports. It never holds an id,
 * a query or any text that a person typed.
 */
export function screenNameForRoute(route: string): string {
  const path = pathOf(route);
  if (SCREENS.has(path)) return path;
  const pattern = PATTERNS.find(([form]) => form.test(path));
  if (pattern) return pattern[1];
  const section = path.split('/')[1] ?? '';
  return SECTIONS.has(section) ? `/${section}` : '/unknown';
}

function pathOf(route: string): string {
  const path = route.split(/[?#]/, 1)[0] ?? '';
  const rooted = path.startsWith('/') ? path : `/${path}`;
  return rooted.length > 1 && rooted.endsWith('/') ? rooted.slice(0, -1) : rooted;
}
