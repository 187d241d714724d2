/*
 * Draws the filter button of the search field and the menu behind it. The menu mixes two kinds of
 * filter: dimensions, whose values are held in `vm.filters` and changed with `setFilter`, and
 * operators, which are read from the parsed search text and changed with `setOperator`. Choices
 * come partly from fixed lists and partly from the vault, through three hooks that ask the bridge
 * after mounting and begin with nothing. The menu therefore has to work while those lists are
 * empty, and it keeps no copy of what is chosen: each change goes to the presenter and returns as
 * new props.
 */
import type { CollectionView } from '@korvano/shared/bridge/collections.ts';
import type { FacetIndex } from '@korvano/shared/filters/document-facets.ts';
import { parseMultiValue } from '@korvano/shared/filters/document-filter-vocabulary.ts';
import { useEffect, useState } from 'react';
import { useLocation } from 'react-router';
import { getBridge } from '../../../api/bridge.ts';
import { Button } from '../../../components/button.tsx';
import { ToggleChip } from '../../../components/choice-chips.tsx';
import { NativeSelect } from '../../../components/native-select.tsx';
import { PopupPanel } from '../../../components/popup-panel.tsx';
import { formatCount } from '../../shared/formats.ts';
import { TopBarPopup } from '../../workspace/top-bar-popup.tsx';
import {
  DIMENSIONS,
  describeFilterValue,
  FIXED_OPTIONS,
  type FilterDimension,
  type FilterOption,
  MULTIPLE,
  NO_FILTERS,
} from '../presenters/search-filters.ts';
import type { OperatorField } from '../presenters/search-operators.ts';
import type { SearchPresenter } from '../presenters/use-search-page.ts';

/** The counts of an answer that belong to each dimension. */
const FACETS = {
  docTypeFilter: 'docType',
  statusFilter: 'status',
  sourceFilter: 'source',
  expiryBucket: 'expiry',
  scope: 'scope',
} as const satisfies Partial<Record<FilterDimension, string>>;

/** Nobody looks through more; a name that is not among them can be written. */
const MOST_OPTIONS = 200;

/** Narrows the results, from the search field. */
export function SearchFiltersPopover({ state, vm, actions }: SearchPresenter) {
  // Another page may have led here for the filters.
  const { state: arrival } = useLocation();
  // Only the first render reads the arrival state. After that the popup opens and closes by
  // `setOpen` alone, so closing it isn't undone by a later render. The strict comparison also
  // copes with an arrival that carries no state.
  const [isOpen, setOpen] = useState(arrival?.openFilters === true);
  const active = vm.activeFilterChips.length;
  return (
    <TopBarPopup
      icon="tune"
      label={active > 0 ? `Filters, ${active} active` : 'Filters'}
      tooltip="Filters"
      count={active}
      isOpen={isOpen}
      onOpenChange={setOpen}
    >
      <PopupPanel
        title="Filters"
        width={460}
        actions={
          active > 0 ? (
            <Button variant="link" size="sm" onClick={actions.clearFilters}>
              Clear Filters
            </Button>
          ) : null
        }
      >
        <FilterMenu {...{ state, vm, actions }} />
      </PopupPanel>
    </TopBarPopup>
  );
}

function FilterMenu(presenter: SearchPresenter) {
  const { state, vm, actions } = presenter;
  const derived = useDocumentFieldOptions();
  return (
    <div className="searchFilters">
      {DIMENSIONS.map(({ key, label }) => {
        const value = vm.filters[key];
        // Fixed options win over those taken from the vault, and a dimension with neither gets an
        // empty list. `withChosen` then adds chosen values that the list lacks, so a filter set
        // from the address is visible even before the vault has answered.
        const options = withChosen(key, value, FIXED_OPTIONS[key] ?? derived[key] ?? []);
        // A dimension without options is left out altogether, and appears once its options arrive.
        if (options.length === 0) return null;
        // The numbers of a filter that is set tell only of what it let through.
        const counts: Readonly<Record<string, number>> | undefined =
          key in FACETS && value === NO_FILTERS[key]
            ? state.found?.facets[FACETS[key as keyof typeof FACETS]]
            : undefined;
        // Both components take `FilterProps`, so they can be swapped here. When there are counts,
        // a value missing from them is labelled "(0)"; without counts the label stays plain.
        const Filter = MULTIPLE.has(key) ? FilterTags : FilterSelect;
        return (
          <Filter
            key={key}
            label={label}
            value={value}
            emptyValue={NO_FILTERS[key]}
            options={options.map((option) => ({
              value: option.value,
              label: counts ? `${option.label} (${formatCount(counts[option.value] ?? 0)})` : option.label,
            }))}
            onChange={(chosen) => actions.setFilter(key, chosen)}
          />
        );
      })}
      <OperatorFilters {...presenter} />
    </div>
  );
}

