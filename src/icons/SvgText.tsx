import { Component, type PropsWithChildren, type ReactNode, useId } from 'react';
import { SvgAst, type SvgProps } from 'react-native-svg';
import { readSvg } from './readSvg';

interface SvgTextProps extends SvgProps {
  xml: string;
  /** Shown for a text that can't be drawn. */
  fallback?: ReactNode;
}

/** A drawing that fails all the same takes only its own place, not the app's. */
class Safeguard extends Component<PropsWithChildren<{ fallback: ReactNode }>> {
  state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  render = () => (this.state.failed ? this.props.fallback : this.props.children);
}

/** The one way to draw SVG text that a server sent. */
export function SvgText({ xml, fallback = null, ...rest }: SvgTextProps) {
  const svg = readSvg(xml, useId());
  if (!svg) return fallback;
  return (
    <Safeguard key={xml} fallback={fallback}>
      <SvgAst ast={svg} override={rest} />
    </Safeguard>
  );
}
