/*
 * Shows what lies behind the bufferbloat grade of a site: a card with the grade and the latencies,
 * then cards for packet loss and jitter. One query by site id feeds all of it. The grade reads the
 * reply directly, while the lists get the same answer through Loaded, where a small helper turns
 * measurement names into rows.
 */
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { HistoryModalManager } from '@/components/variables/HistoryModalManager';
import { WithCallToActionButtonCard } from '@/components/variables/WithCallToActionButtonCard';
import { TitledCard } from '@/kit/cards/TitledCard';
import { UserGuideLink } from '@/kit/layers/UserGuideLink';
import { bufferbloatGradeMapper } from '../table/bufferbloatGrade';
import { MeasurementRow } from './MeasurementRow';
import { type Measurement, siteMeasurements } from './siteMeasurements';
import { ValuePanel, type ValuePanelProps } from './ValuePanel';
import { translate } from './valuePanels.texts';

/** Why a line has its grade: how it does at rest and under load. */
export function BufferbloatPanel({ column, row, onClose }: ValuePanelProps) {
  const reply = useAnswer(siteMeasurements(row.id));
  // The loaded value comes first; the value in the table row stands in when the answer has none.
  // The ?? gives way only on null or undefined, so a loaded 0 isn't replaced by the older value of
  // the row.
  const slowdown =
    reply.answer?.bufferbloat?.value ??
    row.variable_data.find(({ field }) => field === column.id)?.value;
  return (
    <ValuePanel title={column.label} site={row} onClose={onClose}>
      <Loaded reply={reply}>
        {(measured) => {
          // Rows follow the order of the names given, not that of the answer. A name without a
          // measurement adds no row, since flatMap flattens the empty array away: if only
          // loadedPacketLoss was measured, the packet loss card has one row. The unit isn't taken
          // from the measurement, so a list that isn't in milliseconds has to pass its own, as
          // packet loss does with '%'.
          const rows = (names: readonly string[], unit = 'ms') => (
            <Measurements
              {...{ unit, siteId: row.id, siteName: row.display_name }}
              measured={names.flatMap((name) => measured[name] ?? [])}
            />
          );
          // Grade and latency in the first card both come from slowdown: 30 reads “+30 ms”, and
          // undefined gives a dash.
          return (
            <>
              <WithCallToActionButtonCard
                entityName="AGENT"
                agentId={row.id}
                title={`${translate('MONITORING_DASHBOARDS.BUFFERBLOAT.SIDE_PANEL.QUALITY_GRADE')}: ${bufferbloatGradeMapper(slowdown).grade ?? '–'}`}
                value={slowdown ? `+${slowdown} ms` : '–'}
                column={{
                  ...column,
                  label: translate('MONITORING_DASHBOARDS.BUFFERBLOAT.LATENCY_LABEL'),
                }}
                row={{ original: row }}
                description={
                  <>
                    {translate(
                      'MONITORING_DASHBOARDS.BUFFERBLOAT.SIDE_PANEL.QUALITY_GRADE_DESCRIPTION_1',
                    )}{' '}
                    <UserGuideLink
                      link={translate('BUFFERBLOAT_SIDE_PANEL.LINK')}
                      text={translate(
                        'MONITORING_DASHBOARDS.BUFFERBLOAT.SIDE_PANEL.QUALITY_GRADE_LEARN_MORE',
                      )}
                    />
                  </>
                }
                content={rows(['unloadedLatency', 'loadedLatencyDownload', 'loadedLatencyUpload'])}
              />
              <HistoryModalManager>
                <TitledCard
                  title={translate('MONITORING_DASHBOARDS.BUFFERBLOAT.SIDE_PANEL.PACKET_LOSS')}
                  hint={translate(
                    'MONITORING_DASHBOARDS.BUFFERBLOAT.SIDE_PANEL.PACKET_LOSS_DESCRIPTION',
                  )}
                >
                  {rows(['unloadedPacketLoss', 'loadedPacketLoss'], '%')}
                </TitledCard>
                <TitledCard
                  title={translate('MONITORING_DASHBOARDS.BUFFERBLOAT.SIDE_PANEL.JITTER')}
                  hint={translate(
                    'MONITORING_DASHBOARDS.BUFFERBLOAT.SIDE_PANEL.JITTER_DESCRIPTION',
                  )}
                >
                  {rows(['unloadedJitter', 'loadedJitterDownload', 'loadedJitterUpload'])}
                </TitledCard>
              </HistoryModalManager>
            </>
          );
        }}
      </Loaded>
    </ValuePanel>
  );
}

/**
 * One unit and one site hold for the whole list, so measurements in different units need lists of
 * their own.
 */
interface MeasurementsProps {
  measured: readonly Measurement[];
  unit: string;
  siteId: number;
  siteName: string;
}

/**
 * Everything except measured goes on to each row as it is, so these field names must match the
 * props of MeasurementRow. The measurement id is the React key and has to be unique within a list.
 */
const Measurements = ({ measured, ...row }: MeasurementsProps) => (
  <ul>
    {measured.map((one) => (
      <MeasurementRow key={one.id} variable={one} {...row} />
    ))}
  </ul>
);
