/** What was found, as a list, and beside it how the search went: a search that cannot run finds nothing and says why. */
export type SearchAnswer<Hit, Diagnostics> = readonly Hit[] & { readonly searchDiagnostics: Diagnostics };

export function attachDiagnostics<Hit, Diagnostics>(
  hits: readonly Hit[],
  diagnostics: Diagnostics,
): SearchAnswer<Hit, Diagnostics> {
  return Object.assign([...hits], { searchDiagnostics: diagnostics });
}
