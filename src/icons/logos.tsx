import type { SvgProps } from 'react-native-svg';
import { scale } from '#/components/global/theme/scale';
import { useStore } from '#/core/store';
import { CustomGoalIcon } from './CustomGoalIcon';
import { SvgText } from './SvgText';

interface SVGIconProps extends SvgProps {
  /** The fund house's id. */
  xml?: number | string;
}

/** A fund house's logo. While there is none, it renders nothing, and takes no space. */
export function SVGIcon({ xml = '', ...props }: SVGIconProps) {
  const logo = useStore(state => state.serviceProviderLogo?.[xml as number]);
  return logo ? <SvgText {...props} xml={logo} /> : null;
}

interface SVGGoalIconProps {
  /** The goal category's id. */
  xml?: number | string;
  height?: number;
  width?: number;
  /** The size of the placeholder for a missing logo. */
  customGoalType?: 'large' | 'small';
}

/** A goal category's logo. */
export function SVGGoalIcon({ xml = '', height, width, customGoalType }: SVGGoalIconProps) {
  const logo = useStore(state => state.goalLogo?.[xml as number]);
  const small = { height: scale(12), width: scale(12) };
  const placeholder = <CustomGoalIcon {...(customGoalType === 'small' && small)} />;
  return logo ? <SvgText xml={logo} height={height} width={width} fallback={placeholder} /> : placeholder;
}

interface SVGCodeProps {
  /** The SVG text itself. */
  xml?: string | null;
  height?: number;
  width?: number;
}

/** A drawing that came with a record. */
export function SVGCode({ xml, height, width }: SVGCodeProps) {
  const placeholder = <CustomGoalIcon />;
  return xml ? (
    <SvgText xml={xml} height={height || 50} width={width || 90} fallback={placeholder} />
  ) : (
    placeholder
  );
}
