import type { ProtocolSession } from './protocol.ts';

/** The name under which scripts of ours find the way to the main process. */
export const BINDING = 'korvanoPost';

/** Only functions of `page-scripts` run in a page: they use nothing but their arguments, as they run from their text. */
type PageFunction = (...values: never[]) => unknown;

/** A function's text may stand among the values in place of a value, as `{ code }`. */
export interface Code {
  readonly code: string;
}

export function callText(script: PageFunction, ...values: unknown[]): string {
  return `(${script.toString()})(${values.map(valueText).join(', ')})`;
}

function valueText(value: unknown): string {
  if (value !== null && typeof value === 'object' && 'code' in value) return `(${String(value.code)})`;
  return JSON.stringify(value) ?? 'undefined';
}

interface Evaluation {
  result: { objectId?: string; value?: unknown };
  exceptionDetails?: { text: string; exception?: { description?: string } };
}

type Methods<Port> = {
  [Name in keyof Port]: Port[Name] extends (...values: never[]) => unknown ? Name : never;
};
type MethodName<Port> = Methods<Port>[keyof Port] & string;
type Values<Member> = Member extends (...values: infer List) => unknown ? List : never;
type Result<Member> = Member extends (...values: never[]) => infer Value ? Awaited<Value> : never;

/** An object in a page that only the main process holds. */
export class PageObject<Port> {
  readonly #session: ProtocolSession;
  readonly #objectId: string;

  constructor(session: ProtocolSession, objectId: string) {
    this.#session = session;
    this.#objectId = objectId;
  }

  /** Calls a method; what it returns comes as plain data. Fails with the method's own message. */
  async call<Name extends MethodName<Port>>(
    method: Name,
    ...values: Values<Port[Name]>
  ): Promise<Result<Port[Name]>> {
    const evaluation = await this.#callMethod(method, values, { returnByValue: true, awaitPromise: true });
    return evaluation.result.value as Result<Port[Name]>;
  }

  /** For calls whose only way to fail is that the page is gone. */
  tell<Name extends MethodName<Port>>(method: Name, ...values: Values<Port[Name]>): void {
    this.call(method, ...values).catch(() => {});
  }

  /**
   * Calls a method and gives the handle of the object that it returns, none for any other value. The page keeps it, and all
   * that is asked for through it, until the group is released.
   */
  async callForObject<Name extends MethodName<Port>>(
    objectGroup: string,
    method: Name,
    ...values: Values<Port[Name]>
  ): Promise<string | undefined> {
    return (await this.#callMethod(method, values, { objectGroup })).result.objectId;
  }

  async #callMethod(method: string, values: unknown[], options: object): Promise<Evaluation> {
    const evaluation = await this.#session.send<Evaluation>('Runtime.callFunctionOn', {
      objectId: this.#objectId,
      functionDeclaration: `function (...values) { return this.${method}(...values); }`,
      arguments: values.map((value) => (value === undefined ? {} : { value })),
      userGesture: true,
      ...options,
    });
    return check(evaluation);
  }
}

/** Runs a script and keeps hold of the object that it returns. */
export async function installScript<Port>(
  session: ProtocolSession,
  script: string,
  contextId?: string,
): Promise<PageObject<Port>> {
  const { result } = check(
    await session.send<Evaluation>('Runtime.evaluate', { expression: script, uniqueContextId: contextId }),
  );
  return new PageObject(session, result.objectId ?? '');
}

function check(evaluation: Evaluation): Evaluation {
  const failure = evaluation.exceptionDetails;
  if (!failure) return evaluation;
  // The description goes on with the stack; the message is its first line, after the error's name.
  const [message = failure.text] = (failure.exception?.description ?? failure.text).split('\n    at ');
  throw new Error(message.replace(/^(Uncaught )?(\w*Error: )?/, ''));
}
