import type { DrawnPort, Toolkit } from './toolkit.ts';

export interface FileChooserSetup {
  kind: 'files' | 'folder' | 'save';
  title: string;
  buttonLabel: string;
  multiple: boolean;
  /** Where to begin, and under which name to save. */
  folder: string;
  name: string;
  filters: readonly { name: string; extensions: readonly string[] }[];
}

export type FileQuestion =
  | { kind: 'list'; folder: string }
  | { kind: 'make-folder'; folder: string; name: string }
  | { kind: 'exists'; folder: string; name: string };

export interface FolderListing {
  folder: string;
  parent: string | null;
  places: readonly { label: string; folder: string }[];
  entries: readonly FileEntry[];
}

export interface FileEntry {
  name: string;
  isFolder: boolean;
  /** Milliseconds since the epoch. */
  modified: number;
}

/** What the person chose, by folder and names; an empty list of names is the folder itself. */
export interface FileAnswer {
  folder: string;
  names: readonly string[];
}

/** Draws a file chooser; the answer is null when the person wants none. */
export function showFileChooser(
  setup: FileChooserSetup,
  { element, answer, ask, holdKeys, port }: Toolkit,
): DrawnPort {
  const isSaving = setup.kind === 'save';
  let listing: FolderListing = { folder: setup.folder, parent: null, places: [], entries: [] };
  let shown: FileEntry[] = [];
  let selected = new Set<string>();
  let active = -1;
  /** Where a range begins that grows with the shift key. */
  let anchor = -1;

  const path = element('input', { type: 'text', 'aria-label': 'Folder', spellcheck: false });
  const up = element('button', {
    type: 'button',
    textContent: 'Up',
    title: 'Enclosing folder',
    onclick: goUp,
  });
  const places = element('nav', { 'aria-label': 'Places' });
  const list = element('div', { role: 'listbox', tabIndex: 0, 'aria-label': 'Files' });
  const name = element('input', { type: 'text', value: setup.name, 'aria-label': 'Name', spellcheck: false });
  const filter = element(
    'select',
    { 'aria-label': 'Kind of file', hidden: setup.filters.length < 2 },
    ...setup.filters.map((entry) => element('option', { textContent: entry.name })),
  );
  const note = element('p', { className: 'note', role: 'status' });
  const newFolder = element('button', {
    type: 'button',
    textContent: 'New folder',
    hidden: setup.kind === 'files',
  });
  const cancel = element('button', { type: 'button', textContent: 'Cancel', onclick: () => answer(null) });
  const choose = element('button', {
    type: 'button',
    className: 'primary',
    textContent: setup.buttonLabel,
    onclick: () => void finish(),
  });
  if (setup.multiple) list.setAttribute('aria-multiselectable', 'true');

  function isShown(entry: FileEntry): boolean {
    if (entry.isFolder) return true;
    if (setup.kind === 'folder') return false;
    const extensions = setup.filters[filter.selectedIndex]?.extensions ?? [];
    if (extensions.length === 0 || extensions.includes('*')) return true;
    return extensions.some((extension) => entry.name.toLowerCase().endsWith(`.${extension.toLowerCase()}`));
  }

  function drawList(): void {
    shown = listing.entries.filter(isShown);
    const rows = shown.map((entry, index) =>
      element(
        'div',
        {
          id: `entry-${index}`,
          role: 'option',
          className: entry.isFolder ? 'folder' : 'file',
          onclick: (event: MouseEvent) => select(index, event.ctrlKey || event.metaKey, event.shiftKey),
          ondblclick: () => void enter(entry),
        },
        element('span', { textContent: entry.name }),
        element('time', { textContent: new Date(entry.modified).toLocaleDateString() }),
      ),
    );
    list.replaceChildren(
      ...(rows.length > 0 ? rows : [element('p', { textContent: 'Nothing to choose here.' })]),
    );
    markSelection();
  }

  function markSelection(): void {
    for (const [index, row] of [...list.querySelectorAll('[role=option]')].entries())
      row.setAttribute('aria-selected', String(selected.has(shown[index]?.name ?? '')));
    if (active >= 0) list.setAttribute('aria-activedescendant', `entry-${active}`);
    else list.removeAttribute('aria-activedescendant');
    const hasFile = shown.some((entry) => selected.has(entry.name));
    choose.disabled = isSaving ? name.value.trim() === '' : setup.kind === 'files' && !hasFile;
  }

  function select(index: number, adds: boolean, extends_: boolean): void {
    const entry = shown[index];
    if (!entry) return;
    const range = shown.slice(Math.min(anchor, index), Math.max(anchor, index) + 1);
    const isRange = setup.multiple && extends_ && anchor >= 0;
    if (isRange) selected = new Set(range.map((one) => one.name));
    else if (setup.multiple && adds) {
      if (!selected.delete(entry.name)) selected.add(entry.name);
    } else selected = new Set([entry.name]);
    active = index;
    if (!isRange) anchor = index;
    if (isSaving && !entry.isFolder) name.value = entry.name;
    list.querySelector(`#entry-${index}`)?.scrollIntoView({ block: 'nearest' });
    markSelection();
  }

  function selectAllFiles(): void {
    selected = new Set(shown.filter((entry) => !entry.isFolder).map((entry) => entry.name));
    active = shown.findLastIndex((entry) => !entry.isFolder);
    markSelection();
  }

  async function go(folder: string): Promise<void> {
    try {
      listing = (await ask({ kind: 'list', folder } satisfies FileQuestion)) as FolderListing;
      note.textContent = '';
    } catch (error) {
      note.textContent = (error as Error).message;
      return;
    }
    path.value = listing.folder;
    up.disabled = listing.parent === null;
    selected = new Set();
    active = -1;
    anchor = -1;
    places.replaceChildren(
      ...listing.places.map((place) =>
        element('button', {
          type: 'button',
          textContent: place.label,
          'aria-current': String(place.folder === listing.folder),
          onclick: () => void go(place.folder),
        }),
      ),
    );
    drawList();
    list.scrollTop = 0;
  }

  function goUp(): void {
    if (listing.parent !== null) void go(listing.parent);
  }

  async function enter(entry: FileEntry): Promise<void> {
    if (entry.isFolder) await go(`${listing.folder.replace(/\/$/, '')}/${entry.name}`);
    else await finish();
  }

  async function finish(): Promise<void> {
    const { folder } = listing;
    const chosen = shown.filter((entry) => selected.has(entry.name));
    if (isSaving) return save(folder, name.value.trim());
    if (setup.kind === 'folder') return answer({ folder, names: chosen.map((entry) => entry.name) });
    const [first] = chosen;
    if (chosen.length === 1 && first?.isFolder) return enter(first);
    const files = chosen.filter((entry) => !entry.isFolder).map((entry) => entry.name);
    if (files.length > 0) answer({ folder, names: files });
  }

  let agreedTo = '';
  async function save(folder: string, chosen: string): Promise<void> {
    if (!chosen) return;
    if (chosen.includes('/')) {
      note.textContent = 'A name cannot hold a slash.';
      return;
    }
    const target = `${folder}/${chosen}`;
    if (agreedTo !== target && (await ask({ kind: 'exists', folder, name: chosen } satisfies FileQuestion))) {
      agreedTo = target;
      note.textContent = `“${chosen}” is already there. Press Replace to write over it.`;
      choose.textContent = 'Replace';
      return;
    }
    answer({ folder, names: [chosen] });
  }
  function forgetAgreement(): void {
    agreedTo = '';
    choose.textContent = setup.buttonLabel;
    markSelection();
  }

  /** The field for the new folder's name takes the note's place until Enter or Escape. */
  function askFolderName(): void {
    const field = element('input', {
      type: 'text',
      'aria-label': 'Name of the new folder',
      placeholder: 'New folder',
    });
    field.addEventListener('keydown', (event) => {
      if (event.key !== 'Enter' && event.key !== 'Escape') return;
      event.stopPropagation();
      event.preventDefault();
      note.replaceChildren();
      list.focus();
      if (event.key === 'Enter' && field.value.trim()) void makeFolder(field.value.trim());
    });
    note.replaceChildren(field);
    field.focus();
  }

  async function makeFolder(wanted: string): Promise<void> {
    try {
      const made = await ask({
        kind: 'make-folder',
        folder: listing.folder,
        name: wanted,
      } satisfies FileQuestion);
      await go(String(made));
    } catch (error) {
      note.textContent = (error as Error).message;
    }
  }

  const steps: Readonly<Record<string, number>> = {
    ArrowDown: 1,
    ArrowUp: -1,
    PageDown: 10,
    PageUp: -10,
    Home: Number.NEGATIVE_INFINITY,
    End: Number.POSITIVE_INFINITY,
  };
  list.addEventListener('keydown', (event) => {
    const step = steps[event.key];
    const entry = shown[active];
    if (step !== undefined)
      select(Math.min(Math.max(active + step, 0), shown.length - 1), false, event.shiftKey);
    else if (setup.multiple && event.key.toLowerCase() === 'a' && (event.ctrlKey || event.metaKey))
      selectAllFiles();
    else if (setup.multiple && event.key === ' ' && entry) select(active, true, false);
    else if (event.key === 'Enter' && entry) void enter(entry);
    else if (event.key === 'Backspace') goUp();
    else if (event.key.length === 1 && !event.ctrlKey && !event.altKey) {
      const letter = event.key.toLowerCase();
      const from = active + 1;
      const order = [...shown.slice(from), ...shown.slice(0, from)];
      const found = order.find((one) => one.name.toLowerCase().startsWith(letter));
      if (found) select(shown.indexOf(found), false, false);
    } else return;
    event.preventDefault();
  });
  path.addEventListener('keydown', (event) => {
    if (event.key === 'Enter') void go(path.value).then(() => note.textContent || list.focus());
  });
  name.addEventListener('keydown', (event) => {
    if (event.key === 'Enter') void finish();
  });
  name.addEventListener('input', forgetAgreement);
  filter.addEventListener('change', drawList);
  newFolder.addEventListener('click', askFolderName);

  document.body.append(
    element(
      'main',
      { className: 'sheet files', role: 'dialog', 'aria-modal': 'true', 'aria-labelledby': 'title' },
      element('h1', { id: 'title', textContent: setup.title }),
      element('header', {}, up, path),
      element('section', {}, places, list),
      ...(isSaving ? [element('label', {}, 'Name', name)] : []),
      note,
      element('footer', {}, filter, newFolder, element('span'), cancel, choose),
    ),
  );
  holdKeys(() => answer(null));
  void go(setup.folder).then(() => {
    if (!isSaving) return list.focus();
    name.focus();
    name.setSelectionRange(
      0,
      name.value.lastIndexOf('.') > 0 ? name.value.lastIndexOf('.') : name.value.length,
    );
  });
  return port;
}
