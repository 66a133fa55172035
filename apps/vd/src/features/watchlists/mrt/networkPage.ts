/** Lets the agent tap stations, and the app mark them. */
const script = `
  const stations = [...document.querySelectorAll('.station')];
  document.resetAll = () => stations.forEach((one) => one.classList.remove('selected'));
  document.selectMrtFromNative = (text) => {
    const ids = text.split(', ');
    stations.forEach((one) => one.classList.toggle('selected', ids.includes(one.dataset.id)));
  };
  for (const station of stations) {
    station.addEventListener('click', () => {
      const type = station.classList.toggle('selected') ? 'select' : 'deselect';
      window.ReactNativeWebView.postMessage(JSON.stringify({ type, id: station.dataset.id }));
    });
  }
  const page = document.scrollingElement;
  // Some browsers lay a page out only when it can be seen.
  new ResizeObserver(() =>
    page.scrollTo((page.scrollWidth - page.clientWidth) / 2, (page.scrollHeight - page.clientHeight) / 2)
  ).observe(document.querySelector('svg'));
`;

/** The page of the map: a drawing that can be moved, enlarged and tapped. */
export const networkPage = (drawing: string) => `<!doctype html>
<html>
  <head>
    <meta name="viewport" content="initial-scale=0.5, minimum-scale=0.5, maximum-scale=4">
    <style>
      html, body { margin: 0; background: #f2f2f2; user-select: none; -webkit-touch-callout: none }
      text { font: 600 15px Poppins-SemiBold, system-ui, sans-serif; fill: #212b36; stroke: #f2f2f2; stroke-width: 4; paint-order: stroke }
      .station { cursor: pointer }
      .touch { fill: transparent }
      .mark { fill: #fff; stroke-width: 5 }
      .selected .mark { fill: #212b36; stroke: #212b36 }
      .selected text { fill: #b41a23; text-decoration: underline }
    </style>
  </head>
  <body>${drawing}<script>${script}</script></body>
</html>`;
