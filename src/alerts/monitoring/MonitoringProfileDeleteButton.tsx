import { useSelector } from 'react-redux';
import { useWrite } from '@/api/useWrite';
import { monitoringProfilesSelectors } from '@/domain/alerts/monitoringProfilesSelectors';
import type { RootState } from '@/domain/core/store';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useProfileEditor } from './ManageMonitoringProfile';
import { translate } from './monitoring.texts';

/** Deletes the profile; asks first when it watches something. */
export function MonitoringProfileDeleteButton({ id }: { id: number }) {
  const { remove, leave } = useProfileEditor();
  const linkedVariablesCount = useSelector(
    (state: RootState) =>
      monitoringProfilesSelectors.selectById(state, id)?.linkedVariablesCount ?? 0,
  );
  const deletion = useWrite(remove, { failed: 'MONITORING_PROFILES.DETAIL.DELETE.FAILED' });

  async function onClick() {
    const isSure = linkedVariablesCount === 0 || (await confirmDeletion(linkedVariablesCount));
    if (isSure && (await deletion.run())) leave();
  }

  return (
    <Button
      variant="negative"
      leftIcon={<SvgIcon iconName="delete" size={2} />}
      loading={deletion.isBusy}
      onClick={onClick}
    >
      {translate('MONITORING_PROFILES.DETAIL.DELETE.BUTTON')}
    </Button>
  );
}

function confirmDeletion(linkedVariablesCount: number): Promise<unknown> {
  const count = { count: linkedVariablesCount };
  return inject('tvxPopup').confirm({
    type: 'negative',
    title: translate('MONITORING_PROFILES.DETAIL.DELETE.POPUP.TITLE'),
    subTitle: (
      <>
        {translate('MONITORING_PROFILES.DETAIL.DELETE.POPUP.DESCRIPTION_1', count)}{' '}
        {translate('MONITORING_PROFILES.DETAIL.DELETE.POPUP.DESCRIPTION_2')}{' '}
        <b>{translate('MONITORING_PROFILES.DETAIL.DELETE.POPUP.DESCRIPTION_3', count)}</b>
      </>
    ),
    okText: translate('MONITORING_PROFILES.DETAIL.DELETE.POPUP.DELETE_BUTTON'),
    okType: 'tvx-destructive',
  });
}
