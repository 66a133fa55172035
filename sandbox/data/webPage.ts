const escaped = (text: string) => text.replaceAll('&', '&amp;').replaceAll('"', '&quot;');

/** Where a page lies: the English ones of Thailand have an address of their own. */
export const pageAt = (path: string) => [path, `/en${path}`];

/** A button that posts a message to the app around the page. */
export const messageButton = (text: string, message: object | string) => {
  const posted = typeof message === 'string' ? message : JSON.stringify(message);
  return `<button data-message="${escaped(posted)}">${text}</button>`;
};

/** For pages without a header of the app. */
export const backButton = messageButton('Back to the app', { action: 'navigateBack' });

/** One of the operator's pages, as an agent sees it in the app. */
export const webPage = (title: string, content: string) => `<!doctype html>
<html lang="en">
  <meta name="viewport" content="width=device-width, initial-scale=1">
  <title>${title}</title>
  <style>
    body { font: 16px/1.5 system-ui, sans-serif; margin: 16px; color: #212b36 }
    h1 { font-size: 20px }
    li { display: flex; justify-content: space-between; align-items: center; padding: 12px 0 }
    ul { list-style: none; padding: 0 }
    button { font: inherit; padding: 8px 16px; border: 1px solid; border-radius: 8px; background: none }
  </style>
  <h1>${title}</h1>
  ${content}
  <script>
    for (const button of document.querySelectorAll('[data-message]')) {
      button.onclick = () => ReactNativeWebView.postMessage(button.dataset.message);
    }
  </script>
</html>`;
