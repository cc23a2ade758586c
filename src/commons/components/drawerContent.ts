import { type ComponentType, createContext } from 'react';
import type { AppNavigation } from '@/state/navigation';

export type DrawerProps = { navigation: AppNavigation; isVirtualCounter?: boolean };

/**
 * The menu in the drawer. It belongs to the login feature, which widgets know nothing of: the root of the
 * pages provides it.
 */
export const DrawerContent = createContext<ComponentType<DrawerProps>>(() => null);
