import { inspect } from 'node:util';
import { isText, type ViewNode } from './viewNode';

const MISSING_VALUE = /\b(undefined|null|NaN|Invalid Date)\b|\[object /;

/** Finds faults that cause no error here: browsers forgive them, and the release build doesn't check for them. */
export function findViewFault({ view, props }: ViewNode, parent?: ViewNode) {
  if (view === 'RCTRawText') {
    if (!parent || !isText(parent)) return `Phones don’t show “${props.text}”, which isn’t inside a Text`;
    return MISSING_VALUE.test(props.text) ? `A value is missing in the text “${props.text}”` : undefined;
  }
  const properties = inspect(props);
  // Phones ignore such a size. The path of an SVG crashes the app on Android. Random ids may contain these letters, too.
  const hasNaN = / NaN\b/.test(properties) || props.d?.includes('NaN');
  return hasNaN ? `${view} got a NaN: ${properties}` : undefined;
}
