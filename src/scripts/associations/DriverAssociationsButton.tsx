import { useSelector } from 'react-redux';
import type { RootState } from '@/domain/core/store';
import { translate } from '../scripts.texts';
import { customDriverAssociationsSelectors } from './associationsSelectors';

/** On how many devices a script runs. */
export function DriverAssociationsButton({ driver }: { driver: { id: number } }) {
  const count = useSelector(
    (state: RootState) =>
      customDriverAssociationsSelectors.selectAssociationsByDriverId(state, driver.id).length,
  );
  if (count === 0) return null;
  return (
    <span data-testid="associated-devices">
      {translate('SCRIPTED_INTEGRATIONS.ASSOCIATIONS.ASSOCIATED_TO_DEVICES', { number: count })}
    </span>
  );
}
