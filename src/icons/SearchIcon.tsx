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
        d="M2 11.5a9.5 9.5 0 1 0 19 0 9.5 9.5 0 1 0-19 0zM18.22 18.22 22 22"
      />
    </Svg>
  );
}
