interface SemanticExpansion {
  /** Any of these raises it; the patterns of one must follow one another in the query. */
  readonly triggers: readonly (readonly RegExp[])[];
  readonly text: string;
}

/** Topics whose documents rarely use the words that people search with. */
const SEMANTIC_EXPANSIONS: readonly SemanticExpansion[] = [
  {
    triggers: [
      [/\b(?:proof|document|record)\w*/i, /\b(?:citizenship|nationality|travel)\b/i],
      [/\b(?:citizenship|nationality)\w*/i, /\b(?:travel|international)\b/i],
    ],
    text: 'passport government identity photo page expiration',
  },
  {
    triggers: [[/\b(?:security deposit|rent|tenant|landlord|lease)\b/i]],
    text: 'rental lease agreement tenant landlord rent deposit obligations property',
  },
  {
    triggers: [[/\b(?:retirement|401k|pension|savings balance|employer match)\b/i]],
    text: 'retirement account statement 401k contributions employer match account balance financial',
  },
  {
    triggers: [[/\b(?:hospital|medical coverage|prescription|deductible)\b/i]],
    text: 'health insurance policy hospital coverage prescription deductible benefits',
  },
  {
    triggers: [[/\b(?:license plate|vin|vehicle registration)\b/i]],
    text: 'vehicle registration license plate vin registered owner dmv',
  },
  {
    triggers: [
      [/\b(?:can drive|drive a car|driver'?s? license|driving license|driving permit|vehicle class)\b/i],
    ],
    text: 'driving license driver permit car vehicle authorization identity',
  },
  {
    triggers: [[/\b(?:deed|parcel|property ownership|real estate|registry)\b/i]],
    text: 'property registry deed parcel real estate ownership record',
  },
  {
    triggers: [[/\b(?:spouses?|marriage|wedding)\b/i]],
    text: 'marriage certificate spouses registrar civil vital record',
  },
];

/** The query with the words added that describe its topics' documents: the text to embed in its place. */
export function expandSemanticSearchQuery(query: string | null | undefined): string {
  const text = (query ?? '').replace(/\s+/g, ' ').trim();
  const expansions = SEMANTIC_EXPANSIONS.filter(({ triggers }) =>
    triggers.some((patterns) => matchInOrder(text, patterns)),
  );
  return [text, ...expansions.map((expansion) => expansion.text)].join(' ');
}

/** Whether each pattern matches somewhere after the match of the one before it. */
function matchInOrder(text: string, patterns: readonly RegExp[]): boolean {
  let rest = text;
  for (const pattern of patterns) {
    const match = pattern.exec(rest);
    if (!match) return false;
    rest = rest.slice(match.index + match[0].length);
  }
  return true;
}
