/** What a drawn page tells the main process: a question, or the answer that ends it. */
export type DrawnMessage =
  { kind: 'answer'; value: unknown } | { kind: 'question'; id: number; question: unknown };

/** How the main process answers a drawn page's questions. */
export interface DrawnPort {
  reply(id: number, value: unknown, failure?: string): void;
}

type Properties<Element> = Partial<Omit<Element, 'style' | 'children'>> & Record<`aria-${string}`, string>;

export interface Toolkit {
  /** Makes an element; names with a dash become attributes, all others properties. */
  readonly element: <Name extends keyof HTMLElementTagNameMap>(
    name: Name,
    properties?: Properties<HTMLElementTagNameMap[Name]>,
    ...children: (Node | string)[]
  ) => HTMLElementTagNameMap[Name];
  readonly answer: (value: unknown) => void;
  readonly ask: (question: unknown) => Promise<unknown>;
  /** Keeps the Tab key inside and lets Escape act. */
  readonly holdKeys: (onEscape: () => void) => void;
  readonly port: DrawnPort;
}

/** Runs in a drawn page from its own text: it uses nothing but its arguments and the page. */
export function makeToolkit(binding: string): Toolkit {
  const post = (globalThis as unknown as Record<string, (message: string) => void>)[binding];
  const tell = (message: DrawnMessage): void => post?.(JSON.stringify(message));
  const waiting = new Map<number, { resolve(value: unknown): void; reject(error: Error): void }>();
  let lastId = 0;
  return {
    element(name, properties = {}, ...children) {
      const made = document.createElement(name);
      for (const [key, value] of Object.entries(properties)) {
        if (key.includes('-')) made.setAttribute(key, value as string);
        else (made as unknown as Record<string, unknown>)[key] = value;
      }
      made.append(...children);
      return made;
    },
    answer: (value) => tell({ kind: 'answer', value }),
    ask(question) {
      const id = ++lastId;
      return new Promise((resolve, reject) => {
        waiting.set(id, { resolve, reject });
        tell({ kind: 'question', id, question });
      });
    },
    holdKeys(onEscape) {
      document.addEventListener('keydown', (event) => {
        if (event.key === 'Escape') {
          event.preventDefault();
          onEscape();
        }
        if (event.key !== 'Tab') return;
        const stops = [
          ...document.querySelectorAll<HTMLElement>('button, input, select, [tabindex="0"]'),
        ].filter((stop) => !stop.matches(':disabled') && stop.offsetParent !== null);
        const edge = event.shiftKey ? stops[0] : stops.at(-1);
        if (document.activeElement !== edge) return;
        event.preventDefault();
        (event.shiftKey ? stops.at(-1) : stops[0])?.focus();
      });
    },
    port: {
      reply(id, value, failure) {
        const question = waiting.get(id);
        waiting.delete(id);
        if (failure === undefined) question?.resolve(value);
        else question?.reject(new Error(failure));
      },
    },
  };
}
