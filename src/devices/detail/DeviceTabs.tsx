/*
 * Draws the tabs of a device and reports a click through `onSelect`; the choice itself stays with
 * the parent and comes back as `selected`. Only the selected tab can be reached with the Tab key,
 * and `listKeys` handles the keys pressed within the list. Whether the list folds is told to the
 * stylesheet by class names, and the length of a row by a custom property.
 */
import { type CSSProperties, type RefObject, useLayoutEffect, useRef } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { horizontal, listKeys } from '@/kit/listKeys';
import { SvgIcon } from '@/kit/SvgIcon';
import { useDevice, useDeviceHost } from './DeviceHost';
import { translate } from './detail.texts';
import type { DeviceTab, DeviceTabKey } from './deviceParts';
import './DeviceTabs.css';

const MOST_IN_ONE_ROW = 5;
const MOST_ANYWHERE = 9;

interface DeviceTabsProps {
  tabs: Pick<DeviceTab, 'key' | 'label' | 'purpose'>[];
  selected: DeviceTabKey;
  onSelect: (tab: DeviceTabKey) => void;
}

/** Two rows where one would not do: nothing scrolls sideways. */
export function DeviceTabs({ tabs, selected, onSelect }: DeviceTabsProps) {
  const { isNarrowView } = useDeviceHost();
  const locked = useDevice((device) =>
    tabs.filter(({ purpose }) => purpose && device.isLocked(purpose)).map(({ key }) => key),
  );
  const list = useFollowedLink(selected);
  // Stands below the hooks, because React needs them called in the same order at each render.
  if (tabs.length < 2) return null;
  // Ten tabs fold everywhere, six to nine only in a narrow view, five never. Rows are rounded up:
  // seven tabs give four to a row.
  const folds = tabs.length > MOST_ANYWHERE || (isNarrowView && tabs.length > MOST_IN_ONE_ROW);
  return (
    <div
      ref={list}
      role="tablist"
      aria-label={translate('DEVICE.DETAILS.TABS')}
      className={classNames(
        'tvx-device-tabs',
        folds && 'tvx-device-tabs--folded',
        tabs.length > MOST_IN_ONE_ROW && 'tvx-device-tabs--folds-on-phones',
      )}
      style={{ '--tvx-tabs-in-row': Math.ceil(tabs.length / 2) } as CSSProperties}
      onKeyDown={(event) => listKeys(event, '[role="tab"]', horizontal)}
    >
      {tabs.map(({ key, label }) => (
        <button
          key={key}
          type="button"
          role="tab"
          aria-selected={key === selected}
          tabIndex={key === selected ? 0 : -1}
          title={locked?.includes(key) ? translate('DEVICE.DETAILS.LOCKED') : undefined}
          onClick={() => onSelect(key)}
        >
          {translate(label)}
          {locked?.includes(key) && <SvgIcon iconName="lock" size="small" />}
        </button>
      ))}
    </div>
  );
}

/** A link that leads from one tab to another goes with its tab: the focus is then at the tab that it led to. */
function useFollowedLink(selected: DeviceTabKey): RefObject<HTMLDivElement | null> {
  const list = useRef<HTMLDivElement>(null);
  const shown = useRef(selected);
  useLayoutEffect(() => {
    const page = list.current?.ownerDocument;
    // Focus falls back to the body when the focused link is removed; focus that stands elsewhere
    // is left alone. At the first render both keys are equal, so opening a device takes no focus.
    if (shown.current !== selected && page?.activeElement === page?.body) {
      list.current?.querySelector<HTMLElement>('[aria-selected="true"]')?.focus();
    }
    shown.current = selected;
  }, [selected]);
  return list;
}
