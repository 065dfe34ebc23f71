import type { ReactNode } from 'react';
import { MenuButton } from '@/components/MenuButton';
import { Tab, Tabs } from '@/kit/Tabs';
import { StripPlace } from '../ScreenStrip';
import './TabsHeader.css';

interface HeaderTab<Key> {
  key: Key;
  label: string;
  count?: number | undefined;
}

interface TabsHeaderProps<Key> {
  title: string;
  tabs: readonly HeaderTab<Key>[];
  selected: Key;
  onSelect: (key: Key) => void;
  /** Behind the title. */
  children?: ReactNode;
}

/** The name of a screen above its tabs, and what lasts below them. */
export function TabsHeader<Key extends string>({
  title,
  tabs,
  selected,
  onSelect,
  children,
}: TabsHeaderProps<Key>) {
  return (
    <>
      <header className="tvx-tabs-header">
        <div className="tvx-tabs-header__title">
          <MenuButton />
          <h1>{title}</h1>
          {children}
        </div>
        {tabs.length > 1 && (
          <Tabs
            px="none"
            py="none"
            gap="lg"
            aria-label={title}
            value={tabs.findIndex(({ key }) => key === selected)}
            onChange={(index) => tabs[index] && onSelect(tabs[index].key)}
          >
            {tabs.map(({ key, label, count }) => (
              <Tab key={key} label={label}>
                {count !== undefined && <small>{count}</small>}
              </Tab>
            ))}
          </Tabs>
        )}
      </header>
      <StripPlace />
    </>
  );
}
