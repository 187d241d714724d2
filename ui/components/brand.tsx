import './brand.css';
import { classNames } from './class-names.ts';

export interface BrandMarkProps {
  /** Height and width in pixels. */
  size?: number;
  className?: string;
}

/** The application's icon: a folded sheet of paper that makes a K. Decorative. */
export function BrandMark({ size = 36, className }: BrandMarkProps) {
  return (
    <svg
      aria-hidden="true"
      className={classNames('kvBrandMark', className)}
      width={size}
      height={size}
      viewBox="0 0 64 64"
    >
      <rect width="64" height="64" rx="15" fill="#2c4fc4" />
      <path d="M14 15h9v34h-9z" fill="#fff" />
      <path d="M26 32 39 15h11L37 32z" fill="#fff" />
      <path d="M26 32h11l13 17H39z" fill="#b4c4fb" />
    </svg>
  );
}

/** The product's name as it is written. */
export function Wordmark({ className }: { className?: string }) {
  return <span className={classNames('kvWordmark', className)}>Korvano</span>;
}
