export interface CredentialActionOptions<Result> {
  readonly busy: string;
  readonly fallbackError: string;
  readonly action: () => Promise<Result>;
}

export type RunCredentialAction = <Result>(
  options: CredentialActionOptions<Result>,
) => Promise<Result | null>;
