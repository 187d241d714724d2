import type { ReactNode } from 'react';
import { SurfaceSection, type SurfaceSectionProps } from '../../components/surface-section.tsx';

interface SettingsPanelProps
  extends Pick<SurfaceSectionProps, 'title' | 'description' | 'leading' | 'meta' | 'actions'> {
  /** `settings.` and a name: links open the panel by it. */
  readonly id: string;
  /** False for a form. */
  readonly rows?: boolean;
  readonly children: ReactNode;
}

/** One card of the settings screen. */
export function SettingsPanel({ rows = true, children, ...section }: SettingsPanelProps) {
  return (
    <SurfaceSection as="article" headingLevel={2} rows={rows} padded={!rows} {...section}>
      {children}
    </SurfaceSection>
  );
}
