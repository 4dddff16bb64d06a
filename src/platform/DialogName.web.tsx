import { useEffect, useId, useRef } from 'react';

function nameDialog(marker: Element | null, id: string) {
  const dialog = marker?.closest('[aria-modal]');
  const texts = dialog?.querySelectorAll('[dir="auto"]') ?? [];
  const title = [...texts].find(text => text.textContent?.trim() && !text.closest('button'));
  if (!dialog || !title) return;
  if (!title.id) title.id = id;
  dialog.setAttribute('aria-labelledby', title.id);
}

/** Labels the surrounding dialog with its first words, which a screen reader reads out when it opens. */
export function DialogName() {
  const id = useId();
  const marker = useRef<HTMLSpanElement>(null);
  useEffect(() => nameDialog(marker.current, id), [id]);
  return <span ref={marker} hidden />;
}
