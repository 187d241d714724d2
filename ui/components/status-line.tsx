import './status-line.css';

export interface StatusLineProps {
  message?: string | null;
  /** `error` makes it an alert. */
  className?: string;
  role?: string;
  ariaLive?: 'off' | 'polite' | 'assertive';
}

/** One announced line for what just happened; nothing without a message. */
export function StatusLine({ message, className = '', role, ariaLive }: StatusLineProps) {
  if (!message) return null;
  const classes = [...new Set(['status', ...className.split(/\s+/).filter(Boolean)])];
  const isError = classes.includes('error');
  return (
    <p
      className={classes.join(' ')}
      role={role ?? (isError ? 'alert' : 'status')}
      aria-live={ariaLive ?? (isError ? 'assertive' : 'polite')}
    >
      {message}
    </p>
  );
}
