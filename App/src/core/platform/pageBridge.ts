/**
 * A browser lets nobody look into a page of another origin. A page that starts with this script tells the app
 * around it where it is, and gets the same `ReactNativeWebView.postMessage` as on a phone.
 */
export const pageBridge = `(() => {
  if (parent === window) return;
  const tell = (step, text) =>
    parent.postMessage({ step, text, url: location.href, title: document.title }, '*');
  window.ReactNativeWebView = { postMessage: (text) => tell('message', String(text)) };
  addEventListener('message', ({ source, data }) => {
    if (source === parent && data && typeof data.run === 'string') (0, eval)(data.run);
  });
  addEventListener('load', () => tell('load'));
  tell('start');
})();`;
