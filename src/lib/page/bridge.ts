/** The page's side of its talk with the app around it. */
interface Host {
  postMessage(text: string): void;
}

declare global {
  interface Window {
    ReactNativeWebView?: Host;
  }
}

export function post(message: string | object) {
  const text = typeof message === 'string' ? message : JSON.stringify(message);
  window.ReactNativeWebView?.postMessage(text);
}
