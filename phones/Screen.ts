import type { ViewTree } from './device/ViewTree';
import { isField, isSheet, isText, textOf, type ViewNode } from './device/viewNode';

export type Name = string | RegExp;

export interface ControlOptions {
  role?: string;
  /** By default, the last one with its name counts: pages below may have the same one. */
  isFirst?: boolean;
}

const matches = (name: Name, text: string) => (typeof name === 'string' ? text === name : name.test(text));
/** Without the characters that are icons. */
const clean = (text: string) =>
  text
    .replace(/[\uE000-\uF8FF]/g, '')
    .replace(/\s+/g, ' ')
    .trim();
const nameOf = (node: ViewNode) => clean(node.props.accessibilityLabel ?? textOf(node));
const roleOf = ({ props }: ViewNode) => props.accessibilityRole ?? props.role;
export const isSwitch = ({ view }: ViewNode) => /Switch$/.test(view);
/** On iPhones, each text is accessible, too. */
const isControl = (node: ViewNode) =>
  isSwitch(node) || (node.props.accessible && !isField(node) && Boolean(roleOf(node) ?? !isText(node)));
const isEnabled = ({ props }: ViewNode) => !(props.accessibilityState?.disabled ?? props.disabled);

/** What the customer sees, and what a finger can reach: the sheet in front, or else the page in front. */
export class Screen {
  constructor(private readonly views: ViewTree) {}

  nodes() {
    const found: ViewNode[] = [];
    const visit = (node: ViewNode) => {
      const { props, view, children } = node;
      const isHidden = props.display === 'none' || props.opacity === 0 || props.activityState === 0;
      if (isHidden || props.pointerEvents === 'none') return;
      found.push(node);
      for (const child of /ScreenStack$/.test(view) ? children.slice(-1) : children) visit(child);
    };
    const sheet = this.views.all().findLast(isSheet);
    for (const node of sheet ? [sheet] : this.views.rootNodes()) visit(node);
    return found;
  }

  /** What the customer reads, or what a screen reader says. */
  texts() {
    const nodes = this.nodes().filter(node => isText(node) || node.props.accessibilityLabel);
    return [...new Set(nodes.flatMap(node => [clean(textOf(node)), nameOf(node)]))].filter(Boolean);
  }

  has = (text: Name) => this.texts().some(shown => matches(text, shown));

  /** An enabled control by its name or `testID`. If there is none, whatever has this text. */
  control(name: Name, { role, isFirst }: ControlOptions = {}) {
    const named = this.nodes().filter(node => matches(name, nameOf(node)) || node.props.testID === name);
    const controls = named.filter(node => isControl(node) && (!role || roleOf(node) === role));
    const all = controls.length || role ? controls.filter(isEnabled) : named.filter(isText);
    return isFirst ? all[0] : all.at(-1);
  }

  tabs = () => this.nodes().filter(node => roleOf(node) === 'tab' && isEnabled(node));

  field = (label: Name) =>
    this.nodes().findLast(
      node => isField(node) && node.props.editable !== false && matches(label, nameOf(node)),
    );

  describe() {
    const controls = this.nodes()
      .filter(isControl)
      .map(node => nameOf(node) + (isEnabled(node) ? '' : ' (disabled)'));
    return `Buttons: ${controls.join(' | ')}\nTexts: ${this.texts().join(' | ').slice(0, 3000)}`;
  }
}
