import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { Field } from '@/kit/form/Field';
import { FormPopup } from '@/kit/form/FormPopup';
import { Select } from '@/kit/select/Select';
import { translate } from '../documentation.texts';
import {
  assetBindings,
  locations,
  matchedCount,
  organizations,
  siteLinks,
} from '../documentationQuestions';
import { RadioList } from '../RadioList';
import type { SiteCellProps } from './linkedSiteColumns';
import { linkSite } from './linkSite';

/** So many letters begin a search. */
const LETTERS = 3;
const NOWHERE = 'none';

interface OrganizationPopupProps extends SiteCellProps {
  show: boolean;
  onCloseClick(): void;
}

/** Links a site with an organization of the other system, and with a location of that one. */
export function OrganizationPopup({ system, site, show, onCloseClick }: OrganizationPopupProps) {
  const reply = useAnswer(organizations(system.id));
  const { answer: links } = useAnswer(siteLinks(system.id));
  const linked = links?.find(({ siteId }) => siteId === site.id)?.organizationUid;
  const [chosen, setChosen] = useState(linked);
  const [location, setLocation] = useState<string>(NOWHERE);
  const names = {
    site: site.name,
    documentationName: system.name,
    organization: system.singleOrganization,
    // A colleague may have chosen another one since.
    linked: reply.answer?.find(({ uid }) => uid === linked)?.name,
  };

  async function link() {
    if (!chosen) return;
    await linkSite(system.id, site.id, {
      former: linked,
      organizationUid: chosen,
      locationUid: location === NOWHERE ? null : location,
    });
  }

  return (
    <FormPopup
      open={show}
      onClose={onCloseClick}
      title={translate('DOCUMENTATION.LINK_SITE', names)}
      subTitle={linked ? translate('DOCUMENTATION.MATCHES_END', names) : site.name}
      submitText={translate('DOCUMENTATION.LINK_IT')}
      isReady={chosen !== undefined && chosen !== linked}
      onSubmit={link}
      failed="DOCUMENTATION.NOT_LINKED"
      renews={[siteLinks(system.id), matchedCount(system.id, site.id), assetBindings]}
    >
      <Loaded reply={reply}>
        {(all) => (
          <RadioList
            group="organization"
            aria-label={translate('DOCUMENTATION.LINK_SITE', names)}
            things={all}
            chosen={chosen}
            minimumChars={LETTERS}
            onChoose={(uid) => {
              setChosen(uid);
              setLocation(NOWHERE);
            }}
            empty={translate('DOCUMENTATION.NO_ORGANIZATION', names)}
          />
        )}
      </Loaded>
      {system.location && chosen && chosen !== linked && (
        <ChooseLocation
          label={system.location}
          systemId={system.id}
          organizationUid={chosen}
          value={location}
          onChange={setLocation}
        />
      )}
    </FormPopup>
  );
}

interface ChooseLocationProps {
  label: string;
  systemId: string;
  organizationUid: string;
  value: string;
  onChange: (uid: string) => void;
}

function ChooseLocation({
  label,
  systemId,
  organizationUid,
  value,
  onChange,
}: ChooseLocationProps) {
  const { answer = [] } = useAnswer(locations(systemId, organizationUid));
  if (answer.length === 0) return null;
  const none = { title: translate('DOCUMENTATION.NO_LOCATION'), value: NOWHERE };
  return (
    <Field label={label} value={value} onChange={onChange}>
      {(control) => (
        <Select
          {...control}
          groups={[
            {
              key: 'locations',
              items: [none, ...answer.map(({ uid, name }) => ({ title: name, value: uid }))],
            },
          ]}
        />
      )}
    </Field>
  );
}
