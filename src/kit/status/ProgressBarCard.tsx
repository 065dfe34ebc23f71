/*
 * Turns a used quantity and its maximum into a bar with the two counts below it. One percentage,
 * worked out here, decides both how far the bar is filled and which of the two colours it has. The
 * bar's own text is switched off because the counts are shown, which leaves the percentage as its
 * label for screen readers.
 */
import { Box } from '../Box';
import { Button } from '../Button';
import type { ColorName } from '../colors';
import { translate } from '../kit.texts';
import { Label } from '../Label';
import { SvgIcon } from '../SvgIcon';
import { ProgressBar } from './ProgressBar';
import './ProgressBarCard.css';

interface ProgressBarCardProps {
  /**
   * Left out, both counts are 0, and the card shows an empty bar and "0/0".
   */
  quantity?: number | undefined;
  maxQuantity?: number | undefined;
  title?: string | undefined;
  /**
   * Unlike the title, an empty subtitle keeps its label, which holds the quantity at the far end
   * of the row.
   */
  subTitle?: string | undefined;
  progressBarColor?: ColorName | undefined;
  /** The colour from `percentageThreshold` per cent on. */
  progressBarFilledColor?: ColorName | undefined;
  /**
   * Reaching it is enough: 10 of 10 gives 100, which is not below 100, so the filled colour is
   * used.
   */
  percentageThreshold?: number | undefined;
  width?: number | string | undefined;
  /** Adds one more; without it there is no button. */
  onClick?: (() => void) | undefined;
}

/** How much of an allowance is used. */
export function ProgressBarCard({
  quantity = 0,
  maxQuantity = 0,
  title = '',
  subTitle = '',
  progressBarColor = 'light-blue',
  progressBarFilledColor = 'offline',
  percentageThreshold = 100,
  width = '100%',
  onClick,
}: ProgressBarCardProps) {
  // Without a maximum above 0 the division could give NaN or Infinity, so the result is 0.
  // `toFixed` returns a string, hence the outer `Number`: 1 of 3 gives 33.33. The threshold is
  // compared with the rounded value.
  const percentage = maxQuantity > 0 ? Number(((quantity / maxQuantity) * 100).toFixed(2)) : 0;
  return (
    <Box flexDirection="column" gap={3} data-testid="progress-bar-card" style={{ width }}>
      {title && (
        <Label color="dark-gray" data-testid="progress-bar-title">
          {title}
        </Label>
      )}
      <Box alignItems="center" gap={3}>
        <div className="tvx-progress-card__usage">
          <ProgressBar
            filledPercentage={percentage}
            showPercentage={false}
            fillColor={percentage < percentageThreshold ? progressBarColor : progressBarFilledColor}
          />
          <Box justifyContent="space-between" gap="sm">
            <Label size="light" color="medium-gray" ellipsis>
              {subTitle}
            </Label>
            <Label size="light" fontStyle="bold" data-testid="progress-bar-quantity">
              {`${quantity}/${maxQuantity}`}
            </Label>
          </Box>
        </div>
        {onClick && (
          <Button
            type="option"
            variant="positive"
            aria-label={translate('KIT.ADD')}
            data-testid="progress-bar-action-button"
            onClick={onClick}
          >
            <SvgIcon iconName="plus" />
          </Button>
        )}
      </Box>
    </Box>
  );
}
