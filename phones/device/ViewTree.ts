import { findViewFault } from './findViewFault';
import { runCommand, showView } from './nativeViews';
import type { SimulatedPhone } from './SimulatedPhone';
import { isSheet, type Props, SCREEN, textOf, type ViewNode } from './viewNode';

type Frame = [x: number, y: number, width: number, height: number];

/** There is no layout: each view is as large as this one. */
const FRAME: Frame = [0, 0, SCREEN.width, 300];
const [x, y, width, height] = FRAME;

/**
 * The native half of React Native's renderer. It keeps the views that React creates, and sends the events that the
 * phone's own views send by themselves.
 */
export class ViewTree {
  /** The time of the last change. */
  changedAt = 0;
  private readonly roots = new Map<number, ViewNode>();
  private views = new Map<number, ViewNode>();
  private parents = new Map<number, ViewNode>();
  private send: (handle: unknown, type: string, body: object) => void = () => {};

  constructor(private readonly phone: SimulatedPhone) {}

  all = () => [...this.views.values()];
  find = (tag: number) => this.views.get(tag);
  parentOf = ({ tag }: ViewNode) => this.parents.get(tag);
  rootNodes = () => [...this.roots.values()];

  /** Like a browser's `compareDocumentPosition`: 20 if `other` is inside, 10 if it is around, and otherwise 1. */
  comparePositions(one: ViewNode, other: ViewNode) {
    const isInside = (inner: ViewNode, outer: ViewNode) => {
      for (let parent = this.parentOf(inner); parent; parent = this.parentOf(parent))
        if (parent.tag === outer.tag) return true;
      return false;
    };
    if (isInside(other, one)) return 20;
    return isInside(one, other) ? 10 : 1;
  }

  /** If the view has gone by then, React gets the event without it. So it knows that a finger has been lifted. */
  event(node: ViewNode, type: string, body: object = {}, delay?: number) {
    const send = () => {
      const handle = this.find(node.tag)?.handle ?? null;
      this.phone.guard(this.send)(handle, type, { target: node.tag, ...body });
    };
    if (delay === undefined) send();
    else this.phone.clock.schedule(send, delay);
  }

  private commit(rootTag: number, children: ViewNode[]) {
    this.roots.set(rootTag, { tag: rootTag, view: 'root', props: {}, children, handle: null });
    const before = this.views;
    this.views = new Map();
    this.parents = new Map();
    const visit = (node: ViewNode) => {
      this.views.set(node.tag, node);
      for (const child of node.children) {
        this.parents.set(child.tag, node);
        visit(child);
      }
    };
    for (const root of this.roots.values()) visit(root);
    this.changedAt = this.phone.clock.now;
    for (const node of this.views.values()) {
      if (before.get(node.tag)?.props === node.props) continue;
      const fault = findViewFault(node, this.parentOf(node));
      if (fault) this.phone.report(fault);
    }
    const added = this.all().filter(({ tag }) => !before.has(tag));
    for (const node of added) {
      if (node.props.onLayout) this.event(node, 'topLayout', { layout: { x, y, width, height } }, 0);
      showView(this.phone, node);
    }
    if (this.phone.isIPhone) this.checkSheets(before, added);
  }

  /** An iPhone shows one sheet at a time, unless the second one is inside the first. */
  private checkSheets(before: Map<number, ViewNode>, added: ViewNode[]) {
    const isOuter = (node: ViewNode) => {
      for (let parent = this.parentOf(node); parent; parent = this.parentOf(parent))
        if (isSheet(parent)) return false;
      return isSheet(node);
    };
    const opened = added.find(isOuter);
    if (!opened) return;
    const isClosing = [...before.values()].some(node => isSheet(node) && !this.views.has(node.tag));
    if (isClosing || this.all().filter(isOuter).length > 1)
      this.phone.report(`An iPhone can’t open a sheet beside another one: ${textOf(opened).slice(0, 100)}`);
  }

  /** What React Native calls. Nodes never change: each change makes a new one with the same tag. */
  readonly fabric = {
    createNode: (tag: number, view: string, _root: number, props: Props, handle: unknown): ViewNode => ({
      tag,
      view,
      props: props ?? {},
      children: [],
      handle,
    }),
    cloneNode: (node: ViewNode) => ({ ...node, children: [...node.children] }),
    cloneNodeWithNewChildren: (node: ViewNode, children: ViewNode[] = []) => ({
      ...node,
      children: [...children],
    }),
    cloneNodeWithNewProps: (node: ViewNode, props: Props) => ({
      ...node,
      props: { ...node.props, ...props },
      children: [...node.children],
    }),
    cloneNodeWithNewChildrenAndProps: (node: ViewNode, ...rest: (ViewNode[] | Props)[]) => ({
      ...node,
      props: { ...node.props, ...rest.find(part => !Array.isArray(part)) },
      children: [...((rest.find(Array.isArray) as ViewNode[]) ?? [])],
    }),
    createChildSet: () => [],
    appendChild(parent: ViewNode, child: ViewNode) {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set: ViewNode[], child: ViewNode) => void set.push(child),
    completeRoot: (rootTag: number, children: ViewNode[]) => this.commit(rootTag, children),
    registerEventHandler: (send: ViewTree['send']) => {
      this.send = send;
    },
    dispatchCommand: (node: ViewNode, command: string, args: unknown[]) =>
      runCommand(this.phone, node, command, args),
    measure: (_: ViewNode, done: (...frame: number[]) => void) => done(...FRAME, x, y),
    measureInWindow: (_: ViewNode, done: (...frame: Frame) => void) => done(...FRAME),
    measureLayout: (_: ViewNode, _parent: ViewNode, _fail: unknown, done: (...frame: Frame) => void) =>
      done(...FRAME),
    getBoundingClientRect: () => FRAME,
    getRelativeLayoutMetrics: () => ({ x, y, width, height }),
    compareDocumentPosition: () => 0,
    setNativeProps() {},
    setIsJSResponder() {},
    sendAccessibilityEvent() {},
    configureNextLayoutAnimation() {},
    findNodeAtPoint() {},
    findShadowNodeByTag_DEPRECATED: () => null,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_DefaultEventPriority: 32,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 2,
  };
}
