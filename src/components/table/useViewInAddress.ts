import { useMemo } from 'react';
import { useAddressParams } from '../useAddressParams';
import { paramsOf, viewOf } from './addressedView';
import type { ViewPair } from './useServedList';

/**
 * Keeps the view of a list in the address: a link, a reload and the back button show the same rows. Each
 * page is a place of its own. The screen's state has `params: viewInAddress`.
 */
export function useViewInAddress(): ViewPair {
  const [params, changeParams] = useAddressParams();
  const view = useMemo(() => viewOf(params), [params]);
  return [
    view,
    (next) => changeParams({ ...paramsOf(next) }, (next.page ?? 0) !== (view.page ?? 0)),
  ];
}
