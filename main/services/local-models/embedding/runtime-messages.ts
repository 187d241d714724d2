import type { EmbeddingModelOptions } from '../in-process-runtime.ts';

/** What the thread that runs embedding models does, each with its answer. Models are told apart by numbers. */
export interface RuntimeCalls {
  readonly load: {
    readonly request: { readonly model: number; readonly modelPath: string } & EmbeddingModelOptions;
    readonly answer: void;
  };
  readonly embed: {
    readonly request: { readonly model: number; readonly text: string };
    readonly answer: readonly number[];
  };
  readonly unload: { readonly request: { readonly model: number }; readonly answer: void };
  /** The last call. */
  readonly dispose: { readonly request: object; readonly answer: void };
}

export type RuntimeCall = keyof RuntimeCalls;

export type RuntimeRequest = {
  readonly [Call in RuntimeCall]: {
    readonly id: number;
    readonly call: Call;
    readonly request: RuntimeCalls[Call]['request'];
  };
}[RuntimeCall];

export type RuntimeAnswer = { readonly id: number } & (
  | { readonly answer: unknown }
  | { readonly failure: string }
);
