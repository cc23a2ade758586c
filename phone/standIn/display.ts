type Props = Record<string, unknown>;
export type NativeView = { tag: number; type: string; props: Props; fiber: object; children: NativeView[] };
type EventHandler = (fiber: object, event: string, payload: object) => void;

/** React Native knows a view of the native side by its claiming to have every property. */
const hosted = (view: NativeView) => new Proxy(view, { has: () => true });

const clone = (view: NativeView, props: Props, children: NativeView[]) =>
  hosted({ ...view, props: { ...view.props, ...props }, children });

const flatten = (views: NativeView[]): NativeView[] =>
  views.flatMap((view) => [view, ...flatten(view.children)]);

/** The texts in these views and in all that they hold. */
export const textsOf = (views: NativeView[]) =>
  flatten(views)
    .filter(({ type }) => type === 'RCTRawText')
    .map(({ props }) => String(props.text));

/** Keeps the tree of views that React hands to the native side, and sends events back. Nothing is laid out. */
export function createDisplay() {
  let shown: NativeView[] = [];
  let handleEvent: EventHandler = () => {};

  return {
    uiManager: {
      createNode: (tag: number, type: string, _root: number, props: Props, fiber: object) =>
        hosted({ tag, type, props: { ...props }, fiber, children: [] }),
      cloneNodeWithNewChildren: (view: NativeView, children: NativeView[] = []) => clone(view, {}, children),
      cloneNodeWithNewProps: (view: NativeView, props: Props) => clone(view, props, view.children),
      cloneNodeWithNewChildrenAndProps: (view: NativeView, props: Props) => clone(view, props, []),
      appendChild: (parent: NativeView, child: NativeView) => parent.children.push(child),
      createChildSet: () => [],
      appendChildToSet: (set: NativeView[], child: NativeView) => set.push(child),
      completeRoot(_root: number, views: NativeView[]) {
        shown = views;
      },
      registerEventHandler(handler: EventHandler) {
        handleEvent = handler;
      },
    },
    views: () => flatten(shown),
    texts: () => textsOf(shown),
    send: ({ fiber, tag }: NativeView, event: string, payload?: object) =>
      handleEvent(fiber, event, { ...payload, target: tag }),
  };
}
