import Svg, { Path, type SvgProps } from 'react-native-svg';

interface ArrowRightProps extends SvgProps {
  isWhite?: boolean;
  strokeColor?: string;
}

/** The chevron at the end of rows and cards that lead somewhere. */
export const ArrowRight = ({ isWhite, strokeColor = '#111827', ...props }: ArrowRightProps) => (
  <Svg width={20} height={20} viewBox="0 0 20 20" fill="none" {...props}>
    <Path
      stroke={isWhite ? '#FFFFFF' : strokeColor}
      strokeWidth={1.5}
      strokeMiterlimit={10}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="m7.425 16.6 5.433-5.433a1.655 1.655 0 0 0 0-2.334L7.425 3.4"
    />
  </Svg>
);
