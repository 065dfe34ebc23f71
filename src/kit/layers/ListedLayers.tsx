import { useSyncExternalStore } from 'react';
import type { LayerList } from './layerList';

export function ListedLayers({ list }: { list: LayerList }) {
  const layers = useSyncExternalStore(list.subscribe, list.read);
  return layers.map(({ id, Component, props, show, close }) => (
    <Component key={id} {...props} show={show} onCloseClick={close} />
  ));
}
