import { refuseUnseen } from '@/api/changeRecord';
import { goneAnyway } from '@/api/goneAnyway';
import { changeAnswer } from '@/api/sessionAnswers';
import { useWrite } from '@/api/useWrite';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { externalIntegrationAgentOrganizationHandler } from '@/requests/integrations/documentationOrganizationHandlers';
import { translate } from '../documentation.texts';
import { assetBindings, matchedCount, readSiteLink, siteLinks } from '../documentationQuestions';
import type { SiteCellProps } from './linkedSiteColumns';

/** Ends the link of a site. The other system keeps what it has documented. */
export function UnlinkButton({ system, site }: SiteCellProps) {
  const { run, isBusy } = useWrite(
    async () => {
      // Its matches would end, too: nobody ends those of a link that they have not seen.
      const stored = await readSiteLink(system.id, site.id);
      refuseUnseen(`The link of site ${site.id}`, stored?.organizationUid, [
        site.link?.organizationUid,
        undefined,
      ]);
      await goneAnyway(
        externalIntegrationAgentOrganizationHandler.deleteAgentOrganization(system.id, site.id),
      );
      changeAnswer(siteLinks(system.id), (links) =>
        links.filter(({ siteId }) => siteId !== site.id),
      );
    },
    {
      failed: 'DOCUMENTATION.NOT_UNLINKED',
      renews: [siteLinks(system.id), matchedCount(system.id, site.id), assetBindings],
    },
  );

  async function unlink() {
    const names = { site: site.name, documentationName: system.name };
    const isSure = await inject('tvxPopup').confirm({
      type: 'negative',
      iconClass: 'delete',
      title: translate(
        'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.REMOVE_ORGANIZATION.TITLE',
        names,
      ),
      subTitle: translate(
        'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.REMOVE_ORGANIZATION.DESCRIPTION',
        names,
      ),
      okText: translate('DOCUMENTATION.YES_REMOVE'),
      okType: 'tvx-destructive',
      okTestId: 'deleteOrganization',
    });
    if (isSure) await run();
  }

  const name = translate('DOCUMENTATION.UNLINK', { site: site.name });
  return (
    <Button
      type="option"
      height="small"
      loading={isBusy}
      aria-label={name}
      title={name}
      onClick={() => void unlink()}
    >
      <SvgIcon iconName="unlink" />
    </Button>
  );
}
