import { useMediaQuery } from '@/components/useMediaQuery';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { Tab, Tabs } from '@/kit/Tabs';

interface MenuTabItem {
  label: string;
  icon?: IconName | undefined;
  /** Offered at all. */
  active: boolean;
  /** Called when it is chosen. */
  click?: (() => void) | undefined;
}

interface MenuTabProps<Key extends string> {
  tabs: Record<Key, MenuTabItem>;
  value: Key;
  onChange: (menu: Key) => void;
  isVisible?: boolean | undefined;
  /** It stands in a side panel, where there is little room. */
  isNarrowView?: boolean | undefined;
}

/** More have no room in one row of a phone, and never anywhere. */
const MOST_NARROW = 5;
const MOST = 9;

/** The tabs of a screen that has many. `useSelectedTab` keeps the selected one in the address. */
export function MenuTab<Key extends string>({
  tabs,
  value,
  onChange,
  isVisible = true,
  isNarrowView = false,
}: MenuTabProps<Key>) {
  const isNarrow = useMediaQuery('(max-width: 767.9px)') || isNarrowView;
  const shown = (Object.entries(tabs) as [Key, MenuTabItem][]).filter(([, { active }]) => active);
  const hasTwoRows = shown.length > (isNarrow ? MOST_NARROW : MOST);
  const columns = Math.ceil(shown.length / 2);
  function choose(index: number) {
    const [menu, tab] = shown[index] ?? [value];
    onChange(menu);
    tab?.click?.();
  }
  if (!isVisible) return null;
  return (
    <Tabs
      px="none"
      py="none"
      value={shown.findIndex(([menu]) => menu === value)}
      onChange={choose}
      {...(hasTwoRows && {
        alignment: 'grid',
        gap: 'xs',
        style: { gridTemplateColumns: `repeat(${columns}, minmax(0, auto))` },
      })}
    >
      {shown.map(([menu, { label, icon }]) => (
        <Tab key={menu} label={label} leftIcon={icon && <SvgIcon iconName={icon} size="small" />} />
      ))}
    </Tabs>
  );
}
