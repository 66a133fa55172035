/** Posts the address of the page whenever a click has changed it. */
export const trackClicks = `(() => {
  let known = '';
  const report = () => requestAnimationFrame(() => {
    if (location.href !== known) window.ReactNativeWebView.postMessage(location.href);
    known = location.href;
  });
  document.body.addEventListener('click', report, true);
  window.stopTrackingClicks = () => document.body.removeEventListener('click', report, true);
})();
true;`;

export const stopTrackingClicks = 'window.stopTrackingClicks?.(); true;';
