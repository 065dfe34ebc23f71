/*
 * Shows a switch for the automatic speed test of the current agent. The live setting gives its
 * position, isSure is handed over as the question before a change, and setAutoSpeedTest takes the
 * new value.
 */
import { SwitchField } from '@/kit/form/SwitchField';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate as translateTool } from '../tools.texts';
import { translate } from './speed.texts';

/** Whether the site measures its speed by itself. Collectors that can't don't tell the setting. */
export function AutoSpeedTest() {
  // undefined differs from false here: no setting is known, which is also so when there is no
  // current agent. The switch then shows as off.
  const setting = useLive(
    () => inject('agentService').getCurrentAgent()?.settings?.auto_speed_test,
  );

  async function isSure(next: boolean): Promise<boolean> {
    const { alert, confirm } = inject('tvxPopup');
    // The alert isn't awaited: the answer is no, whatever people do with the popup.
    if (setting === undefined) {
      void alert({
        type: 'negative',
        iconClass: 'notice2',
        title: translateTool('SORRY'),
        subTitle: translate('SPEED_TEST.ERROR.AGENT_NOT_COMPATIBLE'),
      });
      return false;
    }
    const answer = await confirm({
      type: 'positive',
      title: translate('SPEED_TEST.AUTOMATIC_SPEED_TEST'),
      subTitle: translate(
        next
          ? 'SPEED_TEST.AUTOMATIC_DO_YOU_WANT_ENABLE_IT'
          : 'SPEED_TEST.AUTOMATIC_DO_YOU_WANT_DISABLED_IT',
      ),
      okText: translate(next ? 'YES_ENABLED' : 'YES_DISABLED'),
    });
    // Anything but true counts as a no.
    return answer === true;
  }
  return (
    <SwitchField
      label={translate('SPEED_TEST.AUTOMATIC_SPEED_TEST')}
      value={setting === true}
      asks={isSure}
      onChange={(next) => inject('agentService').setAutoSpeedTest(next)}
      failed="SPEED_TEST.ERROR.ERROR_UPDATING_SETTINGS"
    />
  );
}
