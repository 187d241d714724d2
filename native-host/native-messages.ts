/** Browsers put each message behind its length, in the order of bytes that every computer we run on has. */
const LENGTH_BYTES = 4;
/** The application takes no longer frame either. */
const MAX_MESSAGE_BYTES = 262_144;

export function toMessage(json: string): Uint8Array {
  const text = Buffer.from(json);
  const message = Buffer.alloc(LENGTH_BYTES + text.length);
  message.writeUInt32LE(text.length);
  text.copy(message, LENGTH_BYTES);
  return message;
}

/** Cuts what arrives from the browser into its messages. */
export class MessageReader {
  #pending = Buffer.alloc(0);

  /** The messages that this chunk completes. Throws for one that is too long. */
  take(chunk: Uint8Array): string[] {
    this.#pending = Buffer.concat([this.#pending, chunk]);
    const messages: string[] = [];
    while (this.#pending.length >= LENGTH_BYTES) {
      const end = LENGTH_BYTES + this.#pending.readUInt32LE();
      if (end > MAX_MESSAGE_BYTES) throw new Error('The message is too long.');
      if (this.#pending.length < end) break;
      messages.push(this.#pending.toString('utf8', LENGTH_BYTES, end));
      this.#pending = this.#pending.subarray(end);
    }
    return messages;
  }
}

/** Chromium's browsers name the caller by its origin; Firefox gives its manifest's path and then the add-on's id. */
export function callerOriginOf(launchArguments: readonly string[]): string {
  const origin = launchArguments.find((argument) => argument.startsWith('chrome-extension://'));
  const [, addOnId] = launchArguments;
  return origin ?? (addOnId ? `chrome-extension://${addOnId}/` : '');
}
