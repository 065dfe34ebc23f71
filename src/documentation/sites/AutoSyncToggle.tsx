/*
 * Draws the switch for the automatic sync of one site. A change is confirmed first, then sent, and
 * only then written into the kept answer of siteLinks. The switch takes its state from the link,
 * not from the click, so a declined question or a refused request leaves it as it was.
 */
import { changeAnswer } from '@/api/sessionAnswers';
import { useWrite } from '@/api/useWrite';
import { Toggle } from '@/kit/Toggle';
import { inject } from '@/platform/injector';
import { externalIntegrationAgentSyncAutoHandler } from '@/requests/integrations/documentationSyncHandlers';
import { translate } from '../documentation.texts';
import { siteLinks } from '../documentationQuestions';
import type { SiteCellProps } from './linkedSiteColumns';

/** Whether a site is synced by itself. It asks first, since fields are overwritten from then on. */
export function AutoSyncToggle({ system, site }: SiteCellProps) {
  const { run, isBusy } = useWrite(
    async (isAutomatic: boolean) => {
      // Has to come first: if it throws, the kept answer isn't touched and still tells the old
      // state.
      await externalIntegrationAgentSyncAutoHandler.setSyncAuto(system.id, site.id, isAutomatic);
      // Makes a new list with a new object for this site only. If sites 3 and 7 are linked and 7
      // is changed, the link of 3 stays the same object.
      changeAnswer(siteLinks(system.id), (links) =>
        links.map((link) => (link.siteId === site.id ? { ...link, isAutomatic } : link)),
      );
    },
    { failed: 'DOCUMENTATION.AUTO_NOT_CHANGED', renews: [siteLinks(system.id)] },
  );

  // The status is the wanted state, not the present one: true asks in the positive style, false in
  // the destructive one.
  async function change(status: boolean) {
    const isSure = await inject('tvxPopup').confirm({
      'data-testid': 'auto-sync',
      okTestId: 'set-auto-sync',
      type: status ? 'positive' : 'negative',
      title: translate('EXTERNAL_INTEGRATIONS.IT_GLUE.AUTOSYNC.TOGGLE_POPUP.TITLE', {
        status,
        site: site.name,
      }),
      subTitle: translate('EXTERNAL_INTEGRATIONS.IT_GLUE.AUTOSYNC.TOGGLE_POPUP.DESCRIPTION', {
        status,
      }),
      okText: translate(status ? 'YES_ENABLED' : 'YES_DISABLED'),
      okType: status ? 'tvx-positive' : 'tvx-destructive',
    });
    if (isSure) await run(status);
  }

  return (
    <Toggle
      data-testid="auto-sync-button"
      aria-label={translate('DOCUMENTATION.AUTO_OF', { site: site.name })}
      checked={site.link?.isAutomatic ?? false}
      disabled={!site.link}
      loading={isBusy}
      onChange={({ target }) => void change(target.checked)}
    />
  );
}
