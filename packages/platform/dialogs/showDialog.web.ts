import type { SystemDialog } from './showDialog';

const style = 'border:0;border-radius:12px;padding:20px;max-width:280px;font:16px sans-serif';

export function showDialog({
  title,
  message,
  buttons = [{ text: 'OK' }],
  isCancelable = false,
  onDismiss,
}: SystemDialog) {
  const dialog = document.createElement('dialog');
  dialog.style.cssText = style;
  dialog.append(element('h2', title), element('p', message));
  for (const { text, onPress } of buttons) {
    const button = element('button', text);
    button.onclick = () => {
      dialog.close();
      onPress?.();
    };
    dialog.append(button, ' ');
  }
  dialog.oncancel = (event) => {
    if (isCancelable) onDismiss?.();
    else event.preventDefault();
  };
  dialog.onclose = () => dialog.remove();
  document.body.append(dialog);
  dialog.showModal();
}

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text = '') {
  const made = document.createElement(tag);
  made.textContent = text;
  return made;
}
