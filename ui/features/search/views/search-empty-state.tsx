/*
 * Picks one message for a page without results, going from the most pressing state to the most
 * general: still searching, failed, nothing in the vault, and finally nothing matched. The order
 * matters, because each later branch relies on the earlier ones having been ruled out. What can be
 * offered as a way out depends on whether there are plain words to shorten and filters to clear.
 */
import { Button } from '../../../components/button.tsx';
import { EmptyState } from '../../../components/empty-state.tsx';
import { LinkButton } from '../../../components/link-button.tsx';
import { describeUnanswered } from '../presenters/match-words.ts';
import type { SearchPresenter } from '../presenters/use-search-page.ts';

/** What stands in the place of the results while there are none. */
export function SearchEmptyState({ state: { found, error, isPending }, vm, actions }: SearchPresenter) {
  // Looks at the plain words alone, so a search made up only of operators or filters isn't offered
  // fewer terms.
  const canBroaden = vm.parsed.plainQuery !== '';
  const hasFilters = vm.activeFilterChips.length > 0;
  // Comes before the error, so that trying again shows the loading message even if the former
  // error is still set.
  if (isPending) return <EmptyState variant="loading" message="Searching your vault." />;
  if (error)
    return (
      <EmptyState
        variant="error"
        title="Search could not run"
        message={error}
        action={
          <>
            <Button onClick={actions.searchAgain}>Try again</Button>
            {canBroaden ? (
              <Button variant="secondary" onClick={actions.broadenSearch}>
                Search With Fewer Terms
              </Button>
            ) : null}
          </>
        }
      />
    );
  // Has to come before the general case, since advice on words or filters is no use when there are
  // no documents.
  if (vm.isVaultEmpty)
    return (
      <EmptyState
        icon="upload_file"
        title="Nothing here yet"
        message="Documents that you import are read on this computer, and found here by everything that stands in them."
        action={<LinkButton to="/vault?import=1">Import Documents</LinkButton>}
      />
    );
  // Without a result there is no answer to judge, and this stays false. When true, it takes
  // precedence over the message about filters.
  const isUnanswered = found !== null && describeUnanswered(found.answer) !== null;
  // With a filter and no plain words, the icon blames the filters and the buttons are "Clear
  // Filters" and "Show All Items". With both a filter and words, the icon is the search one and
  // all three buttons appear.
  return (
    <EmptyState
      icon={hasFilters && !canBroaden ? 'filter_alt_off' : 'search'}
      title="No matching items"
      message={
        isUnanswered
          ? 'Change the words of your search, or look through all documents.'
          : hasFilters
            ? 'Your filters let no document through. Clear them, or change the words of your search.'
            : 'Try fewer words, another word for the same thing, or the name of whoever sent it.'
      }
      action={
        <>
          {hasFilters ? <Button onClick={actions.clearFilters}>Clear Filters</Button> : null}
          {canBroaden ? (
            <Button variant="secondary" onClick={actions.broadenSearch}>
              Use Fewer Terms
            </Button>
          ) : null}
          <Button variant="secondary" onClick={actions.showAll}>
            Show All Items
          </Button>
        </>
      }
    />
  );
}
