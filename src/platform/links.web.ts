/** Opens an address in a tab of its own, and fails when the browser keeps it from opening. */
export async function openLink(address: string) {
  // The mail app and the phone leave this page where it is.
  if (!address.startsWith('http')) return window.location.assign(address);
  const tab = window.open(address, '_blank');
  if (!tab || tab.closed) throw new Error('The browser let no tab open.');
  // Asked for at once by `noopener`, no browser would tell whether there is one.
  tab.opener = null;
}

export async function openDeviceSettings(): Promise<void> {
  throw new Error('Browsers have no settings for an app.');
}
