/**
 * The text in the one form in which letter case no longer matters, in every script: "ÉCOLE" and "école" come
 * out alike, "STRASSE" and "Straße" too, and so do the composed and the decomposed spelling of a letter.
 *
 * SQLite's own `LOWER` and `NOCASE` fold a to z only, so the vault's database offers this very function to
 * SQL as `fold_case`. Fold both sides of a comparison with it.
 */
export function foldCase(text: string): string {
  if (!/[\u0080-\uffff]/.test(text)) return text.toLowerCase();
  // Upper case first: it spells out ß and joins the two forms of the small sigma.
  return text.normalize('NFC').toUpperCase().toLowerCase().replaceAll('ς', 'σ').normalize('NFC');
}
