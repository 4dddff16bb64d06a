import { Component, type PropsWithChildren, type ReactNode, useId } from 'react';
import { Platform } from 'react-native';
import { SvgAst, type SvgProps } from 'react-native-svg';
import { readSvg } from './readSvg';

interface SvgTextProps extends SvgProps {
  xml: string;
  /** Shown if the SVG can't be drawn. */
  fallback?: ReactNode;
}

/** An error boundary. If a drawing still fails to render, the fallback replaces only the drawing, not the app. */
class SvgErrorBoundary extends Component<PropsWithChildren<{ fallback: ReactNode }>> {
  state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  render = () => (this.state.failed ? this.props.fallback : this.props.children);
}

const drawings = new Map<string, ReturnType<typeof readSvg>>();

/**
 * Reads each picture only once, however many rows of a list show it. In a browser, where all drawings share their ids,
 * each row needs its own copy.
 */
function drawingOf(xml: string, id: string) {
  if (Platform.OS === 'web') return readSvg(xml, id);
  if (!drawings.has(xml)) drawings.set(xml, readSvg(xml, id));
  return drawings.get(xml) ?? null;
}

/** Draws SVG text from a server. Always use this for it, because it removes everything unsafe. */
export function SvgText({ xml, fallback = null, ...rest }: SvgTextProps) {
  const svg = drawingOf(xml, useId());
  if (!svg) return fallback;
  return (
    <SvgErrorBoundary key={xml} fallback={fallback}>
      <SvgAst ast={svg} override={rest} />
    </SvgErrorBoundary>
  );
}
