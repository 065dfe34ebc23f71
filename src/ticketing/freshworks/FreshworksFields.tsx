/*
 * Loads the fields that a help desk wants, shows one control for each and reports the answers as
 * custom_fields. The values live in the connection that the parent passes in, so each change goes
 * up through onChange and returns as a prop. Once the reply is there, first values are reported
 * without waiting for somebody to type.
 */
import { useEffect, useEffectEvent } from 'react';
import { soundRecords } from '@/api/soundRecords';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { now } from '@/platform/dates';
import { setupParameters } from '../setupParameters';
import { translate } from '../ticketing.texts';
import type { OwnFieldsProps } from '../ticketSystem';
import { FreshworksField } from './FreshworksField';
import {
  type FieldValues,
  type FreshworksFieldRecord,
  toDay,
  valuesOf,
  withFirstValues,
} from './fieldLevels';

/** The fields that the help desk wants filled in each ticket. */
export function FreshworksFields({ system, connection, onChange }: OwnFieldsProps) {
  const reply = useAnswer(setupParameters(system.id));
  const offered = reply.answer?.custom_field_options as FreshworksFieldRecord[] | undefined;
  const fields = soundRecords(offered, 'The fields of a help desk', ['label'], { label: 'text' });
  // What the connection holds goes before what the reply brings, so edits are not overwritten by
  // the answer.
  const stored = (connection.custom_fields ?? reply.answer?.custom_fields) as FieldValues | null;
  const values = stored ?? {};

  // An effect event sees the latest fields and values without making the effect depend on them.
  // With no fields it reports an empty object.
  const begin = useEffectEvent(() =>
    onChange({
      custom_fields: valuesOf(fields, withFirstValues(fields, values, toDay(new Date(now())))),
    }),
  );
  const isRead = reply.answer !== undefined;
  // Runs when the reply arrives and not after each edit, since every report changes the connection
  // and would start it again.
  useEffect(() => {
    if (isRead) begin();
  }, [isRead]);

  return (
    <Loaded reply={reply}>
      {() =>
        fields.length === 0 ? (
          <p>{translate('SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.FIELDS.NO_MANDATORY_FIELDS')}</p>
        ) : (
          fields.map((field) => (
            <FreshworksField
              key={field.label}
              field={field}
              values={values}
              onChange={(members) =>
                onChange({ custom_fields: valuesOf(fields, { ...values, ...members }) })
              }
            />
          ))
        )
      }
    </Loaded>
  );
}
