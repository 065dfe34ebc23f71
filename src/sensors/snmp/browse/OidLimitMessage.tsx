import { useAnswer } from '@/api/useAnswer';
import { sensorBudget } from '../../budget/sensorBudget';
import { translate } from '../snmpSensors.texts';
import './OidLimitMessage.css';

/** Who adds one value after the other sees how many are left for the site. */
export function OidLimitMessage({ agentId }: { agentId: number }) {
  const { answer: budget } = useAnswer(sensorBudget(agentId));
  if (!budget) return null;
  const { used, limit } = budget;
  return <p className="tvx-oid-limit">{translate('ADD_SNMP.LIMIT', { used, limit })}</p>;
}
