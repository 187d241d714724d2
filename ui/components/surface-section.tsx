import './surface-section.css';
import {
  type ComponentProps,
  type ElementType,
  type MouseEvent,
  type ReactNode,
  useId,
  useState,
} from 'react';
import { Badge } from './badge.tsx';
import { classNames } from './class-names.ts';
import { Icon } from './icon.tsx';
import { rememberSectionOpen, wasSectionOpen } from './open-sections.ts';

export interface SurfaceSectionProps extends Omit<ComponentProps<'section'>, 'title' | 'id'> {
  /** Stable: links to the section and its remembered open state go by it. */
  id?: string;
  title: ReactNode;
  headingLevel?: 1 | 2 | 3 | 4 | 5 | 6;
  description?: ReactNode;
  /** A small line above the title. */
  eyebrow?: ReactNode;
  /** Stands before the title: an icon. */
  leading?: ReactNode;
  titleBadge?: ReactNode;
  count?: ReactNode;
  /** A number or a text becomes a second badge; an element is shown as it is. */
  meta?: ReactNode;
  /** Controls at the header's end. */
  actions?: ReactNode;
  /** A block between the header and the body. */
  headerExtra?: ReactNode;
  collapsible?: boolean;
  defaultOpen?: boolean;
  onOpenChange?: (isOpen: boolean) => void;
  /** `card` stands on a page, `plain` inside another surface. */
  variant?: 'card' | 'plain';
  /** Room around the body, for text and forms. */
  padded?: boolean;
  /** The body is a list of rows with lines between them. */
  rows?: boolean;
  /** Lets menus and shadows reach out of the section. */
  allowOverflow?: boolean;
  as?: ElementType;
  headerClassName?: string;
  bodyClassName?: string;
}

const INTERACTIVE =
  'a, button, input, select, textarea, label, summary, [role="button"], [role="link"], [role="checkbox"], [role="switch"], [role="menuitem"], [tabindex], [contenteditable="true"], [draggable="true"]';

/** A titled section, the common frame of panels and cards in pages. */
export function SurfaceSection({
  id = '',
  title,
  headingLevel = 3,
  description,
  eyebrow,
  leading,
  titleBadge,
  count,
  meta,
  actions,
  headerExtra,
  collapsible = false,
  defaultOpen = true,
  onOpenChange,
  variant = 'card',
  padded = false,
  rows = false,
  allowOverflow = false,
  as: Element = 'section',
  className,
  headerClassName,
  bodyClassName,
  children,
  ...rest
}: SurfaceSectionProps) {
  const ownId = useId();
  const hasBody = children != null && children !== false;
  const isCollapsible = collapsible && hasBody;
  const [isOpen, setOpen] = useState(() => !isCollapsible || (wasSectionOpen(id) ?? defaultOpen));
  const isExpanded = isOpen || !isCollapsible;
  const bodyId = `${id || ownId}-body`;
  const Heading = `h${headingLevel}` as const;

  const toggle = () => {
    setOpen(!isOpen);
    rememberSectionOpen(id, !isOpen);
    onOpenChange?.(!isOpen);
  };
  const toggleFromHeader = (event: MouseEvent<HTMLElement>) => {
    const control = (event.target as globalThis.Element).closest(INTERACTIVE);
    // A click inside a popup that a header control opened arrives here as well, through React's tree.
    const isInHeader = event.currentTarget.contains(event.target as Node);
    const isOnControl = control != null && event.currentTarget.contains(control);
    if (isInHeader && !isOnControl && !event.defaultPrevented) toggle();
  };

  return (
    <Element
      {...rest}
      className={classNames('kvSurface', className)}
      data-section-id={id || undefined}
      data-collapsible={isCollapsible || undefined}
      data-body={hasBody || undefined}
      data-expanded={isCollapsible ? isExpanded : undefined}
      data-variant={variant}
      data-overflow={allowOverflow || undefined}
    >
      <header
        className={classNames('kvSurfaceHeader', headerClassName)}
        onClick={isCollapsible ? toggleFromHeader : undefined}
      >
        {leading ? <span className="kvSurfaceLeading">{leading}</span> : null}
        <div className="kvSurfaceTitles">
          {eyebrow ? <p className="kvEyebrow">{eyebrow}</p> : null}
          <div className="kvSurfaceTitleRow">
            <Heading className="kvSurfaceTitle">
              {isCollapsible ? (
                <button
                  type="button"
                  className="kvSurfaceToggle"
                  aria-expanded={isExpanded}
                  aria-controls={bodyId}
                  onClick={toggle}
                >
                  {title}
                  <Icon name="expand_more" />
                </button>
              ) : (
                title
              )}
            </Heading>
            {titleBadge}
          </div>
          {description ? <p className="kvSurfaceDescription">{description}</p> : null}
        </div>
        <HeaderBadges count={count} meta={meta} />
        {actions ? <div className="kvSurfaceActions">{actions}</div> : null}
      </header>
      {headerExtra}
      {hasBody ? (
        <div
          id={bodyId}
          hidden={!isExpanded}
          className={classNames('kvSurfaceBody', bodyClassName)}
          data-padded={padded || undefined}
          data-rows={rows || undefined}
        >
          {children}
        </div>
      ) : null}
    </Element>
  );
}

function HeaderBadges({ count, meta }: { count: ReactNode; meta: ReactNode }) {
  const hasCount = isShown(count);
  const hasMeta = isShown(meta);
  if (!hasCount && !hasMeta) return null;
  const isPlainMeta = typeof meta === 'number' || typeof meta === 'string';
  return (
    <div className="kvSurfaceBadges">
      {hasCount ? <Badge tone="count">{count}</Badge> : null}
      {hasMeta && isPlainMeta ? <Badge tone="count">{meta}</Badge> : null}
      {hasMeta && !isPlainMeta ? meta : null}
    </div>
  );
}

function isShown(node: ReactNode): boolean {
  return node != null && node !== false && node !== '';
}
