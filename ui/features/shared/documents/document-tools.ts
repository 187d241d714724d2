import { acceptedExtensions, getRecipe, getTool } from '@korvano/shared/document-ops/tool-catalog.ts';

export const TOOLS_ROUTE = '/vault/tools';

/** The address of the tools, of one of them, and of either for a document of the vault. */
export function toolsRoute({
  toolId = '',
  documentId = '',
}: {
  readonly toolId?: string;
  readonly documentId?: string;
}): string {
  const query = new URLSearchParams({
    ...(documentId && { doc: documentId }),
    ...(toolId && { tool: toolId }),
  });
  return query.size > 0 ? `${TOOLS_ROUTE}?${query}` : TOOLS_ROUTE;
}

/** What people most often do with a single document. */
const QUICK_TOOLS = ['build', 'ready-to-submit', 'watermark', 'images-to-pdf', 'image-to-size', 'id-photo'];

/** The tool named `build`, as a document's menu calls it. */
export const ARRANGE_LABEL = 'Organize pages';

export interface QuickTool {
  readonly toolId: string;
  readonly icon: string;
  readonly label: string;
}

/** The tools that a document's menu offers, by its extension. */
export function quickToolsFor(extension: string | null | undefined): QuickTool[] {
  const ending = (extension ?? '').replace(/^\./, '').toLowerCase();
  return QUICK_TOOLS.flatMap((toolId) => {
    const entry = getTool(toolId) ?? getRecipe(toolId);
    if (!entry || !acceptedExtensions(entry.accepts).includes(ending)) return [];
    // A photo alone has no pages to arrange.
    if (toolId === 'build' && ending !== 'pdf') return [];
    return [{ toolId, icon: entry.icon, label: toolId === 'build' ? ARRANGE_LABEL : entry.label }];
  });
}
