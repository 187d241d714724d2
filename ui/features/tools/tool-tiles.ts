import type { ToolCatalog } from '@korvano/shared/bridge/document-ops.ts';
import type { RecipeRecord, ToolRecord } from '@korvano/shared/document-ops/catalog/records.ts';
import { acceptedExtensions } from '@korvano/shared/document-ops/tool-catalog.ts';
import { extensionOf } from '@korvano/shared/document-ops/tool-file.ts';

/** The tool whose own screen arranges the pages of several files. */
const CANVAS_TOOL = 'build';

export interface ToolTile
  extends Pick<ToolRecord, 'label' | 'icon' | 'summary' | 'accepts' | 'minInputs' | 'maxInputs' | 'params'> {
  readonly toolId: string;
  readonly kind: 'tool' | 'recipe' | 'canvas';
  /** The tools that run when this one does. */
  readonly steps: readonly string[];
  /** Those of them that also run for a single PDF. */
  readonly stepsForOne: readonly string[];
}

export interface ToolGroup {
  readonly id: string;
  readonly label: string;
  readonly icon: string;
  readonly summary: string;
  readonly tiles: readonly ToolTile[];
}

export type ContinueTarget = Pick<ToolTile, 'toolId' | 'label' | 'icon'>;

const stepsOf = (entry: ToolRecord | RecipeRecord): RecipeRecord['steps'] =>
  'steps' in entry ? entry.steps : [{ tool: entry.id, with: {} }];

const toTile = (entry: ToolRecord | RecipeRecord, kind: ToolTile['kind']): ToolTile => ({
  toolId: entry.id,
  kind,
  label: entry.label,
  icon: entry.icon,
  summary: entry.summary,
  accepts: entry.accepts,
  minInputs: entry.minInputs,
  maxInputs: entry.maxInputs,
  params: entry.params,
  steps: stepsOf(entry).map(({ tool }) => tool),
  stepsForOne: stepsOf(entry).flatMap(({ tool, skipWhenSingle }) => (skipWhenSingle ? [] : [tool])),
});

/** What the computer can run, in groups by what a person wants to do. Jobs of several steps come first. */
export function groupToolTiles({
  families,
  recipes,
}: Pick<ToolCatalog, 'families' | 'recipes'>): ToolGroup[] {
  const groups = families.map(({ id, label, icon, summary, tools }) => {
    const canvas = tools.find((tool) => tool.id === CANVAS_TOOL);
    const tiles = tools.filter((tool) => tool !== canvas).map((tool) => toTile(tool, 'tool'));
    if (canvas)
      tiles.push({
        ...toTile(canvas, 'canvas'),
        label: 'Organize & combine pages',
        summary: 'Reorder, rotate, delete or add pages, and join files into one PDF.',
      });
    return { id, label, icon, summary, tiles };
  });
  const shortcuts = {
    id: 'shortcuts',
    label: 'Shortcuts',
    icon: 'bolt',
    summary: 'Common jobs done in one go.',
    tiles: recipes.map((recipe) => toTile(recipe, 'recipe')),
  };
  return [...groups, shortcuts].filter(({ tiles }) => tiles.length > 0);
}

/** Whether the tool has nothing to do for a file that opens without a password. */
export const isForProtectedFiles = ({ params }: Pick<ToolTile, 'params'>): boolean =>
  params.some(({ key, required }) => key === 'password' && required);

interface FileFacts {
  readonly name: string;
  readonly needsPassword: boolean;
}

const suits = (tile: ToolTile, { name, needsPassword }: FileFacts) =>
  acceptedExtensions(tile.accepts).includes(extensionOf(name)) &&
  tile.minInputs <= 1 &&
  (needsPassword || !isForProtectedFiles(tile));

/** The groups with the tools alone that can work on such a file by itself. */
export function narrowToFile(groups: readonly ToolGroup[], file: FileFacts): ToolGroup[] {
  return groups
    .map((group) => ({ ...group, tiles: group.tiles.filter((tile) => suits(tile, file)) }))
    .filter(({ tiles }) => tiles.length > 0);
}

/** The tools that can go on with a result, which is possible for a single file. */
export function targetsFor(
  groups: readonly ToolGroup[],
  outputs: readonly { readonly name: string }[],
  toolId: string,
  needsPassword: boolean,
): ContinueTarget[] {
  const [output] = outputs;
  if (!output || outputs.length > 1) return [];
  return narrowToFile(groups, { name: output.name, needsPassword })
    .flatMap(({ tiles }) => tiles)
    .filter((tile) => tile.toolId !== toolId);
}
