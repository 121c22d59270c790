/** Screens as React Native hands them to the phone: a tree of plain records, each as large as the screen. */
import { own, type Work } from './modules';
import type { Outside } from './outside';

export interface View {
  tag: number;
  name: string;
  props: Record<string, any>;
  /** By which React finds the component again. */
  handle: unknown;
  children: View[];
}

export const textOf = ({ name, props, children }: View): string => (name === 'RCTRawText' ? props.text : children.map(textOf).join(''));

export const frame = { x: 0, y: 0, width: 360, height: 800 };
const insets = { top: 24, right: 0, bottom: 48, left: 0 };
const apart = 1;
const containedBy = 16;
/**
 * React gets these two numbers below as its priorities, and asks for the current one while it
 * handles an event.
 */
const atOnce = 1;
const inTime = 16;

export function createViews({ wait, stir, did, fault }: Outside) {
  let shown: View[] = [];
  let hear: Work = () => undefined;
  let urgency = inTime;
  // Clones keep their tag, so a view hears of its size once, however often it is drawn anew.
  const laidOut = new Set<number>();

  // `urgency` has to be set before React hears of the event, since React asks for it during that
  // call. 'topTouchEnd' and 'topChange' count as 1, 'topLayout' as 16.
  function tell(view: View, event: string, details: object = {}) {
    // React draws what follows from a touch before it returns, and takes its time for the rest.
    urgency = /Touch|Change$|Focus/.test(event) ? atOnce : inTime;
    try {
      hear(view.handle, event, { target: view.tag, ...own(details) });
    } catch (error) {
      // The error stops here, so the urgency is always put back and a test sees the exception
      // among its faults.
      fault('exception', error);
    }
    urgency = inTime;
  }

  function layOut(views: View[]) {
    for (const view of views) {
      if (!laidOut.has(view.tag)) {
        laidOut.add(view.tag);
        if (view.props.onLayout) tell(view, 'topLayout', { layout: frame });
        if (view.name === 'RNCSafeAreaProvider') tell(view, 'topInsetsChange', { insets, frame });
      }
      layOut(view.children);
    }
  }

  const within = (views: View[], tag: number): View | undefined => {
    for (const view of views) {
      const found = view.tag === tag ? view : within(view.children, tag);
      if (found) return found;
    }
  };

  /** A property that goes is sent as null. */
  const set = (before: object, changes: object | null) =>
    Object.fromEntries(Object.entries({ ...before, ...changes }).filter(([, value]) => value !== null && value !== undefined));
  // In the order of the frame's fields: 0, 0, 360, 800. The measuring functions below pass them on
  // as left, top, width and height.
  const place = Object.values(frame);

  const manager = {
    createNode: (tag: number, name: string, _root: number, props: object, handle: unknown): View =>
      ({ tag, name, props: set({}, props), handle, children: [] }),
    // The list of children is copied, because `appendChild` changes it in place and the tree on
    // the screen may still use the old one. With `{ a: 1, b: 2 }` before and `{ b: null }` as the
    // change, `{ a: 1 }` is left.
    cloneNodeWithNewProps: (view: View, props: object): View => ({ ...view, props: set(view.props, props), children: [...view.children] }),
    cloneNodeWithNewChildren: (view: View): View => ({ ...view, children: [] }),
    cloneNodeWithNewChildrenAndProps: (view: View, props: object): View => ({ ...view, props: set(view.props, props), children: [] }),
    appendChild: (view: View, child: View) => view.children.push(child),
    createChildSet: (): View[] => [],
    appendChildToSet: (views: View[], child: View) => views.push(child),
    completeRoot(_root: number, views: View[]) {
      // The new tree can be seen at once, but its views hear of their sizes only after React has
      // finished handing it over.
      shown = views;
      wait(() => layOut(views), 0);
      stir();
    },
    registerEventHandler: (handler: Work) => void (hear = handler),
    // Of all commands only scripts for a web view are noted; the others do nothing.
    dispatchCommand: (_view: View, command: string, [script]: unknown[]) => command === 'injectJavaScript' && did('script', script),
    linkRootNode: () => ({}),
    getTextContent: textOf,
    // A view that was handed out earlier may have other children by now.
    compareDocumentPosition: (view: View, other: View) => (within(within(shown, view.tag)?.children ?? [], other.tag) ? containedBy : apart),
    // The last two are the place on the page, which is the corner for every view.
    measure: (_view: View, answer: Work) => answer(...place, 0, 0),
    // The way to fail comes before the way to answer, and is never taken.
    measureLayout: (_view: View, _within: View, _fail: Work, answer: Work) => answer(...place),
    measureInWindow: (_view: View, answer: Work) => answer(...place),
    setIsJSResponder() {},
    setNativeProps() {},
    unstable_DefaultEventPriority: inTime,
    unstable_DiscreteEventPriority: atOnce,
    unstable_ContinuousEventPriority: 4,
    unstable_IdleEventPriority: 0x20000000,
    unstable_getCurrentEventPriority: () => urgency,
  };
  // `views` is a function because each `completeRoot` replaces the list; a list handed out once
  // would soon be out of date.
  return { manager, tell, views: () => shown };
}
