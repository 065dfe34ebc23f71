import { createLayerList } from './layerList';

export const openLayers = createLayerList();

/**
 * Draws a component over the application until it closes. It gets `show` and `onCloseClick`; what it
 * passes to `onCloseClick` is what `closed` settles with.
 */
export const openLayer = openLayers.open;
