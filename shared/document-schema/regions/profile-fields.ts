import { ofEachFamily } from '../kinds/paper-families.ts';

/** What the papers of a profile have in common. A document's own description says where it differs. */
export const PROFILE_FIELDS = ofEachFamily(({ fields }) => fields);
