import './skeleton.css';
import type { CSSProperties } from 'react';
import { classNames } from './class-names.ts';

export interface SkeletonProps {
  /** `block` fills the box it stands in, such as a picture's. */
  shape?: 'text' | 'title' | 'icon' | 'block';
  width?: CSSProperties['width'];
  height?: CSSProperties['height'];
  className?: string;
}

/** Holds the place of something that is loading; hidden from assistive technology. */
export function Skeleton({ shape = 'text', width, height, className }: SkeletonProps) {
  return (
    <span
      aria-hidden="true"
      className={classNames('kvSkeleton', className)}
      data-shape={shape}
      style={{ width, height }}
    />
  );
}
