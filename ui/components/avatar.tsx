import './avatar.css';

/** A person by their initials, for eyes alone: the name stands beside it. */
export function Avatar({ initials }: { initials: string }) {
  return (
    <span className="kvAvatar" aria-hidden="true">
      {initials}
    </span>
  );
}
