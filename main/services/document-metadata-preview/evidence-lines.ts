const SHORTEST_LINE = 8;
const LONGEST_LINE = 180;
const TELLING =
  /policy|account|member|expiry|valid till|validity|issue date|generated|printed|statement period|renewal|premium|amount|invoice|id|^\d{4}-\d{2}-\d{2}$/i;

/** The first lines of a text that speak of what was read from it. */
export function extractEvidenceLines(
  text: string,
  providerName: string,
  docType: string,
  maxLines: number,
): string[] {
  const names = [providerName, docType === 'Other' ? '' : docType]
    .filter(Boolean)
    .map((name) => name.toLowerCase());
  const kept = new Map<string, string>();
  let start = 0;
  while (start < text.length && kept.size < maxLines) {
    const lineBreak = text.indexOf('\n', start);
    const end = lineBreak < 0 ? text.length : lineBreak;
    const line = text.slice(start, end).trim();
    start = end + 1;
    const key = line.toLowerCase();
    const isReadable = line.length >= SHORTEST_LINE && line.length <= LONGEST_LINE;
    if (isReadable && !kept.has(key) && (TELLING.test(line) || names.some((name) => key.includes(name))))
      kept.set(key, line);
  }
  return [...kept.values()];
}
