/** What the value beside or below a caption looks like. */
export type PrintedForm = 'code' | 'date' | 'name' | 'size' | 'sum' | 'word';

/** Something that papers print beside a caption, in whatever language they are written. */
export interface PrintedThing {
  readonly form: PrintedForm;
  /** Whole questions that ask for it without naming it. */
  readonly asks?: RegExp;
  /** The first ones are also what a question calls it. */
  readonly captions: readonly string[];
}

const IT = '(?:it|this|(?:the|my|our) (?:bill|invoice|payment|money|amount))';
const PAPER =
  '(?:it|this|(?:the|my|his|her) (?:\\w+ )?(?:passport|licen[cs]e|card|id|visa|certificate|permit|ticket|document|insurance|policy|registration))';
const WE = '(?:i|we)';

export const PRINTED_THINGS: readonly PrintedThing[] = [
  {
    form: 'sum',
    asks: new RegExp(
      `^how much (?:do|must|should|will) ${WE} (?:still )?(?:have to |need to )?(?:pay|owe)$|^how much is (?:the|my|this) (?:\\w+ )?(?:bill|invoice)$`,
    ),
    captions: [
      'amount due|total due|total amount due|balance due|amount to pay|amount payable|total payable|net payable|total to pay',
      'your responsibility|patient responsibility|you may owe|you owe|your cost|please pay|pay this amount|amount you owe|zu zahlen|zu zahlender betrag|zu zahlender beitrag|zahlbetrag|rechnungsbetrag',
      'somme à payer|montant à payer|net à payer|total à payer|reste à payer|total a pagar|importe a pagar|importo da pagare',
      'totale da pagare|te betalen|totaal te betalen|do zapłaty|razem do zapłaty|należność ogółem|valor a pagar',
    ],
  },
  {
    form: 'date',
    asks: new RegExp(
      `^(?:by |until )?when (?:do|must|should) ${WE} (?:have to |need to )?pay(?: ${IT})?$|^when is ${IT} due$|^(?:when|what) is the last day to pay(?: ${IT})?$`,
    ),
    captions: [
      'due date|amount due by|total due by|balance due by|total amount due|payment due date|payment deadline|payment due|total payment due|pay by|please pay by|due by|date due|fällig am',
      'fälligkeit|fälligkeitsdatum|fälligkeitstag|zahlbar bis|date limite de paiement|date d’échéance|échéance|à payer avant le',
      'fecha de vencimiento|scadenza pagamento|vervaldatum|uiterste betaaldatum|termin płatności|data de vencimento',
    ],
  },
  {
    form: 'date',
    asks: new RegExp(`^(?:until )?when (?:does|is|will) ${PAPER} (?:expire|run out|valid(?: until)?)$`),
    captions: [
      'expiry date|expiration date|date of expiry|date of expiration|expires|expires on|card expires|valid until|valid till',
      'valid thru|valid to|gültig bis|ablaufdatum|date d’expiration|valable jusqu’au|fecha de caducidad|válido hasta',
      'data di scadenza|geldig tot|data ważności|ważny do|válido até',
    ],
  },
  {
    form: 'date',
    asks: new RegExp(
      `^when (?:was|is) (?:it|this|the (?:bill|invoice|letter|statement|receipt|check|cheque|document|notice|paper)) (?:issued|written|made|made out|dated|printed)$|^when did ${WE} buy (?:it|this|them)$`,
    ),
    captions: [
      'issue date|date of issue|date issued|invoice date|bill date|letter date|date|datum|rechnungsdatum|ausstellungsdatum',
      'date de facture|date d’émission|date de délivrance|data wystawienia|factuurdatum|fecha de emisión|fecha|data di emissione',
    ],
  },
  {
    form: 'name',
    asks: /^where was (?:i|he|she|\w+(?: \w+)?) born$/,
    captions: [
      'place of birth|country of birth|birthplace|birth place|geburtsort|lieu de naissance|lugar de nacimiento|luogo di nascita',
      'geboorteplaats|miejsce urodzenia|local de nascimento',
    ],
  },
  {
    form: 'name',
    asks: new RegExp(`^where was ${PAPER} (?:issued|made)$`),
    captions: [
      'place of issue|issued in|issued at|ausstellungsort|lieu de délivrance|lugar de expedición|luogo di rilascio',
    ],
  },
  {
    form: 'name',
    captions: [
      'nationality|citizenship|staatsangehörigkeit|nationalité|nacionalidad|cittadinanza|nationaliteit|obywatelstwo',
    ],
  },
  {
    form: 'name',
    captions: [
      'surname|last name|family name|nachname|familienname|nom|apellidos|cognome|achternaam|nazwisko',
    ],
  },
  {
    form: 'name',
    captions: [
      'given names|given name|first name|forename|forenames|vorname|vornamen|prénom|prénoms|nombre|nome|imię',
    ],
  },
  {
    form: 'name',
    asks: /^who(?:m)? (?:do|should|must) (?:i|we) (?:make|write) (?:the |a |my )?(?:check|cheque)s? (?:out |payable )?(?:out )?to$/,
    captions: [
      'make checks payable to|make cheques payable to|make check payable to|make your check payable to|checks payable to',
      'cheques payable to|please make checks payable to|please make cheques payable to|payable to',
    ],
  },
  {
    form: 'date',
    asks: /^when did (?:i|he|she|\w+) (?:start|join|begin)(?: (?:work(?:ing)?|the company|the job|there|here|at \w+))*$/,
    captions: [
      'date of joining|joining date|date of employment|employment date|date of hire|hire date|date hired|eintrittsdatum',
      'employment start date|start of employment|date d’entrée|fecha de ingreso|data di assunzione',
    ],
  },
  {
    form: 'name',
    asks: /^(?:who|which doctor) (?:sent|referred) (?:me|him|her)(?: there)?$/,
    captions: [
      'referred by|ref. by|ref by|referring physician|referring doctor|überweisender arzt|médecin prescripteur',
    ],
  },
  {
    form: 'sum',
    asks: new RegExp(
      `^how much did ${WE} (?:take home|get paid|receive)$|^what (?:is|was) my take[- ]home pay$`,
    ),
    captions: [
      'net pay|nett pay|net salary|net wages|take home pay|auszahlungsbetrag|nettoverdienst|net à payer|salario neto|netto a pagare',
    ],
  },
  {
    form: 'sum',
    asks: /^how much (?:did|does|will) (?:the |my )?(?:insurance|insurer|plan|health plan) pay$/,
    captions: [
      'plan paid|plan pays|paid by plan|insurance paid|paid by insurance|insurance payment|benefits paid|amount paid by insurance',
    ],
  },
  {
    form: 'word',
    asks: /^how (?:was|were|did) .*\b(?:paid|pay)(?: (?:it|for it|this))?$/,
    captions: [
      'payment method|method of payment|method|paid by|payment type|zahlungsart|mode de paiement|forma de pago|modalità di pagamento',
    ],
  },
  { form: 'word', captions: ['sex|gender|geschlecht|sexe|sexo|sesso|geslacht|płeć'] },
  { form: 'word', captions: ['height|hgt|größe|taille|estatura|statura'] },
  {
    form: 'word',
    captions: ['eye color|eye colour|color of eyes|colour of eyes|eyes|augenfarbe|couleur des yeux'],
  },
  {
    form: 'sum',
    captions: [
      'vat|value added tax|vat amount|total vat|gst|total gst|sales tax|mwst|ust|mehrwertsteuer|umsatzsteuer|tva|montant tva',
      'iva|btw|kwota vat|podatek vat',
    ],
  },
  {
    form: 'sum',
    captions: [
      'credit limit|kreditrahmen|kreditlimit|limite de crédit|límite de crédito|kredietlimiet|limit kredytowy',
    ],
  },
  {
    form: 'sum',
    captions: [
      'available credit|credit available|offener verfügungsrahmen|verfügungsrahmen|crédit disponible|crédito disponible',
    ],
  },
  {
    form: 'sum',
    captions: [
      'overdraft limit|arranged overdraft|arranged overdraft limit|dispokredit|ihr dispokredit|dispositionskredit|découvert autorisé',
    ],
  },
  {
    form: 'sum',
    captions: [
      'new balance|closing balance|ending balance|neuer saldo|neuer kontostand|nouveau solde|saldo final|nuevo saldo',
      'nieuw saldo|saldo końcowe|saldo finale',
    ],
  },
  {
    form: 'sum',
    captions: [
      'old balance|previous balance|opening balance|beginning balance|alter saldo|alter kontostand|ancien solde|saldo anterior',
      'saldo inicial|vorig saldo|saldo początkowe|saldo iniziale',
    ],
  },
  {
    form: 'sum',
    asks: new RegExp(`^what is the (?:least|minimum) (?:that )?${WE} (?:can|have to|must) pay$`),
    captions: [
      'minimum payment|minimum payment due|minimum amount due|minimum due|minimum amount|mindestbetrag|paiement minimum|pago mínimo',
    ],
  },
  {
    form: 'sum',
    captions: ['fine|fine amount|penalty|verwarnungsgeld|bußgeld|geldbuße|amende|multa|boete|mandat'],
  },
  {
    form: 'sum',
    captions: [
      'total|grand total|total amount|brutto|bruttobetrag|gesamtbetrag brutto|gesamt|gesamtbetrag|summe|total ttc|totaal|totale|razem|ogółem|suma',
    ],
  },
  {
    form: 'size',
    asks: /^how (?:big|large) is (?:it|the (?:\w+ )?(?:land|plot|house|flat|apartment|property|room|place))$/,
    captions: [
      'area|approximate area|plot area|floor area|living area|land area|size|wohnfläche|grundstücksgröße|surface|superficie',
    ],
  },
  {
    form: 'sum',
    captions: [
      'deductible|excess|selbstbeteiligung|selbstbehalt|franchise|eigen risico|franquicia|franchigia',
    ],
  },
  {
    form: 'sum',
    captions: [
      'rent|monthly rent|kaltmiete|miete|monatsmiete|loyer|loyer mensuel|renta mensual|canone mensile|huur|czynsz',
    ],
  },
  {
    form: 'sum',
    captions: ['deposit|security deposit|kaution|mietkaution|dépôt de garantie|fianza|waarborgsom|kaucja'],
  },
  {
    form: 'sum',
    captions: [
      'interest rate|rate of interest|zinssatz|sollzinssatz|sollzins|taux d’intérêt|tipo de interés|tasso di interesse|oprocentowanie',
    ],
  },
  {
    form: 'code',
    captions: [
      'customer number|customer no|customer id|client number|kundennummer|kunden-nr|kunden nr|numéro client|numéro de client',
      'id client|id.client|n° client|klantnummer|número de cliente|codice cliente|numer klienta|nr klienta',
    ],
  },
  {
    form: 'code',
    captions: [
      'invoice number|invoice no|invoice #|bill number|rechnungsnummer|rechnungs-nr|rechnung nr|rechnung|facture n°',
      'numéro de facture|faktura nr|nr faktury|factuurnummer|número de factura|factura nº|numero fattura|fattura n',
    ],
  },
  {
    form: 'code',
    captions: [
      'account number|account no|kontonummer|konto-nr|numéro de compte|rekeningnummer|número de cuenta|numero conto',
    ],
  },
  {
    form: 'code',
    captions: [
      'policy number|policy no|versicherungsnummer|versicherungsschein-nr|vertragsnummer|numéro de contrat|numéro de police',
      'número de póliza|polisnummer|numero polizza|nr polisy',
    ],
  },
  { form: 'code', captions: ['check number|check no|cheque number|cheque no'] },
  { form: 'code', captions: ['iban'] },
  {
    form: 'code',
    captions: ['phone number|telephone number|phone no|phone|telephone|telefon|téléphone|teléfono'],
  },
  {
    form: 'code',
    captions: [
      'license plate|licence plate|number plate|plate number|amtliches kennzeichen|kennzeichen|numéro d’immatriculation',
      'immatriculation|matrícula|targa|kenteken|numer rejestracyjny',
    ],
  },
];
