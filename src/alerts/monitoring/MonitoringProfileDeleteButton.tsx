/*
 * A press counts the values the profile is linked to, asks for confirmation if there are some,
 * then removes the profile and leaves the form. The editor supplies the count, the removal and the
 * way out, while useWrite runs them as one write with one failure text. Since the form can be
 * closed during each wait, its lifetime is checked again afterwards.
 */
import { useWrite } from '@/api/useWrite';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLifetime } from '@/platform/lifetime';
import { useProfileEditor } from './ManageMonitoringProfile';
import { translate } from './monitoring.texts';

/** Deletes the profile; asks first when it watches something by now. */
export function MonitoringProfileDeleteButton() {
  const { countLinked, remove, leave } = useProfileEditor();
  const screen = useLifetime();
  const deletion = useWrite(
    async () => {
      // With a count of 0 nothing is asked, and the removal goes on even if the form has been
      // closed meanwhile.
      const count = await countLinked();
      // Elsewhere nobody would know which condition is meant.
      if (count > 0 && (screen.aborted || !(await confirmDeletion(count)))) return;
      await remove();
      // Leaving is for a form that is still there; after it has closed there is nothing to go back
      // from.
      if (!screen.aborted) leave();
    },
    { failed: 'MONITORING_PROFILES.DETAIL.DELETE.FAILED' },
  );

  return (
    <Button
      variant="negative"
      leftIcon={<SvgIcon iconName="delete" size={2} />}
      loading={deletion.isBusy}
      onClick={() => void deletion.run()}
    >
      {translate('MONITORING_PROFILES.DETAIL.DELETE.BUTTON')}
    </Button>
  );
}

/**
 * The caller goes by whether the answer is truthy, so anything falsy keeps the profile.
 */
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
