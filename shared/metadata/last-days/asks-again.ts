/** By language, how a letter begins words that say that its bill was asked for before, or that its day has moved. */
const AGAIN = [
  'remind(?:er|ing)|postpone|put back|moved? (?:back )?(?:to|until)|more time|extend(?:ed)? (?:to|until|the)|extension|still (?:unpaid|open|outstanding)|not (?:yet )?(?:been )?(?:received|paid)',
  'mahn(?:ung|en|t)|(?:zahlungs)?erinner|noch nicht (?:eingegangen|bezahlt|erhalten)|verschieb|verschob|verlänger|aufschub',
  'rappel|relance|rest(?:e|ent) impayé|pas (?:encore )?(?:reçu|réglé)|report(?:é|er|ons)|repouss|prolong',
  'sollecit|promemoria|non (?:è |abbiamo )?(?:ancora )?(?:ricevuto|pervenut|pagat)|rinvi(?:at|are)|prorog|spostat',
  'herinner|aanman|nog niet (?:ontvangen|betaald)|uitstel|uitgesteld|verzet|verschoven',
  'recordatori|recordamos|requerimiento|(?:aún )?no (?:hemos|se ha) recibido|sigue pendiente|aplaz|prórrog|prorrog',
];
/** Small print names what a reminder costs. */
const FEE =
  /reminder (?:fee|charge)s?|(?:mahn|erinnerungs)(?:gebühr|kosten|spesen|pauschale)\p{L}*|frais de (?:relance|rappel)|spese di sollecito|(?:herinnerings|aanmanings)kosten|gastos de (?:requerimiento|recordatorio)/giu;
const ASKS_AGAIN = new RegExp(String.raw`(?<!\p{L})(?:${AGAIN.join('|')})`, 'iu');

/** A reminder may also be of a closed day, or of a key. */
const OF_MONEY =
  /\p{Sc}|\bEUR\b|\b\d+[.,]\d{2}\b|bill|invoice|pay|\bfee|unpaid|rechnung|zahl|betrag|beitrag|gebühr|factur|paiement|règle|réglé|impayé|cotisation|fattur|pagament|pagat|quota|pago|importe|cuota|betaal|betal|bedrag/iu;
/** In words. */
const LONGEST_HEADING = 3;

/** Whether a paper speaks of a bill that came before it, rather than being the next one with the same sum. */
export const asksAgain = (text: string): boolean =>
  text
    .replace(FEE, '')
    .split(/(?<=[.!?])\s+|\n\s*\n|(?<=^.{0,40})\n/mu)
    .some(
      (sentence) =>
        ASKS_AGAIN.test(sentence) &&
        (OF_MONEY.test(sentence) || sentence.trim().split(/\s+/).length <= LONGEST_HEADING),
    );
