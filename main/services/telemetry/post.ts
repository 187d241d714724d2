/** Sends a text to the maker. Throws unless it was taken. */
export async function post(address: string, body: string, type = 'application/json'): Promise<void> {
  const answer = await fetch(address, {
    method: 'POST',
    headers: { 'content-type': type },
    body,
    redirect: 'error',
    signal: AbortSignal.timeout(10_000),
  });
  await answer.body?.cancel();
  if (!answer.ok) throw new Error(`The message was refused (${answer.status}).`);
}
