import type { SystemDialog } from './showDialog';

const styles = {
  dialog:
    'box-sizing:border-box;width:312px;max-width:calc(100% - 48px);padding:24px 24px 12px;border:0;border-radius:16px;font:15px/1.5 system-ui,sans-serif;color:#3e4246;overflow-wrap:anywhere',
  h2: 'margin:0 0 8px;font-size:18px;line-height:1.4;color:#0d1011',
  p: 'margin:0 0 12px;white-space:pre-line',
  buttons: 'display:flex;flex-wrap:wrap;justify-content:flex-end;margin-right:-12px',
  button:
    'padding:10px 12px;border:0;background:none;font:600 15px system-ui,sans-serif;color:#0c59bc;cursor:pointer',
};

export function showDialog({
  title,
  message,
  buttons = [{ text: 'OK' }],
  isCancelable = false,
  onDismiss,
}: SystemDialog) {
  const dialog = document.createElement('dialog');
  dialog.style.cssText = styles.dialog;
  if (title) dialog.append(element('h2', title));
  if (message) dialog.append(element('p', message));
  const row = document.createElement('div');
  row.style.cssText = styles.buttons;
  for (const { text, onPress } of buttons) {
    const button = element('button', text);
    button.onclick = () => {
      dialog.close();
      onPress?.();
    };
    row.append(button);
  }
  dialog.append(row);
  dialog.oncancel = (event) => {
    if (isCancelable) onDismiss?.();
    else event.preventDefault();
  };
  dialog.onclose = () => dialog.remove();
  document.body.append(dialog);
  dialog.showModal();
}

function element(tag: 'h2' | 'p' | 'button', text = '') {
  const made = document.createElement(tag);
  made.style.cssText = styles[tag];
  made.textContent = text;
  return made;
}
