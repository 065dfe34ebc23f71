import type { ReactNode } from 'react';
import { MenuButton } from '@/components/MenuButton';
import { classNames } from '@/kit/htmlEnhancer';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { Tab, Tabs } from '@/kit/Tabs';
import { figure } from '@/platform/figures';
import { Breadcrumbs, type Crumb } from '../Breadcrumbs';
import { StripPlace } from '../ScreenStrip';
import './TabsHeader.css';

interface HeaderTab<Key> {
  key: Key;
  label: string;
  count?: number | undefined;
}

interface TabsHeaderProps<Key> {
  title: string;
  /** Before the title. */
  icon?: IconName;
  /** What it is, in a word behind the title. */
  hint?: string;
  tabs?: readonly HeaderTab<Key>[];
  selected?: Key;
  onSelect?: (key: Key) => void;
  /** The way up, from the top down. It takes the place of the menu's button on phones. */
  path?: Crumb[];
  /** Behind the title. */
  children?: ReactNode;
  'data-testid'?: string;
}

/** The name of a screen above its tabs, and what lasts below them. */
export function TabsHeader<Key extends string>({
  title,
  icon,
  hint,
  tabs = [],
  selected,
  onSelect,
  path,
  children,
  'data-testid': testId,
}: TabsHeaderProps<Key>) {
  return (
    <>
      <header
        data-testid={testId}
        className={classNames(
          'tvx-tabs-header',
          path && 'tvx-tabs-header--below',
          !path && tabs.length > 1 && 'tvx-tabs-header--beside',
        )}
      >
        {path && <Breadcrumbs path={path} current={title} />}
        <div className="tvx-tabs-header__title">
          {!path && <MenuButton />}
          {icon && <SvgIcon iconName={icon} size={2} className="tvx-tabs-header__icon" />}
          <h1>{title}</h1>
          {hint && <small>{hint}</small>}
          {children}
        </div>
        {tabs.length > 1 && (
          <Tabs
            px="none"
            py="none"
            gap="lg"
            aria-label={title}
            value={tabs.findIndex(({ key }) => key === selected)}
            onChange={(index) => tabs[index] && onSelect?.(tabs[index].key)}
          >
            {tabs.map(({ key, label, count }) => (
              <Tab key={key} label={label}>
                {count !== undefined && <small>{figure(count)}</small>}
              </Tab>
            ))}
          </Tabs>
        )}
      </header>
      <StripPlace />
    </>
  );
}
