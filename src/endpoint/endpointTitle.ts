/*
 * Fetches the menu's title component from the separately deployed endpoint module.
 */
import type { ComponentType } from 'react';
import { loadModule } from './loadModule';

export async function loadEndpointTitle(): Promise<ComponentType> {
  return (await loadModule<{ default: ComponentType }>('endpoint', './ModuleTitle')).default;
}
