/** What adverts say, and letters about something that a person has do not. */
const SELLING: readonly RegExp[] = [
  /\b(?:save|up to|get) (?:\p{Sc} ?\d|\d+ ?%)|\d ?% (?:off|discount|rabatt|korting|de réduction)/iu,
  /\b(?:(?:special|exclusive|limited|introductory)(?:[- ]time)? (?:offer|price|deal)s?|\w*sale\b(?! (?:deed|agreement|of))|(?:great|best|hot|autumn|winter|summer|spring) deals?)\b/i,
  /\b(?:this |the |any other )?(?:offers?|promotion|angebote?|aktion) (?:is |are |must )?(?:ends?|expires?|valid|available|gültig)\b|\bwith any other offer\b/i,
  /\b(?:2|two|3|three) for (?:1|one|2|two|\p{Sc})|\bbuy one\b|\b(?:months?|weeks?|delivery) free\b|\bfree (?:delivery|trial|gift)\b/iu,
  /\b(?:shop|order|buy|switch|upgrade|join|subscribe|call) (?:now|today)\b|\b(?:hurry|don['’]t miss|while stocks? lasts?|solange der vorrat)\b/i,
  /\b(?:participating|in[- ]store|exclusions apply|terms apply|statt \d|was \p{Sc} ?\d)/iu,
];
const ENOUGH = 2;
/** The number of something that is the reader's own. */
const OWN_NUMBER =
  /\b(?:policy|account|invoice|order|customer|booking|member(?:ship)?|contract|reference|quot(?:e|ation)|voucher|certificate|gift card|angebots|kunden|vertrags)[ -]?(?:no\b|number|nr\b|nummer|#|code|id\b)/i;

/** Whether the paper only wants to sell: what it offers ends without anything expiring that somebody has. */
export function isAdvert(text: string): boolean {
  return !OWN_NUMBER.test(text) && SELLING.filter((sign) => sign.test(text)).length >= ENOUGH;
}
