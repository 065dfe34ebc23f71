/*
 * Draws a card with a badge for each of the first sensors and the buttons that lead to the rest.
 * It keeps no state: a click on a badge hands the sensor's id to `onDelete`, both buttons call
 * `onAdd`, and the badges change only when the parent passes other `sensors`.
 */
import { Button } from '@/kit/Button';
import { ActionBadge } from '@/kit/cards/ActionBadge';
import { TitledCard } from '@/kit/cards/TitledCard';
import { SvgIcon } from '@/kit/SvgIcon';
import type { RunningSensor } from './deviceSensors';
import { translate } from './deviceTable.texts';
import '../panels/PanelBadges.css';

interface SensorsPanelCardProps {
  title: string;
  description: string;
  worksWith: string;
  sensors: readonly Pick<RunningSensor, 'id' | 'name'>[];
  /**
   * Serves the button to see all as well as the one to add, so what it opens has to suit both.
   */
  onAdd: () => void;
  onDelete: (id: number) => void;
  /**
   * Hides the add button alone: badges can still be clicked and the button to see all still
   * appears.
   */
  canAdd?: boolean;
}

/**
 * With 12 sensors the card counts 12, draws 10 badges and offers to see all; with exactly 10 that
 * button stays away.
 */
const SHOWN = 10;

/** The sensors of one kind that run on a device. */
export const SensorsPanelCard = ({
  title,
  description,
  worksWith,
  sensors,
  onAdd,
  onDelete,
  canAdd = true,
}: SensorsPanelCardProps) => (
  <TitledCard title={title} count={sensors.length} hint={description}>
    <p>{translate('SENSORS_PANEL.WORKS_WITH', { worksWith })}</p>
    <div className="tvx-panel-badges">
      {sensors.slice(0, SHOWN).map(({ id, name }) => (
        <ActionBadge
          key={id}
          icon={<SvgIcon iconName="close" color="offline" />}
          onClick={() => onDelete(id)}
        >
          {name}
        </ActionBadge>
      ))}
      {sensors.length > SHOWN && (
        <Button type="option" height="small" variant="positive" onClick={onAdd}>
          {translate('SENSORS_PANEL.SEE_ALL')}
        </Button>
      )}
      {canAdd && (
        <Button
          type="option"
          height="small"
          variant="positive"
          leftIcon={<SvgIcon iconName="plus" size={1} />}
          onClick={onAdd}
        >
          {translate('SENSORS_PANEL.ADD')}
        </Button>
      )}
    </div>
  </TitledCard>
);