/**
 * `value` and the text given to `onChange` have the same form: one value for `FilterSelect`,
 * values joined by commas for `FilterTags`. `emptyValue` stands for no choice in both.
 */
interface FilterProps {
  label: string;
  value: string;
  emptyValue: string;
  options: readonly FilterOption[];
  onChange: (value: string) => void;
}

/**
 * Values may come from an address in another case than the options use, so case is ignored
 * wherever the two are matched.
 */
const isSame = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

function FilterSelect({ label, value, emptyValue, options, onChange }: FilterProps) {
  // A select needs the exact value of one of its options, so the matching option's own spelling is
  // used instead of `value`. Where nothing matches, "Any" is shown.
  return (
    <NativeSelect
      label={label}
      value={options.find((option) => isSame(option.value, value))?.value ?? emptyValue}
      onChange={(change) => onChange(change.target.value)}
    >
      <option value={emptyValue}>Any</option>
      {options.map((option) => (
        <option key={option.value} value={option.value}>
          {option.label}
        </option>
      ))}
    </NativeSelect>
  );
}

/** Several values at once; none of them is any. */
function FilterTags({ label, value, emptyValue, options, onChange }: FilterProps) {
  const chosen = parseMultiValue(value);
  const isChosen = (option: FilterOption) => chosen.some((one) => isSame(one, option.value));
  // A change rebuilds the whole value from the options, in their order and not in the order of
  // clicking. With options A, B and C and C chosen, switching on A gives "A,C". Switching off the
  // last one leaves an empty text, which is replaced by `emptyValue`.
  return (
    <fieldset className="searchFilterTags">
      <legend className="kvFieldLabel">{label}</legend>
      {options.map((option) => (
        <ToggleChip
          key={option.value}
          size="sm"
          label={option.label}
          checked={isChosen(option)}
          onChange={(isOn) =>
            onChange(
              options
                .filter((one) => (one === option ? isOn : isChosen(one)))
                .map((one) => one.value)
                .join(',') || emptyValue,
            )
          }
        />
      ))}
    </fieldset>
  );
}

/**
 * Filters that stand as operators in the text of the search, by what the documents of the vault are about. How many have
 * each is known of the whole vault alone, and would promise more than the search finds.
 */
function OperatorFilters({ vm, actions }: SearchPresenter) {
  const facets = useDocumentFacets();
  const collections = useFilledCollections();
  // Operators are chosen by label, so the folder ids are dropped here and only the names are kept.
  const folders = [...vm.folderNames.values()].map((label) => ({ label }));
  // `keyword` is what `setOperator` is given, while `field` is where the parser puts the
  // operator's value: "person" is set, but `facetPerson` is read. Both must fit the parser for a
  // choice to show up again in its select.
  const filters: readonly {
    readonly keyword: string;
    readonly field: OperatorField;
    readonly label: string;
    readonly options: readonly { readonly label: string }[];
  }[] = [
    { keyword: 'person', field: 'facetPerson', label: 'Person', options: facets?.people ?? [] },
    { keyword: 'subtype', field: 'facetSubtype', label: 'Kind of paper', options: facets?.categories ?? [] },
    { keyword: 'tag', field: 'facetTag', label: 'Tag', options: facets?.tags ?? [] },
    { keyword: 'folder', field: 'folderId', label: 'Folder', options: folders },
    { keyword: 'collection', field: 'collectionId', label: 'Collection', options: collections },
  ];
  return filters.map(({ keyword, field, label, options }) => {
    // The written text is matched without regard to case, so `tag` set to "TAX" selects an option
    // labelled "Tax". A text that matches no option gets an option of its own, and the select
    // shows it as written.
    const written = vm.parsed.overrides[field] ?? '';
    const chosen = options.find((option) => option.label.toLowerCase() === written.toLowerCase());
    // Leaves the select out while its list is empty. The operator in the search text isn't touched
    // by that.
    if (options.length === 0) return null;
    return (
      <NativeSelect
        key={keyword}
        label={label}
        value={chosen?.label ?? written}
        onChange={(change) => actions.setOperator(keyword, change.target.value)}
      >
        <option value="">Any</option>
        {written && !chosen ? <option value={written}>{written}</option> : null}
        {options.slice(0, MOST_OPTIONS).map((option) => (
          <option key={option.label} value={option.label}>
            {option.label}
          </option>
        ))}
      </NativeSelect>
    );
  });
}

