const WORDS = new Intl.ListFormat('en');

/** Such as "Page 3" or "Pages 2, 5 to 8 and 12", from numbers in their order. */
export function namePages(pages: readonly number[]): string {
  const runs: { readonly first: number; last: number }[] = [];
  for (const page of pages) {
    const run = runs.at(-1);
    if (run && page === run.last + 1) run.last = page;
    else runs.push({ first: page, last: page });
  }
  const names = runs.flatMap(({ first, last }) => {
    if (first === last) return [`${first}`];
    return last === first + 1 ? [`${first}`, `${last}`] : [`${first} to ${last}`];
  });
  return `${pages.length === 1 ? 'Page' : 'Pages'} ${WORDS.format(names)}`;
}
