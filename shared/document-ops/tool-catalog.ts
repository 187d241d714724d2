import { ARRANGE_TOOLS } from './catalog/arrange-tools.ts';
import { CREATE_TOOLS } from './catalog/create-tools.ts';
import { FAMILIES } from './catalog/families.ts';
import { CHECK_TOOLS, CONVERT_TOOLS, FILL_SIGN_TOOLS, SEND_TOOLS } from './catalog/planned-tools.ts';
import { FLATTEN_TOOL, PROTECT_TOOLS } from './catalog/protect-tools.ts';
import { RECIPES } from './catalog/recipes.ts';
import type {
  AcceptsKind,
  Capability,
  RecipeRecord,
  ToolFamily,
  ToolParam,
  ToolPlatform,
  ToolRecord,
} from './catalog/records.ts';
import { SHRINK_TOOLS } from './catalog/shrink-tools.ts';

/** Every tool of the system, in the order in which a family lists them. */
export const TOOLS: readonly ToolRecord[] = Object.freeze([
  ...ARRANGE_TOOLS,
  ...SHRINK_TOOLS,
  ...CREATE_TOOLS,
  ...CONVERT_TOOLS,
  ...FILL_SIGN_TOOLS,
  FLATTEN_TOOL,
  ...PROTECT_TOOLS,
  ...SEND_TOOLS,
  ...CHECK_TOOLS,
]);

const EXTENSIONS: Readonly<Record<AcceptsKind, readonly string[]>> = {
  pdf: ['pdf'],
  image: ['jpg', 'jpeg', 'png'],
  'pdf+image': ['pdf', 'jpg', 'jpeg', 'png'],
  document: ['docx', 'xlsx', 'csv', 'txt', 'md', 'html'],
  // Documents chosen in the vault, of any type.
  vault: [],
};

export const ACCEPTS_KINDS = Object.keys(EXTENSIONS) as readonly AcceptsKind[];

/** A family with the tools that a host offers, and those that are yet to come. */
export interface ListedFamily extends ToolFamily {
  readonly tools: readonly ToolRecord[];
  readonly planned: readonly ToolRecord[];
}

const toolsById = new Map(TOOLS.map((tool) => [tool.id, tool]));
const recipesById = new Map(RECIPES.map((recipe) => [recipe.id, recipe]));

export const getTool = (id: string): ToolRecord | null => toolsById.get(id) ?? null;
export const getRecipe = (id: string): RecipeRecord | null => recipesById.get(id) ?? null;

/** Whether the tool can run there. */
export function isAvailableOn(
  { status, platforms, requires = [] }: ToolRecord,
  platform: ToolPlatform,
  capabilities: readonly Capability[] = [],
): boolean {
  return (
    status === 'available' &&
    platforms.includes(platform) &&
    requires.every((name) => capabilities.includes(name))
  );
}

/** Every family with what a host can offer. A tool is left out where a richer one does its job. */
export function listFamilies(
  platform: ToolPlatform = 'desktop',
  capabilities: readonly Capability[] = [],
): ListedFamily[] {
  const isOffered = (tool: ToolRecord) =>
    isAvailableOn(tool, platform, capabilities) &&
    (tool.offeredWith ?? []).every((name) => capabilities.includes(name));
  return FAMILIES.map((family) => {
    const tools = TOOLS.filter((tool) => tool.family === family.id).filter(({ supersededBy }) => {
      const richer = supersededBy === undefined ? null : getTool(supersededBy);
      return richer === null || !isOffered(richer);
    });
    return {
      ...family,
      tools: tools.filter(isOffered),
      planned: tools.filter(({ status }) => status === 'planned'),
    };
  });
}

/** The recipes all of whose steps can run there. */
export function listRecipes(
  platform: ToolPlatform = 'desktop',
  capabilities: readonly Capability[] = [],
): RecipeRecord[] {
  return RECIPES.filter(
    ({ status, steps }) =>
      status === 'available' &&
      steps.every((step) => {
        const tool = getTool(step.tool);
        return tool !== null && isAvailableOn(tool, platform, capabilities);
      }),
  );
}

/** Empty for a kind that any name may have. */
export const acceptedExtensions = (accepts: string): readonly string[] =>
  Object.hasOwn(EXTENSIONS, accepts) ? EXTENSIONS[accepts as AcceptsKind] : [];

/** Whether the option applies to what is chosen so far. */
export function isParamActive(param: ToolParam, values: Readonly<Record<string, unknown>>): boolean {
  return Object.entries(param.when ?? {}).every(([key, expected]) =>
    Array.isArray(expected) ? expected.includes(values[key]) : values[key] === expected,
  );
}

export function defaultParamValues(
  params: readonly ToolParam[] = [],
): Record<string, string | number | boolean> {
  return Object.fromEntries(
    params.flatMap(({ key, default: value }) => (value === undefined ? [] : [[key, value]])),
  );
}
