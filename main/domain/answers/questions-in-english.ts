/** How a language asks, and the words around what it asks for that say nothing of it. */
interface AskingLanguage {
  /** In this order: the first that fits is put into English. */
  readonly frames: readonly (readonly [RegExp, string])[];
  readonly small: RegExp;
}

const LANGUAGES: readonly AskingLanguage[] = [
  {
    frames: [
      [/^(?:wie ?viel|was) (?:muss|soll) ich (?:noch )?(?:be)?zahlen\b/, 'how much do i have to pay'],
      [/^(?:bis )?wann (?:muss|soll) ich (?:be)?zahlen\b/, 'when do i have to pay'],
      [/^(?:bis )?wann ist .*\bfällig\b/, 'when is the bill due'],
      [/^wann (?:läuft|endet) (.*?)(?: ab| aus)?$/, 'when does $1 expire'],
      [
        /^(?:wie (?:hoch|teuer|viel)|wieviel) (?:ist|sind|war|waren|beträgt|betragen|kostete?t?)\b/,
        'how much is',
      ],
      [/^was (?:kostet|kosten|kostete|kosteten)\b/, 'how much is'],
      [/^(?:wie (?:lautet|heißt)|was ist|welche[rs]? ist)\b/, 'what is'],
      [/^wie lange\b/, 'how long is'],
      [/^(?:bis |ab )?wann\b/, 'when is'],
      [/^wer\b/, 'who is'],
      [/^wo\b/, 'where is'],
    ],
    small:
      /(?<!\p{L})(?:der|die|das|den|dem|des|eine?[nmrs]?|meine?[nmrs]?|unsere?[nmrs]?|ich|wir|ist|sind|war|hat|habe|im|in|am|für|von|vom|zum?|zur)(?!\p{L})/gu,
  },
  {
    frames: [
      [/^combien (?:dois|devons)[- ](?:je|nous) payer\b/, 'how much do i have to pay'],
      [/^quand (?:dois|devons)[- ](?:je|nous) payer\b/, 'when do i have to pay'],
      [/^quand (?:expire|se termine)\b/, 'when does it expire'],
      [/^(?:quel est le (?:montant|prix|coût)|combien (?:coûtent?|est|sont|fait))\b/, 'how much is'],
      [/^(?:quel(?:le)?s? (?:est|sont|était)|c['’]est quoi)\b/, 'what is'],
      [/^quand\b/, 'when is'],
      [/^où\b/, 'where is'],
      [/^qui\b/, 'who is'],
    ],
    small:
      /(?<!\p{L})(?:[ldnsmj]['’]|(?:les?|la|des?|du|une?|mon|ma|mes|notre|nos|je|est|sont|au|aux|en|pour)(?!\p{L}))/gu,
  },
  {
    frames: [
      [/^cuánto (?:tengo|tenemos) que pagar\b/, 'how much do i have to pay'],
      [/^cuándo (?:tengo|tenemos) que pagar\b/, 'when do i have to pay'],
      [/^cuándo (?:vence|caduca|termina)\b/, 'when does it expire'],
      [/^(?:cuánto (?:es|son|cuestan?|vale)|cuál es el (?:importe|precio))\b/, 'how much is'],
      [/^cuál(?:es)? (?:es|son)\b/, 'what is'],
      [/^cuándo\b/, 'when is'],
      [/^dónde\b/, 'where is'],
      [/^quién\b/, 'who is'],
    ],
    small: /(?<!\p{L})(?:el|los?|las?|del?|una?|mis?|nuestr[oa]s?|es|son|al|en|para)(?!\p{L})/gu,
  },
  {
    frames: [
      [/^quanto (?:devo|dobbiamo) pagare\b/, 'how much do i have to pay'],
      [/^quando (?:devo|dobbiamo) pagare\b/, 'when do i have to pay'],
      [/^quando scade\b/, 'when does it expire'],
      [/^(?:quanto (?:è|sono|costano?)|qual è l['’]importo)\b/, 'how much is'],
      [/^(?:qual è|quali sono)\b/, 'what is'],
      [/^quando\b/, 'when is'],
      [/^dov['’]è\b/, 'where is'],
      [/^chi\b/, 'who is'],
    ],
    small:
      /(?<!\p{L})(?:[ld]['’]|(?:il|lo|la|gli|le|i|del(?:la|lo|l)?|un[ao]?|mi[ao]|è|sono|al|in|per)(?!\p{L}))/gu,
  },
];

/**
 * The question as English asks it, with what it asks for in its own words: "Wie hoch ist der Kreditrahmen?" becomes "how much
 * is kreditrahmen". Any other stays as it is.
 */
export function inEnglish(question: string): string {
  const asked = question
    .toLowerCase()
    .replace(/[¿?!.]+/g, ' ')
    .trim();
  for (const { frames, small } of LANGUAGES) {
    const frame = frames.find(([asks]) => asks.test(asked));
    if (!frame) continue;
    const [asks, english] = frame;
    const rest = asked.replace(asks, '').replace(small, ' ');
    return `${asked.match(asks)?.[0].replace(asks, english)} ${rest}`.replace(/\s+/g, ' ').trim();
  }
  return question;
}