/** The people, kinds and tags of the vault, those with the most documents first. */
function useDocumentFacets(): FacetIndex | null {
  // Null until the bridge answers, and also after a failed request, which is ignored.
  // `OperatorFilters` treats null as empty lists.
  const [facets, setFacets] = useState<FacetIndex | null>(null);
  useEffect(() => {
    let isCurrent = true;
    getBridge()
      .vault.listDocumentFacets()
      .then(
        (answer) => {
          if (isCurrent) setFacets(answer);
        },
        () => {},
      );
    // Runs when the component goes away. An answer that arrives later finds `isCurrent` false and
    // is dropped, as the request itself isn't cancelled.
    return () => {
      isCurrent = false;
    };
  }, []);
  return facets;
}

/** The collections in which documents lie. */
function useFilledCollections(): readonly { readonly label: string }[] {
  const [collections, setCollections] = useState<readonly CollectionView[]>([]);
  useEffect(() => {
    let isCurrent = true;
    getBridge()
      .organization.listCollections()
      .then(
        (answer) => {
          if (isCurrent) setCollections(answer);
        },
        () => {},
      );
    return () => {
      isCurrent = false;
    };
  }, []);
  // The full list is held in state and narrowed on each render. A collection with a
  // `documentCount` of 0 is left out, as choosing it would find nothing.
  return collections.filter(({ documentCount }) => documentCount > 0).map(({ name }) => ({ label: name }));
}

/** An address may hold a value that no document has any more. */
function withChosen(
  dimension: FilterDimension,
  value: string,
  options: readonly FilterOption[],
): readonly FilterOption[] {
  // With nothing chosen there is nothing to add, and the options are returned as they came.
  if (value === NO_FILTERS[dimension]) return options;
  const chosen = MULTIPLE.has(dimension) ? parseMultiValue(value) : [value];
  // With "Letter,Memo" chosen and only "letter" on offer, "Letter" matches and "Memo" is added at
  // the end. This matters beyond display: `FilterTags` rebuilds its value from the options alone,
  // so a chosen value missing from them would vanish at the next click on another tag.
  const missing = chosen.filter((one) => !options.some((option) => isSame(option.value, one)));
  if (dimension === 'sortBy') return [];
  return [...options, ...missing.map((one) => ({ value: one, label: describeFilterValue(dimension, one) }))];
}

/** The types and states that the documents of the vault have. */
function useDocumentFieldOptions(): Readonly<Partial<Record<FilterDimension, readonly FilterOption[]>>> {
  // Both lists start empty so that the conversion below can run on the first render, before the
  // bridge has answered.
  const [options, setOptions] = useState({
    docTypes: [] as readonly string[],
    statuses: [] as readonly string[],
  });
  useEffect(() => {
    let isCurrent = true;
    getBridge()
      .vault.listDocumentFieldOptions()
      .then(
        (answer) => {
          // Replaces both lists at once. If the request fails they stay empty, and the menu goes
          // on with the fixed options and whatever is already chosen.
          if (isCurrent) setOptions(answer);
        },
        () => {},
      );
    return () => {
      isCurrent = false;
    };
  }, []);
  const toOptions = (dimension: FilterDimension, values: readonly string[]) =>
    values.map((value) => ({ value, label: describeFilterValue(dimension, value) }));
  // The keys are filter dimensions, because `FilterMenu` looks its options up by dimension. Those
  // not named here come back undefined and fall through to an empty list there.
  return {
    docTypeFilter: toOptions('docTypeFilter', options.docTypes),
    statusFilter: toOptions('statusFilter', options.statuses),
  };
}
