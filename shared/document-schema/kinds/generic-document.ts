/*
 * Papers that fit no narrower family are gathered here under the type Other, from proofs of
 * address to product recalls. The family requires no field and names no category, so the type
 * decides where a paper is kept, and each kind states for itself what it normally carries. Without
 * a numbers list, the type also decides how the numbers found on such papers are weighed.
 */
import { words } from '../../text/phrase-tests.ts';
import { paperFamily } from './paper-family.ts';

/**
 * An empty cues list isn't the same as none. With it, the names of address_proof tell the kind
 * wherever they stand in a text, also where the document was read as Identity. Kinds without the
 * list, such as event_ticket, are told by their heading alone, so deleting the empty list would
 * narrow recognition. The warranty cue needs only the single word "warranty" in a text of a
 * fitting type, which makes the place of this family at the end of the order matter: more specific
 * cues have had their turn by then.
 */
export const GENERIC_DOCUMENT = paperFamily({
  docTypes: ['Other'],
  askedLabels: { add: [], drop: [] },
  fields: {
    optional: ['providerName', 'ownerName', 'primaryIdentifier', 'issueDate'],
  },
  kinds: {
    address_proof: {
      label: 'Address Proof',
      readAs: ['Identity'],
      cues: [],
      names: [
        'Proof of Address',
        'Proof of Residence',
        'Address Verification Letter',
        'Confirmation of Address',
        'Certificate of Address',
      ],
      required: ['ownerName', 'primaryLocation', 'issueDate'],
      optional: ['parentGuardianName'],
      notApplicable: ['amount', 'currency', 'renewalDate'],
    },
    warranty: {
      label: 'Warranty',
      cues: [words('warranty|guarantee card')],
      names: [
        'Warranty Card',
        'Warranty Certificate',
        'Extended Warranty',
        'Guarantee Card',
        'Protection Plan',
      ],
      identifiers: ['document_id', 'invoice_number'],
      required: ['providerName'],
      optional: ['expiryDate', 'eventDate', 'amount', 'currency'],
      notApplicable: ['dateOfBirth', 'gender', 'parentGuardianName', 'spouseName', 'nomineeName'],
    },
    event_ticket: {
      label: 'Event Ticket',
      names: ['Admission Ticket', 'Concert Ticket', 'Entry Pass'],
      identifiers: ['booking_reference'],
      required: ['eventDate'],
      optional: ['amount', 'currency', 'primaryLocation'],
      notApplicable: ['dateOfBirth', 'gender', 'renewalDate', 'nomineeName'],
    },
    pet_record: {
      label: 'Pet Vaccination Record',
      names: ['Pet Health Certificate', 'Animal Vaccination Certificate', 'Veterinary Health Certificate'],
      identifiers: ['document_id', 'certificate_number'],
      required: ['ownerName', 'eventDate'],
      optional: ['authorName', 'expiryDate', 'renewalDate'],
      notApplicable: ['amount', 'currency', 'spouseName', 'nomineeName'],
    },
    appreciation_certificate: {
      label: 'Certificate of Appreciation',
      names: ['Certificate of Achievement', 'Award Certificate', 'Certificate of Participation'],
      required: ['ownerName', 'issueDate'],
      optional: ['authorName', 'eventDate'],
      notApplicable: ['amount', 'currency', 'expiryDate', 'renewalDate', 'nomineeName'],
    },
    baptism_certificate: {
      label: 'Baptism Certificate',
      names: ['Certificate of Baptism', 'Baptismal Certificate'],
      required: ['ownerName', 'eventDate'],
      optional: ['parentGuardianName', 'dateOfBirth', 'issueDate'],
      notApplicable: ['amount', 'currency', 'expiryDate', 'renewalDate'],
      provisional: true,
    },
    product_recall: {
      label: 'Product Recall',
      names: ['Safety Recall Notice', 'Recall Notice', 'Important Safety Recall'],
      optional: ['issueDate', 'providerName'],
      notApplicable: ['dateOfBirth', 'gender', 'spouseName', 'nomineeName'],
      provisional: true,
    },
  },
});
