/*
 * Draws one measurement as a card row, with the value and its unit inside a cell that offers the
 * actions. The path and label of the measurement stand in for the column that the cell expects.
 */
import { aboutVariable, keepsHistory } from '@/components/variables/aboutVariable';
import { WithCallToActionCell } from '@/components/variables/WithCallToActionCell';
import { CardRow } from '@/kit/cards/CardRow';
import type { Measurement } from './siteMeasurements';

interface MeasurementRowProps {
  variable: Measurement;
  unit: string;
  siteId: number;
  siteName: string;
}

/** One measured value of a site, with its history and who is told about it. */
export const MeasurementRow = ({ variable, unit, siteId, siteName }: MeasurementRowProps) => {
  const { path, label, value } = variable;
  // The order of props matters: fields from aboutVariable override those before the spread, and
  // the ones after it override aboutVariable.
  return (
    <CardRow name={label}>
      <div>
        <WithCallToActionCell
          agentId={siteId}
          entityDisplayName={siteName}
          columnId={path}
          columnLabel={label ?? ''}
          columnUnit={unit}
          {...aboutVariable(variable)}
          renderHistoryButton={keepsHistory(variable)}
          hasMonitoringProfileBound={variable.has_monitoring_profile}
          justifyContent="flex-end"
        >
          {value} {unit}
        </WithCallToActionCell>
      </div>
    </CardRow>
  );
};
