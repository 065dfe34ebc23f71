import { useSyncExternalStore } from 'react';
import type { LayerList } from './layerList';
import { NewWindowContext } from './useNewWindow';

export function ListedLayers({ list }: { list: LayerList }) {
  const layers = useSyncExternalStore(list.subscribe, list.read);
  return layers.map(({ id, Component, props, show, window, close }) => (
    <NewWindowContext key={id} value={window}>
      <Component {...props} show={show} onCloseClick={close} />
    </NewWindowContext>
  ));
}
