let keep: (line: string) => void = () => {};

/** Where the reasons are kept for which phones were refused: nobody sees the console of an installed application. */
export function setRefusalLog(log: (line: string) => void): void {
  keep = log;
}

/** Never names more of a phone than the id of its pairing. */
export function tellRefusal(reason: string): void {
  const line = `[mobile-sync] ${reason}`;
  console.warn(line);
  keep(line);
}
