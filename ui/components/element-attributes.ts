import { type AriaAttributes, createElement, type ReactElement } from 'react';

/** Attributes that a caller may set on a control's own element. */
export interface ElementAttributes extends AriaAttributes {
  id?: string;
  role?: string;
  tabIndex?: number;
  title?: string;
}

/** The attributes that the design library sets itself, from properties of the same names. */
const KNOWN_TO_LIBRARY = new Set([
  'aria-controls',
  'aria-current',
  'aria-describedby',
  'aria-details',
  'aria-disabled',
  'aria-expanded',
  'aria-haspopup',
  'aria-label',
  'aria-labelledby',
  'aria-pressed',
]);

function isOwnAttribute(name: string): boolean {
  if (name === 'title' || name === 'role' || name === 'tabIndex') return true;
  return name.startsWith('aria-') && !KNOWN_TO_LIBRARY.has(name);
}

/**
 * The properties as a library control takes them. It drops the attributes it doesn't know, so those are put on
 * the element while it is drawn.
 */
export function libraryProps(tag: string, props: object): object {
  const entries = Object.entries(props).filter(([, value]) => value !== undefined);
  const own = entries.filter(([name]) => isOwnAttribute(name));
  if (own.length === 0) return props;
  const attributes = Object.fromEntries(own);
  return {
    ...Object.fromEntries(entries.filter(([name]) => !isOwnAttribute(name))),
    render: (element: object): ReactElement => createElement(tag, { ...element, ...attributes }),
  };
}
