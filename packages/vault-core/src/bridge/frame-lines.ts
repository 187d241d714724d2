const NEWLINE = 0x0a;

/**
 * Cuts what arrives over a stream into its lines. A character may arrive in two parts, so only whole lines become
 * text.
 */
export class FrameLines {
  #pending: Uint8Array[] = [];
  #pendingBytes = 0;

  /** How much of a line that has not ended is held. */
  get pendingBytes(): number {
    return this.#pendingBytes;
  }

  /** The lines that this chunk ends, without those that are blank. */
  take(chunk: Uint8Array): string[] {
    const lines: string[] = [];
    let start = 0;
    for (let end = chunk.indexOf(NEWLINE); end >= 0; end = chunk.indexOf(NEWLINE, start)) {
      this.#hold(chunk.subarray(start, end));
      const line = new TextDecoder().decode(this.#release());
      if (line.trim()) lines.push(line);
      start = end + 1;
    }
    this.#hold(chunk.subarray(start));
    return lines;
  }

  #hold(part: Uint8Array): void {
    if (part.length === 0) return;
    this.#pending.push(part);
    this.#pendingBytes += part.length;
  }

  #release(): Uint8Array {
    const line = new Uint8Array(this.#pendingBytes);
    let length = 0;
    for (const part of this.#pending) {
      line.set(part, length);
      length += part.length;
    }
    this.#pending = [];
    this.#pendingBytes = 0;
    return line;
  }
}
