import type { AlertButton } from 'react-native';

const STYLES = `
  .alert { box-sizing: border-box; width: min(340px, 86%); padding: 20px; border: 0; border-radius: 14px; font: 15px/1.45 Inter-Regular, sans-serif }
  .alert::backdrop { background: #0006 }
  .alert h2 { margin: 0 0 8px; font: 17px Inter-SemiBold, sans-serif }
  .alert p { margin: 0; white-space: pre-line }
  .alert div { display: flex; justify-content: flex-end; gap: 8px; margin-top: 20px }
  .alert button { min-height: 44px; padding: 0 16px; border: 0; background: none; color: #1c3fca; font: 15px Inter-SemiBold, sans-serif }
`;

function element(tag: string, text: string) {
  const made = document.createElement(tag);
  made.textContent = text;
  return made;
}

/** Imitates the phone's own dialog. Only its buttons close it. */
export function showAlert(title: string, message = '', buttons: AlertButton[] = [{ text: 'OK' }]) {
  const dialog = document.createElement('dialog');
  dialog.className = 'alert';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title.trim());
  dialog.addEventListener('cancel', event => event.preventDefault());
  const row = document.createElement('div');
  for (const { text = 'OK', onPress } of buttons) {
    const button = element('button', text);
    button.addEventListener('click', () => {
      dialog.remove();
      onPress?.();
    });
    row.append(button);
  }
  dialog.append(element('style', STYLES), element('h2', title), element('p', message), row);
  document.body.append(dialog);
  dialog.showModal();
}
