import { Children, Fragment, isValidElement, type ReactNode } from 'react';

export interface Option {
  kind: 'option';
  /** Unique among the options, also where two carry the same value. */
  key: string;
  value: string;
  text: string;
  disabled: boolean;
}

export interface OptionGroup {
  kind: 'group';
  key: string;
  label: string;
  options: Option[];
}

export type OptionEntry = Option | OptionGroup;

interface OptionProps {
  value?: string | number;
  disabled?: boolean;
  hidden?: boolean;
  label?: string;
  children?: ReactNode;
}

/**
 * Reads option and option-group elements; anything else is dropped. An option that is no choice (an empty value,
 * disabled or hidden) gives the placeholder.
 */
export function readOptions(children: ReactNode): { entries: OptionEntry[]; placeholder?: string } {
  let placeholder: string | undefined;
  let count = 0;

  const readOption = (props: OptionProps): Option | undefined => {
    const text = textOf(props.children) || (props.label ?? '');
    const value = String(props.value ?? text);
    if (value === '' && (props.disabled || props.hidden)) {
      placeholder ??= text;
      return undefined;
    }
    count += 1;
    return { kind: 'option', key: `${count}:${value}`, value, text, disabled: props.disabled ?? false };
  };

  const read = (nodes: ReactNode): OptionEntry[] =>
    Children.toArray(nodes).flatMap((node, index): OptionEntry[] => {
      if (!isValidElement<OptionProps>(node)) return [];
      if (node.type === Fragment) return read(node.props.children);
      if (node.type === 'option') return [readOption(node.props)].filter((option) => option !== undefined);
      if (node.type !== 'optgroup') return [];
      const label = node.props.label ?? '';
      const options = read(node.props.children).filter((entry) => entry.kind === 'option');
      return [{ kind: 'group', key: `group-${label || index}`, label, options }];
    });

  const entries = read(children);
  return placeholder === undefined ? { entries } : { entries, placeholder };
}

/** Every option of the entries, groups opened. */
export function optionsOf(entries: readonly OptionEntry[]): Option[] {
  return entries.flatMap((entry) => (entry.kind === 'group' ? entry.options : [entry]));
}

function textOf(node: ReactNode): string {
  return Children.toArray(node)
    .map((part) => {
      if (typeof part === 'string' || typeof part === 'number') return String(part);
      return isValidElement<{ children?: ReactNode }>(part) ? textOf(part.props.children) : '';
    })
    .join('');
}
