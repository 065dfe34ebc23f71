import { useState } from 'react';
import { refuseUnseen } from '@/api/changeRecord';
import { DeletedMeanwhile } from '@/api/meanwhile';
import { changeAnswer } from '@/api/sessionAnswers';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { FormPopup } from '@/kit/form/FormPopup';
import { externalIntegrationAgentOrganizationHandler } from '@/requests/integrations/documentationOrganizationHandlers';
import { translate } from '../documentation.texts';
import { locations, organizations, readSiteLink, siteLinks } from '../documentationQuestions';
import { RadioList } from '../RadioList';
import type { SiteCellProps } from './linkedSiteColumns';

/** Stands for a site that is in none of them. */
const NOWHERE = '';

interface LocationPopupProps extends SiteCellProps {
  show: boolean;
  onCloseClick(): void;
}

/** Where in its organization a site is. */
export function LocationPopup({ system, site, show, onCloseClick }: LocationPopupProps) {
  const [{ organizationUid = '', locationUid } = {}, setLink] = useState(site.link);
  const reply = useAnswer(locations(system.id, organizationUid));
  const { answer: named } = useAnswer(organizations(system.id));
  const known = locationUid ?? NOWHERE;
  const [chosen, setChosen] = useState(known);

  /** Nobody replaces a location that they have not seen: it shows, and can be changed then. */
  async function refuseIfChanged() {
    const stored = await readSiteLink(system.id, site.id);
    if (!stored) throw new DeletedMeanwhile(`The link of site ${site.id} is gone`);
    const latest = stored.locationUid ?? NOWHERE;
    const seen = [known, chosen].map((uid) => [organizationUid, uid]);
    refuseUnseen(`The location of site ${site.id}`, [stored.organizationUid, latest], seen, () => {
      setLink(stored);
      setChosen(latest);
    });
  }

  async function save() {
    await refuseIfChanged();
    const { setLocation, deleteLocation } = externalIntegrationAgentOrganizationHandler;
    if (chosen === NOWHERE) await deleteLocation(system.id, site.id);
    else await setLocation(system.id, site.id, chosen);
    const locationUid = chosen === NOWHERE ? null : chosen;
    changeAnswer(siteLinks(system.id), (links) =>
      links.map((link) => (link.siteId === site.id ? { ...link, locationUid } : link)),
    );
  }

  return (
    <FormPopup
      open={show}
      onClose={onCloseClick}
      title={translate('DOCUMENTATION.LOCATION_TITLE', { site: site.name })}
      subTitle={named?.find(({ uid }) => uid === organizationUid)?.name ?? site.organization}
      submitText={translate('KIT.SAVE')}
      isReady={chosen !== known}
      onSubmit={save}
      failed="DOCUMENTATION.LOCATION_NOT_SAVED"
      renews={[siteLinks(system.id)]}
    >
      <Loaded reply={reply}>
        {(all) => (
          <RadioList
            group="location"
            aria-label={system.location ?? ''}
            things={[{ uid: NOWHERE, name: translate('DOCUMENTATION.NO_LOCATION') }, ...all]}
            chosen={chosen}
            onChoose={setChosen}
          />
        )}
      </Loaded>
    </FormPopup>
  );
}
