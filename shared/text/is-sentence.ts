/** What Korvano says of a failure ends with a full stop. What the system or a library says doesn't, nor what was cut. */
export const isSentence = (text: string): boolean => text.endsWith('.');
