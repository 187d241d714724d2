import { Icon } from '../../components/icon.tsx';
import type { SavePhase } from './use-section-save.ts';

const TEXTS: Readonly<Record<SavePhase, { readonly icon: string; readonly text: string }>> = {
  idle: { icon: '', text: '' },
  saving: { icon: 'sync', text: 'Saving…' },
  saved: { icon: 'check', text: 'Saved' },
  error: { icon: 'error', text: 'Not saved' },
};

/** How the last change fares. There is no save button: every change is kept at once. */
export function SaveStatus({ phase }: { phase: SavePhase }) {
  const { icon, text } = TEXTS[phase];
  return (
    <span className="settingsSaveStatus" role="status" data-phase={phase}>
      {icon ? <Icon name={icon} size={18} /> : null}
      {text}
    </span>
  );
}
