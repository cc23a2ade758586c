import {
  Fragment,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useId,
  useState,
  useSyncExternalStore,
} from 'react';
import { onceInFront } from '@/platform/inFront';

type Draw = (id: string, toast: ReactNode) => void;

/** Those of the open layers, the newest last. */
const surfaces: Draw[] = [];
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

const announce = () => {
  for (const listener of listeners) listener();
};

/** Has its place in every layer, which would cover the toasts of the page below it. */
export function ToastSurface() {
  const [toasts, setToasts] = useState<Record<string, ReactNode>>({});

  useEffect(() => {
    const draw: Draw = (id, toast) => setToasts((others) => ({ ...others, [id]: toast }));
    surfaces.push(draw);
    announce();
    return () => {
      surfaces.splice(surfaces.indexOf(draw), 1);
      announce();
    };
  }, []);

  return Object.entries(toasts).map(([id, toast]) => <Fragment key={id}>{toast}</Fragment>);
}

type Props = {
  /** A new record for each toast, which gets its own full time. */
  toast: { duration?: number };
  onEnd: () => void;
  children: ReactNode;
};

/** Counts a toast's time, and draws it over the newest layer while one is open. */
export function TimedToast({ toast, onEnd, children }: Props) {
  const id = useId();
  const draw = useSyncExternalStore(subscribe, () => surfaces.at(-1));

  const end = useEffectEvent(onEnd);
  // It may be the only word on how an operation has ended while the customer was away.
  useEffect(() => onceInFront(toast.duration, () => end()), [toast]);

  useEffect(() => {
    draw?.(id, children);
    return () => draw?.(id, null);
  }, [draw, id, children]);

  return draw ? null : children;
}
