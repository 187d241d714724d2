import type { Page } from '@korvano/platform/window.ts';
import type { PreferencesService } from '../config/preferences/preferences-service.ts';
import { ZOOM_LEVEL_KEY, ZOOM_LEVEL_MAX, ZOOM_LEVEL_MIN } from '../config/preferences/registry.ts';

type ZoomedPage = Pick<Page, 'isDestroyed' | 'getZoomLevel' | 'setZoomLevel'>;

/** What the stored zoom level means for a window. A page that is being torn down is left alone. */
export class WindowZoomController {
  readonly #preferences: Pick<PreferencesService, 'get' | 'snapshot' | 'set'>;

  constructor(preferences: Pick<PreferencesService, 'get' | 'snapshot' | 'set'>) {
    this.#preferences = preferences;
  }

  /** 0 when none is stored. */
  currentLevel(): number {
    return Number(this.#preferences.get(ZOOM_LEVEL_KEY));
  }

  /** Whether the person ever chose a level, the standard one included. */
  hasExplicitChoice(): boolean {
    return Object.hasOwn(this.#preferences.snapshot(), ZOOM_LEVEL_KEY);
  }

  applyTo(page: ZoomedPage | undefined): number | undefined {
    return show(page, this.currentLevel());
  }

  /** Stores the level as the preferences bring it into range, shows it, and returns it. */
  setLevel(page: ZoomedPage | undefined, level: number): number {
    const stored = this.#store(level) ?? this.currentLevel();
    show(page, stored);
    return stored;
  }

  nudge(page: ZoomedPage | undefined, delta: number): number {
    return this.setLevel(page, this.currentLevel() + delta);
  }

  reset(page: ZoomedPage | undefined): number {
    return this.setLevel(page, 0);
  }

  /** Stores the level that the page shows now, without changing the page. */
  rememberCurrent(page: ZoomedPage | undefined): number | undefined {
    const level = page && !page.isDestroyed() ? page.getZoomLevel() : Number.NaN;
    return Number.isFinite(level) ? this.#store(level) : undefined;
  }

  canNudge(delta: number): boolean {
    const level = this.currentLevel() + delta;
    return level >= ZOOM_LEVEL_MIN && level <= ZOOM_LEVEL_MAX;
  }

  #store(level: number): number | undefined {
    const result = this.#preferences.set(ZOOM_LEVEL_KEY, level);
    return result.applied ? Number(result.value) : undefined;
  }
}

export function createWindowZoomController({
  preferences,
}: {
  preferences: Pick<PreferencesService, 'get' | 'snapshot' | 'set'>;
}): WindowZoomController {
  return new WindowZoomController(preferences);
}

function show(page: ZoomedPage | undefined, level: number): number | undefined {
  if (!page || page.isDestroyed()) return undefined;
  page.setZoomLevel(level);
  return level;
}
