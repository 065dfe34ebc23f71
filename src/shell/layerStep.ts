import { isPageCovered, layerBeforePage, watchLayers } from '@/kit/layers/layerStack';

/** What the browser remembers of a step in its history. */
interface StepState {
  isLayer?: boolean;
  /** Where the page stood when the layer opened. */
  address?: string;
  isBelowLayer?: boolean;
}

const readState = () => (history.state ?? {}) as StepState;

let isOnLayerStep = readState().isLayer === true;

/** Going back from here would close the layer, not leave an address. */
export const standsOnLayerStep = (): boolean => isOnLayerStep;

/**
 * Tells whether the next address may take the place of this step. What covers a page is there again on the
 * way back, and needs it then. What was searched or chosen since stands in this step alone.
 */
export function leaveLayerStep(): boolean {
  const isFree = isOnLayerStep && !isPageCovered() && readState().address === location.hash;
  isOnLayerStep = false;
  return isFree;
}

/**
 * Lets the browser's back button close the topmost layer and keep the page. Open layers stand in the history
 * as one step more, after their page. It stays when they are closed: the next address or layer takes it, and
 * the way back leads past it.
 */
export function giveLayersAStep(pageAddress: () => string): void {
  watchLayers(() => {
    if (isOnLayerStep || !layerBeforePage()) return;
    history.replaceState({ ...readState(), isBelowLayer: true }, '');
    history.pushState({ isLayer: true, address: location.hash }, '');
    isOnLayerStep = true;
  });

  addEventListener('popstate', () => {
    const { isLayer = false, isBelowLayer } = readState();
    const isBack = isOnLayerStep && isBelowLayer;
    isOnLayerStep = isLayer;
    if (!isBack) return;
    // What was searched or chosen since belongs to the page, not to the layer.
    history.replaceState(history.state, '', pageAddress());
    const layer = layerBeforePage();
    if (layer) history.forward();
    else history.back();
    layer?.onBack();
  });
}
