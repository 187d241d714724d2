/** A host's name in front of its ending, also in an address for mail and where a recogniser set a blank. */
const HOST =
  /(?<![\w-])([a-z][a-z0-9-]{3,24}) ?\.(?:com|net|org|coop|bank|de|at|ch|fr|be|nl|es|it|pt|pl|se|dk|no|fi|ie|eu|in|ca|co\.(?:uk|nz|za|in)|com\.(?:au|br|mx|my|sg))(?![\w-])/gi;
/** Whose pages and addresses other people's papers name. */
const OF_EVERYBODY =
  /^(?:facebook|twitter|instagram|linkedin|youtube|google|gmail|googlemail|yahoo|outlook|hotmail|live|aol|icloud|apple|microsoft|whatsapp|paypal|adobe|docusign|example|mail|email|visa|mastercard|gmx|web|bluewin|orange|free|wanadoo|comcast|verizon)$/;
const LONGEST_TEXT = 60_000;
const OPENING = 600;
/** What may stand between two letters of a name that its address runs together. */
const GAP = "[ &.'’-]{0,3}";

/** Who writes names the own pages, and prints the same name beside: "Georgia Power" and georgiapower.com. */
export function readNameOfWebsite(text: string): string | null {
  const read = text.slice(0, LONGEST_TEXT);
  const hosts = Array.from(read.matchAll(HOST), ([, host = '']) => host.toLowerCase().replaceAll('-', ''));
  for (const host of mostFrequent(countOf(hosts.filter((name) => !OF_EVERYBODY.test(name)))).slice(0, 2)) {
    const name = findPrinted(host, read);
    if (name) return name;
  }
  return null;
}

/** The name as it is printed most, when it stands in the paper's opening or more than once. */
function findPrinted(host: string, text: string): string | null {
  const letters = Array.from(host).join(GAP);
  const printed = new RegExp(String.raw`(?<![\p{L}\d./@_-])${letters}(?![\p{L}\d@_]| ?\.\p{Ll})`, 'giu');
  const found = Array.from(text.matchAll(printed)).filter(([name]) => /^\p{Lu}/u.test(name));
  const isOwn = found.length >= 2 || (found[0] !== undefined && found[0].index < OPENING);
  if (!isOwn) return null;
  const times = countOf(found.map(([name]) => name));
  return mostFrequent(times)[0] ?? null;
}

function countOf(values: readonly string[]): ReadonlyMap<string, number> {
  const counts = new Map<string, number>();
  for (const value of values) counts.set(value, (counts.get(value) ?? 0) + 1);
  return counts;
}

function mostFrequent(counts: ReadonlyMap<string, number>): readonly string[] {
  return [...counts].sort(([, one], [, other]) => other - one).map(([value]) => value);
}
