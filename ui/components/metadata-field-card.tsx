import './tones.css';
import './metadata-field-card.css';
import type { ComponentProps, ElementType, ReactNode } from 'react';
import { classNames } from './class-names.ts';
import { toneOf } from './tones.ts';

export interface MetadataFieldCardProps extends Omit<ComponentProps<'article'>, 'children'> {
  as?: ElementType;
  label?: unknown;
  /** Shown as "-" when empty. */
  value?: unknown;
  meta?: unknown;
  /** Where the value was found: makes the card a tab stop that announces it. */
  evidence?: unknown;
  actions?: ReactNode;
  /** `row` in a list, `tile` in a grid. */
  variant?: 'row' | 'tile';
  tone?: string;
  valueClassName?: string;
  /** False shows the label alone, as a small heading. */
  showValue?: boolean;
  children?: ReactNode;
}

/** One labelled value of a document. */
export function MetadataFieldCard({
  as: Element = 'article',
  label,
  value,
  meta,
  evidence,
  actions,
  variant = 'row',
  tone = 'neutral',
  className,
  valueClassName,
  showValue = true,
  children,
  ...rest
}: MetadataFieldCardProps) {
  const labelText = textOf(label);
  const valueText = textOf(value) || '-';
  const metaText = textOf(meta);
  const evidenceText = textOf(evidence) && `Evidence: ${textOf(evidence)}`;
  const announced = evidenceText
    ? {
        'data-evidence': evidenceText,
        tabIndex: 0,
        'aria-label': `${labelText}: ${valueText}. ${evidenceText}`,
        title: evidenceText,
      }
    : undefined;
  return (
    <Element
      {...announced}
      {...rest}
      className={classNames('kvFieldCard', className)}
      data-variant={variant}
      data-tone={toneOf(tone)}
    >
      <div className="kvFieldCardBody">
        {showValue ? (
          <dl>
            <dt>{labelText}</dt>
            <dd className={valueClassName}>{valueText}</dd>
          </dl>
        ) : null}
        {!showValue && labelText ? <h4>{labelText}</h4> : null}
        {metaText ? <p className="kvFieldCardMeta">{metaText}</p> : null}
        {children}
      </div>
      {actions ? <div className="kvFieldCardActions">{actions}</div> : null}
    </Element>
  );
}

function textOf(value: unknown): string {
  if (typeof value === 'string') return value.trim();
  return typeof value === 'number' || typeof value === 'boolean' || typeof value === 'bigint'
    ? String(value)
    : '';
}
