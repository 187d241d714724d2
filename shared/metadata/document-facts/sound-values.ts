import { canBeName } from '../../names/can-be-name.ts';
import { textOf } from '../../text/text-forms.ts';
import { placeRejection } from '../primary-location/location-candidates.ts';

/**
 * Whether a text has the form of what it is said to be. What is refused for a field of the document stands in no other
 * place as a fact either: "7. Use of premises" is no property, and "Money Out" is nobody.
 */
export function isSoundValue(kind: unknown, value: unknown, role?: unknown): boolean {
  switch (textOf(kind)) {
    case 'person':
    case 'organization':
    case 'organisation':
      return canBeName(textOf(value), 'anybody');
    case 'address':
    case 'property':
      return placeRejection(textOf(value), textOf(role) || 'address') === '';
    default:
      return true;
  }
}
