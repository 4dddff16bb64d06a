import { useAnnounceForAccessibility } from '#/platform/useAnnounceForAccessibility';
import { Text, type TextProps } from '../Text';

interface ProblemTextProps extends TextProps {
  /** The field's name, which a phone reads out first. */
  field?: string;
  children: string;
}

/** What is wrong with a value. Screen readers say it as soon as it shows. */
export function ErrorText({ field, children, ...text }: ProblemTextProps) {
  useAnnounceForAccessibility(field ? `${field}, ${children}` : children);
  return (
    <Text role="status" {...text}>
      {children}
    </Text>
  );
}
