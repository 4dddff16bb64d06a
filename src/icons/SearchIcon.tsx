import Svg, { Path, type SvgProps } from 'react-native-svg';

/** A magnifying glass. */
export function SearchIcon({ color = '#111827', ...props }: SvgProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...props}>
      <Path
        stroke={color}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M3 10a7 7 0 1 0 14 0 7 7 0 1 0-14 0zM15 15l6 6"
      />
    </Svg>
  );
}
