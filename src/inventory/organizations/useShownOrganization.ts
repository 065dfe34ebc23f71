import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/domain/core/store';

/** What a panel is about. It closes once the organization is gone, whoever has deleted it. */
export function useShownOrganization(id: number, onClose: () => void) {
  const organization = useSelector(({ orm }: RootState) => orm.Organization.entities[id]);
  const isGone = organization === undefined;
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (isGone) close();
  }, [isGone]);
  return organization;
}
