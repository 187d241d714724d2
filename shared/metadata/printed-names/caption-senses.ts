/*
 * Sorts single caption words of many languages into the roles that a named person or body can have
 * on a paper. The lists are written by sense, as strings of words, and are turned around once at
 * load into a map from word to sense, which is then only read. Name composition relies on the
 * answers in several ways: a holder's word counts as asking for a name, an issuer's word rules a
 * caption out, and words for a parent, spouse or nominee keep that person's name apart from the
 * holder's.
 */
import { RELATIVES } from '../../names/relatives.ts';

/** What a word in a caption, or beside a name, says of who is named there. */
export type Sense =
  | 'parent'
  | 'spouse'
  | 'child'
  | 'relative'
  | 'nominee'
  | 'holder'
  | 'name'
  | 'signer'
  | 'doctor'
  | 'issuer'
  | 'addressed'
  | 'from';

/** Words without marks, each with the same meaning on papers of any kind: what was learnt of one holds for the others. */
const WORDS: Readonly<Record<Sense, string>> = {
  parent: `${RELATIVES.parent} pita mata dio sio`,
  spouse: `${RELATIVES.spouse} wo maz zena`,
  child: RELATIVES.child,
  relative: `${RELATIVES.relative} relation relationship kin relative next`,
  nominee: `${RELATIVES.nominee} emergency contact notfallkontakt`,
  holder: [
    'patient insured assured policyholder holder holders member employee student pupil applicant claimant tenant lessee buyer purchaser customer client consumer subscriber passenger traveller traveler guest taxpayer assessee payer borrower depositor investor deceased deponent voter bearer candidate participant resident occupant recipient owner proprietor licensee learner apprentice worker donor transferee elector',
    'versicherungsnehmer versicherter versicherte patientin kunde kundin mieter mieterin arbeitnehmer arbeitnehmerin schuler schulerin kontoinhaber inhaber halter antragsteller antragstellerin steuerpflichtiger empfanger kaufer mitglied auftraggeber',
    'assure assuree titulaire locataire salarie salariee eleve etudiant etudiante acheteur cliente adherent destinataire demandeur abonne souscripteur contribuable',
    'asegurado asegurada titular inquilino arrendatario trabajador trabajadora empleado empleada alumno alumna paciente comprador solicitante contribuyente destinatario interesado tomador',
    'segurado segurada utente aluno aluna trabalhador locatario requerente',
    'assicurato assicurata intestatario conduttore dipendente lavoratore studente paziente acquirente contraente richiedente contribuente',
    'verzekerde verzekeringnemer huurder werknemer leerling klant koper aanvrager rekeninghouder',
    'pesakit pelanggan penyewa pekerja pelajar pemohon pemilik pasien karyawan siswa pembeli penerima nasabah tertanggung pemegang',
  ].join(' '),
  name: 'name names nom nombre nome naam nama surname forename forenames given firstname lastname prenom apellido apellidos cognome vorname nachname voornaam achternaam geburtsname fullname ime imie nazwisko nume',
  signer: [
    'signed signature signatory unterschrift gezeichnet firma firmado firmato handtekening tandatangan prepared checked verified approved authorised authorized witness witnessed witnesses attested certified processed recorded received entered typed drafted compiled reviewed countersigned sworn notary registrar clerk officer cashier teller manager director secretary treasurer principal headteacher headmaster teacher dean president chairman chair advocate solicitor attorney lawyer agent broker adviser advisor representative supervisor inspector engineer technician driver operator',
    'kassenwart tresorier tresoriere tesorero tesoriere penningmeester sachbearbeiter sachbearbeiterin bearbeiter ansprechpartner ansprechpartnerin leiter leiterin schulleiterin schulleiter geschaftsfuhrer notar directeur directrice gerant secretaire conseiller notaire gerente secretario asesor notario direttore dirigente segretario geometra medewerker behandelaar pengarah kerani pegawai kepala',
  ].join(' '),
  doctor:
    'doctor dr physician surgeon consultant dentist pharmacist nurse gp practitioner prescriber referring attending treating therapist radiologist pathologist vet veterinarian midwife arzt arztin zahnarzt hausarzt medecin medico medica dottore arts huisarts doktor dokter pharmacien apotheker vaccinator administered seen examined reported',
  issuer:
    'issuer insurer bank hospital clinic school university employer landlord lessor landlady seller vendor supplier merchant provider authority company organisation organization institution department office ministry court lender arbeitgeber vermieter versicherer verkaufer bailleur employeur assureur vendeur arrendador empleador vendedor locatore datore venditore verhuurder werkgever verkoper majikan tuan penjual vermieterin verkauferin arbeitgeberin bailleresse arrendadora vendedora empleadora locatrice venditrice verhuurster biller contractor installer rechnungssteller aussteller lieferant anbieter versorger unternehmen fournisseur prestataire societe entreprise emetteur proveedor proveedora empresa emisor aseguradora fornitore azienda emittente assicuratore leverancier bedrijf verzekeraar fornecedor emitente seguradora προμηθευτης εταιρεια εκδοτης εργοδοτης εκμισθωτης issued ausgestellt delivre expedido rilasciato transferor',
  addressed:
    'bill billed invoice sold ship shipped deliver delivered attn attention fao to rechnungsempfanger an adresse adressat facture facturer livraison entregar',
  from: 'from by von par de por da van oleh dari',
};

/**
 * Holds one sense for each word. A word listed under two senses keeps the one that comes later in
 * WORDS, so one under both holder and issuer would come out as issuer. The order of the entries
 * there matters for such words.
 */
const SENSES = new Map<string, Sense>();
// Splits at every single blank, so two blanks in a row in a list would enter the empty string as a
// word. The cast is needed because Object.entries gives the keys as plain strings; the Record type
// of WORDS ensures that they are senses.
for (const [sense, words] of Object.entries(WORDS))
  for (const word of words.split(' ')) SENSES.set(word, sense as Sense);

/** What the word says, in the form of `plainWords`. */
export function senseOf(word: string): Sense | undefined {
  // Matches whole words exactly, in lower case and without accents: "kunde" gives holder, while
  // "Kunde" gives undefined. Nothing is stemmed, so each form needs an entry, as "vermieter" and
  // "vermieterin" have. A new entry also has a cost: name composition refuses a word with a sense
  // as part of a name, unless the name is in capitals below a caption that is not. "Dean", listed
  // under signer, is refused in mixed case for this reason.
  return SENSES.get(word);
}
