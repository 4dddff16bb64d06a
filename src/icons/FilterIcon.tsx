import Svg, { Path, type SvgProps } from 'react-native-svg';

/** Three sliders. */
export function FilterIcon({ color = '#000', ...props }: SvgProps) {
  return (
    <Svg width={24} height={24} {...props}>
      <Path
        fill="none"
        stroke={color}
        strokeWidth={1.143}
        strokeLinecap="round"
        d="M3.57 5.857H7.57M12.144 5.857h8.575M3.57 11.571h9.715M17.857 11.571h2.862M3.57 17.286h2.858M11 17.286h9.719M7.57 5.857a2.287 2.287 0 1 0 4.574 0 2.287 2.287 0 1 0-4.574 0zM13.284 11.571a2.287 2.287 0 1 0 4.574 0 2.287 2.287 0 1 0-4.574 0zM6.427 17.286a2.287 2.287 0 1 0 4.574 0 2.287 2.287 0 1 0-4.574 0z"
      />
    </Svg>
  );
}
