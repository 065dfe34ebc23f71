/*
 * Draws a card with a list of devices, or a text in its place when there are none. It knows
 * nothing of the kind of device: the caller supplies the rows, the texts and the functions that
 * give each row its hint and its button. ExtendedMonitoring uses it once for each of its two
 * kinds.
 */
import type { ReactNode } from 'react';
import { deviceLink } from '@/components/deviceLink';
import { StateLink } from '@/components/StateLink';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { TitledCard } from '@/kit/cards/TitledCard';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from './extendedMonitoring.texts';
import type { ownDeviceRows } from './ownDeviceRows';

/**
 * Taken from ownDeviceRows, so a change to the rows there shows up here as a type error.
 */
type Row = ReturnType<typeof ownDeviceRows>[number];

interface OwnDevicesCardProps {
  title: string;
  hint: string;
  rows: readonly Row[];
  /** What the first one is good for. */
  none: string;
  /**
   * Read out in place of the visible 'Add', which is the same on both cards of the page.
   */
  addLabel: string;
  onAdd: () => void;
  hintOf: (row: Row) => string | undefined;
  /**
   * Without it the rows have a link and a hint, but no button.
   */
  actionOf?: (row: Row) => ReactNode;
}

/** Devices of one kind that people have added, and the way to add another one. */
export function OwnDevicesCard({
  title,
  hint,
  rows,
  none,
  addLabel,
  onAdd,
  hintOf,
  actionOf,
}: OwnDevicesCardProps) {
  return (
    <TitledCard
      title={title}
      count={rows.length}
      hint={hint}
      actions={
        <Button
          type="option"
          leftIcon={<SvgIcon iconName="plus" size={1} />}
          aria-label={addLabel}
          onClick={onAdd}
        >
          {translate('DEVICE.EXTEND_MONITORING.ADD')}
        </Button>
      }
    >
      {rows.length === 0 ? (
        <p>{none}</p>
      ) : (
        <ul>
          {rows.map((row) => {
            const { to, params } = deviceLink(row.link);
            return (
              <CardRow
                key={row.id}
                name={
                  <StateLink to={to} params={params}>
                    {row.name}
                  </StateLink>
                }
                hint={hintOf(row)}
              >
                {actionOf?.(row)}
              </CardRow>
            );
          })}
        </ul>
      )}
    </TitledCard>
  );
}
