/*
 * Draws measured values as rows, the value with its unit first and its time below, in the order in
 * which the caller passes them. The caller decides how a time reads.
 */
import { Box } from '@/kit/Box';
import { Label } from '@/kit/Label';
import { unitParser } from '@/kit/values/unitParser';
import { translate } from './components.texts';
import './TimeSeriesList.css';

interface TimeSeriesListProps {
  /**
   * The timestamp is also the React key of its row, so it has to be unique within the list.
   */
  timeSeries: readonly { value: unknown; timestamp: string }[];
  variableUnit?: string | null;
  timestampFormatter: (timestamp: string) => string;
}

/** The values of a variable, with the time of each. */
export function TimeSeriesList({
  timeSeries,
  variableUnit,
  timestampFormatter,
}: TimeSeriesListProps) {
  // The text for an empty list has the same test id as the list, so finding that id doesn't prove
  // that there are values.
  if (timeSeries.length === 0) {
    return (
      <Box height="100%" center="both" data-testid="timeSeriesList">
        <Label color="dark-gray">{translate('NO_FETCHED_DATA')}</Label>
      </Box>
    );
  }
  return (
    <Box Component="ul" flexDirection="column" height="100%" data-testid="timeSeriesList">
      {timeSeries.map(({ value, timestamp }) => (
        <li key={timestamp} className="tvx-time-series__row">
          <Label fontStyle="bold" wordBreak="breakWord">
            {unitParser(value, variableUnit)}
          </Label>
          <Label size="small" color="medium-gray">
            {timestampFormatter(timestamp)}
          </Label>
        </li>
      ))}
    </Box>
  );
}
