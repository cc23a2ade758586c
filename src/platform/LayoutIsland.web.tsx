import { type ReactNode, useCallback, useState } from 'react';

/**
 * A browser lays a text field out up to three times for one key, each time with all the boxes around it. It stops
 * at a box that is told its height and is no flex item: hence the outer element. A new height follows a frame later.
 */
export function LayoutIsland({ children }: { children: ReactNode }) {
  const [height, setHeight] = useState(0);
  const measure = useCallback((content: HTMLDivElement) => {
    const observer = new ResizeObserver(([{ contentRect }]) => setHeight(contentRect.height));
    observer.observe(content);
    return () => observer.disconnect();
  }, []);

  return (
    <div>
      <div style={height ? { height, contain: 'size layout' } : undefined}>
        <div ref={measure}>{children}</div>
      </div>
    </div>
  );
}
