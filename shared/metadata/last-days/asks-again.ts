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

/** Whether a paper speaks of a bill that came before it, rather than being the next one with the same sum. */
export const asksAgain = (text: string): boolean => ASKS_AGAIN.test(text.replace(FEE, ''));
