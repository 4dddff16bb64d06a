import { useAnnounceForAccessibility } from '#/platform/useAnnounceForAccessibility';
import { Text, type TextProps } from '../Text';

interface ErrorTextProps extends TextProps {
  /** The field's name, which screen readers say first. */
  field?: string;
  children: string;
}

/** An error message. Screen readers announce it as soon as it shows. */
export function ErrorText({ field, children, ...text }: ErrorTextProps) {
  useAnnounceForAccessibility(field ? `${field}, ${children}` : children);
  return (
    <Text role="status" {...text}>
      {children}
    </Text>
  );
}
