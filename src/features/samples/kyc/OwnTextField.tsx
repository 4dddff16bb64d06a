import { useState } from 'react';
import { TextInputField } from '#/components/global/fields/TextInputField';

/** A text field whose value isn't used. */
export function OwnTextField({ label }: { label: string }) {
  const [text, setText] = useState('');
  return <TextInputField label={label} value={text} onChangeText={setText} />;
}
