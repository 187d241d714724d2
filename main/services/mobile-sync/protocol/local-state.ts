const UUID = /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i;

/** What this vault tells phones of its password. Each is read at its use; what fails reads as not known. */
export interface AuthSources {
  readonly epoch?: () => number;
  readonly fingerprint?: () => string | null;
  readonly recordStamp?: () => { readonly sequence: number; readonly deviceId: string } | null;
  readonly telemetryAccountId?: () => string | null;
}

export class LocalAuthState {
  #sources: AuthSources = {};

  set(sources: AuthSources): void {
    this.#sources = { ...this.#sources, ...sources };
  }

  get epoch(): number {
    return orElse(1, this.#sources.epoch);
  }

  get fingerprint(): string | null {
    return orElse(null, this.#sources.fingerprint);
  }

  get recordStamp(): { sequence: number; deviceId: string } | null {
    const stamp = orElse(null, this.#sources.recordStamp);
    if (!stamp?.deviceId || !Number.isSafeInteger(stamp.sequence) || stamp.sequence < 1) return null;
    return { sequence: stamp.sequence, deviceId: stamp.deviceId };
  }

  get telemetryAccountId(): string | null {
    const id = orElse(null, this.#sources.telemetryAccountId);
    return id && UUID.test(id) ? id : null;
  }
}

function orElse<Value>(missing: Value, source: (() => Value) | undefined): Value {
  try {
    return source?.() ?? missing;
  } catch {
    return missing;
  }
}
