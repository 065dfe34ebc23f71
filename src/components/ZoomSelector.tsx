import { Box } from '@/kit/Box';
import { classNames } from '@/kit/htmlEnhancer';
import { Label } from '@/kit/Label';
import { translate } from '@/platform/texts';
import './ZoomSelector.css';

interface ZoomChoice {
  name: string;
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
  const choices = Object.entries<ZoomChoice>(zoomSelectors) as [Key, ZoomChoice][];
  return (
    <Box
      role="group"
      aria-label={translate('ZOOM_TO')}
      flexDirection="column"
      alignItems="flex-end"
      gap={1}
      data-testid="zoomSelector"
    >
      <Label size="small" color="medium-gray">
        {translate('ZOOM_TO')}
      </Label>
      <Box className="tvx-zoom">
        {choices.map(([key, { name, selected }]) => (
          <button
            key={key}
            type="button"
            aria-pressed={selected}
            data-testid={`zoomSelector-${name}`}
            className={classNames('tvx-zoom__choice', selected && 'tvx-zoom__choice--current')}
            onClick={() => onSelectorClicked(key)}
          >
            {name}
          </button>
        ))}
      </Box>
    </Box>
  );
}
