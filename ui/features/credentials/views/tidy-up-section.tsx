import type { OrganizationSuggestion } from '@korvano/shared/bridge/credentials.ts';
import { Icon } from '../../../components/icon.tsx';
import { SurfaceSection } from '../../../components/surface-section.tsx';
import type { CredentialPieces } from '../presenters/use-credential-vault.ts';

/** Suggestions that ask for something to be typed into the item. */
const EDITED: ReadonlySet<string> = new Set([
  'add_username',
  'add_password',
  'fix_insecure_uri',
  'enable_totp',
]);

/** What would put the items in better order, and every way to look at them with its count. */
export function TidyUpSection({ vm, actions }: Pick<CredentialPieces, 'vm' | 'actions'>) {
  const { suggestions, cards } = vm.organization;
  const review = ({ entryId, type, filter }: OrganizationSuggestion) => {
    if (entryId) void actions.handleSelectEntry(entryId, EDITED.has(type) ? 'edit' : 'view');
    else actions.handleCredentialFilterChange(filter);
  };
  return (
    <>
      {suggestions.length > 0 ? (
        <SurfaceSection
          id="vault.items.suggestions"
          title="Suggestions"
          headingLevel={2}
          count={suggestions.length}
          collapsible
          defaultOpen={false}
          rows
        >
          {suggestions.map((suggestion) => (
            <button
              key={suggestion.id}
              type="button"
              className="credentialCard"
              title={suggestion.detail}
              aria-label={`${suggestion.actionLabel}: ${suggestion.title}`}
              onClick={() => review(suggestion)}
            >
              {suggestion.title}
              <Icon name="chevron_right" />
            </button>
          ))}
        </SurfaceSection>
      ) : null}
      <SurfaceSection
        id="vault.items.overview"
        title="At a glance"
        headingLevel={2}
        collapsible
        defaultOpen={false}
        rows
      >
        {cards.map((card) => (
          <button
            key={card.id}
            type="button"
            className="credentialCard"
            data-tone={card.tone}
            title={card.detail}
            onClick={() => actions.handleCredentialFilterChange(card.filter)}
          >
            <span>{card.label}</span>
            <b>{card.count}</b>
          </button>
        ))}
      </SurfaceSection>
    </>
  );
}
