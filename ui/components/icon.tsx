import './icon.css';
import type { CSSProperties } from 'react';
import { classNames } from './class-names.ts';

export interface IconProps {
  /** A glyph of Material Symbols, outlined: `description`, `lock`, `event_repeat`. */
  name: string;
  /** Drawn solid: a chosen star, the current place in a navigation. */
  filled?: boolean;
  /** Height in pixels; without it the icon follows the text it stands in. */
  size?: number;
  className?: string;
  style?: CSSProperties;
}

/** A decorative glyph, hidden from assistive technology: the control around it carries the name. */
export function Icon({ name, filled = false, size, className, style }: IconProps) {
  return (
    <span
      aria-hidden="true"
      data-icon={name}
      data-filled={filled || name === 'star' || undefined}
      className={classNames('kvIcon', className)}
      style={size ? { fontSize: size, ...style } : style}
    />
  );
}
