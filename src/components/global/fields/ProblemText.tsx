import { useAnnounced } from '#/platform/useAnnounced';
import { Text, type TextProps } from '../Text';

interface ProblemTextProps extends TextProps {
  /** The name of the field, which a phone reads out first. */
  field?: string;
  children: string;
}

/** What is wrong with what was typed or chosen. It is read out as soon as it shows. */
export function ProblemText({ field, children, ...text }: ProblemTextProps) {
  useAnnounced(field ? `${field}, ${children}` : children);
  return (
    <Text role="status" {...text}>
      {children}
    </Text>
  );
}
