/** What a field tells its handler, in the words of a change event. */
export interface Change {
  target: ChangedField;
  currentTarget: ChangedField;
}

export interface ChangedField {
  /** The field's whole current text, or the chosen option's value. */
  value: string;
  name: string | undefined;
  id: string | undefined;
}

export function changeOf(value: string, name?: string, id?: string): Change {
  const field = { value, name, id };
  return { target: field, currentTarget: field };
}
