import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from './columns.texts';
import './SensorCost.css';

/** What each device takes from the sensors of its site. */
export const SensorCost = ({ count = 0 }: { count?: number | undefined }) =>
  count > 0 && (
    <p className="tvx-columns-cost">
      <SvgIcon iconName="radio-chart" size={1} />
      {translate('MODALS.MANAGE_COLUMNS.METRICS_CONSUMPTION.SUBTITLE', { count })}
    </p>
  );
