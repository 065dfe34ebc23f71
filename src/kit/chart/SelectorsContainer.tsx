/*
 * Offers period names as segments. Each name is both value and label, so onChange receives the
 * text that was pressed, and the names have to differ from one another.
 */
import { Segments } from '../Segments';
import { translate } from './chart.texts';

interface SelectorsContainerProps {
  selectors: readonly string[];
  activeSelector: string | undefined;
  onChange(selector: string): void;
  title?: string;
}

/** Named periods that a chart zooms to. */
export function SelectorsContainer({
  selectors,
  activeSelector,
  onChange,
  title = translate('CHART.ZOOM_TO'),
}: SelectorsContainerProps) {
  return (
    <Segments
      title={title}
      data-testid="selectorsContainer"
      choiceTestId="selector"
      choices={selectors.map((text) => ({ value: text, label: text }))}
      value={activeSelector}
      onChange={onChange}
    />
  );
}
