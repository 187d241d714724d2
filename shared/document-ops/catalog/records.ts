/** What a tool is for: the groups in which a person looks for it. */
export interface ToolFamily {
  readonly id: string;
  readonly label: string;
  readonly icon: string;
  readonly summary: string;
}

/** `planned` tools are listed and never run. */
export type ToolStatus = 'available' | 'planned';
export type AcceptsKind = 'pdf' | 'image' | 'pdf+image' | 'document' | 'vault';
export type ToolPlatform = 'desktop' | 'ios' | 'android';
/** What a host may be able to do for the tools; see `host-adapters`. */
export type Capability = 'rasterize' | 'imageCodec' | 'recognizeText';

export interface ParamChoice {
  readonly value: string;
  readonly label: string;
}

/** One option of a tool, as the screens draw it. Each operation checks for itself the values that it reads. */
export interface ToolParam {
  readonly key: string;
  readonly type: 'pages' | 'password' | 'select' | 'number' | 'toggle' | 'color' | 'text';
  readonly label: string;
  readonly default?: string | number | boolean;
  /** Of `select` and `color`. */
  readonly options?: readonly ParamChoice[];
  /** A value outside the options may be entered. */
  readonly allowCustom?: boolean;
  readonly unit?: '%' | 'pt' | 'px' | 'KB';
  readonly min?: number;
  readonly max?: number;
  readonly step?: number;
  /** A number with buttons for less and more. */
  readonly stepper?: boolean;
  /** Left empty, the tool chooses. */
  readonly auto?: boolean;
  /** A toggle drawn as a compact button beside its neighbours. */
  readonly pressed?: boolean;
  /** The title of the section it stands in. */
  readonly group?: string;
  /** It applies only while each of these options has that value, or one of those. */
  readonly when?: Readonly<Record<string, unknown>>;
  /** How pages are chosen by sight. */
  readonly picker?: 'organise' | 'build' | 'select';
  readonly required?: boolean;
  /** Needed only when the input is protected. */
  readonly optional?: boolean;
  readonly help?: string;
  readonly placeholder?: string;
}

/** What a tool and a recipe have in common. */
export interface ToolEntry {
  readonly id: string;
  readonly label: string;
  readonly icon: string;
  readonly summary: string;
  readonly status: ToolStatus;
  readonly accepts: AcceptsKind;
  readonly minInputs: number;
  /** 0 for no limit. */
  readonly maxInputs: number;
  readonly params: readonly ToolParam[];
}

export interface ToolRecord extends ToolEntry {
  readonly family: string;
  readonly output: 'file' | 'files';
  readonly platforms: readonly ToolPlatform[];
  /** Without these the tool cannot run. */
  readonly requires?: readonly Capability[];
  /** Without these it is not offered, as its screen needs them, but it runs. */
  readonly offeredWith?: readonly Capability[];
  /** Left out of the listing wherever that richer tool is offered. */
  readonly supersededBy?: string;
  /** The result is the same document, improved: it alone may take the document's place in the vault. */
  readonly replaces?: boolean;
  /** Fast enough to run on every change of an option. */
  readonly livePreview?: boolean;
}

export interface RecipeStep {
  readonly tool: string;
  readonly with: Readonly<Record<string, unknown>>;
  /** Skipped when there is one PDF at this point. */
  readonly skipWhenSingle?: boolean;
}

/** Several tools as one action. */
export interface RecipeRecord extends ToolEntry {
  readonly steps: readonly RecipeStep[];
  /** `to`: the step, counted from 0, and the option of it that the value feeds. */
  readonly params: readonly (ToolParam & { readonly to: readonly [step: number, key: string] })[];
}
