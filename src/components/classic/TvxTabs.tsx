/*
 * Shows the panel of the selected tab below a row of titles; the caller holds the selection.
 * Outside, tabs go by id, while the kit's row counts positions among those that are not disabled,
 * so both directions are translated here.
 */
import { type ReactNode, useState } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { Tab, Tabs } from '@/kit/Tabs';
import './TvxTabs.css';

interface TvxTabsProps {
  tabs: Record<string, { label: string; content: ReactNode; disabled?: boolean }>;
  /** The id of the selected tab. */
  value: string;
  onChange: (id: string) => void;
  slideEnabled?: boolean;
}

/** Tabs with what they show. One that stands alone has no title. */
export function TvxTabs({ tabs, value, onChange, slideEnabled = false }: TvxTabsProps) {
  const shown = Object.entries(tabs).filter(([, { disabled }]) => !disabled);
  // It is -1 when the value names a disabled or unknown tab.
  const index = shown.findIndex(([id]) => id === value);
  const [last, setLast] = useState({ index, side: '' });
  // Set while rendering, so React starts over with the new side before it paints; the condition
  // keeps this from looping. Going from index 0 to 1 gives 'right', back again 'left', and the
  // first panel has no side.
  if (last.index !== index) setLast({ index, side: index < last.index ? 'left' : 'right' });
  return (
    <>
      {shown.length > 1 && (
        <Tabs
          px="none"
          py="none"
          mb="md"
          value={index}
          onChange={(next) => onChange(shown[next]?.[0] ?? value)}
        >
          {shown.map(([id, { label }]) => (
            <Tab key={id} label={label} />
          ))}
        </Tabs>
      )}
      <div
        key={value}
        role="tabpanel"
        className={classNames(slideEnabled && last.side && `tvx-tabs__panel--from-${last.side}`)}
      >
        {tabs[value]?.content}
      </div>
    </>
  );
}
