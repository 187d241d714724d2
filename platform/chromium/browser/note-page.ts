const STYLE = `:root { color-scheme: light dark; font: 16px/1.5 system-ui, sans-serif }
body { max-width: 34em; margin: 3em auto; padding: 0 1.5em; overflow-wrap: anywhere }
h1 { font-size: 1.25em }`;

/** The address of a page that holds nothing but a text, so that a browser shows it by itself. */
export function notePage(title: string, text: string): string {
  const page = `<!doctype html><html lang="en"><meta charset="utf-8"><title>${escape(title)}</title><style>${STYLE}</style>
<h1>${escape(title)}</h1><p>${escape(text)}</p>`;
  return `data:text/html;charset=utf-8,${encodeURIComponent(page)}`;
}

const escape = (text: string): string => text.replace(/[&<]/g, (sign) => `&#${sign.charCodeAt(0)};`);
