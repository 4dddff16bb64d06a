import { useAnnounced } from '#/platform/useAnnounced';
import { Text, type TextProps } from '../Text';

/** What is wrong with what was typed or chosen. It is read out as soon as it shows. */
export function ProblemText({ children, ...text }: TextProps & { children: string }) {
  useAnnounced(children);
  return (
    <Text role="status" {...text}>
      {children}
    </Text>
  );
}
