export interface PausedRequest {
  requestId: string;
  frameId: string;
  resourceType: string;
  request: { url: string; method: string };
}

export interface Answer {
  status: number;
  headers?: Readonly<Record<string, string>>;
  body?: Uint8Array;
}
