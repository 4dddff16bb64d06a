import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

/** Savings that grow from coin to coin, under a rising line. */
export const BlueIllustration = (props: SvgProps) => (
  <Svg width={200} height={190} viewBox="0 0 200 190" fill="none" {...props}>
    <Circle cx={140} cy={58} r={104} fill="#0f2350" />
    <Circle cx={152} cy={52} r={72} fill="#16306b" />
    <Path fill="#1c3fca" d="M92 92h20v28H92zM122 74h20v46h-20zM152 52h20v68h-20z" />
    <Path
      fill="#4d70f9"
      d="M92 88a10 4 0 0 1 20 0v6H92zM122 70a10 4 0 0 1 20 0v6h-20zM152 48a10 4 0 0 1 20 0v6h-20z"
    />
    <Path
      stroke="#fec93b"
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="m86 70 24-14 20 4 38-34m-13 0h13v13"
    />
    <Circle cx={190} cy={92} r={4} fill="#4bb3f6" />
    <Circle cx={76} cy={104} r={3} fill="#4bb3f6" />
  </Svg>
);
