import type { LaunchedProgram } from '../desktop/desktop.ts';

/** The browser opens its windows here. Wayland desktops know them by this address up to the question mark. */
export const startPageOf = ({ name, windowClass }: LaunchedProgram): string =>
  `data:text/html,<!--${windowClass}?--><title>${encodeURIComponent(name)}</title><meta name=color-scheme content='light dark'>`;

export const waylandNameOf = ({ windowClass }: LaunchedProgram): string =>
  `chrome-_text_html,_!--${windowClass}-Default`;
