/** The first letters of the first and the last name, for an avatar; the product's own for nobody. */
export function initialsOf(fullName: string): string {
  const names = fullName.trim().split(/\s+/).filter(Boolean);
  const shown = names.length > 1 ? [names[0], names.at(-1)] : names;
  return shown.map(firstLetterOf).join('').toLocaleUpperCase() || 'KV';
}

const firstLetterOf = (name = ''): string => /^./u.exec(name)?.[0] ?? '';
