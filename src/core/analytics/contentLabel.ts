import { isValidElement, type ReactNode } from 'react';
import { Trans } from 'react-i18next';
import { Text } from 'react-native';
import { translateIfKey } from '../i18n/i18n';

interface ReadableProps {
  i18nKey?: string;
  name?: string;
  testID?: string;
  accessibilityLabel?: string;
  title?: ReactNode;
  description?: ReactNode;
  label?: ReactNode;
  children?: ReactNode;
}

const nameOf = (type: unknown) =>
  typeof type === 'string' ? type : (type as { displayName?: string; name?: string }).name;

/** Joins the texts and numbers of a text element. */
const plainText = (children: ReactNode) =>
  [children]
    .flat()
    .filter(child => typeof child === 'string' || typeof child === 'number')
    .join('');

/** Derives the label of a control or a sheet from its content, for analytics and crash reports. */
export function extractButtonName(node: ReactNode, visited = new Set<ReactNode>()): string | undefined {
  if (typeof node === 'string') return node;
  if (typeof node !== 'object' || node === null || visited.has(node)) return undefined;
  visited.add(node);

  if (Array.isArray(node)) {
    for (const child of node) {
      const label = extractButtonName(child, visited);
      if (label) return label;
    }
    return undefined;
  }
  if (!isValidElement<ReadableProps>(node)) return undefined;

  const { type, props } = node;
  // The text without its `values`, which may be names or amounts.
  if (type === Trans && props.i18nKey) return translateIfKey(props.i18nKey);
  if (type === Text) return plainText(props.children);
  // An icon.
  if (props.name && !props.children) return props.name;
  const { testID, accessibilityLabel, children, title, description, label } = props;
  return (
    testID ||
    accessibilityLabel ||
    (children
      ? extractButtonName(children, visited)
      : // A component that takes its texts as props. The last resort, its own name, is a mere letter in production.
        extractButtonName([title, description, label], visited) || nameOf(type))
  );
}
