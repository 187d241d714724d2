/** Throws when the hint, which everybody can read who has the archive, gives the passphrase away. */
export function assertHintKeepsSecret(passphrase: string, hint: string | null | undefined): void {
  const bare = (text: string) =>
    text
      .normalize('NFKC')
      .toLowerCase()
      .replace(/[^\p{L}\p{N}]/gu, '');
  const secret = bare(passphrase);
  const isTold = (hint ?? '').includes(passphrase) || (secret !== '' && bare(hint ?? '').includes(secret));
  if (isTold)
    throw new Error(
      'The hint contains the passphrase, and everybody who has the backup can read it. Choose another hint.',
    );
}
