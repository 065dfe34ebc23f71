/*
 * Lists the devices that joined a site within the last day, one row for each event in the answer.
 * The heading stands at once, while the count and the rows wait for the reply. With no events the
 * count is shown without a list.
 */
import './security.labels.texts';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { Card } from '@/kit/Card';
import { CardHeading } from '@/kit/cards/TitledCard';
import { DiscoveredDevice } from './DiscoveredDevice';
import { translate } from './security.texts';
import { devicesOfLastDay } from './securityQuestions';
import './FindingsOfKind.css';

/** Who joined the network lately: a stranger among them is worth a look. */
export function NewDevices({ siteId }: { siteId: number }) {
  // The rows are events and not devices, so one device may come twice. That is why the row key
  // joins the id with the timestamp; the id alone would clash.
  const reply = useAnswer(devicesOfLastDay(siteId));
  return (
    <section className="tvx-findings">
      <CardHeading
        title={translate('SECURITY.NEW_DEVICES')}
        hint={translate('SECURITY.LAST_DAY')}
      />
      <Loaded reply={reply}>
        {(events) => (
          <Card flexDirection="column" className="tvx-findings__card">
            <h3>{translate('SECURITY.DEVICE_DISCOVERY.JOINED', { count: events.length })}</h3>
            {events.length > 0 && (
              <ul>
                {events.map(({ device_id = 0, timestamp }) => (
                  <DiscoveredDevice
                    key={`${device_id} ${timestamp}`}
                    deviceId={device_id}
                    firstSeen={timestamp}
                  />
                ))}
              </ul>
            )}
          </Card>
        )}
      </Loaded>
    </section>
  );
}
