import { render } from '@testing-library/react-native';
import { GestureRoot } from '#/platform/GestureRoot';
import Gallery from './Gallery';

// The pictures contain nothing that can be pressed, and are slow to render.
jest.mock('./samples/art', () => ({ art: [] }));

type RenderedNode = Awaited<ReturnType<typeof render>>['root'];
type Node = NonNullable<RenderedNode> | string;

const nameOf = (node: Node): string =>
  typeof node === 'string'
    ? node
    : (
        node.props.accessibilityLabel ??
        node.props['aria-label'] ??
        node.children.map(nameOf).join(' ')
      ).trim();

/** Finds what a screen reader can't name or reach: controls without a name, and controls inside others. */
function accessibilityProblems(node: Node, parent?: Node): string[] {
  if (typeof node === 'string') return [];
  const { accessible, accessibilityRole: role } = node.props;
  const problems = node.children.flatMap(child => accessibilityProblems(child, accessible ? node : parent));
  if (accessible && !nameOf(node)) problems.push(`${role ?? 'something'} without a name`);
  if (accessible && role && parent) problems.push(`${role} "${nameOf(node)}" within "${nameOf(parent)}"`);
  return problems;
}

test('screen readers can reach and name every control of the design kit', async () => {
  const { root } = await render(<Gallery />, { wrapper: GestureRoot });
  expect(accessibilityProblems(root!)).toEqual([]);
});
