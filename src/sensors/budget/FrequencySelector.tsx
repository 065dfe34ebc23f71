/*
 * Offers the possible intervals as segments and writes the chosen one for the site. What is shown
 * is the interval being written, if there is one, and otherwise the one known from live data. The
 * choices are disabled while a write is busy, so a second one can't overtake it from here.
 */
import { useWrite } from '@/api/useWrite';
import { TitledCard } from '@/kit/cards/TitledCard';
import { MessageBanner } from '@/kit/messages/MessageBanner';
import { Segments } from '@/kit/Segments';
import { useLive } from '@/platform/live';
import { translate } from './budget.texts';
import { chosenMinutes, MINUTES, setMinutesBetweenReadings } from './readingFrequency';

/** Sensors that are read every 5 minutes or more often are felt on the network. */
const MANY = 5;

/** How often the collector reads all sensors of a site. */
export function FrequencySelector({ agentId }: { agentId: number }) {
  const known = useLive(() => chosenMinutes(agentId));
  const frequency = useWrite((minutes: number) => setMinutesBetweenReadings(agentId, minutes), {
    failed: 'DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.FREQUENCY_NOT_CHANGED',
  });
  // The wanted value goes first, so the pressed segment and the warning follow a click at once. If
  // neither is known, `String` gives "undefined", which matches no choice, and none is pressed.
  const minutes = frequency.wanted ?? known;
  const title = translate('DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.FREQUENCY');
  // Segments deal in strings, hence the conversion both ways. Choosing the known interval again
  // writes nothing. The warning includes the limit itself: it shows at 5 minutes, but not at 10.
  return (
    <TitledCard
      title={title}
      hint={translate('DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.FREQUENCY_HINT')}
      aria-busy={frequency.isBusy}
    >
      <Segments
        aria-label={title}
        value={String(minutes)}
        choices={MINUTES.map((choice) => ({
          value: String(choice),
          label: translate('DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.FREQUENCIES_LABEL', {
            minutes: choice,
          }),
          disabled: frequency.isBusy,
          'data-testid': `ChangeFrequency-button-${choice}-mins`,
        }))}
        onChange={(choice) => Number(choice) !== known && void frequency.run(Number(choice))}
      />
      {minutes !== undefined && minutes <= MANY && (
        <MessageBanner
          titleText={translate('DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.FREQUENCY_UPDATE_BANNER.TITLE')}
          description={translate(
            'DEVICE.SNMP_TCP_TRIGGERS_SETTINGS.FREQUENCY_UPDATE_BANNER.DESCRIPTION',
          )}
        />
      )}
    </TitledCard>
  );
}
