import Svg, { Path, type SvgProps } from 'react-native-svg';

interface SystematicCalendarIconProps extends SvgProps {
  /** "goal" is for a form, where the calendar is a button. */
  type?: 'goal';
}

/** A calendar with a recurring entry. */
export function SystematicCalendarIcon({ type, ...props }: SystematicCalendarIconProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...props}>
      <Path
        stroke={type === 'goal' ? '#1C3FCA' : '#222'}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
        d="M5.5 4.75h13a2.25 2.25 0 0 1 2.25 2.25v11.75A2.25 2.25 0 0 1 18.5 21h-13a2.25 2.25 0 0 1-2.25-2.25V7A2.25 2.25 0 0 1 5.5 4.75zM8 2.75v4M16 2.75v4M3.25 9.5h17.5M15.1 13.9a3.25 3.25 0 1 0 .05 3M15.25 11.8v2.1h-2.1"
      />
    </Svg>
  );
}
