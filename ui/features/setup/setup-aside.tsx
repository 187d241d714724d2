import './setup.css';
import { BrandMark, Wordmark } from '../../components/brand.tsx';
import { Icon } from '../../components/icon.tsx';

const VARIANTS = {
  intro: { eyebrow: 'Your private vault', tagline: 'The papers of your life, in one safe place.' },
  password: { eyebrow: 'Your master password', tagline: 'One password that only you know.' },
  complete: { eyebrow: 'All set', tagline: 'Everything stays with you, on this computer.' },
} as const;

const TRUST_POINTS = [
  { icon: 'encrypted', label: 'Encrypted before it is saved' },
  { icon: 'computer', label: 'Kept on this computer, not in a cloud' },
  { icon: 'key', label: 'Opened by you, and nobody else' },
] as const;

/** The panel beside every page of the set-up: what a person can rely on. */
export function SetupAside({ variant = 'intro' }: { variant?: keyof typeof VARIANTS }) {
  const { eyebrow, tagline } = VARIANTS[variant];
  return (
    <aside className="setupAside">
      <div className="setupAsideTop">
        <BrandMark size={36} />
        <Wordmark />
        <Icon name="shield_lock" size={24} />
      </div>
      <div className="setupAsideBody">
        <p className="setupEyebrow">{eyebrow}</p>
        <p className="setupTagline">{tagline}</p>
      </div>
      <ul className="setupTrust">
        {TRUST_POINTS.map(({ icon, label }) => (
          <li key={icon}>
            <Icon name={icon} size={20} />
            {label}
          </li>
        ))}
      </ul>
    </aside>
  );
}
