import type { ReactNode } from 'react';

/** Holds what changes with every key but seldom in height. Phones need no help with that. */
export const LayoutIsland = ({ children }: { children: ReactNode }) => children;
