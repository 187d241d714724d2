/** "José" as "Jose". The marks of other scripts are letters of theirs and stay, as the vowel signs of Indian ones. */
export function withoutLatinAccents(text: string): string {
  return text
    .normalize('NFD')
    .replace(/(?<=\p{Script=Latin}\p{M}*)\p{M}/gu, '')
    .normalize('NFC');
}
