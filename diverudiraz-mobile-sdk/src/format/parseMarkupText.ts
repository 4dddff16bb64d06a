/** A piece of text, plain or in one style. */
export interface MarkupSegment {
  text: string;
  bold?: true;
  italic?: true;
  color?: string;
}

const SPAN = /\*\*(.*?)\*\*|__(.*?)__|\[(.*?)\]\((.*?)\)/g;

/**
 * Parses `**bold**`, `__italic__` and `[coloured](#00875F)`. Styles can't be nested, and an unmatched mark stays as
 * text.
 */
export function parseMarkupText(text?: string | null): MarkupSegment[] {
  const segments: MarkupSegment[] = [];
  let position = 0;
  for (const { 0: span, 1: bold, 2: italic, 3: colored, 4: color, index } of (text ?? '').matchAll(SPAN)) {
    if (index > position) segments.push({ text: text!.slice(position, index) });
    if (bold) segments.push({ text: bold, bold: true });
    if (italic) segments.push({ text: italic, italic: true });
    if (colored && color) segments.push({ text: colored, color });
    position = index + span.length;
  }
  if (text && position < text.length) segments.push({ text: text.slice(position) });
  return segments;
}
