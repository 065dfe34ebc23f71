import { knownAnswer } from '@/api/sessionAnswers';
import { useAnswer } from '@/api/useAnswer';
import { Button } from '@/kit/Button';
import { usePopupManager } from '@/kit/layers/PopupProvider';
import { translate } from '../documentation.texts';
import { locations } from '../documentationQuestions';
import { LocationPopup } from './LocationPopup';
import type { SiteCellProps } from './linkedSiteColumns';
import { OrganizationPopup } from './OrganizationPopup';

/** The organization of a site and where in it the site is; or the way to link it. */
export function OrganizationCell({ system, site }: SiteCellProps) {
  const { open } = usePopupManager();
  const choose = () => open(OrganizationPopup, { system, site });
  if (!site.link) {
    const text = translate('DOCUMENTATION.LINK', { organization: system.singleOrganization });
    return (
      <Button
        height="small"
        variant="positive"
        type="option"
        aria-label={`${text}: ${site.name}`}
        onClick={choose}
      >
        {text}
      </Button>
    );
  }
  return (
    <div className="tvx-linked-organization">
      <button
        type="button"
        title={translate('DOCUMENTATION.CHANGE', { organization: system.singleOrganization })}
        onClick={choose}
      >
        {site.organization}
      </button>
      {system.location && <AddLocation system={system} site={site} />}
    </div>
  );
}

function AddLocation({ system, site }: SiteCellProps) {
  const { open } = usePopupManager();
  const { organizationUid, locationUid } = site.link ?? {};
  const question =
    organizationUid && locationUid ? locations(system.id, organizationUid) : undefined;
  // Not by each row that comes into sight, unless a colleague has added the location since.
  const isNamed = question && knownAnswer(question)?.some(({ uid }) => uid === locationUid);
  const { answer, hasFailed } = useAnswer(question && { ...question, isLasting: isNamed === true });
  const unknown = answer || hasFailed ? translate('DOCUMENTATION.UNKNOWN_NAME') : '…';
  const name = answer?.find(({ uid }) => uid === locationUid)?.name ?? unknown;
  return (
    <small data-testid="location-row">
      {system.location}:{' '}
      <button type="button" onClick={() => open(LocationPopup, { system, site })}>
        {locationUid ? name : translate('EXTERNAL_INTEGRATIONS.IT_GLUE.NOT_ASSIGNED')}
      </button>
    </small>
  );
}
