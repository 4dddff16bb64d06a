import { Component, type PropsWithChildren, type ReactNode, useId } from 'react';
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

/** Draws SVG text from a server. Always use this for it, because it removes everything unsafe. */
export function SvgText({ xml, fallback = null, ...rest }: SvgTextProps) {
  const svg = readSvg(xml, useId());
  if (!svg) return fallback;
  return (
    <SvgErrorBoundary key={xml} fallback={fallback}>
      <SvgAst ast={svg} override={rest} />
    </SvgErrorBoundary>
  );
}
