import type { ReactNode } from 'react';
import { Icon } from '../../../components/icon.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import { formatCount } from '../../shared/formats.ts';

export interface SectionCardProps {
  accentVar: string;
  icon: string;
  title: string;
  count?: number;
  /** `card` where several stand side by side. */
  variant?: 'flat' | 'card';
  children: ReactNode;
}

/** The documents of one family, which can be folded away. */
export function SectionCard({ accentVar, icon, title, count, variant = 'flat', children }: SectionCardProps) {
  return (
    <SurfaceSection
      collapsible
      title={title}
      leading={<Icon name={icon} style={{ color: `var(${accentVar})` }} />}
      count={Number.isFinite(count) ? formatCount(count ?? 0) : null}
      variant={variant === 'card' ? 'card' : 'plain'}
      padded
    >
      {children}
    </SurfaceSection>
  );
}
