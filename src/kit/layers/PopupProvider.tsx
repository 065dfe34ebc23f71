import { type ComponentType, createContext, type ReactNode, use, useEffect, useState } from 'react';
import { ListedLayers } from './ListedLayers';
import { createLayerList, type LayerList, type OpenedProps } from './layerList';
import { openLayers } from './openLayer';

function createPopupManager(list: LayerList) {
  return {
    list,
    /** Draws a popup component; what it passes to its `onCloseClick` is what it closes with. */
    open<Props extends OpenedProps>(
      Component: ComponentType<Props>,
      props: Omit<Props, keyof OpenedProps>,
    ) {
      const { close, closed } = list.open(Component, props);
      return { close, onCloseClick: () => closed };
    },
    closeAll: list.closeAll,
  };
}

type PopupManager = ReturnType<typeof createPopupManager>;

const PopupManagerContext = createContext(createPopupManager(openLayers));

/** Opens popups in the nearest `PopupProvider`, or over the application where there is none. */
export function usePopupManager(): Pick<PopupManager, 'open' | 'closeAll'> {
  return use(PopupManagerContext);
}

/** Draws the popups that its content opens. They know the contexts around it and go with it. */
export function PopupProvider({ children }: { children: ReactNode }) {
  const [manager] = useState(() => createPopupManager(createLayerList()));
  useEffect(() => () => manager.closeAll(), [manager]);
  return (
    <PopupManagerContext value={manager}>
      {children}
      <ListedLayers list={manager.list} />
    </PopupManagerContext>
  );
}
