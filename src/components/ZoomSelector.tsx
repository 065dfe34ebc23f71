/*
 * Turns a record of named periods into a row of segments, and hands the key of the clicked one
 * back to the caller.
 */
import { translate } from '@/kit/chart/chart.texts';
import { Segments } from '@/kit/Segments';

interface ZoomChoice {
  name: string;
  /**
   * Should be true for one choice at most: the first marked one wins, and with none marked no
   * value is passed.
   */
  selected: boolean;
}

interface ZoomSelectorProps<Key extends string> {
  zoomSelectors: Record<Key, ZoomChoice>;
  onSelectorClicked: (key: Key) => void;
}

/** The periods that a chart can show. The caller marks the chosen one. */
export function ZoomSelector<Key extends string>({
  zoomSelectors,
  onSelectorClicked,
}: ZoomSelectorProps<Key>) {
  // Object.entries types its keys as plain strings; the cast restores Key, which onSelectorClicked
  // expects.
  const entries = Object.entries<ZoomChoice>(zoomSelectors) as [Key, ZoomChoice][];
  return (
    <Segments
      title={translate('CHART.ZOOM_TO')}
      data-testid="zoomSelector"
      choiceTestId="zoomSelector"
      choices={entries.map(([value, { name }]) => ({ value, label: name }))}
      value={entries.find(([, { selected }]) => selected)?.[0]}
      onChange={onSelectorClicked}
    />
  );
}
