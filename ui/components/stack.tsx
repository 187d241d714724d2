import './stack.css';
import type { ComponentProps } from 'react';
import { classNames } from './class-names.ts';

export interface StackProps extends ComponentProps<'div'> {
  /** The room between the parts: 4, 8, 16, 24 or 40 pixels. */
  gap?: 'xs' | 'sm' | 'md' | 'lg' | 'xl';
  /** `row` puts the parts side by side, and on further lines when there is no room. */
  direction?: 'column' | 'row';
  align?: 'start' | 'center' | 'end' | 'stretch' | 'baseline';
  justify?: 'start' | 'center' | 'end' | 'between';
}

/** Parts one after another, evenly apart. */
export function Stack({ gap = 'md', direction = 'column', align, justify, className, ...rest }: StackProps) {
  return (
    <div
      {...rest}
      className={classNames('kvStack', className)}
      data-gap={gap}
      data-direction={direction}
      data-align={align}
      data-justify={justify}
    />
  );
}

export interface GridProps extends ComponentProps<'div'> {
  /** The least width of a column in pixels; as many columns stand side by side as fit. */
  columnWidth?: number;
  gap?: StackProps['gap'];
}

/** Tiles, cards or fields in columns of equal width. */
export function Grid({ columnWidth = 260, gap = 'md', className, style, ...rest }: GridProps) {
  return (
    <div
      {...rest}
      className={classNames('kvGrid', className)}
      data-gap={gap}
      style={{ gridTemplateColumns: `repeat(auto-fill, minmax(min(${columnWidth}px, 100%), 1fr))`, ...style }}
    />
  );
}
