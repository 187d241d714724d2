import type { ToolInput } from '@korvano/shared/bridge/document-ops.ts';
import { parsePageList, writePageList } from '@korvano/shared/document-ops/page-ranges.ts';
import { Skeleton } from '../../../components/skeleton.tsx';
import { usePageImages } from '../presenters/use-page-images.ts';

interface PagePickerProps {
  input: ToolInput;
  password: string;
  /** A page list, as it is typed; an empty one stands for every page. */
  value: string;
  onChange: (value: string) => void;
}

/** Pages chosen by their looks. */
export function PagePicker({ input, password, value, onChange }: PagePickerProps) {
  const { status, pageCount, images } = usePageImages(input, password);
  if (status === 'error' || status === 'tooMany' || pageCount < 2) return null;
  const chosen = new Set(pagesOf(value, pageCount));
  const toggle = (page: number) => {
    const next = new Set(chosen);
    if (!next.delete(page)) next.add(page);
    // Every page and none are both written as nothing: a tool for no page makes no sense.
    onChange(next.size === pageCount ? '' : writePageList([...next].sort((one, other) => one - other)));
  };
  return (
    <fieldset className="toolPagePicker">
      <legend>Pages it goes on</legend>
      <ul className="toolPages">
        {Array.from({ length: pageCount }, (_, page) => (
          <li key={page}>
            <label data-chosen={chosen.has(page) || undefined}>
              <input
                type="checkbox"
                aria-label={`Page ${page + 1}`}
                checked={chosen.has(page)}
                onChange={() => toggle(page)}
              />
              {images.has(page + 1) ? <img src={images.get(page + 1)} alt="" /> : <Skeleton shape="block" />}
            </label>
            <span>{page + 1}</span>
          </li>
        ))}
      </ul>
    </fieldset>
  );
}

function pagesOf(list: string, pageCount: number): number[] {
  try {
    return parsePageList(list, pageCount);
  } catch {
    return [];
  }
}
