import { useId } from 'react';
import Svg, { Circle, G, LinearGradient, Path, Stop, type SvgProps, Text } from 'react-native-svg';
import { casMailboxAddress } from '#/core/constants';

/** A statement mail on its way to the bank's mailbox: the send button is tapped. */
export function CasStatementIcon(props: SvgProps) {
  const floor = useId();
  return (
    <Svg width={305} height={228} {...props}>
      <Path
        fill="#fff"
        stroke="#edf0ff"
        strokeWidth={5}
        d="M61.434 223.572V20a17.5 17.5 0 0 1 17.5-17.5h150a17.5 17.5 0 0 1 17.5 17.5v203.572z"
      />
      <G fill="none">
        <Path stroke="#676b70" strokeWidth={1.1} d="m77.3 27.1 4.8 4.8m0-4.8-4.8 4.8" />
        <Path
          stroke="#000"
          strokeLinecap="round"
          strokeWidth={0.6}
          d="M190.8 27.2h-6.3a1.95 1.95 0 0 0 0 3.9h5.2a1.3 1.3 0 0 0 0-2.6H185a.65.65 0 0 0 0 1.3h4.2"
        />
        <Path stroke="#5f6368" strokeWidth={1.1} d="M80 59v-2.5c0-1.5.8-2.3 2.3-2.3H85m-1.9-2 2.1 2-2.1 2" />
        <Path stroke="#e5e5e5" strokeWidth={0.5} d="M63.934 88.158h180M63.934 109.607h180" />
      </G>
      <Path fill="#1a73e8" d="m204 25.6 8.5 3.9-8.5 3.9v-3l5.5-.9-5.5-.9z" />
      <G fill="#5f6368">
        <Circle cx={226.8} cy={29.5} r={0.8} />
        <Circle cx={230.6} cy={29.5} r={0.8} />
        <Circle cx={234.4} cy={29.5} r={0.8} />
      </G>
      <Path fill="#666" d="M89.7 54h5l-2.5 3z" />
      <G fontFamily="Inter-Regular, Inter" fontSize={7} letterSpacing={0.1}>
        <Text x={76.7} y={78} fill="#707070">
          From
        </Text>
        <Text x={98.47} y={78} fill="#222">
          riya.sharma@example.com
        </Text>
      </G>
      <G fontFamily="Inter-Bold, Inter" fontSize={7} letterSpacing={0.1}>
        <Text x={98.7} y={57} fill="#1c3fca">
          {casMailboxAddress}
        </Text>
        <Text x={76.7} y={102} fill="#707070">
          Fwd:
        </Text>
        <Text x={98.47} y={102} fill="#222">
          Consolidated Account Statement - C…
        </Text>
      </G>
      <Path fill="#edf0ff" d="M76.467 119.316h154v13h-154zM76.467 144h154v40h-154z" />
      <Path fill="#fff" d="M63.934 215h180v11h-180z" />
      <LinearGradient id={floor}>
        <Stop stopColor="#fff" />
        <Stop offset={0.483} stopColor="#c4ceff" />
        <Stop offset={1} stopColor="#fff" />
      </LinearGradient>
      <Path fill={`url(#${floor})`} d="M0 226h305v2H0z" />
      <G fill="none" strokeLinecap="round" strokeLinejoin="round" transform="translate(202.073 31)">
        <G transform="translate(11.2 10.8) rotate(-30)" stroke="#051060" strokeWidth={1.2}>
          <Path
            fill="#fff"
            d="M-1.7 9.6V1.7a1.7 1.7 0 0 1 3.4 0V7a1.55 1.55 0 0 1 3.1.2 1.5 1.5 0 0 1 3 .5 1.4 1.4 0 0 1 2.8.5v4.3c0 2.8-1.7 4.6-4.4 4.6H4.6c-1.9 0-3.1-.8-4.1-2.3l-3.9-4.7c-.8-1.3.7-2.5 1.7-1.5z"
          />
          <Path d="M1.7 7v3.2M4.8 7.2v2.8M7.8 7.7v2.4" />
        </G>
        <Path
          stroke="#e30613"
          strokeWidth={0.6}
          d="M7.2 11.6H1.7M7.6 9.3 2.8 6.5M9.2 7.5 6.4 2.8M11.4 6.8V1.3M13.7 7.5l2.6-4.9"
        />
      </G>
    </Svg>
  );
}
