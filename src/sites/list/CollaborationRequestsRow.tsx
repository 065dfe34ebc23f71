/*
 * Shows how many collaboration requests are waiting, as one link to the screen that answers them.
 * The count comes from the store, so the row comes and goes with it.
 */
import { useSelector } from 'react-redux';
import { StateLink } from '@/components/StateLink';
import { selectCollaborationRequestCount } from '@/domain/organizations/tableSelectors';
import { inject } from '@/platform/injector';
import { translate } from '../sites.texts';
import './CollaborationRequestsRow.css';

const SCREEN = 'app.collaboration_request';

/** Sites that others offer to share. */
export function CollaborationRequestsRow() {
  const count = useSelector(selectCollaborationRequestCount);
  // The count is tested first, so the right to open the screen is looked up only when there is
  // something to show.
  if (count <= 0 || !inject('canOpen')(SCREEN)) return null;
  return (
    <div data-testid="collaborationRequestsRow">
      <StateLink to={SCREEN} className="tvx-collaboration-requests">
        <b data-testid="counter-box">{count}</b>
        <span>{translate('PENDING_AGENTS', { count })}</span>
        <span className="tvx-is-link">{translate('ANSWER_OFFERS')}</span>
      </StateLink>
    </div>
  );
}
