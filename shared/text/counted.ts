/** "1 document", "12 documents": the word in the form that the number wants. */
export const counted = (count: number, one: string, many = `${one}s`): string =>
  `${count} ${count === 1 ? one : many}`;
